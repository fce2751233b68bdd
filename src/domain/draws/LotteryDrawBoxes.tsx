/*
 * Shows a lottery's header panel: picture, name and last period on the first line, its result and
 * the way to earlier draws on the second. One call of `useHeaderDraw` supplies the data: `record`
 * goes to the picture, `latest` to the period text and the balls, `countdown` to the clock.
 * `CountdownText` gets `Boxes` as its template, which turns the date it receives into digit boxes.
 */
import { LinearGradient } from "expo-linear-gradient";
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { LotteryParams } from "@/shell/routes";
import { LotteryImage } from "../lotteries/LotteryImage";
import { type CountdownTemplateProps, CountdownText } from "../periods/CountdownText";
import { splitDigits } from "../periods/countdown";
import { HeaderBalls } from "./HeaderBalls";
import { openDrawHistory } from "./openDrawHistory";
import { useHeaderDraw } from "./useHeaderDraw";

/** As `LotteryDrawCountdown`, with the lottery's picture, and the time left in boxes. */
export function LotteryDrawBoxes({ lottery }: { lottery: LotteryParams }) {
  // The default type serves the balls; the history button passes `lottery` on as it came.
  const { lotteryCode, lotteryTypeCode = "LHC", lotteryName } = lottery;
  const draw = useHeaderDraw(lotteryCode);
  // Nothing but the spinner stands here until the hook gives a draw. A draw may still lack
  // `latest` or `countdown`, so each of them is checked again below.
  if (!draw) return <ActivityIndicator color="#999" style={styles.waiting} />;
  const { record, latest, countdown } = draw;
  return (
    <View style={styles.panel} testID="draw-countdown">
      <View style={styles.line}>
        <LotteryImage lottery={record} style={styles.icon} />
        <View style={styles.names}>
          {lotteryName ? (
            <Text numberOfLines={1} style={styles.name}>
              {lotteryName}
            </Text>
          ) : null}
          <Text numberOfLines={1} style={[styles.text, latest && styles.number]}>
            {latest ? `${latest.periodsNumber}期` : "上一期：暂无数据"}
          </Text>
        </View>
        {countdown ? (
          <View style={styles.time}>
            <Text style={styles.text}>
              {countdown.closing ? "距当期投注截止" : "距下期投注开始"}
            </Text>
            <CountdownText endDate={countdown.end} Template={Boxes} />
          </View>
        ) : null}
      </View>
      <View style={styles.line}>
        <View style={styles.balls}>
          <HeaderBalls
            compact
            lotteryTypeCode={lotteryTypeCode}
            latest={latest}
            textColor="#333"
            groupStyle={styles.row}
          />
        </View>
        <TouchableOpacity
          testID="draw-history"
          style={styles.history}
          onPress={() => openDrawHistory(lottery)}
        >
          <Text style={styles.historyText}>历史记录</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/** A draw less than an hour away has no box for hours. */
function Boxes({ date }: CountdownTemplateProps) {
  // The digits arrive as texts and are shown as they are; only the test for hours turns one into a
  // number.
  const { hours, minutes, seconds } = splitDigits(date);
  // The unit also serves as the React key of its box, so no two parts may share one.
  const parts: [digits: string, unit: string][] = [
    [minutes, "分"],
    [seconds, "秒"],
  ];
  // The comparison is by number because a text such as "00" would count as true. With hours "01"
  // the row reads 时, 分, 秒; with "00" it starts at 分.
  if (Number(hours) > 0) parts.unshift([hours, "时"]);
  return (
    <View style={styles.boxes}>
      {parts.map(([digits, unit]) => (
        <View key={unit} style={styles.boxes}>
          <LinearGradient colors={["#9a9a9a", "#787878"]} style={styles.box}>
            <Text style={styles.digits}>{digits}</Text>
          </LinearGradient>
          <Text style={styles.text}>{unit}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * `names` and `balls` take the width that their neighbours leave, so a long name is cut to one
 * line instead of pushing the countdown out. The history button's radius of 28 is half its height
 * of 56, which rounds its ends fully; change the two together.
 */
const styles = StyleSheet.create({
  waiting: { height: Screen.width(240) },
  panel: { padding: Screen.width(20), rowGap: Screen.width(16) },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  icon: { width: Screen.width(84), height: Screen.width(84) },
  names: { flex: 1, rowGap: Screen.width(6) },
  name: { color: "#333", fontSize: Screen.size(30), fontWeight: "bold" },
  number: { color: "#3f3fe4" },
  text: { color: "#333", fontSize: Screen.size(24) },
  time: { alignItems: "flex-end", rowGap: Screen.width(6) },
  boxes: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  box: {
    minWidth: Screen.width(44),
    height: Screen.width(40),
    paddingHorizontal: Screen.width(4),
    borderRadius: Screen.width(6),
    alignItems: "center",
    justifyContent: "center",
  },
  digits: { color: "#fff", fontSize: Screen.size(26), fontWeight: "bold" },
  balls: { flex: 1 },
  row: { justifyContent: "space-between" },
  history: {
    height: Screen.width(56),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(28),
    justifyContent: "center",
    backgroundColor: "#3552b8",
  },
  historyText: { color: "#fff", fontSize: Screen.size(24) },
});
