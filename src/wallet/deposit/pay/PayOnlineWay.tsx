import { useEffect, useEffectEvent } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import QRCode from "react-native-qrcode-svg";
import { roundDecimals } from "@/common/logic/decimal";
import { failureText } from "@/common/logic/failureText";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useIsStillInView } from "@/common/ui/useIsInView";
import { useOnce } from "@/common/ui/useOnce";
import { usePage } from "@/common/ui/usePage";
import { CopyRow } from "@/domain/money/CopyRow";
import { ApionlineByPayChannel } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { openURLasync } from "@/shell/links";
import { useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { RouteParams } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { dispatch } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { isGuest } from "@/store/member";
import { getUserInfo } from "@/store/user/operations";
import { showProgress } from "../../progress/showProgress";
import { ButtonPlace } from "../forms/FormBody";
import { EndedOrder } from "./EndedOrder";
import { forEachOrder, type OrderProps } from "./forEachOrder";
import { AmountRow, CodePicture, CodeSquare, codeSize, WorthLine } from "./parts";
import { type PayWay, payWayOf } from "./payWay";
import { bookedAmount, foreignUnit } from "./worth";

type Deposit = NonNullable<RouteParams["PayOnlineWay"]>;

/** Orders the payment. Every call makes a new order. */
async function orderPayment({ amount, payChannelId, remarks, payExtraParamVo }: Deposit) {
  const isTold = Object.values(payExtraParamVo ?? {}).some(Boolean);
  const reply = await ApionlineByPayChannel({
    amount: amount ?? "0",
    payChannelId: payChannelId ?? "",
    memberRemark: remarks,
    ...(isTold && { payExtraParamVo }),
  });
  const order = dataOf(reply) ?? {};
  try {
    return { order, way: payWayOf(order), requestId: reply?.requestId ?? "" };
  } catch {
    throw new Error("支付信息处理失败，请重试");
  }
}

type Payment = Awaited<ReturnType<typeof orderPayment>>;

const missing = (requestId: Payment["requestId"]) => `支付链接为空[${requestId}]`;

/** Leads to where the member pays, as far as that is somewhere else. */
function goToPay({ way, requestId }: Payment): void {
  if (way.kind === "form") NavigationUtil.goPage("PayOnlineWayForm", { formText: way.form });
  else if (way.kind === "code" ? !way.text : !way.address) RT.toast(missing(requestId));
  else if (way.kind === "link") openURLasync(way.address);
}

/** A payment through an outside service: the order is placed as the screen opens. */
export const PayOnlineWay = forEachOrder<"PayOnlineWay">(OnlinePayment);

function OnlinePayment({ order: deposit }: OrderProps<"PayOnlineWay">) {
  const page = usePage({ load: () => orderPayment(deposit) });
  const payment = page.data;
  const retry = useOnce(page.reload);

  useEffect(() => {
    dispatch(getUserInfo()).catch(() => undefined);
  }, []);
  const isStillInView = useIsStillInView();
  const lead = useEffectEvent((payment: Payment) => {
    // Whoever has turned to something else meanwhile finds the button for it here.
    if (isStillInView()) goToPay(payment);
  });
  useEffect(() => {
    if (payment) lead(payment);
  }, [payment]);
  const tellFailure = useEffectEvent((failure: unknown) => {
    // The client has said why a login ends.
    if (!isGuest()) RT.toast(failureText(failure));
    deposit.resetIsSubmit?.();
  });
  useEffect(() => {
    if (page.error) tellFailure(page.error);
  }, [page.error]);

  const { payTypeCode, payPlatformCode, payChannelName, payChannelCode } = deposit.payChannel ?? {};
  return (
    <PageView
      title="在线支付"
      content="normal"
      pageLoadingState={page.pageState}
      reloadHandle={retry}
      tips={page.error ? failureText(page.error) : undefined}
      subTips={[payTypeCode, payPlatformCode, payChannelName, payChannelCode].join("-")}
    >
      {payment && <PaymentDetails deposit={deposit} payment={payment} />}
    </PageView>
  );
}

function PaymentDetails({ deposit, payment }: { deposit: Deposit; payment: Payment }) {
  const { memberAccount } = useMember();
  const { themeColor } = useTheme();
  const { order, way, requestId } = payment;
  const { remarks = "" } = deposit;
  return (
    <ScrollView style={styles.page}>
      <CopyRow label="订单号" content={order.rechargeOrderNo} />
      <CopyRow label="充值账户" content={memberAccount} showIcon={false} />
      <Amounts {...deposit} />
      <CopyRow label="充值备注" content={remarks} showIcon={remarks !== ""} />
      <EndedOrder recordId={order.memberRechargeRecordId}>
        {way.kind === "link" && (
          <>
            <Text style={styles.title}>请在网页中支付完成后点击“我已付款”</Text>
            <Text style={styles.line}>若未自动打开支付网页，请点击下方按钮重新打开</Text>
            <CopyRow
              label="支付链接"
              content={way.address || `（${missing(requestId)}，请联系客服）`}
              copyText={way.address}
              showIcon={way.address !== ""}
            />
          </>
        )}
        {way.kind === "form" && <Text style={styles.title}>请在完成支付后点击“我已付款”</Text>}
        {(way.kind === "link" || way.kind === "form") && (
          <ButtonPlace>
            <LoadingButton
              testID="open-payment"
              title="打开支付网页"
              onClick={() => goToPay(payment)}
            />
          </ButtonPlace>
        )}
        {(way.kind === "picture" || way.kind === "code") && (
          <Code way={way} channel={order.payChannel?.payChannelDesc ?? ""} />
        )}
        <View style={styles.hints}>
          <Text style={[styles.hintsTitle, { color: themeColor }]}>温馨提示</Text>
          <Text style={styles.hint}>1.请在2分钟内完成充值。</Text>
          <Text style={styles.hint}>2.如果付款后超过5分钟还没有到账，请联系客服手工入账。</Text>
        </View>
      </EndedOrder>
      <View style={styles.end}>
        <LoadingButton
          testID="paid"
          title="我已付款"
          onClick={() => showProgress("recharge", order.memberRechargeRecordId)}
        />
      </View>
    </ScrollView>
  );
}

function Amounts({ amount, wbAmount, onlinePayInfo }: Deposit) {
  const word = useTranslateText().amount.name;
  const currency = onlinePayInfo?.currencyType;
  const foreign = foreignUnit(currency);
  if (!foreign) {
    return currency === "CNY" ? <AmountRow label={`充值${word}`} amount={amount} /> : null;
  }
  return (
    <>
      <AmountRow
        label={`入款${word}`}
        amount={wbAmount}
        shown={roundDecimals(wbAmount)}
        unit={foreign.unit}
        showBorder={false}
      />
      <WorthLine text="预计到账" amount={bookedAmount(currency, amount)} unit="人民币CNY" />
    </>
  );
}

const Code = ({
  way,
  channel,
}: {
  way: Extract<PayWay, { kind: "picture" | "code" }>;
  channel: string;
}) => (
  <>
    {way.kind === "picture" ? (
      <CodePicture address={way.address} />
    ) : (
      <CodeSquare>
        {/* A text too long for a code leaves the square empty. */}
        {way.text !== "" && <QRCode value={way.text} size={codeSize} onError={() => undefined} />}
      </CodeSquare>
    )}
    <Text style={styles.title}>{channel}</Text>
    <Text style={styles.line}>{`请截图保存到本地,使用${channel}`}</Text>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  title: {
    marginTop: Screen.width(24),
    paddingHorizontal: Screen.width(24),
    textAlign: "center",
    color: "#333",
    fontSize: Screen.size(30),
    fontWeight: "bold",
  },
  line: {
    marginTop: Screen.width(16),
    paddingHorizontal: Screen.width(24),
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(26),
  },
  hints: { marginTop: Screen.width(48), paddingHorizontal: Screen.width(24) },
  hintsTitle: { fontSize: Screen.size(28), lineHeight: Screen.size(44) },
  hint: { color: "#666", fontSize: Screen.size(26), lineHeight: Screen.size(42) },
  end: { padding: Screen.width(24), paddingVertical: Screen.width(48) },
});
