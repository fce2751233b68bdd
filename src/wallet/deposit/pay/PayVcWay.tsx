/*
 * Shows a coin transfer and places the order for it. The order parameters pass through
 * `forEachOrder`, which mounts CoinOrder anew whenever they differ, so the countdown and the
 * placed order never carry over to another order. CoinOrder works out the number of coins, shows
 * the address as a code and in rows, and sends the order when the member says that they have paid.
 * The reply is kept in `placed`, which changes the texts and hands the record id to EndedOrder.
 * TimeLeft runs by the server's clock, and Rules falls back to built-in text.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import QRCode from "react-native-qrcode-svg";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CopyRow } from "@/domain/money/CopyRow";
import { findPayType, tipLines } from "@/domain/money/payTypes";
import { SubmitOnceButton } from "@/domain/money/SubmitOnceButton";
import { usePayTypes } from "@/domain/money/usePayTypes";
import { CountdownText } from "@/domain/periods/CountdownText";
import { serverClock, useClock, useRunningClock } from "@/domain/periods/serverClock";
import { ApigetEnabledDueVcAccount, type NewRecharge } from "@/net/catalogue";
import { PageView } from "@/shell/PageView";
import { useConfig, useTranslateText } from "@/store/config/read";
import { showProgress } from "../../progress/showProgress";
import { coinsFor } from "../amount";
import { ButtonPlace } from "../forms/FormBody";
import { OwnLines } from "../forms/parts";
import { orderCoins } from "../orders";
import { coinId } from "../useReceiver";
import { EndedOrder } from "./EndedOrder";
import { forEachOrder, type OrderProps } from "./forEachOrder";
import { CodeSquare } from "./parts";
import { ReceiverCheck } from "./ReceiverCheck";

/** Members have half an hour to pay. */
const timeToPay = 30 * 60_000;

/** Where the coins go, how many, and the order for them. */
export const PayVcWay = forEachOrder<"PayVcWay">(CoinOrder);

/**
 * A function declaration on purpose: PayVcWay above uses it while the module loads, and a `const`
 * would not be ready there. The defaults cover undefined fields only; the check below the hooks
 * deals with the rest.
 */
function CoinOrder({
  order: {
    amount = "",
    activeDueVcAccount: account,
    dueVcAccountAdrs = "",
    dueVcAccountRemarks = "",
  },
}: OrderProps<"PayVcWay">) {
  // These hooks have to stay above the early return, since React needs the same hooks in the same
  // order on each render.
  const { cdn } = useConfig("site_config");
  const word = useTranslateText().amount.name;
  // Undefined until the order goes through. Its presence hides the hint above the button and
  // shortens the text shown after the time is over.
  const [placed, setPlaced] = useState<Partial<NewRecharge>>();
  // Without a receiving address, the member's own address and an amount above 0, only an empty
  // page with a title is drawn. The comparison is negated as a whole so that text that is no
  // number is caught too: "abc" gives NaN, NaN > 0 is false, and the page stays empty.
  if (!account?.address || !dueVcAccountAdrs || !(Number(amount) > 0)) {
    return <PageView title="扫码支付" />;
  }
  // A rate that is missing, zero, negative or not numeric fails the comparison with 0 and leaves
  // `coins` empty. The coin row then has no content, and `submit` stops before an order is sent.
  const { coinType, protocolName, address, exchangeRate } = account;
  // Nobody is told to pay 0.
  const coins = Number(exchangeRate) > 0 ? coinsFor(amount, exchangeRate) : "";

  // Run by the button. It returns the promise of the new order, or nothing when there is no coin
  // amount to pay.
  const submit = () => {
    if (!coins) {
      RT.toast("请输入有效金额");
      return;
    }
    // The order carries the deposit amount and not the coins, which are only displayed. Two
    // addresses are in play: `depositorAddress` is the one the member pays from, while the
    // receiving one is named through `dueVcAccountId`.
    return orderCoins({
      amount,
      dueVcAccountId: account.dueVcAccountId,
      depositorAddress: dueVcAccountAdrs,
      memberRemark: dueVcAccountRemarks,
    });
  };

  // The QR code holds the bare address, without an amount, so the member has to enter the coins
  // themselves. For that, the coin row displays number and coin name, but copies the number alone.
  return (
    <PageView title={`${coinType}扫码支付提交订单`} content="normal">
      <ScrollView>
        <View style={styles.head}>
          <ReceiverCheck shown={account} idOf={coinId} load={ApigetEnabledDueVcAccount} />
          <EndedOrder recordId={placed?.rechargeRecordId}>
            <WarningText text={`请务必确保到账${word}准确无误，否则无法入账。`} />
            <CodeSquare>
              <QRCode
                value={address}
                size={Screen.width(320)}
                logo={{ uri: `${cdn}/pay_icon/${coinType}.png` }}
                logoSize={25}
                logoBackgroundColor="#fff"
                onError={() => undefined}
              />
            </CodeSquare>
            <WarningText text={`请使用${coinType}-${protocolName}充值此单`} />
            <TimeLeft isPlaced={placed !== undefined} />
            <WarningText text="请尽快支付，超时将无法支付，谢谢您的合作。" />
          </EndedOrder>
        </View>
        <CopyRow label="收币协议" content={protocolName} showBorder={false} />
        <CopyRow
          label={`转账${word}`}
          content={coins && `${coins} ${coinType}`}
          contentTextStyle={styles.coins}
          copyText={coins}
          showBorder={false}
        />
        <CopyRow label="收币地址" content={address} showBorder={false} />
        <CopyRow label="支付地址" content={dueVcAccountAdrs} showBorder={false} />
        <Rules coinType={coinType} />
        {!placed && (
          <View style={styles.end}>
            <WarningText text="转账完成后，请务必点击下方按钮，以便完成充值。" />
            <WarningText text="↓↓↓" />
          </View>
        )}
      </ScrollView>
      <View style={styles.button}>
        <ButtonPlace>
          <SubmitOnceButton
            title="我已付款"
            submit={submit}
            onPlaced={(order) => {
              // Kept before the progress opens, so that this screen already shows the order as
              // placed when the member returns to it.
              setPlaced(order);
              showProgress("recharge", order.rechargeRecordId);
            }}
          />
        </ButtonPlace>
      </View>
    </PageView>
  );
}

