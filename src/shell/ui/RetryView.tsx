/*
 * Fills the space of its parent with a centred icon and up to three lines of text, all of them one
 * touch area that calls the caller's handler. It neither loads anything nor notes that it was
 * tapped; the parent has to take it away once a new attempt begins.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { useTheme } from "@/store/config/theme";

interface RetryViewProps {
  /**
   * The defaults stand in only for undefined, so a caller drops this line or the next by passing
   * an empty string.
   */
  tryTips?: string;
  tips?: string;
  subTips?: string;
  /** Of icon and lines, for dark grounds. */
  textColor?: string;
  onPress?: () => void;
}

/** In place of what could not be loaded. A tap tries again. */
export function RetryView({
  tryTips = "请点击重试",
  tips = "加载失败，点击重试",
  subTips = "",
  textColor,
  onPress,
}: RetryViewProps) {
  const { themeColor } = useTheme();
  // Trimmed so that a text of mere spaces counts as empty and leaves no blank line of 40 units.
  const line = tips.trim();
  // Null leaves the lines in the quiet grey of the styles, while the icon then falls back to the
  // theme's colour.
  const colored = textColor ? { color: textColor } : null;
  const lastLine = subTips.trim();
  return (
    <View style={styles.area}>
      <TouchableOpacity testID="retry" style={styles.touch} onPress={() => onPress?.()}>
        <Icon name="retry" size={80} color={textColor ?? themeColor} />
        <View style={styles.first}>
          {tryTips !== "" && <Text style={[styles.text, colored]}>{tryTips}</Text>}
        </View>
        <VerticalSpacer />
        {line !== "" && <Text style={[styles.text, colored]}>{line}</Text>}
        {lastLine !== "" && <Text style={[styles.text, colored]}>{lastLine}</Text>}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: "center", justifyContent: "center" },
  touch: { alignItems: "center" },
  first: { marginVertical: Screen.width(12) },
  // Can be read on light sites and on dark ones.
  text: {
    color: quietText,
    fontSize: Screen.size(32),
    lineHeight: Screen.size(40),
    textAlign: "center",
  },
});
