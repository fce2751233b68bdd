import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useEffectEvent } from "react";

/**
 * Calls `returned` whenever the member comes back to the screen. Outside a screen, in an overlay,
 * it never does.
 */
export function useScreenReturn(returned: () => void): void {
  const navigation = use(NavigationContext);
  const tell = useEffectEvent(returned);
  useEffect(() => {
    if (!navigation) return;
    let left = !navigation.isFocused();
    const stops = [
      navigation.addListener("blur", () => {
        left = true;
      }),
      navigation.addListener("focus", () => {
        if (left) tell();
        left = false;
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
}
