import { withMask } from "@/common/overlay/RT";
import { sendMoney } from "@/domain/money/sendMoney";
import { serializePaymentVouchers } from "@/domain/money/vouchers";
import {
  ApibankTransfer,
  ApiscTransfer,
  ApivcTransfer,
  type BankTransferParams,
  type NewRecharge,
  type Num,
  type ScTransferParams,
  type VcTransferParams,
} from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { NavigationUtil } from "@/shell/navigation";

/** Every deposit ends here. One that came without a number is found among the others. */
export const showProgress = (recordId: Num | undefined): void => {
  if (recordId) {
    NavigationUtil.goPage("WalletProgress", { type: "recharge", recordId, backToPage: "Wallet" });
  } else NavigationUtil.goPage("PayOrWithdrawal", { type: "recharge" });
};

/** Places an order, and gives its record. Nothing when it was refused, or when no answer came. */
const order =
  <Params extends object>(
    operation: string,
    send: (params: Params) => Promise<Answer<NewRecharge>>,
  ) =>
  async (params: Params): Promise<Partial<NewRecharge> | undefined> => {
    // With another remark or a further voucher it is still the same payment.
    const payment = { ...params, memberRemark: undefined, QRCode: undefined };
    // Whoever could leave now would not hear whether the order stands.
    const reply = await sendMoney([operation, payment], () =>
      withMask("提交中", () => send(params)),
    );
    return isSuccess(reply) ? (reply.data ?? {}) : undefined;
  };

export const orderBankTransfer = order<BankTransferParams>(
  "recharge/bankTransfer",
  ApibankTransfer,
);
export const orderScan = order<ScTransferParams>("recharge/scTransfer", ApiscTransfer);
export const orderCoins = order<VcTransferParams>("recharge/vcTransfer", ApivcTransfer);

/** Pictures of the payment as an order carries them; nothing without any. */
export const scanVouchers = (vouchers: readonly string[]): { QRCode?: string } => {
  const QRCode = serializePaymentVouchers(vouchers);
  return QRCode ? { QRCode } : {};
};
