import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { waveFills } from "@/domain/draws/WaveBall";
import { findNumbColor } from "@/domain/draws/waveColours";
import { numbersOf } from "@/domain/draws/zodiac";
import { useSaleSigns } from "@/lottery/bet/picker/ZodiacStrip";
import type { SkinLook } from "../look";

/** How wide options stand, in design units: all of the screen, or what a head at the left leaves. */
export const wholeWidth = 718;
export const headWidth = 120;

interface TileProps {
  isPicked: boolean;
  label: ReactNode;
  /** Nothing where the odds belong to no single option. */
  odds: string;
  look: SkinLook;
}

/** A number on a ball, and its odds below it. A tap changes colours alone, and no layer. */
export const BallTile = ({
  isPicked,
  label,
  odds,
  look,
  colour = look.accent,
}: TileProps & { colour?: string }) => (
  <>
    <View
      testID={isPicked ? "picked" : undefined}
      style={[
        styles.ball,
        {
          borderColor: isPicked ? colour : look.frame,
          backgroundColor: isPicked ? colour : "#fff",
        },
      ]}
    >
      <Text style={[styles.number, { color: isPicked ? "#fff" : colour }]}>{label}</Text>
    </View>
    {odds !== "" && (
      <Text testID="option-odds" numberOfLines={1} style={styles.ballOdds}>
        {odds}
      </Text>
    )}
  </>
);

/** The colour of a mark-six number. */
export const waveOf = (number: string): string => waveFills[findNumbColor(number) || "green"];

interface LotteryCodes {
  lotteryCode: string;
  lotteryTypeCode: string;
}

/** A word with its odds. `lottery` is that whose numbers it stands for, where it does. */
export function WordTile({
  isPicked,
  label,
  odds,
  look,
  lottery,
}: TileProps & { lottery?: LotteryCodes }) {
  const colour = isPicked ? look.onAccent : look.accent;
  return (
    <View
      testID={isPicked ? "picked" : undefined}
      style={[
        styles.word,
        { borderColor: look.frame, backgroundColor: isPicked ? look.picked : "#fff" },
      ]}
    >
      <Text style={[styles.text, { color: colour }]}>{label}</Text>
      {odds !== "" && (
        <Text
          testID="option-odds"
          style={[styles.odds, { color: isPicked ? look.onAccent : look.quiet }]}
        >
          赔率:{odds}
        </Text>
      )}
      {lottery && <Numbers {...lottery} option={String(label)} isPicked={isPicked} />}
    </View>
  );
}

/** The numbers that a sign stands for, and those with the same last digit. */
function Numbers({
  lotteryCode,
  lotteryTypeCode,
  option,
  isPicked,
}: LotteryCodes & { option: string; isPicked: boolean }) {
  const numbers = numbersOf(option, useSaleSigns(lotteryCode, lotteryTypeCode));
  return numbers.length > 0 ? (
    <Text testID="option-numbers" style={[styles.numbers, isPicked && styles.onPicked]}>
      {numbers.join(" ")}
    </Text>
  ) : null;
}

/** An option on green cloth: all of them are words there. */
export const ClothTile = ({ isPicked, label, odds, look }: TileProps) => (
  <View
    testID={isPicked ? "picked" : undefined}
    style={[
      styles.cloth,
      { borderColor: look.frame, backgroundColor: isPicked ? look.picked : look.band },
    ]}
  >
    <Text style={[styles.text, { color: isPicked ? look.onAccent : "#fff" }]}>{label}</Text>
    {odds !== "" && (
      <Text
        testID="option-odds"
        numberOfLines={1}
        style={[styles.odds, { color: isPicked ? look.onAccent : look.quiet }]}
      >
        赔{odds}
      </Text>
    )}
  </View>
);

/** So many words stand in a row that as few as can be stand alone. */
export const wordColumns = (words: number): number => {
  if (words === 2) return 2;
  return words === 4 || words === 8 ? 4 : 3;
};

/** How many options of a K3 play stand in a row; four of any other. */
const inARow: Record<string, number | undefined> = {
  STHTX: 1,
  SLH: 1,
  QT: 1,
  SanJ: 3,
  WT: 3,
  DP: 3,
  SBTH: 6,
  EBTH: 6,
  STHDX: 6,
  ETHFX: 6,
  ETHDX: 6,
};

export const clothColumns = (playwayCode: string): number => inARow[playwayCode] ?? 4;

const across = Screen.width(72);

const styles = StyleSheet.create({
  ball: {
    width: across,
    height: across,
    borderWidth: 1,
    borderRadius: across / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  number: { fontSize: Screen.size(32), fontWeight: "500" },
  ballOdds: {
    marginTop: Screen.width(6),
    color: "#555",
    fontSize: Screen.size(22),
    fontVariant: ["tabular-nums"],
  },
  word: {
    width: "94%",
    minHeight: Screen.width(100),
    paddingVertical: Screen.width(10),
    borderWidth: 1,
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(30), textAlign: "center" },
  odds: { marginTop: Screen.width(4), fontSize: Screen.size(22), textAlign: "center" },
  numbers: {
    width: "100%",
    marginTop: Screen.width(8),
    paddingTop: Screen.width(6),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: "#ddd",
    color: quietText,
    fontSize: Screen.size(20),
    textAlign: "center",
  },
  onPicked: { color: "#fff" },
  cloth: {
    width: "90%",
    minHeight: Screen.width(92),
    borderWidth: 1,
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
  },
});
