import { roundDecimals } from "@/common/logic/decimal";
import { CurrencyTable } from "@/domain/money/currencies";
import { type DepositAmount, type Exchange, hasRate, isForeign, isWb } from "./amount";

/** A piece of a line; the figures stand out. */
export type Piece = string | { figure: string };

export const unitName = ({ currency, isCoin }: Exchange): string => {
  const { currencyCnName = "" } = (!isCoin && CurrencyTable[currency]) || {};
  return currencyCnName + currency;
};

/** What stands before the field: the sign of what is typed. */
export function amountSign(exchange: Exchange): string {
  if (!isWb(exchange)) return "￥";
  const known = !exchange.isCoin || exchange.currency === "USDT";
  return known ? (CurrencyTable[exchange.currency]?.symbol ?? "") : "";
}

/** What a foreign deposit is worth; nothing for one in CNY, and while there is no rate. */
export function exchangeLines(exchange: Exchange, { amount, wbAmount }: DepositAmount): Piece[][] {
  if (!isForeign(exchange) || !hasRate(exchange)) return [];
  const unit = unitName(exchange);
  const rate = { figure: String(exchange.rate) };
  const one = { figure: "1" };
  const isPricedInCny = exchange.isCoin || exchange.currency === "USDT";
  return [
    isPricedInCny
      ? ["参考汇率：", one, `${unit} ≈ `, rate, "人民币CNY"]
      : ["参考汇率：", one, "人民币CNY ≈ ", rate, unit],
    isWb(exchange)
      ? ["预计到账 ", { figure: roundDecimals(amount) }, " 人民币CNY"]
      : ["预计支付 ", { figure: wbAmount || "0.00" }, ` ${unit}`],
  ];
}
