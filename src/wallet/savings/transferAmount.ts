import { type Amount, cutDecimals } from "@/common/logic/decimal";

/** Savings move in whole units: digits only, and nothing for 0. */
export function typedAmount(typed: string): string {
  const digits = typed.replace(/\D/g, "");
  return /[1-9]/.test(digits) ? digits : "";
}

/** All that can be moved of a balance. */
export const wholeAmount = (balance: Amount): string => typedAmount(cutDecimals(balance, 0));
