/*
 * Builds the record of one bet from the picked play and its numbers; the total is bets times unit
 * amount times multiple, so 3 bets at 2 with multiple 5 give 30.
 */
import { accMul } from "@/common/logic/decimal";
import type { BetRecord } from "@/store/lottery/types";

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

/**
 * The defaults stand in for undefined only; a null that gets past the types would reach the
 * multiplication.
 */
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