/** Counts down from the moment at which the server's time is known. */
function TimeLeft({ isPlaced }: { isPlaced: boolean }) {
  // Runs the clock that both `useClock` calls below read from.
  useRunningClock();
  // A time of 0 counts as not known yet. No deadline may be set from it, or it would lie half an
  // hour after 1970 began and be over at once.
  const isKnown = useClock((now) => now > 0);
  // 0 means that there is no deadline yet.
  const [deadline, setDeadline] = useState(0);
  useEffect(() => {
    // A deadline that is already set wins over a new one, so the half hour can't start again if
    // the effect runs twice. Known at 1,000,000 ms, the time ends at 2,800,000 ms.
    if (isKnown) setDeadline((known) => known || serverClock.now() + timeToPay);
  }, [isKnown]);
  // Without the check for a deadline above 0, any time would count as over before the clock is
  // known. The end itself is included. Being over changes texts and colour only; the button stays,
  // for those who have already transferred.
  const isOver = useClock((now) => deadline > 0 && now >= deadline);
  return (
    <>
      <Text style={styles.label}>剩余支付时间</Text>
      {isOver && (
        <Text testID="time-over" style={styles.over}>
          {`已超时，${isPlaced ? "" : "若已转账请点“我已付款”；"}未转账请返回重新下单`}
        </Text>
      )}
      <CountdownText endDate={deadline} style={[styles.time, isOver && styles.red]} />
    </>
  );
}

/** The operator's rules of a transfer, or the app's own. */
function Rules({ coinType }: { coinType: string }) {
  // Tips set for the "crypto" entry replace the whole built-in list; the two are never mixed.
  const own = tipLines(findPayType(usePayTypes(), "crypto")?.tradeTips);
  // Each text doubles as its React key, so no two may be the same. The numbers come from the
  // position, starting at 1.
  const rules = [
    `请勿向上述地址充值任何非${coinType}资产，否则资产将不可找回，造成的损失平台概不负责`,
    "您充值至上述地址后，需要整个网络节点确认，12次网络确认后可划转，到账时间一般为10分钟-60分钟。",
    "此充值地址可能会经常发生改变，不可重复充值，请不要保存此二维码或地址。",
    "请务必确认电脑及浏览器安全，防止信息被篡改或泄露。",
    "转账完毕后，请提交转账凭据完成交易。",
  ];
  return (
    <View style={styles.rules}>
      <Text style={styles.rulesTitle}>交易必读</Text>
      <OwnLines lines={own} style={styles.rule} />
      {own.length === 0 &&
        rules.map((rule, place) => (
          <View key={rule} style={styles.numbered}>
            <Text style={styles.rule}>{`${place + 1}.`}</Text>
            <Text style={[styles.rule, styles.ruleText]}>{rule}</Text>
          </View>
        ))}
    </View>
  );
}

const WarningText = ({ text }: { text: string }) => <Text style={styles.warning}>{text}</Text>;

const styles = StyleSheet.create({
  head: { alignItems: "center", paddingVertical: Screen.width(24) },
  warning: {
    paddingHorizontal: Screen.width(24),
    color: "#e02020",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(42),
    textAlign: "center",
  },
  label: { marginTop: Screen.width(16), color: quietText, fontSize: Screen.size(28) },
  over: {
    marginTop: Screen.width(12),
    paddingHorizontal: Screen.width(24),
    color: "#e02020",
    fontSize: Screen.size(30),
    fontWeight: "bold",
    lineHeight: Screen.size(44),
    textAlign: "center",
  },
  time: {
    marginVertical: Screen.width(12),
    color: "#2fb65a",
    fontSize: Screen.size(48),
    fontWeight: "bold",
  },
  red: { color: "#e02020" },
  coins: { fontWeight: "bold" },
  rules: {
    marginTop: Screen.width(20),
    padding: Screen.width(24),
    backgroundColor: "#fff",
  },
  rulesTitle: {
    marginBottom: Screen.width(12),
    color: "#333",
    fontSize: Screen.size(30),
    fontWeight: "bold",
  },
  numbered: { flexDirection: "row", columnGap: Screen.width(8) },
  rule: { color: "#666", fontSize: Screen.size(26), lineHeight: Screen.size(42) },
  ruleText: { flex: 1 },
  end: { paddingVertical: Screen.width(24) },
  button: { paddingBottom: Screen.width(24) },
});
