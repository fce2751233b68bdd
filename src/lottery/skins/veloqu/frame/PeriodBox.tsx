/*
 * Shows which period is on sale, whether its betting is closing or still to open, and a running
 * countdown, all inside one pressable that leads to the order history. The countdown is derived
 * from `core.record`; without one, a notice of suspended sale takes the place of the period.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import { CountdownText } from "@/domain/periods/CountdownText";
import { useRowCountdown } from "@/domain/periods/serverClock";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { NavigationUtil } from "@/shell/navigation";
import type { SkinLook } from "../look";
import { shortPeriod } from "../sheets/periodNotice";

interface PeriodBoxProps {
  core: BetCore;
  look: SkinLook;
}

/** The period on sale with the time left. A tap shows what the member has bet. */
export const PeriodBox = ({ core, look }: PeriodBoxProps) => (
  <Pressable
    testID="lottery-header"
    style={styles.box}
    onPress={() => NavigationUtil.goPage("LotteryOrderHistory")}
  >
    <Countdown core={core} look={look} />
    <Icon name="chevron-back" size={Screen.width(28)} color={look.quiet} />
  </Pressable>
);

/**
 * Where short periods apply, a number of more than 7 characters keeps its last 4: "20990101045"
 * becomes "1045". One of 7 or fewer, or of another lottery type, goes through `shortPeriod`
 * instead.
 */
const numberOf = (periodsNumber: string, lotteryTypeCode: string) =>
  lotteryTraits(lotteryTypeCode).hasShortPeriods && periodsNumber.length > 7
    ? periodsNumber.slice(-4)
    : shortPeriod(periodsNumber);

/** What the time left leads to. */
const usualWords = { closing: "投注中", opening: "距开始" };
/**
 * Needs the same two keys as `usualWords`, since `Countdown` picks a set first and then looks up
 * "closing" or "opening" in it.
 */
const indexWords = { closing: "投注截止", opening: "投注开始" };

function Countdown({ core, look }: PeriodBoxProps) {
  const { lotteryTypeCode } = core.lottery;
  // When this is empty, `CountdownText` is still drawn, with an undefined end.
  const countdown = useRowCountdown(core.record);
  const text = { color: look.quiet };
  // Beside a wide draw there is little room: a whole number takes a line of its own.
  const { hasWideDraw, hasShortPeriods, isIndex } = lotteryTraits(lotteryTypeCode);
  // Adds the line break after the number and raises the line limit to 2. The two go together: with
  // a limit of 1 the words after the break would be cut off.
  const isTall = hasWideDraw && !hasShortPeriods;
  const words = isIndex ? indexWords : usualWords;
  return (
    <View style={styles.lines}>
      {countdown ? (
        <Text numberOfLines={isTall ? 2 : 1} style={[styles.text, text]} testID="period-on-sale">
          {numberOf(countdown.period.periodsNumber, lotteryTypeCode)}期{isTall && "\n"}
          {words[countdown.closing ? "closing" : "opening"]}
        </Text>
      ) : (
        <Text style={[styles.text, text]}>暂停销售</Text>
      )}
      <CountdownText endDate={countdown?.end} style={[styles.time, { color: look.accent }]} />
    </View>
  );
}

/**
 * `lines` takes the free width, which keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(12),
  },
  lines: { flex: 1, alignItems: "center", gap: Screen.width(8) },
  text: { fontSize: Screen.size(24), textAlign: "center" },
  time: { fontSize: Screen.size(38), fontWeight: "600" },
});
