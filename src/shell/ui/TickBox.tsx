/*
 * Draws a box, ticked or empty, with an optional label beside it. The caller holds the state: a
 * press only calls `onPress`, and the tick changes when `isTicked` comes back changed. The same
 * content is wrapped in a touchable or in a plain view, depending on whether there is a handler.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { globalStyle } from "@/common/ui/globalStyle";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

interface TickBoxProps {
  isTicked: boolean;
  /** Absent where the row around the box takes the press. */
  onPress?: () => void;
  /**
   * An empty string counts as no label, so its left margin goes too.
   */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Of the tick, in place of the theme's. */
  colour?: string;
  boxStyle?: StyleProp<ViewStyle>;
  /** Of box and label together. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function TickBox({
  isTicked,
  onPress,
  label,
  labelStyle,
  colour,
  boxStyle,
  style,
  testID,
}: TickBoxProps) {
  const { themeColor } = useTheme();
  // The box is drawn in both states and only the tick inside comes and goes. Its test ID tells the
  // state, while the caller's `testID` names the whole row.
  const content = (
    <>
      <View
        testID={isTicked ? "ticked" : "unticked"}
        style={[globalStyle.checkedImageBox, boxStyle]}
      >
        {isTicked ? (
          <Icon name="checkmark-sharp" size={Screen.width(28)} color={colour ?? themeColor} />
        ) : null}
      </View>
      {label ? <Text style={[styles.label, labelStyle]}>{label}</Text> : null}
    </>
  );
  // A touchable here would catch the tap itself, and the row around it would never get the press.
  if (!onPress)
    return (
      <View testID={testID} style={[styles.row, style]}>
        {content}
      </View>
    );
  return (
    <TouchableOpacity
      testID={testID}
      hitSlop={8}
      activeOpacity={0.8}
      style={[styles.row, style]}
      onPress={onPress}
    >
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  label: { marginLeft: Screen.width(12), color: "#333", fontSize: Screen.size(26) },
});
