import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CountdownText } from "@/domain/periods/CountdownText";
import { useRowCountdown } from "@/domain/periods/serverClock";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { NavigationUtil } from "@/shell/navigation";
import type { LatelyPeriods } from "@/store/lottery/types";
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
    accessible={false}
    style={styles.box}
    onPress={() => NavigationUtil.goPage("LotteryOrderHistory")}
  >
    {core.record && <Countdown record={core.record} look={look} isShort={isLong(core)} />}
    <Icon name="chevron-back" size={Screen.width(28)} color={look.quiet} />
  </Pressable>
);

/** Beside long draws there is little room. */
const isLong = ({ lottery }: BetCore) =>
  ["PK10", "SSQ", "DLT", "LHC", "LSC"].includes(lottery.lotteryTypeCode);

interface CountdownProps {
  record: LatelyPeriods;
  look: SkinLook;
  isShort: boolean;
}

function Countdown({ record, look, isShort }: CountdownProps) {
  const countdown = useRowCountdown(record);
  const text = { color: look.quiet };
  const number = shortPeriod(countdown?.period.periodsNumber);
  return (
    <View style={styles.lines}>
      {countdown ? (
        <Text numberOfLines={1} style={[styles.text, text]}>
          {isShort ? number.slice(-4) : number}期{countdown.closing ? "投注中" : "距开始"}
        </Text>
      ) : (
        <Text style={[styles.text, text]}>暂停销售</Text>
      )}
      <CountdownText endDate={countdown?.end} style={[styles.time, { color: look.accent }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(12),
  },
  lines: { flex: 1, alignItems: "center", gap: Screen.width(8) },
  text: { fontSize: Screen.size(24) },
  time: { fontSize: Screen.size(38), fontWeight: "600" },
});
