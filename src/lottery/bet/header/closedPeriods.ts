import { periodOnSale } from "@/domain/periods/period";
import type { LatelyPeriods } from "@/store/lottery/types";

/**
 * Finds out that betting on a period has ended and another one, or none, has taken its place. Each
 * period ends once, whatever a late answer says; another lottery starts anew.
 */
export function watchPeriods(): (record: LatelyPeriods | undefined) => boolean {
  let lotteryCode: string | undefined;
  let onSale: string | undefined;
  const ended = new Set<string>();
  return (record) => {
    const named = record && periodOnSale(record)?.periodsNumber;
    if (record?.lotteryCode !== lotteryCode) {
      lotteryCode = record?.lotteryCode;
      onSale = named;
      ended.clear();
      return false;
    }
    if (named === onSale || (named !== undefined && ended.has(named))) return false;
    const before = onSale;
    onSale = named;
    // A lottery taken off the list has no status, and may come back with the same period.
    if (before !== undefined && record?.status) ended.add(before);
    return before !== undefined;
  };
}
