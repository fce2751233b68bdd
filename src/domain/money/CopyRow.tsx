import type { ReactNode } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { copy } from "@/shell/links";
import { useTheme } from "@/store/config/theme";

interface CopyRowProps {
  label?: string;
  content?: string | number;
  /** In place of the content. */
  children?: ReactNode;
  /** What the icon copies, where it is not the content. */
  copyText?: string | number;
  /** In place of the copy icon. */
  icon?: ReactNode;
  showIcon?: boolean;
  showBorder?: boolean;
  contentBoxStyle?: StyleProp<ViewStyle>;
  contentTextStyle?: StyleProp<TextStyle>;
}

/** One line of an order: what it is called, what it says, and a way to copy that. */
export function CopyRow({
  label,
  content,
  children,
  copyText,
  icon,
  showIcon = true,
  showBorder = true,
  contentBoxStyle,
  contentTextStyle,
}: CopyRowProps) {
  const { borderColor } = useTheme();
  return (
    <View style={[styles.row, showBorder && { borderBottomColor: borderColor }]}>
      <Text style={styles.label}>{label}</Text>
      <View style={[styles.content, contentBoxStyle]}>
        {children ?? <Text style={[styles.text, contentTextStyle]}>{content}</Text>}
      </View>
      {showIcon && (icon ?? <CopyIcon text={copyText ?? content} />)}
    </View>
  );
}

/** In the theme's colour, or in that of what stands beside it. */
export const CopyIcon = ({ text, color }: { text?: string | number; color?: string }) => {
  const { themeColor } = useTheme();
  return (
    <TouchableOpacity testID="copy" style={styles.icon} onPress={() => copy(text)}>
      <Icon name="copy-outline" size={Screen.width(34)} color={color ?? themeColor} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(88),
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(16),
    backgroundColor: "#fff",
    borderBottomWidth: 1,
    borderBottomColor: "transparent",
  },
  label: { width: Screen.width(174), color: quietText, fontSize: Screen.size(28) },
  content: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  text: {
    flexShrink: 1,
    // Addresses of coins are one long word.
    minWidth: 0,
    color: "#333",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(40),
  },
  // Wide enough for a finger, and no higher than its line: the next one may have an icon, too.
  icon: {
    marginLeft: -Screen.width(8),
    marginRight: -Screen.width(24),
    paddingHorizontal: Screen.width(24),
  },
});
