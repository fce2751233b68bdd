import { roundDecimals } from "@/common/logic/decimal";
import { CurrencyTable } from "@/domain/money/currencies";

/** What a deposit in one of the banks' currencies is worth in CNY. Baht are settled to the last digit. */
export const bookedAmount = (currency: string | undefined, amount = ""): string =>
  currency === "THB" ? amount : roundDecimals(amount);

/** "新台币TWD"; nothing for CNY, and for what is no bank's currency. */
export function bankCurrency(currency: string | undefined) {
  const known = currency === "TWD" || currency === "THB" ? CurrencyTable[currency] : undefined;
  return known && { symbol: known.symbol, unit: `${known.currencyCnName}${known.currency}` };
}
