/*
 * Lists the accounts that can be paid by picture code and leads to the payment screen of the one
 * tapped. There is no separate submit button: a tap on a row both chooses the account and checks
 * the form. Amount, payer's name and remark are therefore filled in first, and nothing is ordered
 * here, only handed to the next screen.
 */
import { RT } from "@/common/overlay/RT";
import { useFreshPage } from "@/common/ui/usePage";
import { ApigetEnabledDueScAccount, type DueScAccount } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { TypedRow } from "@/shell/ui/FormRow";
import { ListRow } from "@/shell/ui/ListRow";
import { useConfig } from "@/store/config/read";
import { AmountArea } from "../AmountArea";
import { cny, limitsText } from "../amount";
import { useDraft } from "../draft";
import type { DepositEntry } from "../Recharge";
import { useDepositAmount } from "../useDepositAmount";
import { AccountLabel } from "./AccountLabel";
import { FormBody } from "./FormBody";
import { RemarkField } from "./fields";
import { KefuLine, PayUnavailableNotice } from "./parts";

/**
 * Feeds both the check and the note on the row, so the two cannot drift apart.
 */
const limitsOf = ({ minAmount, maxAmount }: DueScAccount) => ({ min: minAmount, max: maxAmount });

/** A payment by scanning the picture code of one of the platform's accounts. */
export function QrcodeDeposit({ presets, tips }: DepositEntry) {
  const { cdn } = useConfig("site_config");
  const page = useFreshPage({
    // An answer without data becomes an empty list, which leads to the notice instead of rows.
    load: async () => dataOf(await ApigetEnabledDueScAccount()) ?? [],
  });
  const accounts = page.data ?? [];
  const amount = useDepositAmount(cny);
  const form = useDraft();

  // The bounds are those of the tapped account: 800 passes where the maximum is 1000 and fails on
  // a row with 500.
  const payTo = (account: DueScAccount) => {
    if (!amount.isValid(limitsOf(account))) return;
    const { depositorName, remark } = form.draft;
    // Only the name is required; the remark goes along unchecked, even when empty.
    if (!depositorName) return RT.toast("请输入您的支付账号或昵称");
    NavigationUtil.goPage("PayQrcode", {
      amount: amount.value.amount,
      qrinfo: account,
      depositorName,
      remarks: remark,
    });
  };

  return (
    <FormBody
      amount={<AmountArea amount={amount} presets={presets} />}
      pageState={page.pageState}
      retry={page.retry}
      tips={tips}
    >
      <TypedRow
        testID="depositor-name"
        label="支付账户"
        placeholder="请输入您的支付账号或昵称"
        {...form.field("depositorName")}
      />
      <RemarkField {...form} />
      <KefuLine />
      {accounts.length === 0 && <PayUnavailableNotice />}
      {accounts.map((account) => (
        <ListRow key={account.dueScAccountId} onPress={() => payTo(account)}>
          <AccountLabel
            icon={`${cdn}/pay_icon/${account.payType}.png`}
            title={account.showAlias ?? ""}
            note={`充值限额 ${limitsText(limitsOf(account))}`}
          />
        </ListRow>
      ))}
    </FormBody>
  );
}
