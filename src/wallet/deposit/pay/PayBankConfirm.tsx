import { useState } from "react";
import { ActivityIndicator, ScrollView, TouchableOpacity } from "react-native";
import { Format } from "@/common/logic/dates";
import { HintTextBlock } from "@/common/ui/HintTextBlock";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { usePage } from "@/common/ui/usePage";
import { CopyRow } from "@/domain/money/CopyRow";
import { SubmitOnceButton } from "@/domain/money/SubmitOnceButton";
import { ApigetEnabledDueBankCard, ApigetServerTime, type Num } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { showProgress } from "../../progress/showProgress";
import { orderBankTransfer } from "../orders";
import { cardId } from "../useReceiver";
import { EndedOrder } from "./EndedOrder";
import { forEachOrder, type OrderProps } from "./forEachOrder";
import { AmountRow, StepButtons, WorthLine } from "./parts";
import { ReceiverCheck } from "./ReceiverCheck";
import { bookedAmount, foreignUnit } from "./worth";

/** The transfer as a whole, to be copied into the banking app, and the order for it. */
export const PayBankConfirm = forEachOrder<"PayBankConfirm">(BankOrder);

function BankOrder({
  order: { card, amount, wbAmount, depositorName = "", transterType = "", remark = "" },
}: OrderProps<"PayBankConfirm">) {
  const { themeColor } = useTheme();
  const word = useTranslateText().amount.name;
  const currency = card?.currencyType;
  const foreign = foreignUnit(currency);
  const [recordId, setRecordId] = useState<Num>();

  const submit = () =>
    card &&
    orderBankTransfer({
      depositorName,
      transterType,
      memberRemark: remark,
      amount: amount ?? "",
      dueBankId: card.dueBankcardId,
    });

  return (
    <PageView title="入款资料" content="normal">
      <ScrollView>
        <HintTextBlock text="入款确认信息" />
        <TimeRow />
        {currency === "CNY" && (
          <AmountRow label={`入款${word}`} amount={amount} showBorder={false} />
        )}
        {foreign && (
          <>
            <AmountRow
              label={`入款${word}`}
              amount={wbAmount}
              unit={foreign.unit}
              showBorder={false}
            />
            <WorthLine text="预计到账" amount={bookedAmount(currency, amount)} unit="人民币CNY" />
          </>
        )}
        <HintTextBlock text="收款银行卡信息" />
        <ReceiverCheck shown={card} idOf={cardId} load={ApigetEnabledDueBankCard} />
        <CopyRow label="收款人" content={card?.name} />
        <CopyRow label="收款账户" content={card?.cardNo} />
        <CopyRow label="开户网点" content={card?.branchBank} />
        <CopyRow label="开户银行" content={card?.bankName} showBorder={Boolean(card?.remarks)} />
        {card?.remarks ? (
          // What it says of the transfer is to be read: copied, it would land in the transfer itself.
          <CopyRow label="备注" content={card.remarks} showIcon={false} showBorder={false} />
        ) : null}
        <HintTextBlock text="入款确认信息" />
        <CopyRow label="存款人姓名" content={depositorName} />
        <CopyRow label="转账类型" content={transterType} />
        <CopyRow label="充值备注" content={remark} showIcon={remark !== ""} showBorder={false} />
        <EndedOrder recordId={recordId}>
          <HintTextBlock
            text="请在30分钟内完成入款，否则该订单会自动失效"
            textStyle={{ color: themeColor }}
          />
        </EndedOrder>
      </ScrollView>
      <StepButtons>
        <SubmitOnceButton
          title="提交申请"
          submit={submit}
          onPlaced={({ rechargeRecordId }) => {
            setRecordId(rechargeRecordId);
            showProgress("recharge", rechargeRecordId);
          }}
        />
      </StepButtons>
    </PageView>
  );
}

function TimeRow() {
  const { themeColor } = useTheme();
  const { data, pageState, retry } = usePage({
    load: async () =>
      Format(new Date(Number(dataOf(await ApigetServerTime()))), "yyyy-MM-dd hh:mm"),
  });
  if (pageState === 2) return <CopyRow label="入款时间" content={data} />;
  return (
    <CopyRow
      label="入款时间"
      content={pageState === 3 ? "加载失败" : ""}
      icon={
        pageState === 3 ? (
          <TouchableOpacity testID="retry-time" onPress={() => retry()}>
            <Icon name="refresh" size={Screen.width(36)} color={themeColor} />
          </TouchableOpacity>
        ) : (
          <ActivityIndicator size="small" color="#999" />
        )
      }
    />
  );
}
