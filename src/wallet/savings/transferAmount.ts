import { type Amount, movable } from "@/common/logic/decimal";
import { cleanMoney } from "@/common/logic/money";

/** Savings move in whole units, and 0 is no amount. */
export function typedAmount(typed: string): string {
  const whole = cleanMoney(typed, 0);
  return whole === "0" ? "" : whole;
}

/** All that can be moved of a balance. */
export const wholeAmount = (balance: Amount): string => typedAmount(movable(balance));
