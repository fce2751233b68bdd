import { roundDecimals } from "@/common/logic/decimal";
import { CurrencyTable } from "@/domain/money/currencies";
import { type Conversion, type DepositAmount, hasRate, isForeign, isWb } from "./amount";

/** A piece of a line; the figures stand out. */
export type Piece = string | { figure: string };

export const unitName = ({ currency, isCoin }: Conversion): string => {
  const { currencyCnName = "" } = (!isCoin && CurrencyTable[currency]) || {};
  return currencyCnName + currency;
};

/** What stands before the field: the sign of what is typed. */
export function amountSign(conversion: Conversion): string {
  if (!isWb(conversion)) return "￥";
  const known = !conversion.isCoin || conversion.currency === "USDT";
  return known ? (CurrencyTable[conversion.currency]?.symbol ?? "") : "";
}

/** What a foreign deposit is worth; nothing for one in CNY, and while there is no rate. */
export function conversionLines(
  conversion: Conversion,
  { amount, wbAmount }: DepositAmount,
): Piece[][] {
  if (!isForeign(conversion) || !hasRate(conversion)) return [];
  const unit = unitName(conversion);
  const rate = { figure: String(conversion.rate) };
  const one = { figure: "1" };
  const isPricedInCny = conversion.isCoin || conversion.currency === "USDT";
  return [
    isPricedInCny
      ? ["参考汇率：", one, `${unit} ≈ `, rate, "人民币CNY"]
      : ["参考汇率：", one, "人民币CNY ≈ ", rate, unit],
    isWb(conversion)
      ? ["预计到账 ", { figure: roundDecimals(amount) }, " 人民币CNY"]
      : ["预计支付 ", { figure: wbAmount || "0.00" }, ` ${unit}`],
  ];
}
