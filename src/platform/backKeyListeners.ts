/** True when the key was used; false hands it on to the next listener. */
export type BackKeyListener = () => boolean;

/** Overlays lie above every screen, so they are asked first; then the newest screen. */
export function createBackKeyListeners() {
  let listeners: { listener: BackKeyListener; overlays: boolean }[] = [];
  return {
    add(listener: BackKeyListener, overlays = false): () => void {
      const entry = { listener, overlays };
      listeners = [entry, ...listeners];
      return () => {
        listeners = listeners.filter((other) => other !== entry);
      };
    },
    press: (): boolean =>
      [
        ...listeners.filter((entry) => entry.overlays),
        ...listeners.filter((entry) => !entry.overlays),
      ].some((entry) => entry.listener()),
  };
}
