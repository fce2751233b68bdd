/*
 * Draws the bordered box shared by the official and credit options of this skin, with the option's
 * face and odds as children and, where given, a row of wave balls after them.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { WaveBall } from "@/domain/draws/WaveBall";
import type { BetLook } from "@/lottery/bet/core/look";

interface TileProps {
  look: BetLook;
  isPicked: boolean;
  /** What a sign or a last digit stands for. */
  numbers?: readonly string[];
  /**
   * Applied last, so a caller's style wins over the tile's own.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * The tile colours its ground alone; callers must give the children a colour that suits
   * `isPicked`.
   */
  children: ReactNode;
}

/** The box of an option: a tap changes its colours alone, and no layer. */
export const Tile = ({ look, isPicked, numbers = [], style, children }: TileProps) => (
  <View
    testID={isPicked ? "picked" : undefined}
    style={[
      styles.tile,
      numbers.length > 0 && styles.long,
      { borderColor: look.frame, backgroundColor: isPicked ? look.picked : "#fff" },
      style,
    ]}
  >
    {children}
    {numbers.length > 0 && <Numbers numbers={numbers} />}
  </View>
);

/**
 * Each number serves as its key, so a list must not hold the same number twice.
 */
const Numbers = ({ numbers }: { numbers: readonly string[] }) => (
  <View style={styles.numbers}>
    {numbers.map((number) => (
      <WaveBall key={number} number={number} size={44} ring />
    ))}
  </View>
);

/**
 * With numbers, `long` moves the children to the left, and the automatic margin pushes the balls
 * to the right edge.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: "row",
    gap: Screen.width(10),
    alignSelf: "stretch",
    minHeight: Screen.width(88),
    margin: Screen.width(5),
    paddingVertical: Screen.width(6),
    paddingHorizontal: Screen.width(6),
    borderWidth: 1,
    borderRadius: Screen.width(12),
    alignItems: "center",
    justifyContent: "center",
  },
  long: { justifyContent: "flex-start", paddingHorizontal: Screen.width(24) },
  numbers: { flexDirection: "row", gap: Screen.width(6), marginLeft: "auto" },
});
