/*
 * Shows the receiving side of a trade order: the amount, the struck-out fee and the bonus, then
 * the tabs of receiving accounts. The chosen tab lives in this component and is handed down with
 * its setter, while the order and both callbacks come from the page. Account rows appear for a
 * method only when its account carries a real name; otherwise a short notice takes their place.
 */
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { MoneyLine } from "./MoneyLine";
import type { BodyProps } from "./OrderPage";
import { AccountRows, ReceivingAccounts, useTab } from "./ReceivingAccounts";

/** What the seller gets, and where: as the buyer sees it. */
export function SellerPart({ order, onComplain, onPictures }: BodyProps) {
  const [tab, setTab] = useTab(order);
  // Both codes count as cancelled. The flag blanks the title, drops the fee lines and chooses the
  // notice, but an account that does carry a name is still shown.
  const isCancelled = order.status === "98" || order.status === "99";
  return (
    <View style={styles.part}>
      <MoneyLine
        // A cancelled order pays nothing.
        title={isCancelled ? "" : "您将会通过以下方式收款"}
        sign="¥"
        money={order.money}
        onComplain={onComplain}
      />
      {!isCancelled && (
        <View style={styles.fees}>
          <Text style={styles.small}>
            提款手续费:¥<Text style={styles.struck}>{order.fee}</Text>(当前免手续费)
          </Text>
          <Text style={styles.small}>{`赠送金额:¥${order.bonus ?? ""}`}</Text>
        </View>
      )}
      <ReceivingAccounts
        order={order}
        selected={tab}
        onSelect={setTab}
        renderAccount={(method, account) =>
          account?.wgdAccRealName ? (
            <AccountRows
              method={method}
              account={account}
              onShowCode={(code) => onPictures([code])}
            />
          ) : (
            <Text style={styles.notice}>{isCancelled ? "订单已撤销" : "[订单接受后可查看]"}</Text>
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  part: { padding: Screen.width(24), backgroundColor: "#fff" },
  fees: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    gap: Screen.width(8),
    marginTop: Screen.width(16),
  },
  small: { color: "#666", fontSize: Screen.size(24) },
  struck: { textDecorationLine: "line-through" },
  notice: { color: quietText, fontSize: Screen.size(26), textAlign: "center" },
});
