import { dividedBy, isBelow, roundDecimals, Subtr, times } from "@/common/logic/decimal";
import { CurrencyTable, type Rates } from "@/domain/money/currencies";
import { isBankKind, isUsdtKind } from "@/domain/payout/accounts";

export interface Estimate {
  currency: "TWD" | "THB" | "USDT";
  /** Units of the currency for one yuan; for USDT the yuan for one. */
  rate: number;
  amount: string;
}

function payoutCurrency(code: unknown, cardCurrency?: string): Estimate["currency"] | undefined {
  if (isUsdtKind(code)) return "USDT";
  const isForeign = cardCurrency === "TWD" || cardCurrency === "THB";
  return isBankKind(code) && isForeign ? cardCurrency : undefined;
}

/**
 * What arrives in the payee's own currency once the fee has been taken off; nothing in yuan, or while
 * there is no rate.
 */
export function payoutEstimate(
  amount: string,
  fee: number,
  payee: { code: unknown; currencyType?: string },
  rates: Rates,
): Estimate | undefined {
  const currency = payoutCurrency(payee.code, payee.currencyType);
  const key = currency && CurrencyTable[currency]?.exchange_rate_withdrawal_key;
  const rate = Number(key && rates[key]);
  if (!currency || !(rate > 0)) return undefined;
  const yuan = isBelow(amount, fee) ? "0" : Subtr(amount, fee);
  const converted = currency === "USDT" ? dividedBy(yuan, rate) : times(yuan, rate);
  return { currency, rate, amount: roundDecimals(converted) };
}
