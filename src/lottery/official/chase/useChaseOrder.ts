import { useState } from "react";
import { accMul, toFixed2 } from "@/common/logic/decimal";
import type { ChaseRow } from "@/domain/betting/chasePlan";
import { orderTotals } from "@/domain/betting/order";
import type { BetOutcome } from "@/domain/betting/submission";
import { useSubmission } from "@/domain/betting/useSubmission";
import type { BetRecord } from "@/store/lottery/types";

interface Chase {
  lotteryCode: string;
  lotteryTypeCode: string;
  /** The bets, which are made anew for every period. */
  records: readonly BetRecord[];
  /** The plan. Periods that are not checked take no part in it. */
  rows: readonly ChaseRow[];
  stopAfterWin: boolean;
}

export interface ChaseOrder {
  bets: number;
  periods: number;
  /** What the bets cost once, and what all periods cost, in yuan. */
  price: number;
  amount: number;
  paying: boolean;
  pay: (onBooked: () => void) => Promise<BetOutcome>;
}

/** What a chase comes to, and its order. */
export function useChaseOrder(chase: Chase): ChaseOrder {
  const submission = useSubmission();
  const [paying, setPaying] = useState(false);
  const { bets, amount: price } = orderTotals(chase.records);
  const chosen = chase.rows.filter(({ checked }) => checked);
  const multiples = chosen.reduce((sum, row) => sum + Number(row.chaseMultiplier), 0);
  return {
    bets,
    periods: chosen.length,
    price,
    amount: toFixed2(accMul(multiples, price)),
    paying,
    async pay(onBooked) {
      if (submission.isBusy()) return { result: "ignored" };
      setPaying(true);
      const outcome = await submission.submit({ kind: "chase", ...chase }, { onBooked });
      setPaying(false);
      return outcome;
    },
  };
}
