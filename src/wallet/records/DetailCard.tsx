/*
 * Draws label and value pairs as a card in one of two layouts. The roomy one separates its lines
 * with borders and sets values to the right; the dense one drops borders and padding, so it can
 * stand inside another card. A line that can be copied has selectable text and an icon, and its
 * value stays at the left in both layouts.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CopyIcon } from "@/domain/money/CopyRow";
import { useTheme } from "@/store/config/theme";

export interface DetailLine {
  /**
   * Also the React key of the line, so it must be unique within a card.
   */
  label: string;
  /**
   * A line that copies needs text or a number here, since the icon gets `String(value)`; null and
   * undefined are copied as empty text.
   */
  value?: ReactNode;
  /** Of the value, in place of dark grey. */
  colour?: string;
  /** An icon copies the value. */
  copies?: boolean;
}

interface DetailCardProps {
  lines: readonly DetailLine[];
  /** Short lines close together, each value beside its label. */
  dense?: boolean;
  /**
   * Applied last, so it wins over the card's own styles, dense or not.
   */
  style?: StyleProp<ViewStyle>;
}

/** What a record says, line by line: a label and a value. */
export function DetailCard({ lines, dense = false, style }: DetailCardProps) {
  const { borderColor, themeColor } = useTheme();
  return (
    <View style={[styles.card, dense && styles.denseCard, style]}>
      {lines.map(({ label, value, colour, copies = false }, place) => (
        <View
          key={label}
          style={[
            styles.line,
            dense
              ? styles.denseLine
              : place > 0 && { borderTopWidth: 1, borderTopColor: borderColor },
          ]}
        >
          <Text style={[styles.label, copies && !dense && { color: themeColor }]}>{label}</Text>
          <Text
            selectable={copies}
            style={[
              styles.value,
              !dense && !copies && styles.right,
              colour !== undefined && { color: colour },
            ]}
          >
            {value}
          </Text>
          {copies ? <CopyIcon text={value == null ? "" : String(value)} /> : null}
        </View>
      ))}
    </View>
  );
}

/** Of the card on a page of its own. */
export const detailPage: ViewStyle = { margin: Screen.width(24) };

/**
 * The dense styles follow the base ones in the arrays and undo them: the least height of 92
 * becomes 0, while the gap of 20 between label and value remains.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  denseCard: { paddingHorizontal: 0, rowGap: Screen.width(12) },
  line: {
    minHeight: Screen.width(92),
    paddingVertical: Screen.width(20),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
  },
  denseLine: { minHeight: 0, paddingVertical: 0, alignItems: "flex-start" },
  label: { color: quietText, fontSize: Screen.size(28), lineHeight: Screen.size(40) },
  value: { flex: 1, color: "#333", fontSize: Screen.size(28), lineHeight: Screen.size(40) },
  right: { textAlign: "right" },
});
