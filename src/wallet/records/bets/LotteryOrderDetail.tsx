/*
 * Pages through the bets of the order given in the route, 20 at a time, and refreshes them when
 * the screen is returned to. A press opens one bet, handing on both the order and the bet.
 */
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import { getGameAccess } from "@/domain/games/gameAccess";
import { ApigetLotteryOrderDetail, type OrderDetailRow } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useTranslateText } from "@/store/config/read";
import { RecordList } from "../RecordList";
import { OrderRow } from "./OrderRow";

/** The bets of one lottery order, each on a play of its own. */
export function LotteryOrderDetail({ route }: ScreenProps<"LotteryOrderDetail">) {
  const { lottery } = useTranslateText();
  // The empty object lets the fields be read when the route brings no order; the id is then
  // undefined.
  const order = (route.params?.order ?? {}) as Partial<OrderDetailRow>;
  const bets = usePagedList({
    filter: { orderId: order.orderId, isQueryLower: route.params?.isQueryLower },
    load: async (page, filter) =>
      dataOf(await ApigetLotteryOrderDetail({ ...filter, page, limit: 20 })),
    end: "totalCount",
    // These bets are asked for by one `orderId`, so only the detail id tells them apart.
    keyOf: ({ orderDetailId }) => orderDetailId,
  });
  // A bet may have been drawn, or cancelled on its page.
  useReturn(bets.refreshQuietly);
  // The title falls back to the general lottery text when no such game is found or it has no short
  // name.
  const kind = getGameAccess().find(({ code }) => code === "lottery");
  return (
    <PageView title={`${kind?.abbrName ?? lottery.name}信息`} content="normal">
      <RecordList
        list={bets}
        keyExtractor={({ orderDetailId }) => String(orderDetailId)}
        renderItem={({ item }) => (
          <OrderRow
            order={item}
            middle={item.playwayName}
            onPress={() =>
              NavigationUtil.goPage("LotteryOrderDetailContent", { order, orderDetail: item })
            }
          />
        )}
      />
    </PageView>
  );
}
