/*
 * Wraps TickBox for the consent to the terms, with a fixed label. It keeps no state: a press
 * changes nothing until the caller passes a new checked.
 */
import type { StyleProp, TextStyle } from "react-native";
import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { TickBox } from "@/shell/ui/TickBox";
import type { Look } from "../form/look";

interface TermsCheckboxProps {
  look: Look["tickBox"];
  checked: boolean;
  onPress: () => void;
  labelStyle?: StyleProp<TextStyle>;
}

/**
 * look is spread first, so it can't override the props after it, and the caller's labelStyle comes
 * last, so it wins over the size set here.
 */
export const TermsCheckbox = ({ look, checked, onPress, labelStyle }: TermsCheckboxProps) => (
  <TickBox
    {...look}
    testID="terms"
    isTicked={checked}
    onPress={onPress}
    label="我已阅读并同意"
    labelStyle={[styles.label, labelStyle]}
    style={styles.row}
  />
);

const styles = StyleSheet.create({
  row: {
    minHeight: Screen.width(88),
    paddingVertical: Screen.width(20),
    paddingRight: Screen.width(8),
  },
  label: { fontSize: Screen.size(24) },
});
