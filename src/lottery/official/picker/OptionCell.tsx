import type { ReactNode } from "react";
import { StyleSheet, TouchableWithoutFeedback, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import { optionValue, pickedRow } from "@/domain/plays/official/selection";
import type { BallOption, PickConfig, PickerRow, PickValue } from "@/domain/plays/official/types";
import type { NumberPicker } from "./numberPicker";
import { OddsText } from "./OddsText";
import { pressOption } from "./picks";

export interface PickOptionProps {
  picker: NumberPicker;
  pickConfig: PickConfig;
  row: PickerRow;
  /** Place of the row in the picker, and of the option in the row. */
  rowIndex: number;
  index: number;
  option: PickValue | BallOption;
  /** Its odds stand under it. */
  hasOdds: boolean;
}

/**
 * What every option is, whatever a skin makes it look like: a tap picks it or puts it back. The tile
 * in it follows the picks by itself (`useIsPicked`), so that a tap redraws no other.
 */
export const OptionCell = ({
  picker,
  rowIndex,
  index,
  option,
  hasOdds,
  width,
  children,
}: PickOptionProps & { width: number; children: ReactNode }) => (
  // A touchable with feedback of its own would be drawn three times for every tap.
  <TouchableWithoutFeedback
    onPress={() => picker.change((state) => pressOption(state, rowIndex, optionValue(option)))}
  >
    <View
      testID={`option-${rowIndex}-${optionValue(option)}`}
      // A hair less: on some phones a full line would lose its last option for a rounding error.
      style={[styles.cell, { width: width - 0.2 }]}
    >
      {children}
      {hasOdds && <OddsText picker={picker} index={index} />}
    </View>
  </TouchableWithoutFeedback>
);

/** Whether the option is picked: its tile then has the test id "picked". */
export const useIsPicked = ({
  picker,
  rowIndex,
  option,
}: Pick<PickOptionProps, "picker" | "rowIndex" | "option">): boolean =>
  useLiveState(picker, ({ selectArr }) =>
    pickedRow(selectArr, rowIndex).includes(optionValue(option)),
  );

/** What stands on the option. */
export const optionLabel = (option: PickValue | BallOption): PickValue =>
  typeof option === "object" ? option.label : option;

const styles = StyleSheet.create({
  cell: { alignItems: "center", paddingVertical: Screen.width(10) },
});
