/*
 * Puts together the page of one order for either side: head, body, buttons and the popups over
 * them. The side supplies texts, ended statuses, next steps and the call for complaints, while the
 * Body component draws the part that differs. Order and log come from useOrder; the vouchers are
 * worked out from the log, so a reload of the log is what brings new ones into view. The popups
 * report back to handlers here, which send to the platform and then load again what may have
 * changed.
 */
import { type ComponentType, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { askConfirm } from "@/common/overlay/Confirm";
import { PictureViewer } from "@/common/overlay/PictureViewer";
import { RT, withMask } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { EndedBadge } from "@/domain/exchange/EndedBadge";
import { VoucherPopup } from "@/domain/money/VoucherPopup";
import { ApiwrgdwithdrawalrecordSubmitPaymentVoucher } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { sendOrFind } from "@/net/sendOrFind";
import { copy } from "@/shell/links";
import { PageView } from "@/shell/PageView";
import { uploadedPicture } from "@/shell/siteImages";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTheme } from "@/store/config/theme";
import { type Complaint, ComplaintPopup } from "./ComplaintPopup";
import { LogPopup } from "./LogPopup";
import { picturesOf } from "./logLines";
import { uploadTitle } from "./purchaseTexts";
import { type Side, statusColour } from "./sides";
import type { TradeOrder } from "./tradeOrder";
import { useOrder } from "./useOrder";

/** What differs between the pages of buyer and seller gets this. */
export interface BodyProps {
  order: TradeOrder;
  /** Stored addresses of the pictures that prove the payment. */
  vouchers: readonly string[];
  onComplain: () => void;
  /**
   * Without first the viewer starts at the first picture. The buyer's steps use this for a payment
   * code, passed as a list of one.
   */
  onPictures: (addresses: readonly string[], first?: number) => void;
  onUpload: () => void;
}

interface OrderPageProps {
  side: Side;
  orderNo: string;
  /**
   * Drawn only once the order is there, so it can rely on having one.
   */
  Body: ComponentType<BodyProps>;
}

/** An order between two members, for either of them. */
export function OrderPage({ side, orderNo, Body }: OrderPageProps) {
  // Of the ways to load again, reload serves the page itself and its header, refreshLog is enough
  // where the log alone is of interest, and refresh follows a voucher that was not taken.
  const { order, log, pageState, reload, refresh, refreshLog, act } = useOrder(side, orderNo);
  const { headerColor } = useTheme();
  // One value for three popups, so two of them cannot be open together; undefined means none is.
  const [popup, setPopup] = useState<"log" | "complaint" | "vouchers">();
  // An order that has not arrived counts as not ended.
  const isEnded = order !== undefined && side.ended.includes(order.status);
  // Remembers whether the order had ended when the pictures were opened. The viewer shows them
  // while that still matches: opened at false, they disappear as soon as the order ends, whereas
  // pictures opened after the end have true on both sides and stay.
  const [pictures, setPictures] = useState<{
    list: string[][];
    first: number;
    isEnded: boolean;
  }>();
  const close = () => setPopup(undefined);
  // Each stored address becomes a list of strings through uploadedPicture, hence the nested list.
  const show = (addresses: readonly string[], first = 0) =>
    setPictures({ list: addresses.map(uploadedPicture), first, isEnded });
  // In the order of the log, and with repeats if a picture was sent twice. Whether there are any
  // decides which steps the side offers.
  const vouchers = log.flatMap(picturesOf);

  // The popup takes up to two pictures and gets back whether they were accepted. With one picture
  // second is undefined, and the request goes out without a second voucher.
  const submitVouchers = async ([first, second]: string[]): Promise<boolean> => {
    if (!order) return false;
    // Stops before the mask and the request, since the first voucher is the one that is required.
    if (!first) {
      RT.toast("请上传凭证图片");
      return false;
    }
    return withMask(undefined, async () => {
      // The first argument names the attempt by its two pictures, so other pictures make another
      // name. The second does the sending, and the third finds out from the log whether the
      // pictures have arrived.
      const answer = await sendOrFind(
        `vouchers ${first} ${second}`,
        () =>
          ApiwrgdwithdrawalrecordSubmitPaymentVoucher({
            wgdId: order.wgdId,
            paymentVoucher01: first,
            paymentVoucher02: second,
          }),
        async () => {
          // Reads the log that refreshLog returns, not the vouchers above, which belong to the
          // render in which this function was made. A missing log counts as empty and so as not
          // arrived. A second picture that was not given is passed over: for "a" and undefined it
          // is enough that the log holds "a".
          const held = ((await refreshLog()) ?? []).flatMap(picturesOf);
          return [first, second].every((one) => !one || held.includes(one));
        },
      );
      // The order may have ended.
      await (isSuccess(answer) ? refreshLog() : refresh());
      // Handed back after the loading above, so the popup does not hear of success before the log
      // has been asked for again.
      return isSuccess(answer);
    });
  };

  // Gives the popup its true or false: true closes it, false keeps it open with what was typed.
  const complain = async (complaint: Complaint) => {
    if (!order) return false;
    // A rejected call becomes undefined and goes through the same check as an answer, so a failed
    // connection does not throw into the popup's submit and cut its pause short.
    const answer = await side.complain({ ...complaint, wgdId: order.wgdId }).catch(() => undefined);
    if (!isSuccess(answer)) return false;
    // Not awaited, so the complaint popup can close while this message is up.
    askConfirm({ title: "提示", text: "申诉成功,您可在进度详情查看", confirmText: "确定" });
    return true;
  };

  // Head, body and buttons wait for the order. The popups stand outside that condition and are
  // steered by their visible flags. Among the side's steps the word "vouchers" opens the upload,
  // while the others are objects that go to act; one marked isRetreat gets the paler look.
  return (
    <PageView
      title={side.title}
      pageLoadingState={pageState}
      reloadHandle={reload}
      right={
        <TouchableOpacity testID="refresh-order" style={styles.refresh} onPress={reload}>
          <Text style={[styles.refreshText, { color: headerColor }]}>刷新</Text>
        </TouchableOpacity>
      }
    >
      {order && (
        <>
          <OrderHead
            side={side}
            order={order}
            orderNo={orderNo}
            onLog={() => {
              // Not awaited: the popup opens at once with the log at hand, and new entries appear
              // when they arrive.
              refreshLog();
              setPopup("log");
            }}
          />
          <Body
            order={order}
            vouchers={vouchers}
            onComplain={() => setPopup("complaint")}
            onPictures={show}
            onUpload={() => setPopup("vouchers")}
          />
          <View style={styles.buttons}>
            {side
              .steps(order.status, vouchers.length > 0)
              .map((step) =>
                step === "vouchers" ? (
                  <LoadingButton
                    key={step}
                    testID="trade-step"
                    title={uploadTitle}
                    containerStyle={styles.button}
                    textStyle={styles.buttonText}
                    onClick={() => setPopup("vouchers")}
                  />
                ) : (
                  <LoadingButton
                    key={step.title}
                    testID="trade-step"
                    title={step.title}
                    containerStyle={[styles.button, step.isRetreat && styles.retreat]}
                    textStyle={[styles.buttonText, step.isRetreat && styles.retreatText]}
                    onClick={() => act(step)}
                  />
                ),
              )}
          </View>
        </>
      )}
      <VoucherPopup
        visible={popup === "vouchers" && !isEnded}
        maxCount={2}
        onConfirm={submitVouchers}
        onClose={close}
      />
      <ComplaintPopup
        visible={popup === "complaint"}
        reasons={side.reasons}
        send={complain}
        onClose={close}
      />
      <LogPopup
        visible={popup === "log"}
        log={log}
        onRefresh={refreshLog}
        onPictures={show}
        onClose={close}
      />
      <PictureViewer
        // A code to pay by goes when its order ends.
        pictures={pictures?.isEnded === isEnded ? pictures.list : undefined}
        first={pictures?.first}
        saves
        onClose={() => setPictures(undefined)}
      />
    </PageView>
  );
}

