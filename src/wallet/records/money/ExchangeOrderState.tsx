/*
 * Loads the status of one exchange order by its number and shows it beside the record it belongs
 * to. The kind picks the title, the labels, the ended statuses and the request; the page state
 * then decides between a spinner, the label and a line that retries when pressed. Orders that have
 * not ended are asked for again when the app is returned to.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useAppReturn } from "@/common/ui/useReturn";
import { EndedBadge } from "@/domain/exchange/EndedBadge";
import { endedPurchase, endedSale, rgdStatus, wgdStatus } from "@/domain/exchange/orderTexts";
import {
  ApiwrgdrechargerecordGetByOrderNo,
  ApiwrguandanwithdrawalrecordGetRecordByWno,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useTheme } from "@/store/config/theme";
import type { MoneyKind } from "./moneyRecords";

/**
 * Both kinds have the same shape, so the component needs no branch of its own. A new kind has to
 * bring all four entries.
 */
const kinds = {
  recharge: {
    title: "挂单充值",
    labels: rgdStatus,
    ended: endedPurchase,
    // Only the status is kept of the reply. Without data it is undefined, which the component
    // turns into an empty string.
    load: async (rechargeOrderNo: string) =>
      dataOf(await ApiwrgdrechargerecordGetByOrderNo({ rechargeOrderNo }))?.rgdStatus,
  },
  withdrawal: {
    title: "挂单提现",
    labels: wgdStatus,
    ended: endedSale,
    load: async (withdrawalOrderNo: string) =>
      dataOf(await ApiwrguandanwithdrawalrecordGetRecordByWno({ withdrawalOrderNo }))?.wgdStatus,
  },
};

/** How far an order between members has come. The list of records doesn't tell: each order does. */
export function ExchangeOrderState({ kind, orderNo }: { kind: MoneyKind; orderNo: string }) {
  const { themeColor } = useTheme();
  const { title, labels, ended, load } = kinds[kind];
  const order = usePage({ question: orderNo, load });
  // Made a string because it is looked up in ended and used as a key of labels; a status of 3
  // would be sought as "3".
  const status = String(order.data ?? "");
  // After another screen, the whole list is loaded anew.
  useAppReturn(() => {
    // An ended status is taken as final, so a long list of finished orders sends no requests on
    // return.
    if (!ended.includes(status)) order.reload();
  });
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        {ended.includes(status) ? <EndedBadge /> : null}
      </View>
      {order.pageState === 1 ? (
        <ActivityIndicator size={Screen.width(28)} color={themeColor} style={styles.spinner} />
      ) : null}
      {order.pageState === 2 ? (
        <Text style={[styles.state, { color: themeColor }]}>{labels[status]}</Text>
      ) : null}
      {order.pageState === 3 ? (
        <TouchableOpacity onPress={order.retry}>
          <Text style={[styles.state, { color: themeColor }]}>获取失败,点击重试</Text>
        </TouchableOpacity>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(10) },
  title: { color: "#333", fontSize: Screen.size(28) },
  state: { fontSize: Screen.size(26) },
  spinner: { alignSelf: "flex-start" },
});
