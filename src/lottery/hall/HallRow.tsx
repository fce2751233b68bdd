/*
 * Draws one row of the hall: the shown period's result, a press that opens the lottery, and
 * beneath it a line that counts down. The record passed in feeds the result, the press and the
 * countdown alike.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { openLottery } from "@/domain/lotteries/openLottery";
import { CountdownText } from "@/domain/periods/CountdownText";
import { shownPeriod } from "@/domain/periods/period";
import { useRowCountdown } from "@/domain/periods/serverClock";
import { useTheme } from "@/store/config/theme";
import type { LatelyPeriods } from "@/store/lottery/types";
import { ResultRow } from "../results/ResultRow";

/** One lottery: its latest result, and the time left to bet on the next one. */
export function HallRow({ record }: { record: LatelyPeriods }) {
  const theme = useTheme();
  return (
    <ResultRow
      lottery={record}
      period={shownPeriod(record)}
      numberColor={theme.lotteryHall.periodsNumberColor}
      onPress={() => openLottery(record.lotteryCode, { tagCode: record.lotteryTypeCode })}
    >
      <Countdown record={record} color={theme.text757575} digitColor={theme.themeColor} />
    </ResultRow>
  );
}

/**
 * Calls the countdown hook here and not in HallRow, so that a state change inside the hook redraws
 * this line without redrawing the result around it.
 */
function Countdown({
  record,
  color,
  digitColor,
}: {
  record: LatelyPeriods;
  color: string;
  digitColor: string;
}) {
  const countdown = useRowCountdown(record);
  // Without a countdown there is no period to name, so the row says that sales are paused.
  if (!countdown) return <Text style={[styles.small, { color }]}>暂停销售</Text>;
  // The closing flag picks the wording only: for period 101 it gives 距第101期截止还有 when set and
  // 距第101期开始还有 when not. The clock runs to the same end in both cases.
  const { period, closing, end } = countdown;
  return (
    <View style={styles.countdown}>
      <Text style={[styles.small, { color }]}>
        {`距第${period.periodsNumber}期${closing ? "截止还有" : "开始还有"}`}
      </Text>
      <CountdownText endDate={end} style={[styles.small, styles.digits, { color: digitColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  small: { fontSize: Screen.size(24) },
  countdown: { flexDirection: "row", alignItems: "baseline" },
  digits: { marginLeft: Screen.width(10) },
});
