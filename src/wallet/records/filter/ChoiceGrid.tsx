/*
 * Draws a wrapping grid of buttons from pairs of key and label and fills the one whose key equals
 * the chosen key. It keeps no choice of its own: a press reports the key through onChoose, and the
 * mark moves only once the parent passes a new chosen key.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

interface ChoiceGridProps<Key extends string> {
  /**
   * Keys must differ from each other, since they also serve as React keys. If none equals the
   * chosen key, no button is filled.
   */
  choices: readonly { key: Key; label: string }[];
  chosen: Key;
  onChoose: (key: Key) => void;
}

/** Buttons, four to a row, of which one is chosen. */
export function ChoiceGrid<Key extends string>({
  choices,
  chosen,
  onChoose,
}: ChoiceGridProps<Key>) {
  const { themeColor } = useTheme();
  return (
    <View style={styles.grid}>
      {choices.map(({ key, label }) => {
        // False for the other buttons, which a React Native style list skips.
        const filled = key === chosen && { borderColor: themeColor, backgroundColor: themeColor };
        return (
          <View key={key} style={styles.cell}>
            <TouchableOpacity
              testID={`choice-${key}`}
              style={[styles.button, filled]}
              onPress={() => onChoose(key)}
            >
              <Text numberOfLines={1} style={[styles.label, filled && styles.chosenLabel]}>
                {label}
              </Text>
            </TouchableOpacity>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", padding: Screen.width(12) },
  cell: { width: "25%", padding: Screen.width(10) },
  button: {
    height: Screen.width(60),
    paddingHorizontal: Screen.width(4),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  label: { color: "#666", fontSize: Screen.size(26) },
  chosenLabel: { color: "#fff" },
});
