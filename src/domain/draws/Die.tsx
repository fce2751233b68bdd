import { LinearGradient } from "expo-linear-gradient";
import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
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
  const pixels = Math.round(Screen.width(size) * PixelRatio.get());
  const across = pixels * pixel;
  const box = { width: across, height: across, borderRadius: across * 0.2 };
  const pips = faces[Number(value) - 1];
  if (!pips) return <View style={[box, style]} />;
  const one = pips.length === 1;
  // Whole pixels, and as many on its left as on its right: a share of one would make it oval.
  const odd = pixels % 2;
  const pip = (2 * Math.round((pixels * (one ? 0.34 : 0.2) - odd) / 2) + odd) * pixel;
  const offset = Math.round(pixels * 0.265) * pixel;
  const color = one || pips.length === 4 ? "#d92b2b" : "#2c3038";
  return (
    <LinearGradient colors={["#ffffff", "#dfe3ea"]} style={[styles.die, box, style]}>
      {pips.map(([x, y]) => (
        <View
          key={`${x}${y}`}
          style={{
            position: "absolute",
            // Inside the frame that the box has on every side.
            left: (across - pip) / 2 + (x - 2) * offset - frame,
            top: (across - pip) / 2 + (y - 2) * offset - frame,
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

const pixel = 1 / PixelRatio.get();
const frame = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  die: { borderWidth: frame, borderColor: "#c3c9d4", overflow: "hidden" },
});
