import { AppState } from "react-native";

export const isForeground = (): boolean =>
  AppState.currentState !== "background" && AppState.currentState !== "inactive";

/** Calls `changed` whenever the app comes to the front or leaves it. Returns how to stop. */
export function onForegroundChange(changed: (foreground: boolean) => void): () => void {
  let last = isForeground();
  const subscription = AppState.addEventListener("change", () => {
    const now = isForeground();
    if (now === last) return;
    last = now;
    changed(now);
  });
  return () => subscription.remove();
}

/** Calls `run` once the app is in front: now, if it is. Returns how to stop waiting. */
export function whenForeground(run: () => void): () => void {
  if (isForeground()) {
    run();
    return () => {};
  }
  const stop = onForegroundChange(() => {
    stop();
    run();
  });
  return stop;
}
