import { LinearGradient } from "expo-linear-gradient";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";

/** Where the pips of each face sit, in steps of a quarter from the left and from the top. */
const faces: readonly (readonly [number, number])[][] = [
  [[2, 2]],
  [
    [1, 1],
    [3, 3],
  ],
  [
    [1, 1],
    [2, 2],
    [3, 3],
  ],
  [
    [1, 1],
    [3, 1],
    [1, 3],
    [3, 3],
  ],
  [
    [1, 1],
    [3, 1],
    [2, 2],
    [1, 3],
    [3, 3],
  ],
  [
    [1, 1],
    [3, 1],
    [1, 2],
    [3, 2],
    [1, 3],
    [3, 3],
  ],
];

interface DieProps {
  /** 1 to 6; any other value leaves the place empty. */
  value: string | number;
  /** Design units across. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export const dieSize = 52;

/** One face of a die. One and four have red pips. */
export function Die({ value, size = dieSize, style }: DieProps) {
  const across = Screen.width(size);
  const box = { width: across, height: across, borderRadius: across * 0.2 };
  const pips = faces[Number(value) - 1];
  if (!pips) return <View style={[box, style]} />;
  const one = pips.length === 1;
  const pip = across * (one ? 0.34 : 0.2);
  const color = one || pips.length === 4 ? "#d92b2b" : "#2c3038";
  return (
    <LinearGradient colors={["#ffffff", "#dfe3ea"]} style={[styles.die, box, style]}>
      {pips.map(([x, y]) => (
        <View
          key={`${x}${y}`}
          style={{
            position: "absolute",
            // Inside the frame of one layout unit that the box has on every side.
            left: across * (0.5 + (x - 2) * 0.265) - pip / 2 - frame,
            top: across * (0.5 + (y - 2) * 0.265) - pip / 2 - frame,
            width: pip,
            height: pip,
            borderRadius: pip / 2,
            backgroundColor: color,
          }}
        />
      ))}
    </LinearGradient>
  );
}

const frame = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  die: { borderWidth: frame, borderColor: "#c3c9d4", overflow: "hidden" },
});
