import { accMul, Subtr } from "@/common/logic/decimal";
import type { MemRewardSeekBarVo } from "@/net/catalogue";
import { type BetAmounts, rebateTaken } from "./playSelection";

export type Rebate = Pick<BetAmounts, "rpRateCurrent" | "rpRateCurrentMax">;

/** The odds of a record for the rebate that the member takes now, as the server tells them. */
export const oddsNow = ({ maxMemOdds, unit }: MemRewardSeekBarVo, rebate: Rebate): number =>
  Number(Subtr(maxMemOdds, accMul(unit, rebateTaken(rebate))));
