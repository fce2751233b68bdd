/*
 * Turns the state of a picker or slip into the few figures that a bet bar prints. `get` takes one
 * snapshot of the picks and returns getters over it, so a figure costs work only when a component
 * reads it, and again at each further read. `subscribe` passes on to the stores beneath; nothing
 * is cached here.
 */
import { accMul } from "@/common/logic/decimal";
import type { LiveState } from "@/common/logic/liveState";
import { countBets, stakeOf } from "@/domain/betting/playSelection";
import { countBets as countCreditBets } from "@/lottery/credit/slip/bets";
import type { CreditSlip } from "@/lottery/credit/slip/creditSlip";
import { highestPrize } from "@/lottery/official/picker/odds";
import type { PickerState } from "@/lottery/official/picker/picks";
import { type DeskParts, officialPicks } from "../plays/desk";
import { bestCredit, bestOfficial } from "./bestOdds";
import { pickText } from "./texts";

/** What a bar tells of the picks; amounts are in yuan. Each is worked out for whoever reads it. */
export interface Figures {
  readonly bets: number;
  readonly text: string;
  readonly total: number;
  /** The most that a bet wins. */
  readonly prize: number;
}

/**
 * Reading only: a bar can't change picks through its figures.
 */
export type LiveFigures = Pick<LiveState<Figures>, "get" | "subscribe">;

/** Credit play: always in yuan. */
export const creditFigures = (slip: CreditSlip): LiveFigures => ({
  subscribe: slip.subscribe,
  get() {
    const { selectArr, unitAmount } = slip.get();
    return {
      get bets() {
        return countCreditBets(selectArr);
      },
      get text() {
        return selectArr.map(({ betContent }) => betContent).join(",");
      },
      get total() {
        return accMul(countCreditBets(selectArr), unitAmount);
      },
      get prize() {
        return accMul(bestCredit(selectArr), unitAmount);
      },
    };
  },
});

/** Official play that is bet at once. */
export const officialFigures = (desk: DeskParts): LiveFigures => ({
  // Picks lie in two stores, so the listener must hear both. The returned function ends both
  // subscriptions; leaving one would keep calling a bar that is gone.
  subscribe(listener) {
    const ends = [desk.picker, desk.sizes].map(({ subscribe }) => subscribe(listener));
    return () => {
      for (const end of ends) end();
    };
  },
  get() {
    const state = desk.picker.get();
    const picks = officialPicks(desk);
    return {
      get bets() {
        return countBets(picks);
      },
      get text() {
        return pickText(picks, state.pickConfig);
      },
      get total() {
        return stakeOf(countBets(picks), state);
      },
      get prize() {
        // Both stores are priced with the amounts of the picker. The larger prize counts, not the
        // sum: 0 from one and 96 from the other give 96.
        return Math.max(...[state, desk.sizes.get()].map((one) => prizeOf(one, state)));
      },
    };
  },
});

/**
 * Picks that make no bet win 0, which keeps the maximum a number even when both stores are empty.
 */
function prizeOf(picks: PickerState, amounts: PickerState): number {
  const record = countBets(picks.creditSelectArr) > 0 ? bestOfficial(picks) : undefined;
  return record ? highestPrize(record, { ...amounts, rpRateCurrent: 0, rpRateCurrentMax: 0 }) : 0;
}
