/*
 * Builds three stacked blocks from one bet record: the lottery with its draw, the facts of the
 * order, and the column titles for the bet numbers. Much of the wording is put together from
 * configured texts, so the nouns and the unit follow the configuration. The lottery comes from the
 * store by its code, while the label of the status is worked out by a function that the caller
 * passes in.
 */
import { StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LotteryImage } from "@/domain/lotteries/LotteryImage";
import type { OrderDetailRow } from "@/net/catalogue";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { DetailCard } from "../DetailCard";
import type { BetOrders } from "./useBetOrders";

interface BetOrderHeadProps {
  detail: OrderDetailRow;
  /**
   * Takes the raw status, the same value that is compared with 0 below to tell whether the draw is
   * still to come.
   */
  statusLabel: BetOrders["statusLabel"];
}

/** The upper part of a bet's card: the lottery and its draw, the order, and the titles of its bets. */
export function BetOrderHead({ detail, statusLabel }: BetOrderHeadProps) {
  const { borderColor } = useTheme();
  const texts = useTranslateText();
  const { lotteryCode } = detail;
  const lottery = useAppSelector((state) =>
    state.Lottery.lotteryList.find((one) => one.lotteryCode === lotteryCode),
  );
  // Short names for two words that recur in the labels. With 投注 and 元, a total of 20 reads 投注 plus
  // the word for amount as its label, and 20元 as its value.
  const [bets, unit] = [texts.bets.name, texts.amountUnit.name];
  const isOpen = same(detail.status, 0);
  // Used in two cases: for a bet still open, and for one no longer open whose winning number is
  // empty.
  const notDrawn = `尚未${texts.drawLottery2.name}`;

  // With status 0 the third line is the not-drawn text alone. With another status it is the label
  // and a colon, then the number in red, or the not-drawn text in its place if the number is
  // missing. Further down, a missing bet count leaves the unit alone, while a missing rebate is
  // shown as 0.
  return (
    <>
      <View style={[styles.block, styles.lottery, { borderBottomColor: borderColor }]}>
        <LotteryImage lottery={lottery ?? { lotteryCode }} />
        <View style={styles.draw}>
          <Text style={styles.name}>
            {detail.lotteryName}
            <Text style={styles.text}>{`(${detail.playwayName})`}</Text>
          </Text>
          <Text style={styles.text}>{`第${detail.periodsNumber}${texts.allotedName.name}`}</Text>
          <Text style={styles.text}>
            {isOpen ? notDrawn : `${texts.drawLotteryNumber.name}：`}
            {isOpen ? null : <Text style={styles.drawn}>{detail.rewardNumber || notDrawn}</Text>}
          </Text>
        </View>
      </View>
      <View style={[styles.block, { borderBottomColor: borderColor }]}>
        <Text style={styles.title}>订单内容</Text>
        <DetailCard
          dense
          lines={[
            { label: "订单明细号", value: detail.orderDetailNo, copies: true },
            { label: `${bets}${texts.amount.name}`, value: `${detail.totalBetAmount}${unit}` },
            {
              label: `${bets}${texts.betsTotal.name}`,
              value: `${detail.totalBetCount ?? ""}${texts.betsUnit.name}`,
            },
            { label: `${bets}返水`, value: `${detail.totalRpAmount ?? 0}${unit}` },
            { label: `${bets}时间`, value: detail.betTime },
            { label: `是否${texts.winPrize.name}`, value: statusLabel(detail.status) },
          ]}
        />
      </View>
      <View style={[styles.block, styles.last]}>
        <Text style={styles.title}>{`${bets}号码`}</Text>
        <View style={styles.columns}>
          {[`${bets}号码`, `${bets}${texts.amount.name}`, `${texts.winPrize.name}情况`].map(
            (title) => (
              <Text key={title} style={styles.column}>
                {title}
              </Text>
            ),
          )}
        </View>
      </View>
    </>
  );
}

/**
 * `last` follows `block` and takes away the lower padding and border, so the block ends flush with
 * its column titles. The three titles share the width equally through `flex: 1`. Rounded corners
 * are set at the top alone, as this is the upper part of a card.
 */
const styles = StyleSheet.create({
  block: {
    padding: Screen.width(24),
    rowGap: Screen.width(16),
    backgroundColor: "#fff",
    borderBottomWidth: 1,
  },
  last: { paddingBottom: 0, borderBottomWidth: 0 },
  lottery: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(24),
    borderTopLeftRadius: Screen.width(12),
    borderTopRightRadius: Screen.width(12),
  },
  draw: { flex: 1, rowGap: Screen.width(6) },
  name: { color: "#333", fontSize: Screen.size(32) },
  text: { color: "#666", fontSize: Screen.size(26), lineHeight: Screen.size(36) },
  drawn: { color: "#bf242a" },
  title: { color: "#333", fontSize: Screen.size(30) },
  columns: { flexDirection: "row", backgroundColor: "#eee" },
  column: {
    flex: 1,
    paddingVertical: Screen.width(16),
    textAlign: "center",
    color: "#333",
    fontSize: Screen.size(26),
  },
});
