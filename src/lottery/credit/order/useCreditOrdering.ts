import { useState } from "react";
import { Keyboard } from "react-native";
import { RT } from "@/common/overlay/RT";
import { saleNumber } from "@/domain/betting/useSubmission";
import { countBets } from "../slip/bets";
import type { CreditSlip } from "../slip/creditSlip";
import { refusalOf } from "../slip/picks";
import type { CreditState } from "../slip/state";

export type Missing = "bets" | "sale" | "amount";

/** What the picks still lack for an order. */
export function missingOf(
  { selectArr, creditMode, unitAmount }: CreditState,
  periodsNumber: string | undefined,
): Missing | undefined {
  if (countBets(selectArr) === 0) return "bets";
  if (periodsNumber === undefined) return "sale";
  return creditMode === 1 || Number(unitAmount) > 0 ? undefined : "amount";
}

type Tell = (missing: Missing) => void;

/**
 * The way from the picks to an order: `start` opens the confirmation for the period on sale, unless
 * something is missing, which `tell` says in the screen's own way.
 */
export function useCreditOrdering(slip: CreditSlip) {
  const [periodsNumber, setPeriodsNumber] = useState<string>();

  /** The period on sale, when the picks are fit for an order. The member is told why they aren't. */
  const check = (tell: Tell): string | undefined => {
    const state = slip.get();
    const onSale = saleNumber(state.lotteryCode);
    const missing = missingOf(state, onSale);
    const refusal = missing ? undefined : refusalOf(state.selectArr);
    if (missing) tell(missing);
    else if (refusal) RT.toast(refusal);
    else return onSale;
    return undefined;
  };

  return {
    /** The period that the open confirmation names; nothing while it is closed. */
    periodsNumber,
    check,
    start(tell: Tell) {
      const onSale = check(tell);
      if (onSale === undefined) return;
      Keyboard.dismiss();
      setPeriodsNumber(onSale);
    },
    close: () => setPeriodsNumber(undefined),
  };
}

export type CreditOrdering = ReturnType<typeof useCreditOrdering>;
