import { findPlay } from "./tables";
import type { ReadonlySelection } from "./types";

interface PlayCodes {
  lotteryTypeCode: string;
  playwayTypeCode: string;
  playwayCode: string;
}

/** The number of complete bets that a selection makes; 0 when it makes none. Never fails. */
export function checkBetCount({
  selectArr,
  count,
  lotteryTypeCode,
  playwayTypeCode,
  playwayCode,
}: PlayCodes & { selectArr: ReadonlySelection; count: number }): number {
  try {
    const rule = findPlay(lotteryTypeCode, playwayTypeCode, playwayCode)?.rule;
    if (rule) return rule.valid(selectArr, count);
  } catch {
    // a malformed selection makes no bet
  }
  console.log("计算注数异常，请检查");
  return 0;
}
