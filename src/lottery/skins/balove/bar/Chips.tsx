/*
 * Draws a row of round chips that scrolls sideways, one for each amount, with a last one that
 * empties the amount. A tap hands the amount to the owner as text, and the row itself remembers
 * nothing. Colour follows a chip's place, type size the length of its label.
 */
import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { chipLabel } from "./chipLabel";

interface ChipsProps {
  /**
   * They serve as keys too, so no amount may stand twice.
   */
  amounts: readonly number[];
  /** What the member chose; nothing to type an amount anew. */
  choose: (unitAmount: string) => void;
}

/**
 * Taken by place, not by amount. From the eighth chip on, the last colour repeats.
 */
const colours = ["#7a8794", "#2f7fd1", "#2fa05a", "#d98a1f", "#c8413b", "#7d4cc0", "#1f2a33"];

/** Amounts to tap. Each takes the place of the one before. */
export const Chips = ({ amounts, choose }: ChipsProps) => (
  <ScrollView
    horizontal
    testID="chip-row"
    style={styles.row}
    contentContainerStyle={styles.chips}
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
  >
    {amounts.map((amount, place) => (
      <Pressable key={amount} testID={`chip-${amount}`} onPress={() => choose(String(amount))}>
        <Chip colour={colours[place] ?? colours[6]}>
          <Text numberOfLines={1} style={[styles.label, { fontSize: labelSize(amount) }]}>
            {chipLabel(amount)}
          </Text>
        </Chip>
      </Pressable>
    ))}
    <Pressable testID="chip-clear" onPress={() => choose("")}>
      <Chip colour="#4c5a56">
        <Icon name="backspace-outline" size={Screen.width(34)} color="#fff" />
      </Chip>
    </Pressable>
  </ScrollView>
);

/**
 * 1500 reads "1.500k", six characters, and gets 18; 5000 reads "5k" and gets 24.
 */
const labelSize = (amount: number) => Screen.size(chipLabel(amount).length > 4 ? 18 : 24);

/**
 * The drawing lies behind the label and scales with the chip. Its ring is 2π × 18.5 ≈ 116.2 long
 * and a dash with its gap 19.37, so six dashes close it evenly.
 */
const Chip = ({ colour, children }: { colour?: string; children: ReactNode }) => (
  <View style={styles.chip}>
    <Svg viewBox="0 0 44 44" style={StyleSheet.absoluteFill}>
      <Circle cx={22} cy={22} r={21} fill={colour} />
      <Circle
        cx={22}
        cy={22}
        r={18.5}
        fill="none"
        stroke="#fff"
        strokeWidth={4}
        strokeDasharray="7.26 12.11"
      />
      <Circle cx={22} cy={22} r={14.5} fill="none" stroke="#fff" strokeOpacity={0.6} />
    </Svg>
    {children}
  </View>
);

/** Nine of them fill the row. */
const across = Screen.width(76);

/**
 * Nine chips of 76, eight gaps of 4 and two paddings of 14 make 744 units. Fewer chips stand
 * centred, since the content grows to the row's width.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, backgroundColor: "rgba(0,0,0,0.35)" },
  chips: {
    flexGrow: 1,
    justifyContent: "center",
    gap: Screen.width(4),
    paddingHorizontal: Screen.width(14),
    paddingVertical: Screen.width(10),
  },
  chip: { width: across, height: across, alignItems: "center", justifyContent: "center" },
  label: { color: "#fff", fontWeight: "bold" },
});
