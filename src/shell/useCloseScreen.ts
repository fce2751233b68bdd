import { CommonActions, useNavigation, useRoute } from "@react-navigation/native";

/**
 * How a screen closes itself. Another screen may have opened above it by the time an answer
 * arrives, and the member may have left: this closes the calling screen alone, and does nothing
 * once that is gone. A page of the tab bar leads back to the tab before.
 */
export function useCloseScreen(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const { type, key: target, routes } = navigation.getState() ?? {};
    const isThere =
      type === "stack"
        ? routes?.slice(1).some((route) => route.key === key)
        : navigation.isFocused() && navigation.canGoBack();
    // Without a target the stack closes its top screen, whoever asks.
    if (isThere) navigation.dispatch({ ...CommonActions.goBack(), source: key, target });
  };
}
