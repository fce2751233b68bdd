/*
 * Confirms a deposit order paid by scanning a code, and keeps the code at hand. The order arrives
 * in the route parameters and fills the copy rows and the amount. ReceiverCheck loads the enabled
 * accounts anew and compares them by `scanId`, so a notice appears once the account shown here is
 * no longer among them. The record id links the rest: EndedOrder receives it around the code, and
 * the button opens the progress of that same record.
 */
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CopyRow } from "@/domain/money/CopyRow";
import { ApigetEnabledDueScAccount } from "@/net/catalogue";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTranslateText } from "@/store/config/read";
import { showProgress } from "../../progress/showProgress";
import { ButtonPlace } from "../forms/FormBody";
import { scanId } from "../useReceiver";
import { EndedOrder } from "./EndedOrder";
import { AmountRow, CodePicture } from "./parts";
import { ReceiverCheck } from "./ReceiverCheck";

/** The order stands. Whoever has not paid yet can still scan the code here. */
export function PayQrcodeFinshed({ route }: ScreenProps<"PayQrcodeFinshed">) {
  // Opened without parameters, the screen still renders: every value is then undefined, which is
  // why `qrinfo` is read with `?.` below. ReceiverCheck shows nothing in that case, as it needs an
  // account to look for.
  const { qrinfo, amount, orderNo, rechargeRecordId, depositorName, memberRemark } =
    route.params ?? {};
  // The operator's word for the amount, put into the label of the amount row.
  const word = useTranslateText().amount.name;
  return (
    <PageView title="充值扫码" appBackgroundColor="#fff">
      <View style={styles.head}>
        <Icon name="checkmark-circle" size={Screen.width(48)} color="#2fb65a" />
        <Text style={styles.title}>提交订单成功</Text>
      </View>
      <CopyRow label="订单号" content={orderNo} />
      <CopyRow label="收款账号" content={qrinfo?.accountNo} />
      <CopyRow label="收款人" content={qrinfo?.accountName} />
      <CopyRow label="支付信息" content={depositorName} />
      <CopyRow label="充值备注" content={memberRemark} />
      <AmountRow label={`充值${word}`} amount={amount} />
      <ReceiverCheck shown={qrinfo} idOf={scanId} load={ApigetEnabledDueScAccount} />
      <EndedOrder recordId={rechargeRecordId}>
        <CodePicture address={qrinfo?.qrCodeUrl} />
        <Text style={styles.note}>若订单已提交未扫码支付，请在此再次扫码付款</Text>
      </EndedOrder>
      <ButtonPlace>
        <LoadingButton
          testID="show-progress"
          title="查看进度"
          onClick={() => showProgress("recharge", rechargeRecordId)}
        />
      </ButtonPlace>
      <View style={styles.end} />
    </PageView>
  );
}

/**
 * The sizes are worked out once, when the module loads, and not on each render.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(12),
    paddingVertical: Screen.width(32),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  title: { color: "#333", fontSize: Screen.size(34) },
  note: { textAlign: "center", color: quietText, fontSize: Screen.size(24) },
  end: { height: Screen.width(40) },
});
