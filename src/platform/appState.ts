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
