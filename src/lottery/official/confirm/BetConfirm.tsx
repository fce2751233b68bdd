/*
 * Shows an order in a dialog for a last look and sends it when the member confirms. The dialog is
 * open exactly while `order` is set, so the parent opens it by passing an order and has to drop
 * that order again in `close`. The same records feed the list, the totals and the request, so what
 * is sent is what was on view. Closing and the guard around sending lie with the popup submission,
 * which gets `close`, the cancel presses and the news that the dialog has gone.
 */
import { FlatList, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { orderTotals } from "@/domain/betting/order";
import { picksText } from "@/domain/betting/playSelection";
import { useNamedPeriod } from "@/domain/betting/useNamedPeriod";
import { usePopupSubmission } from "@/domain/betting/useSubmission";
import { LookButton } from "@/lottery/bet/core/LookButton";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import type { BetRecord } from "@/store/lottery/types";

export interface ConfirmedOrder {
  /**
   * Each record is one row of the list, with its play, its picks and its own cost.
   */
  records: readonly BetRecord[];
  /** The period on sale when the member went to order. */
  periodsNumber: string;
}

interface BetConfirmProps {
  core: BetCore;
  /** What is shown, and sent as it is; nothing while the dialog is closed. */
  order: ConfirmedOrder | undefined;
  /**
   * Handed to the submission and not called here, so cancelling and finishing an order go the same
   * way out.
   */
  close: () => void;
  /**
   * Passed along with the request; this component doesn't call it itself.
   */
  onBooked: () => void;
}

/** Every bet of an order with its cost, before it is sent. */
export function BetConfirm({ core, order, close, onBooked }: BetConfirmProps) {
  // The options let a refused order close the dialog too, instead of leaving it open for another
  // try.
  const submission = usePopupSubmission(close, { closesWhenRefused: true });
  const { look, lottery } = core;
  // Only for the heading, which leaves the period out while there is no name for it. The request
  // carries `periodsNumber` from the order.
  const period = useNamedPeriod(lottery.lotteryCode, order?.periodsNumber);
  // The component is also rendered while closed, with no order, so the totals need an empty list
  // to fall back on.
  const { bets, amount } = orderTotals(order?.records ?? []);
  const figure = { color: look.figure };

  const send = async () => {
    // Without an order there is nothing to send; the check also lets the spread below supply both
    // the records and the period.
    if (!order) return;
    const { lotteryCode, lotteryTypeCode } = lottery;
    const { result } = await submission.submit(
      { kind: "periodFirst", lotteryCode, lotteryTypeCode, ...order },
      { onBooked },
    );
    // Any other result passes without a message from here.
    if (result === "booked") RT.toast("投注成功");
  };
  // A touch outside and the cancel button share `submission.cancel`, so both ways of leaving are
  // treated alike.
  return (
    <PopView
      visible={order !== undefined}
      testID="bet-confirm"
      onTouchOutside={submission.cancel}
      onGone={submission.gone}
    >
      <View style={styles.box}>
        <Text style={styles.title}>投注确认</Text>
        <Text style={styles.lottery}>
          {lottery.lotteryName}
          {period && `  期号:${period}`}
        </Text>
        <FlatList
          style={styles.list}
          data={order?.records}
          keyExtractor={({ playwayCode }) => playwayCode}
          renderItem={({ item }) => (
            <View style={styles.row} testID="confirm-row">
              <View style={styles.bet}>
                <Text style={styles.text}>
                  {item.playwayGroupCurrent} {item.playwayCurrent}
                </Text>
                <Text style={[styles.text, figure]}>{picksText(item.betContent)}</Text>
              </View>
              <Text style={styles.text}>{item.countAmount}元</Text>
            </View>
          )}
        />
        <View style={styles.totals}>
          <Text style={styles.text} testID="total-amount">
            投注总金额：<Text style={figure}>{amount}</Text>元
          </Text>
          <Text style={styles.text} testID="total-bets">
            共{bets}注
          </Text>
        </View>
        <View style={styles.buttons}>
          <TouchableOpacity testID="bet-cancel" style={styles.cancel} onPress={submission.cancel}>
            <Text style={styles.text}>取消</Text>
          </TouchableOpacity>
          <LookButton
            look={look}
            testID="bet-order"
            style={styles.order}
            onPress={send}
            label="确认投注"
          />
        </View>
      </View>
    </PopView>
  );
}

/**
 * The list has a fixed height: a long order scrolls inside it, while the totals and buttons keep
 * their place. In a row the bet takes the spare width, so long picks wrap beside the cost.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(600),
    padding: Screen.width(28),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  title: { color: "#333", fontSize: Screen.size(34), textAlign: "center" },
  lottery: {
    paddingVertical: Screen.width(16),
    color: "#666",
    fontSize: Screen.size(26),
    textAlign: "center",
  },
  list: { height: Screen.width(340), borderTopWidth: 1, borderTopColor: "#eee" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: Screen.width(16),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  bet: { flex: 1, gap: Screen.width(6), marginRight: Screen.width(16) },
  text: { color: "#333", fontSize: Screen.size(28) },
  totals: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingVertical: Screen.width(20),
  },
  buttons: { flexDirection: "row", gap: Screen.width(24), height: Screen.width(84) },
  cancel: {
    flex: 1,
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(12),
    alignItems: "center",
    justifyContent: "center",
  },
  order: { flex: 1 },
});
