import { RT } from "@/common/overlay/RT";
import { sendMoney } from "@/domain/money/sendMoney";
import { serializePaymentVouchers } from "@/domain/money/vouchers";
import {
  ApibankTransfer,
  ApionlineByPayChannel,
  ApiscTransfer,
  ApivcTransfer,
  type BankTransferParams,
  type NewRecharge,
  type Num,
  type OnlinePayOrder,
  type PayChannel,
  type ScTransferParams,
  type VcTransferParams,
} from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";

/** Places an order, and gives its record. Nothing when it was refused, or when no answer came. */
const order =
  <Params extends { amount: Num }>(
    operation: string,
    send: (params: Params) => Promise<Answer<NewRecharge>>,
    accountOf: (params: Params) => Num,
  ) =>
  async (params: Params): Promise<Partial<NewRecharge> | undefined> => {
    const reply = await sendMoney([operation, accountOf(params), params.amount], () =>
      send(params),
    );
    return isSuccess(reply) ? (reply.data ?? {}) : undefined;
  };

// Whoever pays, and whatever they remark: to the same account it is the same payment.
export const orderBankTransfer = order<BankTransferParams>(
  "recharge/bankTransfer",
  ApibankTransfer,
  ({ dueBankId }) => dueBankId,
);
export const orderScan = order<ScTransferParams>(
  "recharge/scTransfer",
  ApiscTransfer,
  ({ dueScAccountId }) => dueScAccountId,
);
export const orderCoins = order<VcTransferParams>(
  "recharge/vcTransfer",
  ApivcTransfer,
  ({ dueVcAccountId }) => dueVcAccountId,
);

/** Moves money from a wallet that the platform keeps into the balance. */
export async function orderOwnWallet(
  { payChannelId }: Pick<PayChannel, "payChannelId">,
  amount: string,
  password?: string,
): Promise<OnlinePayOrder | undefined> {
  const secret = password === undefined ? {} : { neipay_password: password };
  const reply = await sendMoney(["recharge/onlineByPayChannel", payChannelId, amount], () =>
    ApionlineByPayChannel({
      amount,
      payChannelId,
      payExtraParamVo: { neipay_reqAction: "zhifu", ...secret },
    }),
  );
  if (!isSuccess(reply)) return undefined;
  // At once, before the wallet has booked it: whoever isn't told sends it again.
  RT.toast(reply.data?.msg || "划转成功");
  return reply.data ?? {};
}

/** Pictures of the payment as an order carries them; nothing without any. */
export const scanVouchers = (vouchers: readonly string[]): { QRCode?: string } => {
  const QRCode = serializePaymentVouchers(vouchers);
  return QRCode ? { QRCode } : {};
};
