/*
 * Loads the orders of one chase by the order id in the route and lists them without paging, each
 * row marked with its period and the chase badge. The state and retry of that single request are
 * handed to the page shell. A press on a row opens the bets of that order.
 */
import { FlatList } from "react-native";
import { useFreshPage } from "@/common/ui/usePage";
import { ApigetLotteryListChase, type ChaseOrderRow } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useTheme } from "@/store/config/theme";
import ChaseBadge from "./ChaseBadge";
import { OrderRow } from "./OrderRow";

/** The orders of one chase, one for each period. */
export function LotteryOrderChaseDetail({ route }: ScreenProps<"LotteryOrderChaseDetail">) {
  const theme = useTheme();
  const order = route.params?.order as Partial<ChaseOrderRow> | undefined;
  // Without a value from the route this goes out as 0, which the bet detail page also sends for
  // the member's own bets.
  const isQueryLower = route.params?.isQueryLower ?? 0;
  // An order may have been cancelled on its page.
  const chase = useFreshPage({
    question: { orderId: order?.orderId ?? "", isQueryLower },
    load: async (question) => dataOf(await ApigetLotteryListChase(question)),
  });
  return (
    <PageView
      title="追号详情"
      content="normal"
      pageLoadingState={chase.pageState}
      reloadHandle={chase.retry}
    >
      <FlatList
        data={chase.data}
        keyExtractor={({ orderId }, place) => String(orderId ?? place)}
        renderItem={({ item }) => (
          <OrderRow
            order={item}
            badge={<ChaseBadge theme={theme} />}
            middle={`第${item.periodsNumber}期`}
            repeatsState
            onPress={() => NavigationUtil.goPage("LotteryOrderDetail", { order: item })}
          />
        )}
      />
    </PageView>
  );
}
