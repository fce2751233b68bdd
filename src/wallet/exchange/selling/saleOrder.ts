import type { TradeForm } from "@/domain/money/tradeForm";
import { needTradePassword } from "@/domain/money/tradePassword";
import { Apidoit, type NewWithdrawal, type WithdrawalParams } from "@/net/catalogue";

/** What goes out for a sale, and what tells it from another. */
export const saleOrder = (
  amount: string,
  accounts: NonNullable<WithdrawalParams["memberWgdAccList"]>,
): Pick<TradeForm<NewWithdrawal>, "order" | "hasPassword" | "send"> => ({
  // Without the accounts: one that has been approved meanwhile makes no other order.
  order: () => ["withdrawal/doit", "1000", amount],
  hasPassword: needTradePassword,
  send: (tradePassword) =>
    Apidoit({
      withdrawalAccId: "0",
      withdrawalAmount: amount,
      withdrawalType: "1000",
      memberWgdAccList: accounts,
      tradePassword,
    }),
});
