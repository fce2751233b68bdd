/*
 * Shows the chosen order once more and places the purchase when the member confirms it. The order
 * comes in through the route params, and buy leads it through a money order, a question to the
 * member and the request itself. The reply then decides where to go: to the payment of the new
 * order, to the records, to a message, or to a choice about unfinished orders. That choice comes
 * back as a value from an overlay, so the whole course can be read top to bottom in buy.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { list, text } from "@/common/logic/shape";
import { askOverlay } from "@/common/overlay/ask";
import { askConfirm, ConfirmBox } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { RT, withMask } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { usePendConfig } from "@/domain/exchange/pendConfig";
import { openMoneyOrder, refreshBalance } from "@/domain/money/sendMoney";
import { ApirechargeRgdTransfer } from "@/net/catalogue";
import { hasCode, isSuccess } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { defaultConfiguration } from "@/store/config/defaults";
import { MethodMark } from "../MethodMark";
import { methodsOf, splitCodes } from "../methods";
import { recentRecords } from "../RecordsLink";
import { splitText } from "./OfferRow";

/** With some refusals come the orders that stand in the way. */
const orderNumbers = list(text);

/**
 * Used where there is no single order number to open: for an unclear result, for a success without
 * a number, and when the member asks for the records.
 */
const openRecords = () => NavigationUtil.goPage("PayOrWithdrawal", recentRecords("recharge"));
const openOrder = (orderNo: string) =>
  NavigationUtil.replace("PendPayment", { orderNo }, "PendOrderConfirm");

/** The last step before another member's order is bought. */
export function PendOrderConfirm({ route }: ScreenProps<"PendOrderConfirm">) {
  // Params may be missing altogether. The page still renders then, with an empty amount, and buy
  // stops at the missing wgdId.
  const { wgdId, wgdMoney = "", isSplit, wgdAccTypes } = route.params ?? {};
  // The defaults stand in until the configuration is there, so orderConfirmTips can be read
  // without a check.
  const settings = usePendConfig() ?? defaultConfiguration.pend_recharge_config;
  const close = useCloseScreen();

  const buy = useOnce(async () => {
    if (wgdId === undefined) return;
    // The same object describes the money order and is the body of the request, so the two can't
    // drift apart. The amount is the offer's full wgdMoney; the page has no field to change it.
    const order = { amount: wgdMoney, wgdId };
    const open = openMoneyOrder(["recharge/rgdTransfer", order]);
    // Asked before the confirmation, so a member who may not leave yet isn't made to agree first.
    // Nothing has been sent up to the end of both questions.
    if (!(await open.mayLeave())) return;
    const isSure = await askConfirm({
      title: "提示",
      text: settings.orderConfirmTips,
      confirmText: "确认",
      cancelText: "取消",
    });
    if (!isSure) return;
    // The request is handed over as a function, so it starts when open.send calls it and not while
    // the arguments are being built. The mask covers just that time.
    const reply = await open.send(() => withMask("提交中", () => ApirechargeRgdTransfer(order)));
    // null and undefined mean different things here and need strict tests: null ends the purchase
    // quietly, while undefined leaves the outcome open and leads to the records. A loose == null
    // would swallow the second case.
    if (reply === null) return;
    // Whether it was placed stands in the records.
    if (reply === undefined) return openRecords();
    // The data of a successful reply is the new order's number. Without one the purchase still
    // counts as placed, and the member is led to the records.
    if (isSuccess(reply)) return reply.data ? openOrder(reply.data) : openRecords();
    // An ended login shows in any request that the client answers for.
    if (hasCode(reply, 401)) return refreshBalance();
    // Code 500000 alone goes on to the question about unfinished orders; other refusals end with
    // their message, and the member stays on this page.
    if (!hasCode(reply, 500000)) return RT.toast(reply.msg);

    // Data that isn't a list of texts gives an empty list, so the question still appears with its
    // message and both buttons.
    const choice = await askUnfinished(reply.msg, orderNumbers.fit(reply.data) ?? []);
    // Four outcomes: a tapped order opens its payment, 查看未完成订单 closes this screen and opens the
    // records, 取消购买 answers with an empty object and just closes, and no answer at all leaves the
    // member here.
    if (choice?.orderNo) return openOrder(choice.orderNo);
    if (choice) close();
    if (choice?.seesRecords) await openRecords();
  });

  return (
    <PageView title="下单">
      <View style={styles.page}>
        <View style={styles.facts}>
          <Fact label="可买金额">
            <Text style={styles.value}>{`${wgdMoney} CNY`}</Text>
          </Fact>
          <Fact label="是否拆分">
            <Text style={styles.value}>{splitText(isSplit)}</Text>
          </Fact>
          <Fact label="收款方式">
            {methodsOf(splitCodes(wgdAccTypes)).map((method) => (
              <MethodMark key={method.code} method={method} />
            ))}
          </Fact>
        </View>
        <View style={styles.box}>
          <Text style={styles.title}>购买金额</Text>
          <View style={styles.amount}>
            <Text style={styles.yuan}>￥</Text>
            <Text testID="order-money" numberOfLines={1} style={styles.money}>
              {wgdMoney}
            </Text>
            <Text style={styles.most}>单笔最大金额</Text>
          </View>
        </View>
        <LoadingButton testID="buy" title="买入" onClick={buy} />
      </View>
    </PageView>
  );
}

