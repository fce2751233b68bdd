import { accDiv, accMul } from "@/common/logic/decimal";
import type { BetRecord } from "@/store/lottery/types";

/** A line of the basket as its fields show it: the amount in its own unit, empty while it has none. */
export interface Stake {
  unitAmount: string;
  mode: number;
  betMultiple: string;
}

const shown = (value: number): string => (value ? String(value) : "");

export const stakeOfRecord = ({ unitAmount, mode = 1, betMultiplier }: BetRecord): Stake => ({
  unitAmount: shown(accMul(unitAmount, mode)),
  mode,
  betMultiple: shown(betMultiplier),
});

/** The line with another amount, unit or multiple, and what it costs then. */
export function withStake(record: BetRecord, change: Partial<Stake>): BetRecord {
  const { unitAmount, mode, betMultiple } = { ...stakeOfRecord(record), ...change };
  const yuan = accDiv(unitAmount, mode);
  const betMultiplier = Number(betMultiple);
  return {
    ...record,
    mode,
    unitAmount: yuan,
    betMultiplier,
    countAmount: accMul(accMul(record.countTicket, yuan), betMultiplier),
  };
}

/** Whether every line costs something. */
export const hasStakes = (records: readonly BetRecord[]): boolean =>
  records.length > 0 && records.every(({ countAmount }) => countAmount > 0);
