/*
 * Rows for the questions that several deposit forms share. They keep no answers themselves: each
 * reads from and writes to the Draft it is given, so the form that owns the draft can check and
 * send the answers. The components take the draft's members as props, which is why callers spread
 * it.
 */
import { createDateTheme } from "@/common/logic/datePicker";
import { cleanCardNumber } from "@/common/logic/text";
import { usePicker } from "@/common/overlay/Picker";
import { payBankPickers } from "@/domain/money/labels";
import { ChoiceRow, TypedRow } from "@/shell/ui/FormRow";
import { useTheme } from "@/store/config/theme";
import type { Draft, OnlineQuestions } from "../draft";

export const RemarkField = ({ field }: Draft) => (
  <TypedRow label="充值备注" placeholder="请输入备注" {...field("remark")} />
);

/** Who transfers money to a bank card, and how. */
export function DepositorFields({
  autoFocus,
  nameHint = "请输入姓名",
  ...form
}: Draft & { autoFocus?: boolean; nameHint?: string }) {
  // `form` is the draft without the two display props, and is passed on whole to the remark row.
  const { draft, change, field } = form;
  const theme = useTheme();
  const openPicker = usePicker();
  // The picker works with lists, one entry per column; here there is a single column, so one value
  // goes in and one comes out.
  const chooseType = () =>
    openPicker({
      ...createDateTheme(theme),
      pickerData: [...payBankPickers],
      selectedValue: [draft.transterType],
      // An empty selection becomes the empty text, which missingDepositor treats as not chosen.
      onPickerConfirm: ([transterType = ""]) => change({ transterType }),
    });
  return (
    <>
      <TypedRow
        testID="depositor-name"
        label="存款姓名"
        placeholder={nameHint}
        autoFocus={autoFocus}
        {...field("depositorName")}
      />
      <ChoiceRow
        label="转账类型"
        value={draft.transterType}
        placeholder="请选择转账类型"
        onPress={chooseType}
      />
      <RemarkField {...form} />
    </>
  );
}

/** What is missing about a transfer to a bank card, if anything. */
export const missingDepositor = ({ depositorName, transterType }: Draft["draft"]) =>
  (!depositorName && "请输入姓名") || (!transterType && "请选择转账类型") || undefined;

/**
 * The two questions are independent: both, one or neither may appear, and the remark follows in
 * any case. The card number bypasses `field` so that it is cleaned at each keystroke and the draft
 * never takes the raw text from this row.
 */
export const OnlineFields = ({ asks, ...form }: Draft & { asks: OnlineQuestions }) => (
  <>
    {asks.bank && (
      <>
        <TypedRow
          label="银行编码"
          placeholder="请输入银行编码  （必填）"
          {...form.field("bankCode")}
        />
        <TypedRow
          label="银行卡号"
          placeholder="请输入银行卡号  （必填）"
          keyboardType="number-pad"
          value={form.draft.bankNumber}
          onChangeText={(text) => form.change({ bankNumber: cleanCardNumber(text) })}
        />
      </>
    )}
    {asks.address && (
      <TypedRow
        label="充值钱包地址"
        placeholder="请输入充值钱包地址（必填）"
        {...form.field("walletAddress")}
      />
    )}
    <RemarkField {...form} />
  </>
);
