import type { LatelyPeriods } from "@/store/lottery/types";
import { nextPeriodChange, openedPeriods, settlePeriods } from "./period";

export interface PeriodKeeperParts {
  now(): number;
  list(): LatelyPeriods[];
  store(list: LatelyPeriods[]): void;
  /** Fetches the periods anew. */
  refresh(): void;
}

/**
 * Moves lotteries on when their periods end and asks the server when one has opened that the list
 * does not know yet. The returned function may be called on every tick and every change of the
 * list: it looks at the lotteries only when one of them is due.
 */
export function createPeriodKeeper({ now, list, store, refresh }: PeriodKeeperParts): () => void {
  /** The openings that the server has been asked about. */
  let asked: string[] = [];
  let seen: LatelyPeriods[] | undefined;
  let looked = 0;
  let due = 0;

  return () => {
    const time = now();
    const periods = list();
    if (time === 0 || (periods === seen && time >= looked && time < due)) return;
    const settled = settlePeriods(periods, time);
    seen = settled;
    looked = time;
    due = nextPeriodChange(settled, time);
    if (settled !== periods) store(settled);

    const opened = openedPeriods(settled, time);
    const isNew = opened.some((key) => !asked.includes(key));
    asked = opened;
    if (isNew) refresh();
  };
}
