import {
  type BackKeyLayer,
  type BackKeyListener,
  createBackKeyListeners,
} from "./backKeyListeners";

const listeners = createBackKeyListeners();

globalThis.addEventListener?.("keydown", (event) => {
  if (event.key === "Escape" && listeners.press()) event.preventDefault();
});

/** A browser has no back key that a page may hold; Escape takes its part. */
export const onBackKey = (listener: BackKeyListener, layer?: BackKeyLayer): (() => void) =>
  listeners.add(listener, layer);
