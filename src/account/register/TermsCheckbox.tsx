import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { TickBox, type TickBoxLook } from "../form/TickBox";

interface TermsCheckboxProps {
  checked: boolean;
  onPress: () => void;
  /** Its colour is that of the tick, too, but for the boxes on a white ground. */
  labelStyle?: StyleProp<TextStyle>;
  variant?: TickBoxLook;
}

export function TermsCheckbox({
  checked,
  onPress,
  labelStyle,
  variant = "wis",
}: TermsCheckboxProps) {
  const isOpenFrame = variant === "duigouDark" || variant === "duigouLight";
  const colour = isOpenFrame ? StyleSheet.flatten(labelStyle)?.color : undefined;
  return (
    <TouchableOpacity testID="terms" activeOpacity={0.8} style={styles.row} onPress={onPress}>
      <TickBox
        look={variant}
        isTicked={checked}
        colour={typeof colour === "string" ? colour : undefined}
      />
      <Text style={[styles.label, labelStyle]}>我已阅读并同意</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: Screen.width(88),
    paddingVertical: Screen.width(20),
    paddingRight: Screen.width(8),
    flexDirection: "row",
    alignItems: "center",
  },
  label: { marginLeft: Screen.width(12), fontSize: Screen.size(24) },
});
