import { type LiveState, liveState } from "@/common/logic/liveState";
import {
  type ChaseLimits,
  type ChasePlan,
  type ChaseRow,
  chaseRows,
  periodsAhead,
} from "@/domain/betting/chasePlan";
import type { ChasePeriod } from "@/net/catalogue";

/** As typed: the list follows them when the plan is made. */
interface PlanFields {
  betPeriodsNumber: string;
  multiple: string;
  complatePeriods1: string;
  complateMultiple1: string;
}

export interface ChaseState extends PlanFields {
  /** 0 every period the same multiple, 1 a growing one. */
  index: 0 | 1;
  /** On offer, from the period on sale on. */
  periods: readonly ChasePeriod[];
  /** Stands beside them in the list, as `chaseRows` puts it there. */
  plan: ChasePlan & { top: number };
  /** What the plan was made of. */
  planned: PlanFields;
  chaseIsStop: boolean;
  getPeriodsLoading: boolean;
}

interface ChaseParts {
  limits: ChaseLimits;
  /** The next periods that can be bet on; rejects when the server gives none. */
  load: (count: number) => Promise<readonly ChasePeriod[]>;
  toast: (message: string) => void;
}

export interface ChaseController {
  state: LiveState<ChaseState>;
  /** Lists the periods on offer, when the screen opens and whenever another one is on sale. */
  periodChanged: (onSale: string | undefined) => Promise<unknown>;
  changeTab: (index: 0 | 1) => Promise<unknown>;
  /** Applies the fields and makes the plan, with more rows where it needs them. */
  generate: () => Promise<void>;
  /** Whether the fields in view are those that the list was planned with. */
  isPlanned: () => boolean;
  loadMore: () => Promise<unknown>;
  /** Checks exactly the first rows. */
  checkFirst: (periods: number) => void;
  checkAll: (checked: boolean) => void;
  changeRow: (row: number, changes: Pick<Partial<ChaseRow>, "checked" | "chaseMultiplier">) => void;
}

/** Makes a plan, with nothing ticked or typed in its rows. */
const makePlan = (index: 0 | 1, planned: PlanFields) => ({
  index,
  planned,
  plan: {
    start: planned.multiple,
    growth:
      index === 1
        ? { interval: planned.complatePeriods1, factor: planned.complateMultiple1 }
        : undefined,
    end: Number(planned.betPeriodsNumber),
    top: 0,
  },
});

/** The state of the screen `LotteryOrderChase`; that of `ChasePanel` is in `chaseSheet.ts`. */
export function createChaseController({ limits, load, toast }: ChaseParts): ChaseController {
  const fields: PlanFields = {
    betPeriodsNumber: "1",
    multiple: "1",
    complatePeriods1: "1",
    complateMultiple1: "2",
  };
  const state = liveState<ChaseState>({
    ...fields,
    ...makePlan(0, fields),
    periods: [],
    chaseIsStop: false,
    getPeriodsLoading: false,
  });
  const { get, set } = state;
  let onSale: string | undefined;
  /** How many periods to list. */
  let count = limits.pageSize;
  let newest: Promise<boolean>;

  /**
   * Rows above the first ticked one leave with their periods. From there on they keep their places, so
   * that five periods stay five.
   */
  function show(offered: readonly ChasePeriod[]) {
    const { periods: before, plan } = get();
    const periods = periodsAhead({ periods: offered, start: onSale });
    const rows = chaseRows(before, plan);
    const closed = rows.findIndex((row) => row.periodsNumber === periods[0]?.periodsNumber);
    const ticked = rows.findIndex(({ checked }) => checked);
    const gone = Math.max(0, Math.min(closed, ticked));
    set({ periods, plan: { ...plan, top: plan.top + gone } });
  }

  /** Whether the periods have come, be it with the answer to a newer question. */
  function refresh(): Promise<boolean> {
    count = Math.max(count, Number(get().betPeriodsNumber));
    set({ getPeriodsLoading: true });
    const question: Promise<boolean> = load(count)
      .catch(() => undefined)
      .then((periods) => {
        if (question !== newest) return newest;
        set({ getPeriodsLoading: false });
        if (periods) show(periods);
        return periods !== undefined;
      });
    newest = question;
    return question;
  }

  const changePlan = (changes: Partial<ChasePlan>) => set({ plan: { ...get().plan, ...changes } });
  const checkUntil = (row: number) => changePlan({ end: get().plan.top + row, ticked: {} });

  return {
    state,

    periodChanged(number) {
      onSale = number;
      // The closed period goes at once: an order made meanwhile must not hold it.
      show(get().periods);
      return refresh();
    },

    async changeTab(index) {
      const { planned, betPeriodsNumber } = get();
      if (index === get().index) return;
      set(makePlan(index, { ...planned, betPeriodsNumber }));
      await refresh();
    },

    async generate() {
      if (get().multiple === "") return toast("追号倍数不能为空");
      const isLacking = Number(get().betPeriodsNumber) > get().periods.length;
      if (isLacking && !(await refresh())) return;
      // On the phone an emptied field keeps the cursor when the button is pressed, and stays empty.
      const { index, ...now } = get();
      const filled = {
        betPeriodsNumber: now.betPeriodsNumber || "1",
        multiple: now.multiple || "1",
        complatePeriods1: now.complatePeriods1 || "1",
        complateMultiple1: now.complateMultiple1 || "1",
      };
      set({ ...filled, ...makePlan(index, filled) });
    },

    isPlanned() {
      const { periods, planned, index, ...now } = get();
      const inView: (keyof PlanFields)[] = ["betPeriodsNumber", "multiple"];
      if (index === 1) inView.push("complatePeriods1", "complateMultiple1");
      return periods.length > 0 && inView.every((name) => now[name] === planned[name]);
    },

    async loadMore() {
      const { periods, getPeriodsLoading } = get();
      if (getPeriodsLoading || periods.length >= limits.maximum) return;
      const pages = Math.floor((periods.length + 1) / limits.pageSize) + 1;
      count = Math.min(limits.maximum, pages * limits.pageSize);
      await refresh();
    },

    checkFirst(periods) {
      const betPeriodsNumber = String(periods);
      set({ betPeriodsNumber, planned: { ...get().planned, betPeriodsNumber } });
      checkUntil(periods);
    },

    checkAll: (checked) => checkUntil(checked ? get().periods.length : 0),

    changeRow(row, { checked, chaseMultiplier }) {
      const { top, ticked, typed } = get().plan;
      const place = top + row;
      changePlan({
        ticked: { ...ticked, [place]: checked ?? ticked?.[place] },
        typed: { ...typed, [place]: chaseMultiplier ?? typed?.[place] },
      });
    },
  };
}
