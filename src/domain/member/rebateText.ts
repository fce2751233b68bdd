import { plainNumber, times } from "@/common/logic/decimal";
import { isOff } from "@/common/logic/isOn";
import type { RateRecord } from "@/store/rebates";

/** A member's rebate on a kind of game. The lottery's is in percent, games' are per mille of bets. */
export function rebateText(code: string, rates: RateRecord, mode: unknown): string {
  if (code === "lottery") return `${plainNumber(rates.returnPointRate)}%`;
  const rate = rates[`${code}ProxyRpRate` as keyof RateRecord];
  return `${times(rate, 10)}${mode == null || isOff(mode) ? "‰" : "%"}`;
}
