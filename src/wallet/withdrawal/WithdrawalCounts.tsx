/*
 * Shows how many withdrawals remain today and, where there is a fee strategy, the fee for the
 * amount typed so far. Limits and fee come from the loaded data, amount and direct recharge from
 * the model.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { feeOfThisOne, mtzcCount, withdrawalCount } from "@/domain/payout/fee";
import type { WithdrawalModel } from "./useWithdrawal";

/** What is left today, and what this withdrawal costs. */
export function WithdrawalCounts({ model: { data, amount, isMtzc } }: { model: WithdrawalModel }) {
  const { fee, limits } = data;
  // A reply without data is loaded as an empty object, so a missing quota is shown as 0 rather
  // than as undefined.
  const { everyDayWithdrawalTimes = 0, everyDayMtzcWithdrawalTimes = 0 } = limits;
  return (
    <View style={styles.lines}>
      <Text style={styles.text}>
        今日剩余提款次数：{withdrawalCount(everyDayWithdrawalTimes, fee)}/{everyDayWithdrawalTimes}
      </Text>
      {fee.drawFeeStrategy && (
        <Text testID="fee" style={styles.text}>
          {feeOfThisOne(fee, amount)}
        </Text>
      )}
      {isMtzc && (
        <Text style={styles.text}>
          今日免提直充剩余次数：{mtzcCount(everyDayMtzcWithdrawalTimes, fee)}/
          {everyDayMtzcWithdrawalTimes}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { padding: Screen.width(24) },
  text: { color: "#666", fontSize: Screen.size(26), lineHeight: Screen.size(42) },
});
