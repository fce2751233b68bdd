/*
 * Explains the terms around the form: balance, turnover still missing, daily maximum, fee rule,
 * direct recharge and a closing warning. Most lines depend on what the platform has configured and
 * are left out where it gives nothing. The one control here writes the balance into the model's
 * amount, which the form's field then shows.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { cutDecimals } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useWithdrawTypes } from "@/domain/money/withdrawTypes";
import { isBankKind, reviewNotice } from "@/domain/payout/accounts";
import { feeRule, upperAmount } from "@/domain/payout/fee";
import { shownTurnover } from "@/domain/payout/turnover";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { balanceText } from "@/store/money";
import type { WithdrawalModel } from "./useWithdrawal";

/**
 * Exported because the form prints the same promise beneath its tick box; both places must offer
 * the same thing.
 */
export const mtzcPromise = "直接将可提现金额再充值回账户余额，享更多充值优惠";

/** Balance, turnover, and the rules that hold for every withdrawal. */
export function WithdrawalNotes({ model }: { model: WithdrawalModel }) {
  const { data, balance, kind, missingTurnover, offersMtzc } = model;
  const theme = useTheme();
  const texts = useTranslateText();
  const { needDamaValueShowMode } = useConfig("withdrawal_config");
  // Codes may be strings or numbers, hence same instead of strict equality. The empty object keeps
  // the destructuring from throwing when no type matches, and tips is then undefined.
  const { tips } = useWithdrawTypes().find(({ code }) => same(code, kind.code)) ?? {};
  const strategy = data.fee.drawFeeStrategy;
  const perDay = data.limits.everyDayWithdrawalTimes;
  // The operator's own tips win. Without them, or when they are empty, wallets get the review
  // notice, and bank cards get an empty string that hides the line, since cards are never in
  // review here.
  const warning = tips || (isBankKind(kind.code) ? "" : reviewNotice);
  // Withdrawing all fills in the balance without its decimals, so 1234.56 becomes 1234:
  // withdrawalFault refuses more than the balance, and amounts that fail its whole-number rule.
  // The button is absent while upperAmount finds nothing to withdraw. A daily maximum that is
  // missing or 0 fails the comparison with 0, so its line is dropped.
  return (
    <View style={styles.notes}>
      <View style={styles.balance}>
        <Text style={styles.text}>余额 ￥{balanceText(balance)} </Text>
        {upperAmount(strategy, balance) > 0 && (
          <TouchableOpacity
            testID="withdraw-all"
            hitSlop={8}
            style={[styles.all, { backgroundColor: theme.buttonColor }]}
            onPress={() => model.setAmount(cutDecimals(balance, 0))}
          >
            <Text style={[styles.allText, { color: theme.buttonFrontColor }]}>全部提现</Text>
          </TouchableOpacity>
        )}
      </View>
      <Text style={styles.text}>
        提现所需打码量：{shownTurnover(missingTurnover, needDamaValueShowMode)}
      </Text>
      {Number(perDay) > 0 && <Text style={styles.text}>每日最高提现次数：{perDay}</Text>}
      {strategy && (
        <Text style={styles.text}>
          手续费说明：{feeRule(strategy, texts.amount.name, texts.amountUnit.name)}
        </Text>
      )}
      {offersMtzc && (
        <Text style={[styles.text, { color: theme.themeColor }]}>免提直充：{mtzcPromise}</Text>
      )}
      {warning !== "" && <Text style={styles.warning}>{warning}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  notes: { paddingVertical: Screen.width(24) },
  balance: { flexDirection: "row", alignItems: "center" },
  text: { color: "#666", fontSize: Screen.size(26), lineHeight: Screen.size(44) },
  all: {
    marginLeft: Screen.width(12),
    paddingHorizontal: Screen.width(16),
    paddingVertical: Screen.width(6),
    borderRadius: Screen.width(6),
  },
  allText: { fontSize: Screen.size(24) },
  warning: {
    marginTop: Screen.width(16),
    paddingTop: Screen.width(16),
    borderTopWidth: 1,
    borderTopColor: "#ddd",
    color: "#e02020",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(40),
  },
});
