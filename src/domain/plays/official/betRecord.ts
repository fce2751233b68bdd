import { accMul } from "@/common/logic/decimal";

/** One bet line of an order and of the basket. */
export interface BetRecord {
  /** Rebate that the member takes on the stake, in percent. */
  rpRate: number;
  playwayCode: string;
  /** `countTicket` × `unitAmount` × `betMultiplier`, in yuan. */
  countAmount: number;
  betMultiplier: number;
  playwayCurrent: string;
  /** Amount of one bet in yuan. */
  unitAmount: number;
  countTicket: number;
  betContent: string;
  playwayGroupCurrent: string;
}

export interface BetParam {
  betCount: number;
  betContent: string;
  /** The amount of one bet, already divided from jiao or fen to yuan. */
  completeUnitAmount?: number;
  betMultiple?: number;
  playwayCode: string;
  rpRate?: number;
  playwayTypeName: string;
  playwayName: string;
}

export const createBetParam = ({
  betCount,
  betContent,
  completeUnitAmount = 2,
  betMultiple = 1,
  playwayCode,
  rpRate = 0,
  playwayTypeName,
  playwayName,
}: BetParam): BetRecord => ({
  rpRate,
  playwayCode,
  countAmount: accMul(accMul(betCount, completeUnitAmount), betMultiple),
  betMultiplier: betMultiple,
  playwayCurrent: playwayName,
  unitAmount: completeUnitAmount,
  countTicket: betCount,
  betContent,
  playwayGroupCurrent: playwayTypeName,
});
