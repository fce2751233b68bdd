import { type LiveState, liveState } from "@/common/logic/liveState";
import {
  type ChaseLimits,
  type ChaseRow,
  mergeChaseRows,
  periodsToFetch,
  planChase,
} from "@/domain/betting/chasePlan";

export interface ChaseState {
  /** 0 every period the same multiple, 1 a growing one. */
  index: 0 | 1;
  periodsNumberList: ChaseRow[];
  /** Fields as typed; those that a plan has to be made for first are applied with it. */
  betPeriodsNumber: string;
  multiple: string;
  complatePeriods1: string;
  complateMultiple1: string;
  /** What the plan in view was made with. */
  chaseBetMultiple: string;
  complatePeriods: string;
  complateMultiple: string;
  chaseIsStop: boolean;
  getPeriodsLoading: boolean;
}

export interface ChaseParts {
  limits: ChaseLimits;
  /** The next periods that can be bet on; rejects when the server gives none. */
  load: (count: number) => Promise<readonly { periodsNumber: string }[]>;
  toast: (message: string) => void;
}

export interface ChaseController {
  state: LiveState<ChaseState>;
  /** The first rows, and the first plan. */
  start: () => Promise<void>;
  changeTab: (index: 0 | 1) => Promise<void>;
  /** Applies the fields and makes the plan, with more rows where it needs them. */
  generate: () => Promise<void>;
  loadMore: () => Promise<void>;
  /** Checks exactly the first rows. */
  checkFirst: (periods: number) => void;
  checkAll: (checked: boolean) => void;
  changeRow: (
    place: number,
    changes: Pick<Partial<ChaseRow>, "checked" | "chaseMultiplier">,
  ) => void;
  /** Another period is on sale: the rows move up, and leave marks and multiples at their places. */
  periodChanged: (onSale: string | undefined) => Promise<void>;
  /** The same rows anew, with their multiples and check marks. */
  refresh: () => Promise<void>;
}

/** The state of the screen `LotteryOrderChase`; that of `ChasePanel` is in `chaseSheet.ts`. */
export function createChaseController({ limits, load, toast }: ChaseParts): ChaseController {
  const state = liveState<ChaseState>({
    index: 0,
    periodsNumberList: [],
    betPeriodsNumber: "1",
    multiple: "1",
    complatePeriods1: "1",
    complateMultiple1: "2",
    chaseBetMultiple: "1",
    complatePeriods: "1",
    complateMultiple: "2",
    chaseIsStop: false,
    getPeriodsLoading: false,
  });
  const { get, set } = state;
  let asked = 0;

  /**
   * Whether the rows are there. Only the newest question counts. `beyond` holds the marks of places
   * that the list has lost for the moment.
   */
  async function fetchRows(count: number, beyond: readonly ChaseRow[] = []): Promise<boolean> {
    asked += 1;
    const turn = asked;
    set({ getPeriodsLoading: true });
    const periods = await load(count).catch(() => undefined);
    if (turn !== asked) return false;
    set({ getPeriodsLoading: false });
    if (!periods) return false;
    const { periodsNumberList, chaseBetMultiple } = get();
    const marks = [...periodsNumberList, ...beyond];
    set({ periodsNumberList: mergeChaseRows(periods, marks, chaseBetMultiple) });
    return true;
  }

  function makePlan(keepsChecks = false) {
    const { index, chaseBetMultiple, complatePeriods, complateMultiple, ...now } = get();
    set({
      periodsNumberList: planChase(now.periodsNumberList, {
        periods: now.betPeriodsNumber,
        start: chaseBetMultiple,
        growth: index === 1 ? { interval: complatePeriods, factor: complateMultiple } : undefined,
        keepsChecks,
      }),
    });
  }

  const changeRows = (change: (row: ChaseRow, place: number) => ChaseRow) =>
    set({ periodsNumberList: get().periodsNumberList.map(change) });

  /** As many rows as are listed, and at least one page. */
  const listed = () =>
    Math.min(limits.maximum, Math.max(limits.pageSize, get().periodsNumberList.length));

  return {
    state,

    async start() {
      if (await fetchRows(limits.pageSize)) makePlan();
    },

    async changeTab(index) {
      if (index === get().index) return;
      set({ index, periodsNumberList: [] });
      if (await fetchRows(limits.pageSize)) makePlan();
    },

    async generate() {
      if (get().getPeriodsLoading) return;
      const { index, multiple, complateMultiple1, complatePeriods1, betPeriodsNumber } = get();
      if (multiple === "") {
        toast("追号倍数不能为空");
        return;
      }
      set({
        chaseBetMultiple: multiple,
        ...(index === 1 && {
          complateMultiple: complateMultiple1 || "1",
          complatePeriods: complatePeriods1 || "1",
        }),
      });
      const needed = Number(betPeriodsNumber);
      if (needed <= get().periodsNumberList.length || (await fetchRows(needed))) makePlan();
    },

    async loadMore() {
      const { periodsNumberList, getPeriodsLoading } = get();
      if (getPeriodsLoading || periodsNumberList.length >= limits.maximum) return;
      const count = periodsToFetch(periodsNumberList.length + 1, 1, limits);
      // New rows go on growing; otherwise they take the plan's multiple and wait to be checked.
      if ((await fetchRows(count)) && get().index === 1) makePlan(true);
    },

    checkFirst(periods) {
      set({ betPeriodsNumber: String(periods) });
      changeRows((row, place) => ({ ...row, checked: place < periods }));
    },

    checkAll: (checked) => changeRows((row) => ({ ...row, checked })),

    changeRow: (place, changes) =>
      changeRows((row, at) => (at === place ? { ...row, ...changes } : row)),

    async periodChanged(onSale) {
      const rows = get().periodsNumberList;
      const count = listed();
      // The closed period goes at once: an order made meanwhile must not hold it.
      const place = rows.findIndex(({ periodsNumber }) => periodsNumber === onSale);
      const open = rows.slice(place === -1 ? 1 : place);
      set({ periodsNumberList: mergeChaseRows(open, rows, get().chaseBetMultiple) });
      await fetchRows(count, rows.slice(open.length));
    },

    async refresh() {
      await fetchRows(listed());
    },
  };
}
