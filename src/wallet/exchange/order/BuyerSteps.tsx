/*
 * Builds the buyer's half of an order page as a numbered list whose length depends on the order's
 * status and on the pictures already sent. The list is put together anew on each render from the
 * order and vouchers handed in; the one piece of state held here is the selected payment tab.
 * Presses on pictures, the upload tile and the complaint go back to the page through callbacks, so
 * nothing is sent from here.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { MoneyLine } from "./MoneyLine";
import type { BodyProps } from "./OrderPage";
import { PictureRow } from "./PictureRow";
import { masks, nextStep } from "./purchaseTexts";
import { AccountRows, ReceivingAccounts, useTab } from "./ReceivingAccounts";
import { buyer } from "./sides";

/** What the buyer does one after the other. */
export function BuyerSteps({ order, vouchers, onComplain, onPictures, onUpload }: BodyProps) {
  const { status } = order;
  // One tab serves two places: it picks the method named in the title and the account shown below
  // it. Both have to read this value, or the title would name another way to pay than the account.
  const [tab, setTab] = useTab(order);
  const hasVouchers = vouchers.length > 0;
  const isEnded = buyer.ended.includes(status);
  // Status "30" is completion, so it is kept apart from the other ended ones and its title stays.
  const isCancelled = isEnded && status !== "30";
  const next = nextStep(status, hasVouchers);

  // The order of the pushes is the order on the screen, and a step's number is its place plus one.
  // At status "10" with a picture sent and a next text there are three: transfer, pictures, next.
  // Where masks has no entry for the status, the account's values are readable and can be copied.
  const steps: ReactNode[] = [
    <>
      <MoneyLine
        // A cancelled order asks for no transfer.
        title={isCancelled ? "" : `通过${order.methods[tab]?.label ?? ""}转账`}
        sign="￥"
        money={order.money}
        onComplain={onComplain}
      />
      <ReceivingAccounts
        order={order}
        selected={tab}
        onSelect={setTab}
        renderAccount={(method, account) => (
          <AccountRows
            method={method}
            account={account}
            mask={masks[status]}
            noCode="未绑定二维码"
            onShowCode={(code) => onPictures([code])}
          />
        )}
      />
    </>,
  ];
  // Before a first picture this step is absent, and the add tile with it. The tile also goes at
  // status "20" and once the order has ended.
  if (hasVouchers) {
    steps.push(
      <>
        <Text style={styles.text}>{`上传凭证（当前已上传${vouchers.length}张）`}</Text>
        <PictureRow pictures={vouchers} size={176} onPress={onPictures}>
          {status !== "20" && !isEnded && (
            <TouchableOpacity testID="add-voucher" style={styles.add} onPress={onUpload}>
              <Icon name="add" size={Screen.width(64)} color="#b3b3b3" />
            </TouchableOpacity>
          )}
        </PictureRow>
      </>,
    );
  }
  // The hint hangs on the next text: it shows at status "10" without pictures, and not at all if
  // nextStep returns nothing.
  if (next) {
    steps.push(
      <>
        <Text testID="next-step" style={styles.text}>
          {next}
        </Text>
        {status === "10" && !hasVouchers && <Text style={styles.hint}>*请上传您的转账截图</Text>}
      </>,
    );
  }
  if (status === "30") {
    steps.push(
      <Text style={[styles.text, styles.done]}>{`订单已完成，${buyer.statuses[status]}`}</Text>,
    );
  }
  return (
    <View style={styles.steps}>
      {steps.map((step, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place
        <Step key={place} number={place + 1} isLast={place === steps.length - 1}>
          {step}
        </Step>
      ))}
    </View>
  );
}

/**
 * The rail stretches to the height of the content beside it, so the line under the number reaches
 * down to the next step. The last step has nothing to reach and leaves it out.
 */
function Step({
  number,
  isLast,
  children,
}: {
  number: number;
  isLast: boolean;
  children: ReactNode;
}) {
  const { themeColor } = useTheme();
  return (
    <View style={styles.step}>
      <View style={styles.rail}>
        <View style={[styles.number, { backgroundColor: themeColor }]}>
          <Text style={styles.digit}>{number}</Text>
        </View>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

/**
 * The line's margin centres it under the number: (40 - 1) / 2 = 19.5. A change to the number's
 * width has to carry over to its radius and to this margin.
 */
const styles = StyleSheet.create({
  steps: { padding: Screen.width(24), backgroundColor: "#fff" },
  step: { flexDirection: "row" },
  rail: { width: Screen.width(60), alignItems: "flex-start" },
  number: {
    width: Screen.width(40),
    height: Screen.width(40),
    borderRadius: Screen.width(20),
    alignItems: "center",
    justifyContent: "center",
  },
  digit: { color: "#fff", fontSize: Screen.size(24) },
  line: { flex: 1, width: 1, marginLeft: Screen.width(19.5), backgroundColor: "#ddd" },
  content: { flex: 1, minWidth: 0, paddingBottom: Screen.width(36) },
  text: { color: "#333", fontSize: Screen.size(27), lineHeight: Screen.size(42) },
  hint: { color: "#e02020", fontSize: Screen.size(24), lineHeight: Screen.size(40) },
  done: { color: "#11b682" },
  add: {
    width: Screen.width(176),
    height: Screen.width(176),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: "#ccc",
    borderRadius: Screen.width(8),
  },
});
