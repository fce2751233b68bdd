/*
 * Tells the member the exchange rate and the sum to expect in the payee's currency. Amount, fee,
 * kind and payee come from the withdrawal model and the rates from the store's service config;
 * payoutEstimate makes one estimate of them, or none. Nothing is kept between renders, so the
 * lines follow the amount as it is typed.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { foreignCurrency } from "@/domain/payout/accounts";
import { dueFee } from "@/domain/payout/fee";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { payoutEstimate } from "./estimate";
import type { WithdrawalModel } from "./useWithdrawal";

/** What arrives where the account is not in yuan. */
export function EstimateLines({ model }: { model: WithdrawalModel }) {
  const { amount, data, kind, payee } = model;
  const parameters = useAppSelector((state) => state.App.serviceConfig);
  // USDT is known by the kind's code alone, while a bank kind needs the card's currencyType, so
  // without a payee a bank withdrawal has no estimate.
  const estimate = payoutEstimate(
    amount,
    dueFee(data.fee, amount),
    { code: kind.code, currencyType: payee?.currencyType },
    parameters,
  );
  if (!estimate) return null;
  const { currency, rate } = estimate;
  // The two quotes run in opposite directions. With 98 yuan left after the fee, a USDT rate of 7
  // divides to 14 USDT, while a TWD rate of 4.5 multiplies to 441 TWD.
  const isUsdt = currency === "USDT";
  return (
    <View style={styles.lines}>
      <Text style={styles.text}>
        参考汇率：<Strong>{isUsdt ? "1 USDT" : "1 "}</Strong>
        {isUsdt ? " ≈ " : "人民币CNY ≈ "}
        <Strong>{rate}</Strong>
        {isUsdt ? "人民币CNY" : foreignCurrency(currency) + currency}
      </Text>
      <Text testID="estimate" style={styles.text}>
        预计到账<Strong> {estimate.amount} </Strong>
        {foreignCurrency(currency) + currency}
      </Text>
      {isUsdt && <Text style={styles.text}>请以实际到账时的汇率为准</Text>}
    </View>
  );
}

function Strong({ children }: { children: ReactNode }) {
  const { themeColor } = useTheme();
  return <Text style={{ color: themeColor }}>{children}</Text>;
}

const styles = StyleSheet.create({
  lines: { padding: Screen.width(24), borderBottomWidth: 1, borderBottomColor: "#eee" },
  text: { color: "#666", fontSize: Screen.size(26), lineHeight: Screen.size(42) },
});
