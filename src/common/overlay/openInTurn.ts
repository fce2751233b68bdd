import { type OverlayKey, whenOverlayGone } from "./stack";

type Open = () => OverlayKey | undefined;

/** By the kind of popup: the newest of each. */
const waiting = new Map<string, Open>();
let isOneOpen = false;

function openNext(): void {
  for (const [kind, open] of waiting) {
    waiting.delete(kind);
    const key = open();
    if (key === undefined) continue;
    isOneOpen = true;
    whenOverlayGone(key, () => {
      isOneOpen = false;
      openNext();
    });
    return;
  }
}

/**
 * For popups that nobody asked for, as at the start of the app: each opens when the one before has
 * gone. `open` gives nothing when it is no longer wanted by then.
 */
export function openInTurn(kind: string, open: Open): void {
  waiting.set(kind, open);
  if (!isOneOpen) openNext();
}
