import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { DrawRow } from "@/domain/draws/DrawRow";
import { LotteryImage } from "@/domain/lotteries/LotteryImage";
import { openLottery } from "@/domain/lotteries/openLottery";
import { CountdownText } from "@/domain/periods/CountdownText";
import { shownPeriod } from "@/domain/periods/period";
import { useRowCountdown } from "@/domain/periods/serverClock";
import { useTheme } from "@/store/config/theme";
import type { LatelyPeriods } from "@/store/lottery/types";

/** One lottery: its latest result, and the time left to bet on the next one. */
export function HallRow({ record }: { record: LatelyPeriods }) {
  const theme = useTheme();
  const { lotteryCode, lotteryTypeCode, lotteryName } = record;
  const shown = shownPeriod(record);
  return (
    <TouchableOpacity
      testID={`lottery-${lotteryCode}`}
      accessible={false}
      activeOpacity={0.5}
      style={[styles.row, { backgroundColor: theme.bg2, borderBottomColor: theme.borderColor }]}
      onPress={() => openLottery(lotteryCode, lotteryTypeCode)}
    >
      <LotteryImage lottery={record} style={styles.icon} resizeMode="contain" />
      <View style={styles.lines}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={[styles.name, { color: theme.text333 }]}>
            {lotteryName}
          </Text>
          {shown?.periodsNumber ? (
            <Text style={[styles.small, { color: theme.lotteryHall.periodsNumberColor }]}>
              {`第${shown.periodsNumber}期`}
            </Text>
          ) : null}
        </View>
        <DrawRow lotteryTypeCode={lotteryTypeCode} lotteryCode={lotteryCode} record={shown} />
        <Countdown record={record} color={theme.text757575} digitColor={theme.themeColor} />
      </View>
    </TouchableOpacity>
  );
}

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
  if (!countdown) return <Text style={[styles.small, { color }]}>暂停销售</Text>;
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
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(196),
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  icon: { width: Screen.width(104), height: Screen.width(104), marginRight: Screen.width(24) },
  lines: { flex: 1, rowGap: Screen.width(12) },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  name: { flexShrink: 1, fontSize: Screen.size(30), fontWeight: "600" },
  small: { fontSize: Screen.size(24) },
  countdown: { flexDirection: "row", alignItems: "baseline" },
  digits: { marginLeft: Screen.width(10) },
});
