import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Screen } from "@/common/ui/Screen";
import type { CountdownTemplateProps } from "@/domain/periods/CountdownText";
import { splitDigits } from "@/domain/periods/countdown";

/** The seven bars of a digit on a canvas of 12 by 20 units. */
const bars: Record<string, string> = {
  a: "M2.6 2h6.8",
  b: "M10 2.6v6.8",
  c: "M10 10.6v6.8",
  d: "M2.6 18h6.8",
  e: "M2 10.6v6.8",
  f: "M2 2.6v6.8",
  g: "M2.6 10h6.8",
};

/** The bars that are lit for 0 to 9. */
const lit = [
  "abcdef",
  "bc",
  "abdeg",
  "abcdg",
  "bcfg",
  "acdfg",
  "acdefg",
  "abc",
  "abcdefg",
  "abcdfg",
].map((digit) => [...digit].map((bar) => bars[bar]).join(""));
const unlit = Object.values(bars).join("");

/** Hours, minutes and seconds as on a clock with light bars, in three boxes. */
export function SegmentDigits({ date }: CountdownTemplateProps) {
  const { hours, minutes, seconds } = splitDigits(date);
  return (
    <View style={styles.boxes} testID="countdown">
      {[hours, minutes, seconds].map((digits, box) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
        <View key={box} style={styles.box}>
          {[...digits].map((digit, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: so is a digit
            <Svg key={place} width={Screen.width(20)} height={Screen.width(34)} viewBox="0 0 12 20">
              <Path d={unlit} stroke="rgba(255,255,255,0.14)" strokeWidth={1.9} />
              <Path d={lit[Number(digit)] ?? ""} stroke="#fff" strokeWidth={1.9} />
            </Svg>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: "row", gap: Screen.width(8) },
  box: {
    flexDirection: "row",
    gap: Screen.width(4),
    paddingVertical: Screen.width(6),
    paddingHorizontal: Screen.width(8),
    borderRadius: Screen.width(8),
    backgroundColor: "rgba(20,26,54,0.38)",
  },
});
