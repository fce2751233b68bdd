/*
 * Draws a betting word with its odds beneath, as a tile whose colours follow `isPicked`. It keeps
 * no state and handles no tap; both are left to the cell around it.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetLook } from "@/lottery/bet/core/look";

/** White letters of this size could hardly be read there. */
const oddsOnPicked = "#a3160f";

interface WordTileProps {
  look: BetLook;
  word: string;
  /** As the server tells them, with every decimal. */
  odds: string;
  /**
   * Picking changes ground and text colours, while the border keeps its colour and width, so
   * nothing shifts.
   */
  isPicked: boolean;
}

/** One of four large words to bet on. */
export const WordTile = ({ look, word, odds, isPicked }: WordTileProps) => (
  <View
    testID={isPicked ? "picked" : undefined}
    style={[
      styles.tile,
      { borderColor: look.frame, backgroundColor: isPicked ? look.picked : "#fff" },
    ]}
  >
    <Text numberOfLines={1} style={[styles.word, isPicked && { color: look.onAccent }]}>
      {word}
    </Text>
    {odds !== "" && (
      <Text
        numberOfLines={1}
        testID="option-odds"
        style={[styles.odds, { color: isPicked ? oddsOnPicked : look.figure }]}
      >
        {odds}
      </Text>
    )}
  </View>
);

/**
 * The height is fixed, so a tile with an empty `odds` is as tall as its neighbours and its word
 * simply moves to the middle.
 */
const styles = StyleSheet.create({
  tile: {
    alignSelf: "center",
    width: "93%",
    height: Screen.width(160),
    gap: Screen.width(8),
    paddingHorizontal: Screen.width(6),
    borderWidth: 1,
    borderRadius: Screen.width(16),
    alignItems: "center",
    justifyContent: "center",
  },
  word: { color: "#333", fontSize: Screen.size(44) },
  odds: { fontSize: Screen.size(28) },
});
