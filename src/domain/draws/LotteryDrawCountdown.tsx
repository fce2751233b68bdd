/*
 * Shows a lottery's last period and the time left on one line, the result below, and the coming
 * period with a link to earlier draws at the bottom. `useHeaderDraw` supplies both periods:
 * `latest` feeds the top line and the balls, while `countdown` feeds the clock and, through
 * `periodLine`, the bottom text. Either may be missing, and then its place holds a substitute text
 * or stays empty. The caller may set the colours.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { Format, strToDate } from "@/common/logic/dates";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { LotteryParams } from "@/shell/routes";
import type { PeriodRecord } from "@/store/lottery/types";
import { CountdownText } from "../periods/CountdownText";
import { HeaderBalls } from "./HeaderBalls";
import { openDrawHistory } from "./openDrawHistory";
import { useHeaderDraw } from "./useHeaderDraw";

interface LotteryDrawCountdownProps {
  lottery: LotteryParams;
  backgroundColor?: string;
  textColor?: string;
  linkColor?: string;
  /** Of the number of the latest period. */
  numberColor?: string;
}

/**
 * The latest draw of a mark-six lottery, and the time until bets on the next one end. Its screen keeps
 * the periods fresh (`useLivePeriods`).
 */
export function LotteryDrawCountdown({
  lottery,
  backgroundColor = "#effdf2",
  textColor = "#333",
  linkColor = "#0041eb",
  numberColor = "#f70000",
}: LotteryDrawCountdownProps) {
  // The default type reaches both the balls and the history page, which gets these three fields
  // only.
  const { lotteryCode, lotteryTypeCode = "LHC", lotteryName } = lottery;
  const draw = useHeaderDraw(lotteryCode);
  // The spinner takes the panel's background too, so that the colour does not change when the draw
  // arrives.
  if (!draw) {
    return <ActivityIndicator color="#999" style={[styles.waiting, { backgroundColor }]} />;
  }

  const { latest, countdown } = draw;
  // The period number nested in such a text inherits its size and line height, and overrides the
  // colour alone.
  const text = [styles.text, { color: textColor }];
  return (
    <View style={[styles.panel, { backgroundColor }]} testID="draw-countdown">
      <View style={styles.line}>
        {latest ? (
          <Text style={text}>
            第<Text style={{ color: numberColor }}>{latest.periodsNumber}</Text>期
          </Text>
        ) : (
          <Text style={text}>上一期：暂无数据</Text>
        )}
        {countdown ? (
          <View style={styles.time}>
            <Text style={text}>{countdown.closing ? "距当期投注截止 " : "距下期投注开始 "}</Text>
            <CountdownText endDate={countdown.end} style={text} />
          </View>
        ) : null}
      </View>
      <HeaderBalls
        lotteryTypeCode={lotteryTypeCode}
        latest={latest}
        textColor={textColor}
        groupStyle={styles.balls}
      />
      <View style={styles.line}>
        <Text style={text}>{countdown ? periodLine(countdown.period) : ""}</Text>
        <TouchableOpacity
          testID="draw-history"
          hitSlop={10}
          onPress={() => openDrawHistory({ lotteryCode, lotteryTypeCode, lotteryName })}
        >
          <Text style={[styles.text, { color: linkColor }]}>历史记录 {">"}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/** The coming period, its day, and when bets on it end, as far as the server says so. */
function periodLine({ periodsNumber, theoryDrawingDate, autoCloseDate }: PeriodRecord): string {
  const closes = strToDate(autoCloseDate);
  // `getDay` counts from 0 for Sunday, so the string has to begin with 日; day 3 picks 三 and gives
  // 周三. An invalid date yields NaN, which picks no character and leaves `weekday` undefined.
  const weekday = "日一二三四五六"[closes.getDay()];
  const day = Format(strToDate(theoryDrawingDate), "yyyy/MM/dd");
  // Empty and undefined parts are dropped before joining, so that a missing one leaves no double
  // space.
  return [`第${periodsNumber}期`, day, weekday && `周${weekday}`, Format(closes, "hh:mm")]
    .filter(Boolean)
    .join(" ");
}

/**
 * The waiting height of 256 goes with the sizes below: two paddings of 20, two gaps of 16 and two
 * lines of 34 make 140, which leaves 116 for the balls.
 */
const styles = StyleSheet.create({
  // As high as with a draw, so that the page below stays where it is.
  waiting: { height: Screen.width(256) },
  panel: { padding: Screen.width(20), rowGap: Screen.width(16) },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { fontSize: Screen.size(24), lineHeight: Screen.size(34) },
  time: { flexDirection: "row", alignItems: "center" },
  balls: { justifyContent: "space-between" },
});
