import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { drawnNumbers, type Period } from "../periods/period";
import type { BallColours } from "./Ball";
import { DrawSummary, type SumParts } from "./DrawSummary";
import { ArrivingSymbol, DrawSymbol } from "./DrawSymbol";
import { getCurrYearAnimal } from "./drawZodiac";
import { type DrawLook, drawLook, plainLook } from "./looks";
import { isDrawn } from "./summary";
import { useRollingNumbers } from "./useRollingNumbers";

export interface DrawResultProps extends SumParts {
  /** These two choose the look: see `drawLook`. */
  lotteryTypeCode: string;
  lotteryCode?: string;
  /** The period drawn. Mark-six numbers need it: its date decides their signs. */
  record?: Period | null;
  /** The numbers, where they don't come from the record. One or none: the draw is awaited. */
  list?: string[];
  /** Shows the numbers, and what they add up to. */
  renderBall?: boolean;
  renderPlus?: boolean;
  /** Rolls random numbers while the draw is awaited. Without it a single number can be shown. */
  isRand?: boolean;
  /** Lets a draw that has just arrived roll into its place, where the operator wants that. */
  showTickerAnimate?: boolean;
  /** One colour for all balls of a type with two: "red", "blue" or "yellow". */
  color?: string;
  /** Of plain balls, in place of the operator's own. */
  ballColours?: BallColours;
  textColor?: string;
  /** Design units across one ball, die or car. */
  size?: number;
  /** Mark-six numbers on white balls with a coloured ring. */
  ring?: boolean;
  /** The whole result, the row of numbers, and each number. */
  groupStyle?: StyleProp<ViewStyle>;
  ballGroupStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

/** The result of one draw as its lottery shows it. */
export function DrawResult(props: DrawResultProps) {
  const look = drawLook(props.lotteryTypeCode, props.lotteryCode);
  if (!look || (look.symbol === "waveBall" && !props.record)) return null;
  return <Result {...props} look={look} />;
}

/** Numbers of any lottery type on plain balls, without a summary. */
export const DrawBallsDefault = (props: Omit<DrawResultProps, "lotteryCode">) => (
  <Result {...props} look={plainLook} />
);

function Result({
  look,
  lotteryTypeCode,
  record,
  list = drawnNumbers(record),
  renderBall = true,
  renderPlus = true,
  isRand = true,
  showTickerAnimate = false,
  color,
  ballColours,
  textColor,
  size,
  ring,
  groupStyle,
  ballGroupStyle,
  itemStyle,
  ...sumParts
}: DrawResultProps & { look: DrawLook }) {
  const { text333 } = useTheme();
  const style = useConfig("common_config").lotteryDrawAnimateStyle || "default";
  const drawn = isDrawn(list);
  const awaited = !drawn && isRand && renderBall;
  const rolling = useRollingNumbers(lotteryTypeCode, awaited && style === "default");
  const single = !isRand && look.single ? list.filter(Boolean) : rolling;
  const numbers = drawn ? list : single;
  const arrives = showTickerAnimate && look.tickerCell !== undefined && style !== "default";

  const signs =
    look.symbol === "waveBall"
      ? getCurrYearAnimal(record?.theoryDrawingDate, lotteryTypeCode)
      : undefined;
  const symbol = {
    look,
    color,
    ballColours,
    size,
    ring,
    signs,
    signColor: textColor ?? text333,
    style: itemStyle,
    count: numbers.length,
  };

  if (awaited && style !== "default") {
    return <Text style={[styles.waiting, { color: textColor ?? "#666" }]}>等待开奖···</Text>;
  }
  const balls = numbers.flatMap((number, index) => {
    // A die whose face changes is the same die; a ball keeps its place in the row.
    const key = `${index}`;
    const ball = arrives ? (
      <ArrivingSymbol key={key} {...symbol} {...{ number, index, lotteryTypeCode }} />
    ) : (
      <DrawSymbol key={key} {...symbol} {...{ number, index }} />
    );
    // The seventh number of a mark-six draw is the special one.
    return look.symbol === "waveBall" && index === 6 && !arrives
      ? [<Plus key="plus" size={size} color={textColor} />, ball]
      : [ball];
  });
  return (
    <View style={[styles.row, groupStyle]}>
      {renderBall && balls.length > 0 ? (
        ballGroupStyle ? (
          <View style={[styles.row, ballGroupStyle]}>{balls}</View>
        ) : (
          balls
        )
      ) : null}
      {renderPlus && drawn ? (
        <DrawSummary {...sumParts} look={look} list={list} textColor={textColor ?? text333} />
      ) : null}
    </View>
  );
}

const Plus = ({ size = 52, color = "#666" }: { size?: number; color?: string }) => (
  <Text style={[styles.plus, { color, lineHeight: Screen.width(size) }]}>+</Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(8) },
  waiting: { fontSize: Screen.width(26) },
  plus: { alignSelf: "flex-start", fontSize: Screen.width(32) },
});
