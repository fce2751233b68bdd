/*
 * Lists lottery bets 20 at a time under a filter, and lets the member cancel one in place. The
 * visit data must come first, because the filter panel is mounted only with it; the panel's query
 * then becomes `asked`, and until that exists no bets are loaded. Cancelling passes through the
 * shared bet actions, after which the list is corrected locally and then refreshed from the
 * server.
 */
import { useEffect } from "react";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import { useVisit } from "@/domain/days/useVisit";
import { ApigetLotteryOrderDetail, type OrderDetailRow } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import { dispatch, useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { getLotteryList } from "@/store/lottery/operations";
import { RecordFilterPanel } from "../filter/RecordFilterPanel";
import { useFilterQuery } from "../filter/useFilterQuery";
import { RecordList } from "../RecordList";
import { BetRow } from "./BetRow";
import { useBetOrders } from "./useBetOrders";

/** The member's lottery bets, and on request those of lower members. */
export function LotteryOrderHistory() {
  const { bettingplatform } = useTranslateText();
  const lotteries = useAppSelector((state) => state.Lottery.lotteryList);
  const visit = useVisit();
  // A new day may have begun. The panel asks for the bets.
  useReturn(visit.reload);
  const orders = useBetOrders();
  const { asked, ask, askAgain, endOf } = useFilterQuery();
  const bets = usePagedList({
    filter: asked,
    enabled: asked !== undefined,
    load: async (page, filter) => {
      if (!filter) return undefined;
      // `chosen` and `maOn` are taken out so that they are not spread into the request as they
      // stand. The first is sent as `lotteryCode`, the second only when lower members are asked
      // for.
      const { chosen, maOn, ...query } = filter.query;
      return dataOf(
        await ApigetLotteryOrderDetail({
          ...query,
          endDate: endOf(filter.query, page),
          lotteryCode: chosen,
          maOn: query.isQueryLower === "1" ? maOn : undefined,
          page,
          limit: 20,
        }),
      );
    },
    end: "totalCount",
    keyOf: ({ orderDetailId }) => orderDetailId,
  });

  const cancel = (bet: OrderDetailRow) =>
    orders.cancel(bet, async (isCancelled) => {
      const isOfOneState = asked?.query.status !== "";
      if (isCancelled) {
        // The row is corrected before the server answers. In a list held to one state the
        // cancelled bet drops out; otherwise it stays and reads status 2, the label for a manual
        // cancel.
        bets.changeItems((one) => {
          if (one.orderDetailId !== bet.orderDetailId) return one;
          return isOfOneState ? undefined : { ...one, status: 2 };
        });
      }
      // `orders.cancel` awaits this callback under its mask, so awaiting the refresh keeps the
      // mask up until it ends. In the other cases the refresh runs on after the mask has gone.
      const refreshed = bets.refreshQuietly();
      // It may have left all the same, and the others close up: no press may fall on what moves there.
      if (isOfOneState && !isCancelled) await refreshed;
    });

  useEffect(() => {
    // Without them the filter offers "全部" alone.
    dispatch(getLotteryList()).catch(() => undefined);
  }, []);

  return (
    <PageView
      title={bettingplatform.name}
      content="normal"
      pageLoadingState={visit.pageState}
      reloadHandle={visit.retry}
    >
      {visit.data ? (
        <RecordFilterPanel
          entries={lotteries.map(({ lotteryCode, lotteryName }) => ({
            code: lotteryCode,
            name: lotteryName,
          }))}
          visit={visit.data}
          hasStatus
          onFilter={ask}
          onVisit={(query) => askAgain(query, bets)}
        />
      ) : null}
      <RecordList
        list={bets}
        keyExtractor={({ orderDetailId }) => String(orderDetailId)}
        renderItem={({ item }) => (
          <BetRow bet={item} orders={orders} onCancel={() => cancel(item)} />
        )}
      />
    </PageView>
  );
}
