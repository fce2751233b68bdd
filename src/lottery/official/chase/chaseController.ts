import { type LiveState, liveState } from "@/common/logic/liveState";
import {
  type ChaseLimits,
  type ChaseRow,
  mergeChaseRows,
  periodsToFetch,
  planChase,
  rowsGone,
} from "@/domain/betting/chasePlan";

export interface ChaseState {
  /** 0 every period the same multiple, 1 a growing one. */
  index: 0 | 1;
  periodsNumberList: ChaseRow[];
  /** Fields as typed: the list follows them when the plan is made. */
  betPeriodsNumber: string;
  multiple: string;
  complatePeriods1: string;
  complateMultiple1: string;
  /** How many periods have left the top of the list and taken their rows with them. */
  goneRows: number;
  chaseIsStop: boolean;
  getPeriodsLoading: boolean;
}

type PlanFields = Pick<
  ChaseState,
  "betPeriodsNumber" | "multiple" | "complatePeriods1" | "complateMultiple1"
>;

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
  /** Whether the fields in view are those that the list was planned with. */
  isPlanned: () => boolean;
  loadMore: () => Promise<void>;
  /** Checks exactly the first rows. */
  checkFirst: (periods: number) => void;
  checkAll: (checked: boolean) => void;
  changeRow: (
    place: number,
    changes: Pick<Partial<ChaseRow>, "checked" | "chaseMultiplier">,
  ) => void;
  /** Another period is on sale: `rowsGone` says what becomes of marks and multiples. */
  periodChanged: (onSale: string | undefined) => Promise<void>;
  /** The same rows anew, with their multiples and check marks. */
  refresh: () => Promise<void>;
}

const unticked: ChaseRow = { periodsNumber: "", checked: false, chaseMultiplier: 1 };

/** The state of the screen `LotteryOrderChase`; that of `ChasePanel` is in `chaseSheet.ts`. */
export function createChaseController({ limits, load, toast }: ChaseParts): ChaseController {
  /** What the plan in view was made with. */
  let planned: PlanFields = {
    betPeriodsNumber: "1",
    multiple: "1",
    complatePeriods1: "1",
    complateMultiple1: "2",
  };
  /** How many rows had gone by then. */
  let plannedAt = 0;
  /** What a plan was asked for with that still lacks its rows: whichever answer brings them makes it. */
  let owed: PlanFields | undefined = planned;
  const state = liveState<ChaseState>({
    index: 0,
    periodsNumberList: [],
    ...planned,
    goneRows: 0,
    chaseIsStop: false,
    getPeriodsLoading: false,
  });
  const { get, set } = state;
  let asked = 0;

  const planRows = (rows: readonly ChaseRow[], fields: PlanFields, keepsChecks = false) =>
    planChase(rows, {
      periods: fields.betPeriodsNumber,
      start: fields.multiple,
      growth:
        get().index === 1
          ? { interval: fields.complatePeriods1, factor: fields.complateMultiple1 }
          : undefined,
      keepsChecks,
    });

  /** Lists these periods. Returns the marks of places that the list has lost for the moment. */
  function showPeriods(
    periods: readonly { periodsNumber: string }[],
    beyond: readonly ChaseRow[] = [],
  ): readonly ChaseRow[] {
    const { periodsNumberList, goneRows } = get();
    const rows = [...periodsNumberList, ...beyond];
    const gone = rowsGone(rows, periods[0]?.periodsNumber);
    const marks = rows.slice(gone);
    // New rows go on with the plan, which began with the rows that have gone since.
    const above = goneRows + gone - plannedAt;
    const places = Array.from({ length: above + periods.length }, () => unticked);
    const further = planRows(places, planned, true).slice(above + marks.length);
    set({
      periodsNumberList: mergeChaseRows(periods, [...marks, ...further], planned.multiple),
      goneRows: goneRows + gone,
    });
    return marks.slice(periods.length);
  }

  /** Only the newest question counts. */
  async function fetchRows(count: number, beyond?: readonly ChaseRow[]): Promise<void> {
    asked += 1;
    const turn = asked;
    set({ getPeriodsLoading: true });
    const needed = Math.max(count, Number(owed?.betPeriodsNumber ?? 0));
    const periods = await load(needed).catch(() => undefined);
    if (turn !== asked) return;
    set({ getPeriodsLoading: false });
    if (!periods) {
      // Rows that are there keep their plan; an empty list still waits for its first one.
      if (get().periodsNumberList.length > 0) owed = undefined;
      return;
    }
    showPeriods(periods, beyond);
    if (owed) makePlan(owed);
  }

  function makePlan(fields: PlanFields) {
    const { periodsNumberList, goneRows } = get();
    planned = fields;
    plannedAt = goneRows;
    owed = undefined;
    set({ periodsNumberList: planRows(periodsNumberList, fields) });
  }

  const changeRows = (change: (row: ChaseRow, place: number) => ChaseRow) =>
    set({ periodsNumberList: get().periodsNumberList.map(change) });

  /** As many rows as are listed, and at least one page. */
  const listed = () =>
    Math.min(limits.maximum, Math.max(limits.pageSize, get().periodsNumberList.length));

  return {
    state,

    async start() {
      await fetchRows(limits.pageSize);
    },

    async changeTab(index) {
      const { betPeriodsNumber, ...now } = get();
      if (index === now.index) return;
      owed = { ...(owed ?? planned), betPeriodsNumber };
      set({ index, periodsNumberList: [] });
      await fetchRows(limits.pageSize);
    },

    async generate() {
      const { getPeriodsLoading, periodsNumberList, ...now } = get();
      if (getPeriodsLoading) return;
      const { multiple } = now;
      if (multiple === "") {
        toast("追号倍数不能为空");
        return;
      }
      owed = {
        betPeriodsNumber: now.betPeriodsNumber || "1",
        multiple,
        complatePeriods1: now.complatePeriods1 || "1",
        complateMultiple1: now.complateMultiple1 || "1",
      };
      // On the phone an emptied field keeps the cursor when the button is pressed, and stays empty.
      set(owed);
      if (Number(owed.betPeriodsNumber) <= periodsNumberList.length) makePlan(owed);
      else await fetchRows(listed());
    },

    isPlanned() {
      const now = get();
      const isKept = (name: keyof PlanFields) => now[name] === planned[name];
      return (
        !owed &&
        isKept("betPeriodsNumber") &&
        isKept("multiple") &&
        (now.index === 0 || (isKept("complatePeriods1") && isKept("complateMultiple1")))
      );
    },

    async loadMore() {
      const { periodsNumberList, getPeriodsLoading } = get();
      if (getPeriodsLoading || periodsNumberList.length >= limits.maximum) return;
      const count = periodsToFetch(periodsNumberList.length + 1, 1, limits);
      await fetchRows(count);
    },

    checkFirst(periods) {
      const betPeriodsNumber = String(periods);
      planned = { ...planned, betPeriodsNumber };
      if (owed) owed = { ...owed, betPeriodsNumber };
      set({ betPeriodsNumber });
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
      await fetchRows(count, showPeriods(rows.slice(place === -1 ? 1 : place)));
    },

    async refresh() {
      await fetchRows(listed());
    },
  };
}
