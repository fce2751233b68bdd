import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { HintTextBlock } from "@/common/ui/HintTextBlock";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CopyRow } from "@/domain/money/CopyRow";
import { SubmitOnceButton } from "@/domain/money/SubmitOnceButton";
import { ApigetEnabledDueScAccount, type NewRecharge } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { useTranslateText } from "@/store/config/read";
import { VoucherField } from "../forms/VoucherField";
import { orderScan, scanVouchers } from "../orders";
import { scanId } from "../useReceiver";
import { EndedOrder } from "./EndedOrder";
import { forEachOrder, type OrderProps } from "./forEachOrder";
import { AmountRow, CodePicture, StepButtons } from "./parts";
import { ReceiverCheck } from "./ReceiverCheck";

/** The code to scan, and the order for what was paid that way. */
export const PayQrcode = forEachOrder<"PayQrcode">(ScanOrder);

function ScanOrder({
  order: { qrinfo, amount, depositorName = "", remarks = "" },
}: OrderProps<"PayQrcode">) {
  const word = useTranslateText().amount.name;
  const [placed, setPlaced] = useState<Partial<NewRecharge>>();
  const [vouchers, setVouchers] = useState<readonly string[]>([]);
  const { accountNo, accountName, showAlias = "" } = qrinfo ?? {};

  const submit = () =>
    qrinfo &&
    orderScan({
      dueScAccountId: qrinfo.dueScAccountId,
      amount: amount ?? "",
      depositorName,
      memberRemark: remarks,
      ...scanVouchers(vouchers),
    });

  return (
    <PageView title="充值扫码" content="normal">
      <ScrollView>
        <HintTextBlock text="支付通道" />
        <CopyRow label="收款账户" content={accountNo} />
        <CopyRow label="收款人" content={accountName} />
        <CopyRow label="收款方式" content={showAlias} />
        <CopyRow label="支付信息" content={depositorName} />
        {/* An empty row would push the code out of small screens. */}
        {remarks !== "" && <CopyRow label="充值备注" content={remarks} />}
        <AmountRow label={`充值${word}`} amount={amount} showBorder={false} />
        <ReceiverCheck shown={qrinfo} idOf={scanId} load={ApigetEnabledDueScAccount} />
        <EndedOrder recordId={placed?.rechargeRecordId}>
          <CodePicture address={qrinfo?.qrCodeUrl} />
          <Text style={styles.line}>{`请使用${showAlias}扫码二维码`}</Text>
          <Text style={styles.line}>{`或者截图到本地在${showAlias}中识别`}</Text>
        </EndedOrder>
        {/* What is added after the order would reach nobody. */}
        {!placed && (
          <View style={styles.vouchers}>
            <VoucherField value={vouchers} onChange={setVouchers} />
          </View>
        )}
      </ScrollView>
      <StepButtons>
        <SubmitOnceButton
          title="提交申请"
          submit={submit}
          onPlaced={(order) => {
            setPlaced(order);
            NavigationUtil.goPage("PayQrcodeFinshed", {
              amount,
              qrinfo,
              depositorName,
              memberRemark: remarks,
              orderNo: order.orderNo,
              rechargeRecordId: order.rechargeRecordId,
            });
          }}
        />
      </StepButtons>
    </PageView>
  );
}

const styles = StyleSheet.create({
  line: {
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(26),
    lineHeight: Screen.size(40),
  },
  vouchers: { marginTop: Screen.width(20) },
});
