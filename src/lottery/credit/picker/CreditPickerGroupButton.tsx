import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import type { CellWidth, CreditPicker } from "@/domain/plays/credit/types";
import { CreditOdds } from "./CreditOdds";
import { OptionCell, type OptionProps, useIsPicked } from "./OptionCell";
import { OptionFace } from "./OptionFace";

/** Options in a row; two without a width of their own. */
const inARow: Partial<Record<CellWidth, number>> = {
  pickerContentItemBox_3: 3,
  pk10PickerContent: 4,
};

/** A tile of its own, not a field of the grid. */
const isFramed = ({ contentItemStyle }: CreditPicker) => contentItemStyle === "pk10BallItemStyle";

/** One option with its odds. A tap redraws this one and no other. */
export function CreditPickerGroupButton(props: OptionProps) {
  const { picker } = props;
  return (
    <OptionCell
      {...props}
      inARow={(picker.pickerContentItemBox && inARow[picker.pickerContentItemBox]) ?? 2}
      style={[styles.cell, !isFramed(picker) && styles.lines]}
    >
      <Tile {...props} />
    </OptionCell>
  );
}

/** What a tap changes of an option. */
function Tile(props: OptionProps) {
  const { slip, picker, option, odds, taken } = props;
  const isPicked = useIsPicked(props);
  const { look } = slip;
  const isStacked = picker.template === "flexcolumn";
  return (
    <View
      testID={isPicked ? "picked" : undefined}
      style={[
        styles.tile,
        isStacked ? styles.stacked : styles.sideBySide,
        isFramed(picker) && styles.framed,
        isPicked && { backgroundColor: look.accent },
      ]}
    >
      <View style={isStacked ? undefined : styles.face}>
        <OptionFace
          picker={picker}
          option={option}
          wordColor={isPicked ? look.onAccent : undefined}
        />
      </View>
      <View style={isStacked ? undefined : styles.odds}>
        <CreditOdds
          odds={odds}
          taken={taken}
          picker={picker}
          option={option}
          style={{ color: isPicked ? look.onAccent : look.figure }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { backgroundColor: "#fff" },
  lines: { borderRightWidth: 1, borderBottomWidth: 1, borderColor: "#ececec" },
  // White also before it is picked: a background that comes new has the browser rebuild its layers.
  tile: { backgroundColor: "#fff" },
  sideBySide: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(92),
    paddingHorizontal: Screen.width(6),
  },
  stacked: {
    minHeight: Screen.width(128),
    gap: Screen.width(6),
    alignItems: "center",
    justifyContent: "center",
  },
  framed: {
    margin: Screen.width(5),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(12),
  },
  face: { minWidth: "42%", alignItems: "center" },
  odds: { flex: 1, alignItems: "center" },
});
