import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { Format } from "@/common/logic/dates";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import type { LotteryParams } from "@/shell/routes";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import type { PeriodRecord } from "@/store/lottery/types";
import { CountdownText } from "../periods/CountdownText";
import { drawnNumbers, headerCountdown, periodTime, shownPeriod } from "../periods/period";
import { DrawBallsView } from "./DrawBallsView";

interface LotteryDrawCountdownProps {
  lottery: LotteryParams;
  backgroundColor?: string;
}

/**
 * The latest draw of a mark-six lottery, and the time until bets on the next one end. Its screen keeps
 * the periods fresh (`useLivePeriods`).
 */
export function LotteryDrawCountdown({
  lottery,
  backgroundColor = "#effdf2",
}: LotteryDrawCountdownProps) {
  const { lotteryCode, lotteryTypeCode = "LHC", lotteryName } = lottery;
  const record = useAppSelector((state) =>
    state.Lottery.lotteryLatelyLpVo.find((one) => one.lotteryCode === lotteryCode),
  );
  const saysDrawing = same(useConfig("lotteryHall").lotteryOpenAnimationMode, 1);
  if (!record)
    return <ActivityIndicator color="#999" style={[styles.panel, { backgroundColor }]} />;

  const latest = shownPeriod(record);
  const countdown = headerCountdown(record);
  const openHistory = () =>
    NavigationUtil.goPage("OpenRecords", { back: true, lotteryCode, lotteryTypeCode, lotteryName });
  return (
    <View style={[styles.panel, { backgroundColor }]} testID="draw-countdown">
      <View style={styles.line}>
        {latest ? (
          <Text style={styles.text}>
            第<Text style={styles.number}>{latest.periodsNumber}</Text>期
          </Text>
        ) : (
          <Text style={styles.text}>上一期：暂无数据</Text>
        )}
        {countdown ? (
          <View style={styles.time}>
            <Text style={styles.text}>
              {countdown.closing ? "距当期投注截止 " : "距下期投注开始 "}
            </Text>
            <CountdownText endDate={countdown.end} style={styles.text} />
          </View>
        ) : null}
      </View>
      {saysDrawing && drawnNumbers(latest).length === 0 ? (
        <Text style={styles.drawing}>正在开奖中...</Text>
      ) : (
        <DrawBallsView
          lotteryTypeCode={lotteryTypeCode}
          record={latest}
          textColor="#333"
          groupStyle={styles.balls}
        />
      )}
      <View style={styles.line}>
        <Text style={styles.text}>{countdown ? periodLine(countdown.period) : ""}</Text>
        <TouchableOpacity
          testID="draw-history"
          accessible={false}
          hitSlop={10}
          onPress={openHistory}
        >
          <Text style={styles.link}>历史记录 {">"}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/** The coming period, its day, and when bets on it end. */
function periodLine({ periodsNumber, theoryDrawingDate, autoCloseDate }: PeriodRecord): string {
  const day = new Date(periodTime(theoryDrawingDate));
  const closes = new Date(periodTime(autoCloseDate));
  const weekday = `周${"日一二三四五六"[closes.getDay()] ?? ""}`;
  return `第${periodsNumber}期 ${Format(day, "yyyy/MM/dd")} ${weekday} ${Format(closes, "hh:mm")}`;
}

const styles = StyleSheet.create({
  panel: { padding: Screen.width(20), rowGap: Screen.width(16) },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { color: "#333", fontSize: Screen.size(24) },
  number: { color: "#f70000" },
  time: { flexDirection: "row", alignItems: "center" },
  drawing: { color: "#333", fontSize: Screen.size(28), textAlign: "center" },
  balls: { justifyContent: "space-between" },
  link: { color: "#0041eb", fontSize: Screen.size(24) },
});
