import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useEffectEvent, useRef } from "react";
import { onForegroundChange } from "@/platform/appState";
import { useIsInView } from "./useIsInView";

/**
 * Calls `returned` when the member comes back, to the screen from another one or to the app: once,
 * when the screen can be seen again. An overlay belongs to no screen, and hears only of the app.
 */
export const useReturn = (returned: () => void): void => useReturnTo(returned, true, true);

/** Only after other screens: what the time away from the app doesn't make old. */
export const useScreenReturn = (returned: () => void): void => useReturnTo(returned, true, false);

/** Only after other apps: what other screens don't change. */
export const useAppReturn = (returned: () => void): void => useReturnTo(returned, false, true);

function useReturnTo(returned: () => void, toScreen: boolean, toApp: boolean): void {
  const navigation = use(NavigationContext);
  const isInView = useIsInView();
  const isDue = useRef(false);
  const tell = useEffectEvent(() => {
    if (!isDue.current || !isInView) return;
    isDue.current = false;
    returned();
  });
  useEffect(() => {
    if (!toScreen || !navigation) return;
    isDue.current = !navigation.isFocused();
    return navigation.addListener("blur", () => {
      isDue.current = true;
    });
  }, [navigation, toScreen]);
  useEffect(() => {
    if (!toApp) return;
    return onForegroundChange((isForeground) => {
      isDue.current ||= isForeground;
      tell();
    });
  }, [toApp]);
  useEffect(() => {
    if (isInView) tell();
  }, [isInView]);
}
