/*
 * Shows a bar with a countdown on the left and the member's balance on the right. The record is
 * reduced to a closing flag and an end time, which choose the wording and feed the timer.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CountdownText } from "@/domain/periods/CountdownText";
import { headerCountdown } from "@/domain/periods/period";
import { useBalanceText } from "@/shell/member";
import { useTranslateText } from "@/store/config/read";
import type { LatelyPeriods } from "@/store/lottery/types";

/** The time left for bets on the period on sale, or until one is; and the balance. */
export function ChaseCountdown({ record }: { record: LatelyPeriods | undefined }) {
  const texts = useTranslateText();
  const balance = useBalanceText();
  // A missing record and an empty answer both end in the defaults: not closing, and an end of 0.
  const { closing = false, end = 0 } = (record && headerCountdown(record)) ?? {};
  // With an end of 0 no timer is drawn; the bar then shows the text about the next period by
  // itself.
  return (
    <View style={styles.bar}>
      <Text style={styles.text}>
        {closing ? `本${texts.allotedName.name}${texts.bets.name}截止` : "距下一期开始还有"}{" "}
        {end ? <CountdownText endDate={end} style={styles.time} /> : null}
      </Text>
      <Text style={styles.text}>
        余额：{balance}
        {texts.amountUnit.name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: Screen.width(72),
    paddingHorizontal: Screen.width(24),
    backgroundColor: "#fff8e8",
  },
  text: { color: "#666", fontSize: Screen.size(26) },
  time: { color: "#dc3b40" },
});
