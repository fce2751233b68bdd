/** True when the key was used; false hands it on to the next listener. */
export type BackKeyListener = () => boolean;

/** What lies above what: overlays above the chat panel, and that above every screen. */
const layers = ["overlay", "panel", "screen"] as const;
export type BackKeyLayer = (typeof layers)[number];

/** The uppermost layer is asked first, and within a layer the newest listener. */
export function createBackKeyListeners() {
  let listeners: { listener: BackKeyListener; layer: BackKeyLayer }[] = [];
  return {
    add(listener: BackKeyListener, layer: BackKeyLayer = "screen"): () => void {
      const entry = { listener, layer };
      listeners = [entry, ...listeners];
      return () => {
        listeners = listeners.filter((other) => other !== entry);
      };
    },
    press: (): boolean =>
      layers
        .flatMap((layer) => listeners.filter((entry) => entry.layer === layer))
        .some((entry) => entry.listener()),
  };
}
