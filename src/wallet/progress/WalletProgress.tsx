/*
 * Shows one order as three steps: submitted, under way, and how it ended. The route names the kind
 * and the record; the loaded status goes through `outcomeOf`, which gives the last step its text
 * and colour and also decides whether the order is still to be watched. The balance is refreshed
 * on arrival and again when the order is seen to have ended. The closing button goes to the page
 * named in the route, or else closes the screen.
 */
import { type ReactNode, useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useWatch } from "@/common/ui/useWatch";
import { refreshBalance } from "@/domain/money/sendMoney";
import { ApiRechargeGetRecordById, ApiWithdrawalGetRecordById, type Num } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { type OrderKind, outcomeOf } from "./outcome";

const names = {
  recharge: { title: "充值进度", verb: "充值" },
  withdrawal: { title: "提现进度", verb: "提现" },
};

/**
 * Brings both kinds of record to one shape, with the sum under `amount`, so the page need not know
 * which it shows. A reply without data still gives an object, because spreading undefined adds
 * nothing; the page then appears with the amount and the order number left blank.
 */
async function loadOrder(type: OrderKind, id: Num) {
  if (type === "withdrawal") {
    const record = dataOf(await ApiWithdrawalGetRecordById({ recordId: id }));
    return { ...record, amount: record?.withdrawalAmount };
  }
  const record = dataOf(await ApiRechargeGetRecordById({ rechargeRecordId: id }));
  return { ...record, amount: record?.rechargeAmount };
}

/** Where every deposit and withdrawal ends: how far one order has come. */
export function WalletProgress({ route }: ScreenProps<"WalletProgress">) {
  const { type, recordId, backToPage } = route.params ?? {};
  // Anything but "withdrawal" counts as a deposit, a missing type included, so `names` and
  // `loadOrder` always get a kind they know.
  const order: OrderKind = type === "withdrawal" ? "withdrawal" : "recharge";
  const { title, verb } = names[order];
  const { amount, amountUnit, withdrawalTips } = useTranslateText();
  const { themeColor } = useTheme();
  const close = useCloseScreen();
  // Compared with undefined and the empty string, not by truthiness, so a record number of 0
  // counts as given.
  const isGiven = recordId !== undefined && recordId !== "";
  const page = usePage({
    question: { order, recordId },
    enabled: isGiven,
    // The default is there for the type: without a number the page is not enabled.
    load: ({ order, recordId = "" }) => loadOrder(order, recordId),
  });
  // Before an answer the status is undefined, which counts as open. Status 3 ends either kind; 4
  // ends both as refused, and 5 does so for deposits alone.
  const outcome = outcomeOf(order, page.data?.status);
  // Watching is wanted while a record is given and undecided; the first status that settles it
  // turns this false.
  useWatch(page, isGiven && outcome.isOpen);
  useEffect(refreshBalance, []);
  // It ends while it is watched: the money has come, or is back.
  useEffect(() => {
    // Runs on the first render too, where a missing status still counts as open and nothing
    // happens. Later it runs when `isOpen` changes, not at every reload, so repeated answers of
    // 处理中 cause no further refresh.
    if (!outcome.isOpen) refreshBalance();
  }, [outcome.isOpen]);

  // Without a record number nothing is asked for, so the page is given the ready state 2 instead
  // of waiting for an answer that cannot come. The content itself still depends on data.
  return (
    <PageView
      title={title}
      content="normal"
      pageLoadingState={isGiven ? page.pageState : 2}
      reloadHandle={page.retry}
    >
      {page.data && (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.steps}>
            <View style={styles.line} />
            <Step colour="#3cab25" icon="checkmark">
              <Text style={styles.done}>{`恭喜您，您的${verb}订单已经提交成功！`}</Text>
              <Text style={styles.detail}>
                {verb + amount.name}
                <Text testID="order-amount" style={{ color: themeColor }}>
                  {` ${page.data.amount ?? ""} `}
                </Text>
                {amountUnit.name}
              </Text>
              <Text style={styles.detail}>{`订单号：${page.data.orderNo ?? ""}`}</Text>
            </Step>
            <Step colour="#9dd592">
              <Text style={styles.text}>{withdrawalTips.name}</Text>
            </Step>
            <Step colour={outcome.colour} icon="flag">
              <Text testID="order-outcome" style={styles.text}>
                {outcome.text}
              </Text>
            </Step>
          </View>
          <LoadingButton
            testID="progress-done"
            title="确认"
            onClick={() => (backToPage ? NavigationUtil.goPage<string>(backToPage) : close())}
          />
        </ScrollView>
      )}
    </PageView>
  );
}

/**
 * One row of the timeline: a round marker at the left, with an icon or a dot in it, and the text
 * beside it.
 */
const Step = ({
  colour,
  icon,
  children,
}: {
  colour: string;
  /** A dot without one. */
  icon?: string;
  children: ReactNode;
}) => (
  <View style={styles.step}>
    <View style={[styles.marker, { backgroundColor: colour }]}>
      {icon ? (
        <Icon name={icon} size={Screen.width(34)} color="#fff" />
      ) : (
        <View style={styles.dot} />
      )}
    </View>
    <View style={styles.texts}>{children}</View>
  </View>
);

/**
 * Shared by the circle and by the line behind it, so a new size keeps the two aligned.
 */
const marker = 60;
/**
 * The line runs through the middle of the markers: 32 of padding plus half of 60 is 62, less 1 for
 * half its own width of 2. It starts at 60, behind the first marker, which covers 48 to 108. With
 * the last step at its least height of 150, the marker's lower edge is 150 - 60 = 90 above the
 * bottom, where the line stops. It is drawn before the steps, so the markers cover it.
 */
const styles = StyleSheet.create({
  content: { padding: Screen.width(24) },
  steps: {
    marginBottom: Screen.width(48),
    paddingHorizontal: Screen.width(32),
    paddingTop: Screen.width(48),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  line: {
    position: "absolute",
    top: Screen.width(60),
    bottom: Screen.width(90),
    left: Screen.width(32 + marker / 2) - 1,
    width: 2,
    backgroundColor: "#3cab25",
  },
  step: { minHeight: Screen.width(150), flexDirection: "row" },
  marker: {
    width: Screen.width(marker),
    height: Screen.width(marker),
    borderRadius: Screen.width(marker / 2),
    alignItems: "center",
    justifyContent: "center",
  },
  dot: {
    width: Screen.width(20),
    height: Screen.width(20),
    borderRadius: Screen.width(10),
    backgroundColor: "#3cab25",
  },
  texts: {
    flex: 1,
    marginLeft: Screen.width(24),
    paddingTop: Screen.width(8),
    paddingBottom: Screen.width(40),
  },
  done: { color: "#333", fontSize: Screen.size(30), lineHeight: Screen.size(44) },
  text: { color: "#333", fontSize: Screen.size(28), lineHeight: Screen.size(44) },
  detail: { color: quietText, fontSize: Screen.size(26), lineHeight: Screen.size(42) },
});
