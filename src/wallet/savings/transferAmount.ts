import { type Amount, cutDecimals, isBelow } from "@/common/logic/decimal";

/** Savings move in whole units: digits only, and nothing for 0. */
export function typedAmount(typed: string): string {
  const digits = typed.replace(/\D/g, "");
  return /[1-9]/.test(digits) ? digits : "";
}

/** All that can be moved of a balance. */
export const wholeAmount = (balance: Amount): string => typedAmount(cutDecimals(balance, 0));

/** Whether the balance falls short of the amount. One that isn't known yet never does. */
export const isTooMuch = (amount: string, balance: Amount): boolean =>
  balance !== undefined && balance !== null && isBelow(balance, amount);

/**
 * The balance of the central wallet with the operator's decimals: more of them are cut off, and a
 * whole number is written with zeros. Nothing while it isn't known.
 */
export function balanceText(balance: Amount, decimals: number): string {
  const [whole = "", fraction] = String(balance ?? "").split(".");
  if (whole === "") return "";
  if (decimals <= 0) return whole;
  return `${whole}.${fraction === undefined ? "0".repeat(decimals) : fraction.slice(0, decimals)}`;
}
