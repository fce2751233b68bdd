import { same } from "@/common/logic/isOn";
import { liveState } from "@/common/logic/liveState";
import { once } from "@/common/logic/timing";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import { addLatelyDrawedPeriods } from "@/domain/periods/awaitedDraw";
import { dueDraw } from "@/domain/periods/period";
import type { DrawNumber, DrawnPeriod } from "@/net/catalogue";
import type { LatelyPeriods } from "@/store/lottery/types";

export interface DrawsState {
  /** Newest first, as the server listed them last. */
  rows: readonly DrawnPeriod[];
  /** Numbers asked for by themselves, before the list had them. */
  early: readonly DrawNumber[];
}

/** The list as members see it: a period whose draw is awaited stands at its head, without numbers. */
export function shownDraws(
  { rows, early }: DrawsState,
  record: LatelyPeriods | undefined,
  lotteryTypeCode: string,
): readonly DrawnPeriod[] {
  const { last, current } = record ?? {};
  const list =
    lotteryTraits(lotteryTypeCode).isIndex || !record
      ? rows
      : addLatelyDrawedPeriods([...rows], {
          // Between two periods the server names no current one: the last one awaits its draw.
          status: record.status === "next" && !current ? "current" : record.status,
          last,
          current,
        });
  const known = [...early, last, current];
  return list.map((row) => {
    if (row.drawingNumber !== "") return row;
    const drawn = known.find(
      (one) => one?.drawingNumber && same(one.periodsNumber, row.periodsNumber),
    );
    return drawn ? { ...row, drawingNumber: drawn.drawingNumber } : row;
  });
}

/** The period at the head of the list whose numbers are due by now, but not known yet. */
export function dueNumber(
  draws: readonly DrawnPeriod[],
  record: LatelyPeriods | undefined,
  now: number,
): string | undefined {
  const awaited = record && dueDraw(record, now);
  const [newest] = draws;
  return newest?.drawingNumber === "" && same(newest.periodsNumber, awaited?.periodsNumber)
    ? awaited?.periodsNumber
    : undefined;
}

interface DrawsParts {
  /** Nothing when the server gives no list. */
  askRows: () => Promise<readonly DrawnPeriod[] | undefined>;
  askNumber: (periodsNumber: string) => Promise<DrawNumber | undefined>;
}

/** The recent draws of one lottery. */
export function createRecentDraws({ askRows, askNumber }: DrawsParts) {
  const state = liveState<DrawsState>({ rows: [], early: [] });
  let asked = 0;
  let shown = 0;

  const load = async (): Promise<void> => {
    const turn = ++asked;
    const rows = await askRows();
    if (!rows || turn < shown) return;
    shown = turn;
    state.set({ rows });
  };

  return {
    ...state,
    load,
    /** Asks for one draw, one question at a time. */
    askNumber: once(async (periodsNumber: string) => {
      const drawn = await askNumber(periodsNumber);
      if (!drawn?.drawingNumber) return;
      state.set({ early: [...state.get().early.slice(-9), drawn] });
      load().catch(() => undefined);
    }),
  };
}

export type RecentDraws = ReturnType<typeof createRecentDraws>;