/**
 * The label's fixed width lines up the values of all three facts, and the values wrap, so several
 * receiving methods fit under each other.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.values}>{children}</View>
  </View>
);

/**
 * Both fields are optional because the empty object is an answer too: it gives up the purchase,
 * unlike undefined.
 */
interface UnfinishedChoice {
  orderNo?: string;
  seesRecords?: boolean;
}

/** The platform lets members buy once they have ended what they bought before. */
const askUnfinished = (message: string | undefined, orders: readonly string[]) =>
  askOverlay<UnfinishedChoice>((answer) => (
    <PopView>
      <ConfirmBox
        title="提示"
        containerStyle={styles.question}
        confirmText="查看未完成订单"
        cancelText="取消购买"
        onConfirm={() => answer({ seesRecords: true })}
        onCancel={() => answer({})}
        content={
          <View style={styles.unfinished}>
            <Text style={styles.message}>{message}</Text>
            {orders.map((orderNo, place) => (
              <TouchableOpacity
                key={orderNo}
                testID="unfinished-order"
                onPress={() => answer({ orderNo })}
              >
                <Text style={styles.order}>{`订单${place + 1} : ${orderNo}`}</Text>
              </TouchableOpacity>
            ))}
          </View>
        }
      />
    </PopView>
  ));

const styles = StyleSheet.create({
  page: { padding: Screen.width(24), rowGap: Screen.width(24) },
  facts: {
    padding: Screen.width(24),
    rowGap: Screen.width(24),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(12),
    backgroundColor: "#f7f7f7",
  },
  fact: { flexDirection: "row", alignItems: "flex-start" },
  label: { width: Screen.width(160), color: quietText, fontSize: Screen.size(28) },
  values: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: Screen.width(20),
  },
  value: { color: "#333", fontSize: Screen.size(28) },
  box: { padding: Screen.width(24), borderRadius: Screen.width(12), backgroundColor: "#fff" },
  title: { color: "#333", fontSize: Screen.size(30) },
  amount: { flexDirection: "row", alignItems: "center", marginTop: Screen.width(20) },
  yuan: { color: "#333", fontSize: Screen.size(44) },
  money: { flex: 1, color: "#333", fontSize: Screen.size(48), fontWeight: "bold" },
  most: { color: "#409eff", fontSize: Screen.size(26) },
  question: { width: Screen.width(650) },
  unfinished: {
    paddingHorizontal: Screen.width(32),
    paddingBottom: Screen.width(28),
    rowGap: Screen.width(20),
  },
  message: {
    color: "#333",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(40),
    textAlign: "center",
  },
  order: { color: "#409eff", fontSize: Screen.size(28), textAlign: "center" },
});
