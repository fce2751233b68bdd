/*
 * Draws a retry icon with up to three centred lines of text in one touch area, so a press on any
 * of them calls `onPress`. It keeps no state: the caller decides what a retry does and when this
 * view gives way to the content.
 */
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from "react-native";
import { Icon } from "./Icon";
import { Screen } from "./Screen";
import { Text } from "./Text";
import { VerticalSpacer } from "./VerticalSpacer";

interface RetryViewProps {
  tryTips?: string;
  tips?: string;
  subTips?: string;
  /**
   * Reaches the `tips` line alone, and comes after `textColor` there, so a colour in it wins.
   */
  tipsStyle?: StyleProp<TextStyle>;
  /** Of all lines, for dark grounds. */
  textColor?: string;
  /** Of the icon: the theme's colour. */
  color?: string;
  onPress?: () => void;
}

export function RetryView({
  tryTips = "请点击重试",
  tips = "加载失败，点击重试",
  subTips = "",
  tipsStyle,
  textColor,
  color = "#666",
  onPress,
}: RetryViewProps) {
  // An empty or blank text drops its line, while leaving the prop out brings the default.
  // `tryTips` is compared untrimmed, and its margins stay even when it is empty.
  const line = tips.trim();
  const colored = textColor ? { color: textColor } : null;
  const lastLine = subTips.trim();
  return (
    <View style={styles.area}>
      <TouchableOpacity
        testID="retry"
        accessible={false}
        style={styles.touch}
        onPress={() => onPress?.()}
      >
        <Icon name="retry" size={80} color={color} />
        <View style={styles.first}>
          {tryTips !== "" && <Text style={[styles.text, colored]}>{tryTips}</Text>}
        </View>
        <VerticalSpacer />
        {line !== "" && <Text style={[styles.text, colored, tipsStyle]}>{line}</Text>}
        {lastLine !== "" && <Text style={[styles.text, colored]}>{lastLine}</Text>}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: "center", justifyContent: "center" },
  touch: { alignItems: "center" },
  first: { marginVertical: Screen.width(12) },
  text: { fontSize: Screen.size(32), lineHeight: Screen.size(40), textAlign: "center" },
});
