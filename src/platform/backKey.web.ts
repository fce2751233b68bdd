import { createBackKeyListeners } from "./backKeyListeners";

const listeners = createBackKeyListeners();

globalThis.addEventListener?.("keydown", (event) => {
  if (event.key === "Escape" && listeners.press()) event.preventDefault();
});

/** A browser has no back key that a page may hold; Escape takes its part. */
export const onBackKey = listeners.add;
