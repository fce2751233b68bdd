import type { CreditPickConfig } from "@/domain/plays/credit/types";
import type { OddsState } from "@/lottery/bet/core/oddsLoader";
import type { MemRewardSeekBarVo, PlaywayNode } from "@/net/catalogue";
import type { OddsTable } from "./odds";

/**
 * An option that the member has picked. It is known by play type, play code and content: the same
 * option under 整合 and under 万位 are two picks.
 */
export interface CreditPick {
  playwayTypeCode: string;
  playwayCode: string;
  playwayName: string;
  betContent: string;
  /** So many picks of the play make a bet. */
  minSelect?: number;
  /** Where every option has an amount of its own. */
  unitAmount?: string | number;
  rewardSeek?: MemRewardSeekBarVo;
}

export interface CreditState extends OddsState {
  lotteryCode: string;
  lotteryTypeCode: string;
  /** 0 one amount for all bets, 1 an amount for each option. */
  creditMode: 0 | 1;
  /** In mode 0. Digits, or empty while nothing is typed. */
  unitAmount: string | number;
  /** Of all plays. The bets are worked out from them (`bets.ts`). */
  selectArr: readonly CreditPick[];
  /** The group in view, and its pickers on offer. */
  playwayGroupCurr?: PlaywayNode;
  pickConfig?: CreditPickConfig;
  tabIndex: number;
  /** The last choice of three sums, such as "3 7 21"; empty before the first. */
  TMBSArr: string;
  odds: OddsTable;
}

/** What a step changes, and what the member is told about it. */
export interface CreditStep {
  change?: Partial<CreditState>;
  message?: string;
}
