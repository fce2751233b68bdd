import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

/** Before the running notices, in the place of the horn: a framed word. */
export function NoticeTag({ color }: { color?: string }) {
  const { themeColor } = useTheme();
  const tint = color ?? themeColor;
  return <Text style={[styles.tag, { color: tint, borderColor: tint }]}>公告</Text>;
}

const styles = StyleSheet.create({
  tag: {
    flexShrink: 0,
    paddingHorizontal: Screen.width(8),
    borderWidth: 1,
    borderRadius: Screen.width(4),
    fontSize: Screen.size(24),
  },
});
