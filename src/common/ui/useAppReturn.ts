import { useEffect, useEffectEvent, useRef } from "react";
import { onForegroundChange } from "@/platform/appState";
import { useIsInView } from "./useIsInView";

/**
 * Calls `returned` when the member comes back to the app, to what then stands in view. What another
 * screen covers hears of it once it can be seen.
 */
export function useAppReturn(returned: () => void): void {
  const isInView = useIsInView();
  const isDue = useRef(false);
  const tell = useEffectEvent(() => {
    if (!isDue.current || !isInView) return;
    isDue.current = false;
    returned();
  });
  useEffect(
    () =>
      onForegroundChange((isForeground) => {
        isDue.current ||= isForeground;
        tell();
      }),
    [],
  );
  useEffect(() => {
    if (isInView) tell();
  }, [isInView]);
}
