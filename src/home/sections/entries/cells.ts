import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";

const line = "rgba(128,128,128,0.25)";

/** A row of buttons in equal cells with thin lines between them. */
export const cells = StyleSheet.create({
  linkContainer: {
    height: "auto",
    borderRadius: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: line,
  },
  linkItem: {
    flex: 1,
    height: "auto",
    paddingVertical: Screen.width(20),
    rowGap: Screen.width(10),
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: line,
  },
  linkItemImage: { maxWidth: "90%" },
});
