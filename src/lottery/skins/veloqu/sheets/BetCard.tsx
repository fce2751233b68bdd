/*
 * Shows an order for confirmation and sends it when the member agrees. The card is open as long as
 * `asked` is set, and the submission object decides when it may close: the cancel button, a touch
 * outside and a change of period all go through its `cancel`. A booked order leads to `leave` and
 * then a success message; any other result returns to the card, which closes if the order's period
 * is no longer on sale.
 */
import { FlatList, StyleSheet, TouchableOpacity, View } from "react-native";
import { askConfirm, ConfirmBox } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetOrder } from "@/domain/betting/order";
import { useNamedPeriod } from "@/domain/betting/useNamedPeriod";
import { saleNumber, usePopupSubmission } from "@/domain/betting/useSubmission";
import { periodOnSale } from "@/domain/periods/period";
import type { Lottery } from "@/lottery/bet/core/useBetCore";
import { usePeriodChange } from "@/lottery/bet/header/usePeriodClosed";
import type { LatelyPeriods } from "@/store/lottery/types";

/** An order as the member is asked about it. */
export interface AskedBet {
  /**
   * What is sent; `amount` and `contents` are for display, so the caller must keep them in step
   * with it.
   */
  order: BetOrder;
  /** In yuan. */
  amount: number;
  /** What is bet on, a line each. */
  contents: readonly string[];
}

interface BetCardProps {
  lottery: Pick<Lottery, "lotteryName">;
  record: LatelyPeriods | undefined;
  /** Nothing while the card is closed. */
  asked: AskedBet | undefined;
  /**
   * Given to the submission and not called directly here, so that closing can take a running
   * request into account.
   */
  close: () => void;
  /** Clears what has been bet. */
  onBooked: () => void;
  /** The order was booked, and the card has gone. */
  leave?: () => void;
  testID?: string;
}

/** Shows an order once more, and sends it. The end of its period closes the card, unless it is sent. */
export function BetCard({
  lottery,
  record,
  asked,
  close,
  onBooked,
  leave,
  testID = "bet-order",
}: BetCardProps) {
  const submission = usePopupSubmission(close);
  const order = asked?.order;
  // Without an order both arguments are undefined, but the hook still has to run on each render.
  // The result is shown for orders that are no chase; while it is empty, the lottery's name stands
  // alone.
  const period = useNamedPeriod(order?.lotteryCode, order && firstPeriod(order));
  // Watches for a change of period only while an order is being asked about.
  usePeriodChange(record, asked !== undefined, () => {
    // The message appears when no period is on sale after the change. If the next one is on sale,
    // the card goes without a word; while an order is being sent, its own result matters more.
    if (!submission.isBusy() && !(record && periodOnSale(record))) RT.toast("该彩种暂停销售");
    submission.cancel();
  });

  // Uses the order of the render in which the button was pressed, also after the wait, so the
  // check below concerns the order that was really sent.
  const send = async () => {
    if (!order) return;
    const { result } = await submission.submit(order, { onBooked });
    // If the order's first period is still the one on sale, the card stays open and the member can
    // send again.
    if (result !== "booked") {
      // What ended while the order was sent has left the card open.
      if (firstPeriod(order) !== saleNumber(order.lotteryCode)) submission.cancel();
      return;
    }
    // Comes before the message, so the caller has already moved on when it opens. Callers that
    // stay where they are pass nothing.
    leave?.();
    // Not awaited, as nothing depends on the answer.
    void askConfirm({ title: "温馨提示", confirmText: "确定", content: <Booked /> });
  };
  return (
    <PopView
      visible={asked !== undefined}
      testID="bet-card"
      onTouchOutside={submission.cancel}
      onGone={submission.gone}
    >
      <ConfirmBox
        title="投注确认"
        containerStyle={styles.card}
        content={
          <View style={styles.body}>
            <Text style={styles.text}>
              {lottery.lotteryName}
              {order?.kind === "chase"
                ? `:第${firstPeriod(order)}期至第\n${order.rows.at(-1)?.periodsNumber}期`
                : period && `:${period}期`}
            </Text>
            <Text style={styles.text} testID="total-amount">
              投注金额：<Text style={styles.strong}>{asked?.amount}</Text>元
            </Text>
            <Text style={styles.text}>投注内容：</Text>
            <FlatList
              style={styles.list}
              data={asked?.contents}
              keyExtractor={(_, place) => String(place)}
              renderItem={({ item }) => (
                <Text style={styles.content} testID="bet-content">
                  {item}
                </Text>
              )}
            />
          </View>
        }
        bottom={
          <View style={styles.buttons}>
            <TouchableOpacity testID="bet-cancel" style={styles.button} onPress={submission.cancel}>
              <Text style={styles.text}>取消</Text>
            </TouchableOpacity>
            <TouchableOpacity
              testID={testID}
              style={[styles.button, styles.second]}
              onPress={() => send()}
            >
              <Text style={[styles.text, styles.strong]}>确定</Text>
            </TouchableOpacity>
          </View>
        }
      />
    </PopView>
  );
}

/**
 * A chase has a period in each row, and the first one decides whether it can still be sent: rows
 * 101, 102 and 103 give 101, while the card's text runs to 103. This relies on rows in period
 * order; without rows the result is undefined.
 */
const firstPeriod = (order: BetOrder): string | undefined =>
  order.kind === "chase" ? order.rows[0]?.periodsNumber : order.periodsNumber;

/**
 * The inner text inherits size and line height from the outer one, so `strong` needs to set just a
 * colour.
 */
const Booked = () => (
  <Text style={[styles.text, styles.booked]} testID="booked">
    <Text style={styles.strong}>投注成功</Text>， 点击右上角向左箭头可查看投注记录
  </Text>
);

const line = "#eee";

/**
 * The list is as high as its lines up to `maxHeight` and scrolls beyond that, so a long order does
 * not push the buttons away.
 */
const styles = StyleSheet.create({
  card: { width: Screen.width(636), borderRadius: Screen.width(20) },
  body: { paddingHorizontal: Screen.width(44), paddingBottom: Screen.width(32) },
  text: { color: "#333", fontSize: Screen.size(28), lineHeight: Screen.size(46) },
  strong: { color: "#dc3b40" },
  list: { flexGrow: 0, maxHeight: Screen.width(300) },
  content: { color: "#666", fontSize: Screen.size(26), lineHeight: Screen.size(42) },
  buttons: { flexDirection: "row", borderTopWidth: 1, borderTopColor: line },
  button: {
    flex: 1,
    height: Screen.width(92),
    alignItems: "center",
    justifyContent: "center",
  },
  second: { borderLeftWidth: 1, borderLeftColor: line },
  booked: { padding: Screen.width(36), textAlign: "center" },
});
