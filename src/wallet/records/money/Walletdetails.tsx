/*
 * Shows the details of one deposit or withdrawal, loaded by its id. The type picks the request and
 * the function that turns the reply into lines, and the card shows those lines as they are. Below
 * it, a row leads to the progress of the same order with the same type and id.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { ApiRechargeGetRecordById, ApiWithdrawalGetRecordById, type Num } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { ListRow } from "@/shell/ui/ListRow";
import { useTranslateText } from "@/store/config/read";
import { DetailCard, detailPage } from "../DetailCard";
import { rechargeLines, withdrawalLines } from "./moneyDetails";

/**
 * Returns finished lines, not the record, so the unit is built in while loading. A reply without
 * data is treated as an empty record.
 */
async function loadLines(type: string, id: Num, unit: string) {
  if (type === "withdrawal") {
    const record = dataOf(await ApiWithdrawalGetRecordById({ recordId: id }));
    return withdrawalLines(record ?? {}, unit);
  }
  // An unknown type fails the load instead of passing for a deposit. A missing type doesn't get
  // here, since the screen defaults it to "recharge".
  if (type !== "recharge") throw new Error(`No such record: ${type}`);
  return rechargeLines(
    dataOf(await ApiRechargeGetRecordById({ rechargeRecordId: id })) ?? {},
    unit,
  );
}

/** One deposit or withdrawal. */
export function Walletdetails({ route }: ScreenProps<"Walletdetails">) {
  const { type = "recharge", recordId = "" } = route.params ?? {};
  const unit = useTranslateText().amountUnit.name;
  // Without an id nothing is asked for. The page state is then set to 2, the one in which
  // ExchangeOrderState shows its data, so the screen doesn't wait for a load that never starts.
  const isGiven = recordId !== "";
  const page = usePage({
    question: { type, recordId },
    enabled: isGiven,
    load: ({ type, recordId }) => loadLines(type, recordId, unit),
  });
  return (
    <PageView
      title={type === "withdrawal" ? "提现详情" : "充值详情"}
      pageLoadingState={isGiven ? page.pageState : 2}
      reloadHandle={page.retry}
    >
      {page.data && (
        <>
          <DetailCard style={detailPage} lines={page.data} />
          <View style={styles.more}>
            <ListRow
              testID="order-progress"
              itemBoxStyle={styles.row}
              onPress={() => NavigationUtil.goPage("WalletProgress", { type, recordId })}
            >
              <Text style={styles.text}>查看详情</Text>
            </ListRow>
          </View>
        </>
      )}
    </PageView>
  );
}

/**
 * The row stands alone in its rounded box, so its bottom border is taken away.
 */
const styles = StyleSheet.create({
  more: {
    marginHorizontal: Screen.width(24),
    marginBottom: Screen.width(48),
    borderRadius: Screen.width(12),
    overflow: "hidden",
  },
  row: { borderBottomWidth: 0 },
  text: { color: "#333", fontSize: Screen.size(28) },
});
