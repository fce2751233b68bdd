import { accMul, Subtr } from "@/common/logic/decimal";
import type { MemRewardSeekBarVo } from "@/net/catalogue";
import { type BetAmounts, rebateTaken } from "./playSelection";

export type Rebate = Pick<BetAmounts, "rpRateCurrent" | "rpRateCurrentMax">;

/** The highest rebate of a record as the end of a slider, in tenths of a percent. */
export const rebateEnd = ({ maxMemRpRate }: MemRewardSeekBarVo): number => accMul(maxMemRpRate, 10);

/** The odds of a record at a rebate in percent, as the server tells them. */
export const oddsAt = ({ maxMemOdds, unit }: MemRewardSeekBarVo, percent: number): number =>
  Number(Subtr(maxMemOdds, accMul(unit, percent)));

/** The odds of a record for the rebate that the member takes now. */
export const oddsNow = (record: MemRewardSeekBarVo, rebate: Rebate): number =>
  oddsAt(record, rebateTaken(rebate));
