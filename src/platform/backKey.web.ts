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
export function onBackKey(listener: BackKeyListener, layer?: BackKeyLayer): () => void {
  const focused = document.activeElement;
  // A web page below the overlay would keep the key for itself.
  if (layer === "overlay" && focused instanceof HTMLIFrameElement) focused.blur();
  return listeners.add(listener, layer);
}
