import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";

const line = "rgba(128,128,128,0.25)";

/** A row of buttons in equal cells with thin lines between them. */
export const cells = StyleSheet.create({
  linkContainer: {
    paddingVertical: 0,
    rowGap: 0,
    borderRadius: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: line,
  },
  linkItem: {
    height: "auto",
    paddingVertical: Screen.width(20),
    rowGap: Screen.width(10),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: line,
  },
  linkItemImage: { maxWidth: "90%" },
});
