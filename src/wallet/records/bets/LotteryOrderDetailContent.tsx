/*
 * Shows a single bet in full: a head with its details, the lines it consists of, and buttons to
 * bet again or cancel. The route supplies the bet as the list knew it, and where that has no draw
 * result yet, the order is asked for again to find a newer copy. The lines are paged separately by
 * the bet's detail id. Returning to the screen and a failed cancel both run the same refresh,
 * while a successful cancel is remembered locally and reloads the lines.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { EmptyText } from "@/common/ui/EmptyText";
import { ListFooter } from "@/common/ui/ListFooter";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import {
  ApigetLotteryBetOrder,
  ApigetLotteryOrderDetail,
  type LotteryBetRow,
  type Num,
  type OrderDetailRow,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTranslateText } from "@/store/config/read";
import { BetOrderHead } from "./BetOrderHead";
import { type BetOrders, useBetOrders } from "./useBetOrders";

/** One lottery bet with all that it is made of. */
export function LotteryOrderDetailContent({ route }: ScreenProps<"LotteryOrderDetailContent">) {
  const { lottery } = useTranslateText();
  const order = route.params?.order as Partial<OrderDetailRow> | undefined;
  // A bet without a detail id cannot be asked for, so the page shows the empty text instead of
  // mounting `BetOrder`.
  const detail = route.params?.orderDetail as OrderDetailRow | undefined;
  return (
    <PageView title={`${lottery.name}详情`} content="normal" bottomColor="#fff">
      {detail?.orderDetailId ? (
        <BetOrder
          // The screen may be returned to with another bet.
          key={detail.orderDetailId}
          detail={detail}
          orderDetailId={detail.orderDetailId}
          orderId={order?.orderId ?? detail.orderId}
          playwayId={order?.playwayId ?? detail.playwayId}
        />
      ) : (
        <EmptyText />
      )}
    </PageView>
  );
}

/**
 * The ids stand beside the bet because the caller settles them first: `orderId` and `playwayId`
 * come from the order where it has them, otherwise from the bet.
 */
interface BetOrderProps {
  detail: OrderDetailRow;
  orderDetailId: Num;
  orderId: OrderDetailRow["orderId"];
  playwayId: OrderDetailRow["playwayId"];
}

