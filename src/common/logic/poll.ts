import { isForeground, onForegroundChange } from "@/platform/appState";

/**
 * Keeps something going while the app is in front: `begin` runs now and on every return, and what it
 * gave back runs when the member leaves. Returns what ends it.
 */
export function inForeground(begin: (isReturn: boolean) => () => void): () => void {
  let pause = isForeground() ? begin(false) : undefined;
  const stopListening = onForegroundChange((isInFront) => {
    pause?.();
    pause = isInFront ? begin(true) : undefined;
  });
  return () => {
    stopListening();
    pause?.();
  };
}

/**
 * How everything is asked that is asked again and again: every `interval` milliseconds, never while
 * the app is in the background, and at once when the member comes back to it. The first question is
 * the caller's. Returns what ends it; in components, `usePoll` does that.
 */
export const poll = (ask: () => unknown, interval: number): (() => void) =>
  inForeground((isReturn) => {
    const timer = setInterval(ask, interval);
    if (isReturn) ask();
    return () => clearInterval(timer);
  });
