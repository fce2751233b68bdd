import { type LiveState, liveState } from "@/common/logic/liveState";
import { type ChaseRow, capCosts, planChase } from "@/domain/betting/chasePlan";

type Period = Pick<ChaseRow, "periodsNumber">;

/** The fields of a plan, as typed: each rebuilds it. */
export interface ChaseFields {
  /** How many periods; all on offer until the member has chosen a number or a start. */
  count?: string;
  multiple: string;
  interval: string;
  factor: string;
}

export interface ChaseSheetState extends ChaseFields {
  /** On offer, from the period on sale on. */
  periods: readonly Period[];
  /** The period that the chase begins with: the first on offer without one. */
  start?: string;
  plan: readonly ChaseRow[];
  /** Another period is on sale than the newest answer begins with. */
  isStale: boolean;
  isLoading: boolean;
  stopAfterWin: boolean;
}

export interface ChaseSheet {
  state: LiveState<ChaseSheetState>;
  /**
   * Asks for the periods on offer. The plan is then made anew, and keeps the multiples set by hand;
   * what fails leaves it as it was.
   */
  load: () => Promise<void>;
  change: (fields: Partial<ChaseFields>) => void;
  /** Begins with this period, and chases as many as chosen, or all that are now on offer after it. */
  startWith: (periodsNumber: string) => void;
  changeRow: (place: number, chaseMultiplier: string) => void;
}

interface ChaseSheetParts {
  /** Rejects when the server gives no periods. */
  ask: () => Promise<readonly Period[]>;
  /** What the first bet costs: no period may stake more than the server can count. */
  cost: number;
}

/** The periods from the chosen one on. Once that has closed, the first on offer takes over. */
export const periodsAhead = ({
  periods,
  start,
}: Pick<ChaseSheetState, "periods" | "start">): readonly Period[] => {
  const place = periods.findIndex(({ periodsNumber }) => periodsNumber === start);
  return periods.slice(Math.max(0, place));
};

/** How many periods the plan has, as its field shows it. */
export const shownCount = (state: Pick<ChaseSheetState, "periods" | "start" | "count">): string =>
  state.count ?? String(periodsAhead(state).length);

/** The state of a chase that is planned on one sheet: whatever changes, the plan follows at once. */
export function createChaseSheet({ ask, cost }: ChaseSheetParts): ChaseSheet {
  const state = liveState<ChaseSheetState>({
    periods: [],
    multiple: "1",
    interval: "1",
    factor: "1",
    plan: [],
    isStale: true,
    isLoading: false,
    stopAfterWin: false,
  });
  let asked = 0;
  /** Multiples that the member has set, by their place in the plan. They outlast its periods. */
  const byHand = new Map<number, string>();
  /** The number of periods that the member wants, also while a late start leaves fewer. */
  let wanted: string | undefined;

  function plan() {
    const held = state.get();
    const rows = periodsAhead(held)
      .slice(0, Number(shownCount(held) || 1))
      .map((period) => ({ ...period, checked: true, chaseMultiplier: 1 }));
    const { multiple, interval, factor } = held;
    const planned = planChase(rows, {
      periods: rows.length,
      start: multiple || 1,
      growth: { interval, factor },
    });
    state.set({
      plan: capCosts(planned, cost).map((row, place) => ({
        ...row,
        chaseMultiplier: byHand.get(place) ?? row.chaseMultiplier,
      })),
    });
  }

  return {
    state,
    async load() {
      const turn = ++asked;
      state.set({ isStale: true, isLoading: true });
      const periods = await ask().catch(() => undefined);
      if (turn !== asked) return;
      state.set({ isLoading: false });
      if (!periods) return;
      state.set({ periods, isStale: false });
      plan();
    },
    change(fields) {
      const { count, ...others } = fields;
      if (count !== undefined) wanted = count;
      if (Object.keys(others).length > 0) byHand.clear();
      state.set(fields);
      plan();
    },
    startWith(start) {
      const ahead = periodsAhead({ periods: state.get().periods, start });
      byHand.clear();
      const count = Math.min(ahead.length, Number(wanted ?? ahead.length) || 1);
      state.set({ start, count: String(count) });
      plan();
    },
    changeRow(place, chaseMultiplier) {
      byHand.set(place, chaseMultiplier);
      state.set({
        plan: state.get().plan.map((row, at) => (at === place ? { ...row, chaseMultiplier } : row)),
      });
    },
  };
}
