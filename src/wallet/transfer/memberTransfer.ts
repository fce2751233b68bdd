/*
 * Turns the typed fields into a trade form: what to check, how to send, and what to do after a
 * success.
 */
import { cleanAddress } from "@/common/logic/text";
import { RT } from "@/common/overlay/RT";
import type { TradeForm } from "@/domain/money/tradeForm";
import { needTradePassword } from "@/domain/money/tradePassword";
import { ApitransfertoMember } from "@/net/catalogue";

export interface TransferFields {
  receiverAccount: string;
  amount: string;
  remark: string;
}

/** Money from the member's wallet to that of another member. */
export function memberTransfer(fields: TransferFields, clear: () => void): TradeForm<unknown> {
  const receiverAccount = cleanAddress(fields.receiverAccount);
  return {
    check: () => {
      // Tests the cleaned account, so text that cleaning empties counts as missing.
      if (!receiverAccount) return "请输入转账账户";
      return fields.amount ? undefined : "请输入转账金额";
    },
    // Accounts are the same in capitals.
    order: () => ["wallet/transfertoMember", receiverAccount.toLowerCase(), fields.amount],
    hasPassword: needTradePassword,
    // The cleaned account has to follow the spread, or the typed one would overwrite it.
    send: (password) => ApitransfertoMember({ ...fields, receiverAccount, password }),
    done: () => {
      clear();
      RT.toast("转账成功");
    },
  };
}