/**
 * The number comes on its own because it is the one from the route, and a press on its row copies
 * it.
 */
interface OrderHeadProps {
  side: Side;
  order: TradeOrder;
  orderNo: string;
  onLog: () => void;
}

/** How far the order has come, when it was placed, and its number. */
const OrderHead = ({ side, order, orderNo, onLog }: OrderHeadProps) => (
  <View style={styles.head}>
    <View style={styles.line}>
      <Text testID="trade-status" style={styles.text}>
        {"订单状态:  "}
        <Text style={{ color: statusColour(side, order.status) }}>
          {side.statuses[order.status]}
        </Text>
      </Text>
      {side.ended.includes(order.status) && <EndedBadge />}
      <TouchableOpacity testID="open-log" style={styles.log} onPress={onLog}>
        <Text style={styles.logText}>查看消息/进度</Text>
        <Icon name="chevron-forward" size={Screen.width(28)} color="#409eff" />
      </TouchableOpacity>
    </View>
    <View style={styles.line}>
      <Text style={styles.label}>下单时间</Text>
      <Text style={styles.text}>{order.time}</Text>
    </View>
    <TouchableOpacity testID="copy-number" style={styles.line} onPress={() => copy(orderNo)}>
      <Text style={styles.label}>{side.numberLabel}</Text>
      <Text numberOfLines={1} style={styles.text}>
        {orderNo}
      </Text>
      <Icon name="copy-outline" size={Screen.width(30)} color="#999" />
    </TouchableOpacity>
  </View>
);

/**
 * The buttons share their row in equal parts through flex, with width set to auto so that no fixed
 * width competes. The automatic left margin of log pushes that link to the right edge, with or
 * without the badge before it.
 */
const styles = StyleSheet.create({
  refresh: { height: "100%", justifyContent: "center", paddingHorizontal: Screen.width(24) },
  refreshText: { fontSize: Screen.size(28) },
  head: {
    marginBottom: Screen.width(16),
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(12),
    backgroundColor: "#fff",
  },
  line: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(64),
    columnGap: Screen.width(14),
  },
  label: { color: quietText, fontSize: Screen.size(27) },
  text: { flexShrink: 1, color: "#333", fontSize: Screen.size(27) },
  log: { flexDirection: "row", alignItems: "center", marginLeft: "auto" },
  logText: { color: "#409eff", fontSize: Screen.size(25) },
  buttons: { flexDirection: "row", columnGap: Screen.width(20), padding: Screen.width(24) },
  button: { flex: 1, width: "auto" },
  buttonText: { fontSize: Screen.size(30) },
  retreat: { borderWidth: 1, borderColor: "#b3b3b3", backgroundColor: "#fff" },
  retreatText: { color: "#666" },
});
