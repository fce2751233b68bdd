import type { DueBankCard } from "@/net/catalogue";

/** What to know before so much goes to this card; the empty text for a smaller amount. */
export function largeAmountTip(card: DueBankCard | undefined, amount: string): string {
  if (!card?.tipAmount || Number(amount) < Number(card.tipAmount)) return "";
  return card.tipMsg || `单笔充值大于等于${card.tipAmount}，麻烦您提交充值前先联系客服专员确认!`;
}