function BetOrder({ detail: passed, orderDetailId, orderId, playwayId }: BetOrderProps) {
  const orders = useBetOrders();
  // Kept apart from the fetched bet, whose status may still be the one from before the cancel.
  // Once true, it closes the cancel button and makes the head show status 2.
  const [isCancelled, setIsCancelled] = useState(false);
  // The draw may have come while the list was open.
  const fresh = usePage({
    question: { orderId, isQueryLower: orders.isOwn(passed) ? "0" : "1" },
    // There is one request for the first 100 bets of the order, not for this bet alone. A bet
    // beyond those is not found, and the passed copy stays in use.
    load: async (question) =>
      dataOf(await ApigetLotteryOrderDetail({ ...question, page: 1, limit: 100 })),
    enabled: !passed.rewardNumber,
  });
  // The passed bet stands in until the answer comes, and also when the answer does not contain it.
  // The page therefore has something to draw from the start.
  const detail = fresh.data?.list?.find((one) => same(one.orderDetailId, orderDetailId)) ?? passed;
  const bets = usePagedList({
    filter: orderDetailId,
    load: async (page, orderDetailId) =>
      dataOf(await ApigetLotteryBetOrder({ orderDetailId, page, limit: 20 })),
    end: "totalCount",
  });
  const renew = () => {
    // Only a bet at status 0 is asked for again. One that already reads 4, say, sends neither
    // request when the screen is returned to.
    if (!same(detail.status, 0)) return;
    fresh.reload();
    bets.refreshQuietly();
  };
  useReturn(renew);
  const [first] = bets.items;
  // `orderId` is merged in because the bet itself may lack it, and `isCancellable` refuses an
  // undefined id. Once lines are loaded, the first must have status 0: a first line at status 1
  // closes the button. With no line loaded, that test passes and the other conditions decide.
  const mayCancel =
    !isCancelled &&
    orders.isCancellable({ ...detail, orderId }) &&
    (first === undefined || same(first.status, 0));

  // `orders.cancel` asks for confirmation first and runs this callback only after a request was
  // made; a declined question changes nothing here.
  const cancel = () =>
    orders.cancel({ ...detail, orderId }, (isNowCancelled) => {
      // It may have been drawn since.
      if (!isNowCancelled) return renew();
      // The head changes at once through this flag, while the lines take their new states from the
      // reload.
      setIsCancelled(true);
      bets.reload();
    });

  return (
    <>
      <FlatList
        testID="order-content"
        style={styles.list}
        contentContainerStyle={styles.content}
        data={bets.items}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => <BetLine bet={item} playwayId={playwayId} orders={orders} />}
        windowSize={5}
        onEndReachedThreshold={0.1}
        onEndReached={bets.loadMore}
        ListHeaderComponent={
          <BetOrderHead
            detail={isCancelled ? { ...detail, status: 2 } : detail}
            statusLabel={orders.statusLabel}
          />
        }
        ListFooterComponent={
          <>
            <View style={styles.end} />
            <ListFooter statu={bets.footer} onMore={bets.loadMore} onReload={bets.retry} />
          </>
        }
      />
      <View style={styles.buttons}>
        <LoadingButton
          testID="bet-again"
          title="再来一单"
          containerStyle={styles.button}
          onClick={() => orders.betAgain(detail)}
        />
        {orders.offersCancel ? (
          <LoadingButton
            testID="cancel-bet"
            title="撤单"
            disabled={!mayCancel}
            containerStyle={[styles.button, !mayCancel && styles.closed]}
            textStyle={!mayCancel && styles.closedText}
            onClick={cancel}
          />
        ) : null}
      </View>
    </>
  );
}

/**
 * The play comes from the order page, since `betText` needs it to decide whether the numbers are
 * shown as words.
 */
interface BetLineProps {
  bet: LotteryBetRow;
  playwayId: OrderDetailRow["playwayId"];
  orders: BetOrders;
}

/**
 * A won line shows its own reward in place of a state label: a reward of 30 reads "中30元", and a
 * missing one counts as 0.
 */
function BetLine({ bet, playwayId, orders }: BetLineProps) {
  const { amountUnit } = useTranslateText();
  const hasWon = same(bet.status, 1);
  return (
    <View testID="bet-line" style={styles.line}>
      <Text style={[styles.cell, styles.numbers]}>{orders.betText(playwayId, bet.betNumber)}</Text>
      <Text style={styles.cell}>{`${bet.totalBetAmount}${amountUnit.name}`}</Text>
      <Text style={[styles.cell, hasWon && styles.won]}>
        {hasWon ? `中${bet.totalActualRewardAmount ?? 0}元` : orders.statusLabel(bet.status)}
      </Text>
    </View>
  );
}

/**
 * `end` closes the white block under the last line with rounded lower corners; the lines have
 * square ones.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: Screen.width(24) },
  line: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: Screen.width(18),
    backgroundColor: "#fff",
  },
  cell: {
    flex: 1,
    paddingHorizontal: Screen.width(10),
    color: "#333",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(36),
    textAlign: "center",
  },
  numbers: { color: "#b3b3b3" },
  won: { color: "#bf242a" },
  end: {
    height: Screen.width(24),
    borderBottomLeftRadius: Screen.width(12),
    borderBottomRightRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  buttons: {
    flexDirection: "row",
    columnGap: Screen.width(24),
    padding: Screen.width(24),
    backgroundColor: "#fff",
  },
  button: { flex: 1, width: "auto" },
  closed: { backgroundColor: "#c4c4c4" },
  closedText: { color: "#fff" },
});
