import { NavigationContext } from "@react-navigation/native";
import { createContext, use, useEffect, useRef, useSyncExternalStore } from "react";

/** Whether something that is no screen, such as the chat panel, lies over all of them. */
export const ScreensCovered = createContext(false);

/**
 * Whether the screen that this stands on can be seen. What moves by itself stands still while it
 * can't. An overlay belongs to no screen, and is always in view.
 */
export function useIsInView(): boolean {
  const navigation = use(NavigationContext);
  const isFocused = useSyncExternalStore(
    (changed) => {
      const stops = [
        navigation?.addListener("focus", changed),
        navigation?.addListener("blur", changed),
      ];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
  return !use(ScreensCovered) && isFocused;
}

/** The same for work that goes on after a wait: whether the member still sees the screen by then. */
export function useIsStillInView(): () => boolean {
  const isInView = useIsInView();
  const held = useRef(false);
  useEffect(() => {
    held.current = isInView;
    return () => {
      held.current = false;
    };
  }, [isInView]);
  return () => held.current;
}
