/*
 * Draws a title beside a round mark that is filled with a dot in the theme colour when checked. It
 * holds no state, so whoever draws the options must see to it that one at a time is checked. With
 * onPress it is a button; without, a plain view.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

interface RadioOptionProps {
  title: string;
  checked: boolean;
  /** Absent where what stands around takes the press. */
  onPress?: () => void;
  /**
   * Takes effect only together with onPress, as the plain view does not carry it.
   */
  testID?: string;
}

/** One of several choices of which one holds. */
export function RadioOption({ title, checked, onPress, testID }: RadioOptionProps) {
  const { themeColor } = useTheme();
  const content = (
    <>
      <View testID={checked ? "checked" : "unchecked"} style={styles.circle}>
        {checked ? <View style={[styles.dot, { backgroundColor: themeColor }]} /> : null}
      </View>
      <Text style={styles.title}>{title}</Text>
    </>
  );
  // A touchable here would take the press for itself, and the one around it, as in MemberTypeBox,
  // would not react.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <TouchableOpacity testID={testID} hitSlop={8} style={styles.row} onPress={onPress}>
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  circle: {
    width: Screen.width(36),
    height: Screen.width(36),
    borderRadius: Screen.width(18),
    borderWidth: 1,
    borderColor: "#B3B3B3",
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  dot: { width: Screen.width(22), height: Screen.width(22), borderRadius: Screen.width(11) },
  title: { marginLeft: Screen.width(12), color: "#333", fontSize: Screen.size(28) },
});
