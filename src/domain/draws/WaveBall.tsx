import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Ball, ballSize } from "./Ball";
import { findNumbColor, type WaveColour } from "./waveColours";

export const waveFills: Record<WaveColour, string> = {
  red: "#e75a62",
  blue: "#5cbfea",
  green: "#73bc8d",
};

/** Rim of the ringed ball, from top to bottom. */
const rims: Record<WaveColour, [string, string]> = {
  red: ["#f4777d", "#d8323c"],
  blue: ["#6fc4f2", "#1f86cf"],
  green: ["#7fd09a", "#2f9a55"],
};

const signGap = 4;
const signSize = (size: number) => Math.max(22, size * 0.38);
const signLine = (size: number) => signSize(size) * 1.3;

/** How high a ball stands with its sign, in design units. */
export const signedHeight = (size = ballSize): number => size + signGap + signLine(size);

interface WaveBallProps {
  number: string;
  /** The number's zodiac sign, written under the ball. */
  sign?: string;
  signColor?: string;
  size?: number;
  /** A white ball in a coloured ring, as the large draw headers show it. */
  ring?: boolean;
}

/** A mark-six number in the colour of its wave, with its sign. */
export function WaveBall({
  number,
  sign,
  signColor = "#666",
  size = ballSize,
  ring,
}: WaveBallProps) {
  const wave = findNumbColor(number);
  const across = Screen.width(size);
  const fill = wave ? waveFills[wave] : undefined;
  return (
    <View style={styles.cell}>
      {ring ? (
        <Ball colors={wave ? rims[wave] : ["#ddd"]} number="" size={size}>
          <View
            style={[
              styles.core,
              { width: across * 0.72, height: across * 0.72, borderRadius: across },
            ]}
          >
            <Text style={[styles.dark, { fontSize: Screen.width(size * 0.46) }]}>{number}</Text>
          </View>
        </Ball>
      ) : (
        <Ball colors={[fill ?? "transparent"]} number={number} size={size} />
      )}
      {sign === undefined ? null : (
        <Text
          style={{
            color: signColor,
            fontSize: Screen.width(signSize(size)),
            lineHeight: Screen.width(signLine(size)),
            marginTop: Screen.width(signGap),
          }}
        >
          {sign}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: "center" },
  core: {
    position: "absolute",
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  dark: { color: "#111", fontWeight: "700" },
});
