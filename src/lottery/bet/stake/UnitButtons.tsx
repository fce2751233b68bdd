/*
 * Draws one square button for each money unit that unitOptions gives for the operator's setting,
 * and marks the one whose mode equals the given mode. It keeps no choice of its own: a press hands
 * the unit's mode to choose, and the mark moves once the caller passes that mode back.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { unitOptions } from "./units";

interface UnitButtonsProps {
  mode: number;
  choose: (mode: number) => void;
  /** The ground of the chosen one. */
  colour: string;
  /** Design units across one. */
  size?: number;
}

/** The money units on offer. */
export function UnitButtons({ mode, choose, colour, size = 68 }: UnitButtonsProps) {
  const texts = useTranslateText();
  // A setting of 2 leaves the modes 1 and 10, 3 leaves 1 alone, and one that matches neither
  // leaves 1, 10 and 100. If mode is not among those left, no button is marked.
  const unitModel = useAppSelector(
    (state) => state.App.serviceConfig.lottery_bet_amount_unit_model,
  );
  const across = { width: Screen.width(size), height: Screen.width(size) };
  return (
    <View style={styles.units}>
      {unitOptions(unitModel, texts.amountUnit.name).map((unit) => (
        <TouchableOpacity
          key={unit.mode}
          testID={`unit-${unit.mode}`}
          style={[styles.unit, across, unit.mode === mode && { backgroundColor: colour }]}
          onPress={() => choose(unit.mode)}
        >
          <Text style={[styles.unitText, unit.mode === mode && styles.chosen]}>{unit.label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  units: { flexDirection: "row", gap: Screen.width(8) },
  unit: {
    borderRadius: Screen.width(8),
    backgroundColor: "#f3f3f3",
    alignItems: "center",
    justifyContent: "center",
  },
  unitText: { color: "#666", fontSize: Screen.size(28) },
  chosen: { color: "#fff" },
});
