/*
 * Draws a sideways row of chips of equal size and marks the selected one. It keeps no state: a
 * press reports the item, and the mark moves once the caller passes a new selection.
 */
import { FlatList, StyleSheet, TouchableOpacity } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Num } from "@/net/catalogue";

interface ChipRowProps {
  /**
   * The values serve as list keys through String, so they must differ as text.
   */
  items: readonly Num[];
  /**
   * Also given to the list as extraData, since the chips would otherwise not redraw when only the
   * choice changes.
   */
  selected: Num;
  nameOf: (item: Num) => string;
  colour: string;
  /**
   * Called for the selected chip too, so the caller must cope with the same value again.
   */
  select: (item: Num) => void;
}

/** One choice out of many, in a row that scrolls sideways. */
export const ChipRow = ({ items, selected, nameOf, colour, select }: ChipRowProps) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.chips}
    data={items}
    extraData={selected}
    keyExtractor={String}
    renderItem={({ item }) => {
      // Uses the looser comparison, by which a number and its text form match, as 1 and "1".
      const isSelected = same(item, selected);
      return (
        <TouchableOpacity
          testID={isSelected ? "selected-chip" : "chip"}
          style={[styles.chip, { borderColor: colour }, isSelected && { backgroundColor: colour }]}
          onPress={() => select(item)}
        >
          <Text style={[styles.text, isSelected && styles.selected]}>{nameOf(item)}</Text>
        </TouchableOpacity>
      );
    }}
  />
);

/**
 * Without flexGrow 0 the list could stretch down its column instead of keeping to the height of
 * the chips.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: {
    paddingTop: Screen.width(20),
    paddingHorizontal: Screen.width(24),
    columnGap: Screen.width(16),
  },
  chip: {
    width: Screen.width(170),
    height: Screen.width(68),
    borderWidth: 1,
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#fff",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
  selected: { color: "#fff" },
});
