/*
 * Draws one tab of a vertical column: a gradient box with a mark and a one-line title. It keeps no
 * state; the parent says whether the tab is chosen, and that alone picks which of the two colour
 * sets in `look` is used. The text colour also tints a glyph or a drawing, while a picture keeps
 * its own colours, so a parent that wants it to change with the choice passes another address.
 */
import { LinearGradient } from "expo-linear-gradient";
import { Pressable, StyleSheet } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LotteryTypeIcon } from "./LotteryTypeIcon";

interface TabColours {
  text: string;
  /**
   * The two ends of the gradient, from top to bottom; the same colour twice gives a plain fill.
   */
  fill: readonly [string, string];
  border: string;
}

/**
 * Both states share one height, so choosing a tab doesn't shift those below it. Without a height
 * the tab takes 66.
 */
export interface SideTabLook {
  rest: TabColours;
  chosen: TabColours;
  /** In design units. */
  height?: number;
}

interface SideTabProps {
  /**
   * Cut off after one line.
   */
  title: string;
  /** Before the title: an address, a glyph, or the drawing of a lottery type. */
  mark: { picture: string } | { glyph: string } | { type: string };
  isChosen: boolean;
  look: SideTabLook;
  testID: string;
  onPress: () => void;
}

/** One of the tabs that stand one under the other, left of what they choose. */
export function SideTab({ title, mark, isChosen, look, testID, onPress }: SideTabProps) {
  const { text, fill, border } = isChosen ? look.chosen : look.rest;
  return (
    <Pressable testID={testID} onPress={onPress}>
      <LinearGradient
        colors={fill}
        style={[styles.tab, { height: Screen.width(look.height ?? 66), borderColor: border }]}
      >
        {"picture" in mark ? (
          <PlaceholderImage source={{ uri: mark.picture }} style={styles.picture} />
        ) : null}
        {"glyph" in mark ? <Icon name={mark.glyph} size={Screen.width(36)} color={text} /> : null}
        {"type" in mark ? (
          <LotteryTypeIcon type={mark.type} size={Screen.width(40)} color={text} />
        ) : null}
        <Text numberOfLines={1} style={[styles.title, { color: text }]}>
          {title}
        </Text>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * The title takes what the mark leaves: beside a drawing about 188 − 2 × 14 − 40 − 10 = 110 units.
 * For a type without a drawing nothing is rendered, and no gap either, so the title moves to the
 * left edge.
 */
const styles = StyleSheet.create({
  tab: {
    width: Screen.width(188),
    marginBottom: Screen.width(16),
    paddingHorizontal: Screen.width(14),
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: Screen.width(12),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(10),
  },
  picture: { width: Screen.width(38), height: Screen.width(38) },
  title: { flex: 1, fontSize: Screen.size(26) },
});
