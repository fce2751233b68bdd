import type { MemRewardSeekBarVo } from "@/net/catalogue";

/** The share of the stakes that comes back as prizes, for a member who takes no rebate. */
const payout = 0.98;
/** The highest rebate that a member may take, in percent. */
export const highestRebate = 7.5;

/** The odds of something whose fair ones would be `fair`. */
export const oddsRecord = (
  rewardCode: string,
  rewardName: string,
  fair: number,
): MemRewardSeekBarVo => ({
  rewardCode,
  rewardName,
  maxMemOdds: Number((fair * payout).toFixed(3)),
  unit: Number((fair / 100).toFixed(4)),
  maxMemRpRate: highestRebate,
});

/** What is left of the odds with a rebate of so many percent. */
export const oddsAt = ({ maxMemOdds, unit }: MemRewardSeekBarVo, rpRate: number): number =>
  Math.max(0, Number(maxMemOdds) - Number(unit) * rpRate);
