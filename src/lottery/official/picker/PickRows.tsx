/*
 * Lays out the rows of a play: for each a head, a zodiac strip where the play has one, and the
 * options in wrapping lines. How heads and options look is left to the two components passed in,
 * so skins share this layout and its wiring. Taps on filters and signs go through `picker.change`
 * with a step from `picks`, and nothing here holds picks of its own. Odds stand under the options
 * only where they can be told by option.
 */
import type { ComponentType } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { optionValue } from "@/domain/plays/official/selection";
import type { FilterLabel, PickConfig, PickerRow } from "@/domain/plays/official/types";
import { ZodiacStrip } from "@/lottery/bet/picker/ZodiacStrip";
import type { NumberPicker } from "./numberPicker";
import type { PickOptionProps } from "./OptionCell";
import { hasWholeSign, pressFilter, pressSign } from "./picks";

/**
 * Sets the order of the buttons, whatever order `filterHandle` has. A label missing here is not
 * drawn even if a play asks for it.
 */
const filterLabels: readonly FilterLabel[] = ["全", "大", "小", "奇", "偶", "清"];

interface PickRowsProps {
  picker: NumberPicker;
  pickConfig: PickConfig;
  /**
   * Rendered once per option with everything it needs to draw and change itself, its place
   * included.
   */
  Option: ComponentType<PickOptionProps>;
  /**
   * Gets the row's place but not the options, and may draw nothing, as `FilterHead` does for a
   * play without filters.
   */
  RowHead: ComponentType<RowProps>;
}

/** The rows of the play in view. */
export const PickRows = (props: PickRowsProps) =>
  (props.pickConfig.pickerTitle ?? []).map((row, rowIndex) => (
    <Row key={row.title} {...props} row={row} rowIndex={rowIndex} />
  ));

/**
 * What identifies a row: `rowIndex` must be its place in `pickerTitle`, because the picks are
 * stored by that number.
 */
export interface RowProps {
  picker: NumberPicker;
  pickConfig: PickConfig;
  row: PickerRow;
  rowIndex: number;
}

/** One row with its options. */
export function Row({ Option, RowHead, ...place }: RowProps & Omit<PickRowsProps, keyof RowProps>) {
  // `place` is passed on whole to the head, so a field added to `RowProps` reaches it without a
  // change here.
  const { picker, pickConfig, row, rowIndex } = place;
  const { look } = picker;
  // A row's own list goes before the list that the play's rows share. With neither, the row has a
  // head and no options.
  const options = row.ballList ?? pickConfig.ballList ?? [];
  const isBeside = look.rowHeads === "beside";
  // Records are found by the option's place, so the counts must agree: ten records serve a row of
  // ten options but not one of four. The check for more than zero keeps an empty row from counting
  // as matched while no odds are there.
  const hasOdds = useLiveState(
    picker,
    ({ MemRewardSeekArr }) =>
      MemRewardSeekArr.length > 0 && MemRewardSeekArr.length === options.length,
  );
  return (
    <View style={[styles.row, isBeside && styles.beside]} testID="pick-row">
      <RowHead {...place} />
      {pickConfig.animalFilter && (
        <ZodiacStrip
          lotteryCode={picker.get().lotteryCode}
          lotteryTypeCode={picker.get().lotteryTypeCode}
          look={look}
          picker={picker}
          isWhole={hasWholeSign}
          press={(sign) => picker.change((state) => pressSign(state, sign))}
        />
      )}
      <View style={[styles.options, isBeside && styles.rest]}>
        {options.map((option, index) => (
          <Option
            key={optionValue(option)}
            picker={picker}
            pickConfig={pickConfig}
            row={row}
            rowIndex={rowIndex}
            index={index}
            option={option}
            hasOdds={hasOdds}
          />
        ))}
      </View>
    </View>
  );
}

/** The row's title with its quick-select buttons, where the play has some. */
export const FilterHead = ({ picker, pickConfig, row, rowIndex }: RowProps) =>
  pickConfig.filterHandle.length > 0 ? (
    <View style={styles.head}>
      <Text style={styles.title}>{row.title}</Text>
      <View style={styles.filters}>
        {filterLabels
          .filter((label) => pickConfig.filterHandle.includes(label))
          .map((label) => (
            <Pressable
              key={label}
              testID={`filter-${rowIndex}-${label}`}
              style={({ pressed }) => [
                styles.filter,
                pressed && { backgroundColor: picker.look.pale },
              ]}
              onPress={() => picker.change((state) => pressFilter(state, rowIndex, label))}
            >
              <Text style={styles.filterText}>{label}</Text>
            </Pressable>
          ))}
      </View>
    </View>
  ) : null;

/** The same; a row without such buttons has its title on a tag. */
export function UsualRowHead(props: RowProps) {
  // Tag colours come from the look, so that they follow the skin; the filters' own colours are
  // fixed, apart from the pressed one.
  const { accent, faint } = props.picker.look;
  if (props.pickConfig.filterHandle.length > 0) return <FilterHead {...props} />;
  return (
    <View style={[styles.tag, { backgroundColor: faint }]}>
      <Text style={[styles.tagText, { color: accent }]}>{props.row.title}</Text>
      <Icon name="caret-forward" size={Screen.width(20)} color={accent} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: Screen.width(20) },
  beside: { flexDirection: "row" },
  rest: { flex: 1 },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: { color: "#666", fontSize: Screen.size(26) },
  filters: {
    flexDirection: "row",
    height: Screen.width(56),
    paddingHorizontal: Screen.width(8),
    borderRadius: Screen.width(28),
    backgroundColor: "#f4f4f4",
  },
  filter: {
    width: Screen.width(66),
    borderRadius: Screen.width(28),
    alignItems: "center",
    justifyContent: "center",
  },
  filterText: { color: "#666", fontSize: Screen.size(26) },
  tag: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    height: Screen.width(48),
    paddingLeft: Screen.width(16),
    paddingRight: Screen.width(8),
    borderRadius: Screen.width(8),
  },
  tagText: { marginRight: Screen.width(6), fontSize: Screen.size(26) },
  options: { flexDirection: "row", flexWrap: "wrap", marginTop: Screen.width(8) },
});
