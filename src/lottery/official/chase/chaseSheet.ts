import { type LiveState, liveState } from "@/common/logic/liveState";
import { type ChasePlan, type ChaseRow, chaseRows, periodsAhead } from "@/domain/betting/chasePlan";
import type { ChasePeriod } from "@/net/catalogue";

/** The fields of a plan, as typed: the rows follow each at once. */
export interface ChaseFields {
  /** How many periods; all on offer until the member has chosen a number or a start. */
  count?: string;
  multiple: string;
  interval: string;
  factor: string;
}

export interface ChaseSheetState extends ChaseFields {
  /** On offer, from the period on sale on. */
  periods: readonly ChasePeriod[];
  /** The period that the chase begins with: the first on offer without one. */
  start?: string;
  /** Multiples that the member has set in the rows. */
  typed: ChasePlan["typed"];
  /** Another period is on sale than the newest answer begins with. */
  isStale: boolean;
  isLoading: boolean;
  stopAfterWin: boolean;
}

export interface ChaseSheet {
  state: LiveState<ChaseSheetState>;
  /** Asks for the periods on offer; what fails leaves those that are there. */
  load: () => Promise<void>;
  change: (fields: Partial<ChaseFields>) => void;
  /** Begins with this period, and chases as many as chosen, or all that are now on offer after it. */
  startWith: (periodsNumber: string) => void;
  changeRow: (place: number, multiple: string) => void;
}

/** How many periods the plan has, as its field shows it. */
export const shownCount = (state: Pick<ChaseSheetState, "periods" | "start" | "count">): string =>
  state.count ?? String(periodsAhead(state).length);

/** The plan, where the first bet costs `cost`. */
export const sheetRows = (state: ChaseSheetState, cost: number): ChaseRow[] =>
  chaseRows(periodsAhead(state).slice(0, Number(shownCount(state)) || 1), {
    start: state.multiple || 1,
    growth: state,
    cost,
    typed: state.typed,
  });

/** The state of a chase that is planned on one sheet. `ask` rejects when the server gives no periods. */
export function createChaseSheet(ask: () => Promise<readonly ChasePeriod[]>): ChaseSheet {
  const state = liveState<ChaseSheetState>({
    periods: [],
    multiple: "1",
    interval: "1",
    factor: "1",
    typed: {},
    isStale: true,
    isLoading: false,
    stopAfterWin: false,
  });
  const { get, set } = state;
  let asked = 0;
  /** The number of periods that the member wants, also while a late start leaves fewer. */
  let wanted: string | undefined;

  return {
    state,
    async load() {
      const turn = ++asked;
      set({ isStale: true, isLoading: true });
      const periods = await ask().catch(() => undefined);
      if (turn !== asked) return;
      set({ isLoading: false, ...(periods && { periods, isStale: false }) });
    },
    change(fields) {
      if (fields.count === undefined) set({ typed: {} });
      else wanted = fields.count;
      set(fields);
    },
    startWith(start) {
      const ahead = periodsAhead({ periods: get().periods, start }).length;
      const count = Math.min(ahead, Number(wanted ?? ahead) || 1);
      set({ start, count: String(count), typed: {} });
    },
    changeRow: (place, multiple) => set({ typed: { ...get().typed, [place]: multiple } }),
  };
}
