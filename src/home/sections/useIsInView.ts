import { useIsFocused } from "@react-navigation/native";
import { useAppSelector } from "@/store";

/** Whether nothing covers the home. What moves by itself stands still while something does. */
export function useIsInView(): boolean {
  const focused = useIsFocused();
  const chatIsOpen = useAppSelector((state) => state.App.imPopShow);
  return focused && !chatIsOpen;
}
