/*
 * Shows five tick boxes for the positions of a draw and ticks those that the state holds. A tap
 * hands the code to `pressPosition`, and the boxes redraw from the new state.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import type { PositionCode } from "@/domain/plays/official/types";
import { TickBox } from "@/shell/ui/TickBox";
import type { NumberPicker } from "./numberPicker";
import { pressPosition } from "./picks";

/**
 * Codes are what the state stores; the names are only shown. The order runs from the highest place
 * to the lowest and is the order on screen.
 */
const places: readonly [PositionCode, string][] = [
  ["W", "万位"],
  ["Q", "千位"],
  ["B", "百位"],
  ["S", "十位"],
  ["G", "个位"],
];

/** The places of the draw that a bet is on. */
export function PositionBoxes({ picker }: { picker: NumberPicker }) {
  const { accent } = picker.look;
  const position = useLiveState(picker, (state) => state.position);
  // A play that isn't bet by position has null here and gets no boxes. An empty list is not null,
  // so the boxes stay when nothing is ticked.
  if (!position) return null;
  return (
    <View style={styles.line}>
      {places.map(([code, name]) => {
        // With ["W", "S", "G"] held, the first, fourth and fifth boxes are ticked.
        const isTicked = position.includes(code);
        return (
          <TickBox
            key={code}
            testID={`position-${code}`}
            isTicked={isTicked}
            colour="#fff"
            boxStyle={[styles.box, isTicked && { borderColor: accent, backgroundColor: accent }]}
            label={name}
            labelStyle={styles.name}
            onPress={() => picker.change((state) => pressPosition(state, code))}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    justifyContent: "flex-end",
    gap: Screen.width(16),
    paddingVertical: Screen.width(16),
  },
  box: { width: Screen.width(34), height: Screen.width(34), borderRadius: Screen.width(6) },
  name: { marginLeft: Screen.width(6), color: "#666", fontSize: Screen.size(24) },
});
