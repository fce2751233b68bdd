import type { TextStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";

/** A small field for a number, so many design units wide. */
export const numberField = (width: number): TextStyle => ({
  width: Screen.width(width),
  height: Screen.width(58),
  paddingVertical: 0,
  borderWidth: 1,
  borderColor: "#e6e6e6",
  borderRadius: Screen.width(8),
  color: "#333",
  fontSize: Screen.size(28),
  textAlign: "center",
});
