/*
 * Words the notes of a sale: limits, missing turnover, fee rule and bonus, all reckoned from
 * `selling` and the config on each render. Nothing is kept here, so a new amount changes the bonus
 * and the mark for a free sale at once. Only the fee and bonus sentences pass through
 * `RedFigures`, which colours the numbers in them.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { feeRule } from "@/domain/payout/fee";
import { missingTurnover, shownTurnover } from "@/domain/payout/turnover";
import { useConfig, useTranslateText } from "@/store/config/read";
import { isFreeNow, sellerBonus } from "./sellRules";
import type { Selling } from "./useSelling";

/**
 * Stands in for a missing strategy: feeType 1 shows feeValue as it is, so the rule is worded for a
 * fee of 0.
 */
const noFee = { feeType: 1, feeValue: 0 };

/** Limits, turnover, and how fee and bonus are reckoned. */
export function SellNotes({ selling }: { selling: Selling }) {
  const { limits, turnover, fee, amount } = selling;
  const words = useTranslateText();
  const { needDamaValueShowMode } = useConfig("withdrawal_config");
  const missing = shownTurnover(missingTurnover(turnover), needDamaValueShowMode);
  const strategy = fee.drawFeeStrategy ?? noFee;
  const free = Number(fee.drawFeeStrategy?.drawNum ?? 0);
  // The free ones have been told before the rule.
  const rule = feeRule({ ...strategy, drawNum: 0 }, words.amount.name, words.amountUnit.name);
  const freeNow = isFreeNow(fee, amount) ? "（当前免手续费）" : "";
  return (
    <View style={styles.notes}>
      <Text style={styles.text}>
        {`单笔提现限额:${limits.minMoney ?? ""} - ${limits.maxMoney ?? ""}`}
      </Text>
      <Text style={styles.text}>{`提现所需打码量:${missing}`}</Text>
      <Text style={styles.title}>温馨提示</Text>
      <RedFigures text={`手续费说明：每日可免费提现${free}次，超过${free}次，${rule} ${freeNow}`} />
      <RedFigures
        text={`赠送金额说明： 本次挂单提现赠送  ¥  ${sellerBonus(amount, limits)}   (出售金额的${limits.giveMoneyScale ?? 0}%)`}
      />
    </View>
  );
}

/**
 * The capturing group makes `split` keep the figures: "超过3次" becomes "超过", "3", "次". The pieces
 * between hold no digit, so `test` tells the two apart, and without the `g` flag it carries no
 * position from one piece to the next.
 */
const figures = /(\d[\d.]*%?)/;

const RedFigures = ({ text }: { text: string }) => (
  <Text style={styles.text}>
    {text.split(figures).map((piece, place) =>
      figures.test(piece) ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: pieces of one text
        <Text key={place} style={styles.figure}>
          {piece}
        </Text>
      ) : (
        piece
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({
  notes: { paddingVertical: Screen.width(24), paddingHorizontal: Screen.width(8) },
  title: { marginTop: Screen.width(20), color: "#333", fontSize: Screen.size(28) },
  text: {
    marginTop: Screen.width(8),
    color: "#666",
    fontSize: Screen.size(25),
    lineHeight: Screen.size(42),
  },
  figure: { color: "#e02020" },
});
