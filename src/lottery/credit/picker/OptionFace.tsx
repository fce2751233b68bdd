/*
 * Turns an option into its picture, with one switch over the content style choosing between a
 * ball, a wave ball, dice, cars or plain text. It reads nothing of the slip, so whether the option
 * is picked matters here only through the colour that the caller passes in. Dice and cars are the
 * two cases that can draw several pieces for one option, side by side in a row.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Ball } from "@/domain/draws/Ball";
import { Car } from "@/domain/draws/Car";
import { Die } from "@/domain/draws/Die";
import { ballFills } from "@/domain/draws/looks";
import { WaveBall, waveFills } from "@/domain/draws/WaveBall";
import type { CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/**
 * The two entries after the spread win over entries of the same name in waveFills, so their order
 * matters.
 */
const pcddFills = { ...waveFills, gray: "#999", yellow: ballFills.yellow[0] };

interface OptionFaceProps {
  picker: CreditPicker;
  option: CreditOption;
  /** Of what stands there as text. */
  wordColor?: string;
  /** Across a ball, in design units; dice are a little smaller. */
  size?: number;
}

/** An option as its play draws it: a word, a ball, cars or dice. */
export function OptionFace({ picker, option, wordColor = "#333", size = 56 }: OptionFaceProps) {
  const { ballBgColor, ballTextColor } = useTheme().lottery;
  const { content, color, renderContent = [] } = option;
  const ball = (colors: readonly string[], textColor = "#fff") => (
    <Ball colors={colors} textColor={textColor} number={content} size={size} />
  );
  // The option's own style goes before that of its picker, so one picker can mix balls and words.
  // A style without a case falls through to text.
  switch (option.contentStyle ?? picker.contentStyle) {
    case "sscBall":
    case "ssqBall":
      return ball(ballBgColor, ballTextColor);
    case "ssqBallBlue":
      return ball(ballFills.deepBlue);
    case "dltBall":
      // Any colour but "yellow", a missing one too, gives blue.
      return ball(ballFills[color === "yellow" ? "yellow" : "blue"]);
    case "pcddBall":
      return ball([pcddFills[color ?? "gray"]]);
    case "lhcBall":
      return <WaveBall number={content} size={size} />;
    case "k3Ball":
      // The points are parted by spaces: "1 1 6" draws three dice, each Math.round(56 * 0.79) = 44
      // units at the usual size.
      return (
        <View style={styles.several}>
          {content.split(" ").map((point, die) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two dice may show the same
            <Die key={die} value={point} size={Math.round(size * 0.79)} />
          ))}
        </View>
      );
    case "pk10Ball":
      return <Cars cars={renderContent} content={content} color={wordColor} />;
    default:
      return <Word text={content} color={wordColor} />;
  }
}

function Cars({
  cars,
  content,
  color,
}: {
  cars: readonly number[];
  content: string;
  color: string;
}) {
  // In this setting the cars' numbers stand as a word instead: "3 7" is shown as "3_7".
  if (useConfig("app_config").lotteryStyleInCreditMode === "Number") {
    return <Word text={content.replace(" ", "_")} color={color} />;
  }
  return (
    <View style={styles.several}>
      {cars.map((car) => (
        <Car key={car} number={String(car)} size={cars.length > 1 ? 50 : 60} />
      ))}
    </View>
  );
}

const Word = ({ text, color }: { text: string; color: string }) => (
  <Text style={[styles.word, { color }]}>{text}</Text>
);

const styles = StyleSheet.create({
  several: { flexDirection: "row", gap: Screen.width(4) },
  word: { fontSize: Screen.size(28), textAlign: "center" },
});
