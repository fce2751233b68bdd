/*
 * Turns the fields of one withdrawal into its identifying key and the request that sends it.
 */
import { plainNumber } from "@/common/logic/decimal";
import type { TradeForm } from "@/domain/money/tradeForm";
import { Apidoit, type NewWithdrawal, type Num } from "@/net/catalogue";

interface WithdrawalFields {
  withdrawalType: Num;
  withdrawalAccId: Num | undefined;
  isMtzc: "1" | undefined;
  amount: string;
}

/** What goes out for a withdrawal, and what tells it from another. */
export const withdrawalOrder = ({
  amount,
  ...payout
}: WithdrawalFields): Pick<TradeForm<NewWithdrawal>, "order" | "send"> => ({
  // Holds the amount as typed, whereas `send` passes it through `plainNumber`; the password stays
  // out of the key.
  order: () => ["withdrawal/doit", payout, amount],
  send: (tradePassword) =>
    Apidoit({ ...payout, withdrawalAmount: plainNumber(amount), tradePassword }),
});
