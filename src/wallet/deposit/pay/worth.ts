import { roundDecimals } from "@/common/logic/decimal";
import { CurrencyTable } from "@/domain/money/currencies";

/** What a deposit in another currency is worth in CNY. Baht are settled to the last digit. */
export const bookedAmount = (currency: string | undefined, amount = ""): string =>
  currency === "THB" ? amount : roundDecimals(amount);

/** "新台币TWD", "泰达币USDT"; nothing for CNY, and for what nobody knows. */
export function foreignUnit(currency = "CNY") {
  const known = currency === "CNY" ? undefined : CurrencyTable[currency];
  return known && { symbol: known.symbol, unit: `${known.currencyCnName}${known.currency}` };
}
