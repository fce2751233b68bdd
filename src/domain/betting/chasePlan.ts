import { accDiv, accMul } from "@/common/logic/decimal";

/** One coming period of a chase: the server's record and what the plan makes of it. */
export interface ChaseRow {
  periodsNumber: string;
  /** The period belongs to the plan. */
  checked: boolean;
  chaseMultiplier: number | string;
  /** The plan reaches its limit here. */
  first?: boolean;
  [field: string]: unknown;
}

export const highestMultiple = 10_000;
const doublingEnds = 9999;

export interface ChasePlan {
  /** How many periods to chase, from the first row on. */
  periods: number | string;
  /** The multiple of every row, or of the first ones where it grows. */
  start: number | string;
  /** The multiple grows by `factor` every `interval` rows; without it, it stays. */
  growth?: { interval: number | string; factor: number | string };
  /** Leaves the check marks as they are. */
  keepsChecks?: boolean;
}

/** What an empty field stands for. */
const atLeastOne = (typed: number | string): number => Math.max(1, Number(typed) || 1);

/** The rows with the multiples and check marks of a plan. */
export function planChase(rows: readonly ChaseRow[], plan: ChasePlan): ChaseRow[] {
  const checked = (row: ChaseRow, place: number) =>
    plan.keepsChecks ? row.checked : place < Number(plan.periods);
  if (!plan.growth) {
    return rows.map((row, place) => ({
      ...row,
      checked: checked(row, place),
      chaseMultiplier: plan.start,
    }));
  }

  const interval = atLeastOne(plan.growth.interval);
  const factor = atLeastOne(plan.growth.factor);
  let multiple = Number(plan.start);
  let ended = false;
  return rows.map((row, place) => {
    if (place > 0 && place % interval === 0 && !ended) multiple *= factor;
    const first = !ended && multiple >= doublingEnds;
    if (first) ended = true;
    return {
      ...row,
      checked: checked(row, place),
      chaseMultiplier: ended ? highestMultiple : multiple,
      first,
    };
  });
}

/** The most that one period may stake on a bet: the server counts no further. */
const highestCost = 999_999_999;

/**
 * The rows of a growing plan with no stake above what the server can count, where a bet costs `cost`
 * at the multiple 1. Only the first row at a limit is marked as such.
 */
export function capCosts(rows: readonly ChaseRow[], cost: number): ChaseRow[] {
  const isDear = ({ chaseMultiplier }: ChaseRow) =>
    Math.floor(accMul(cost, chaseMultiplier)) >= highestCost;
  const place = rows.findIndex((row) => row.first || isDear(row));
  return rows.map((row, at) => ({
    ...row,
    first: at === place,
    chaseMultiplier: isDear(row) ? Math.floor(accDiv(highestCost, cost)) : row.chaseMultiplier,
  }));
}

/**
 * How many rows leave the top of the list with their periods, now that it begins with `first`: those
 * that weren't chased. From the first chased one on, rows keep their places, so that five stay five.
 */
export function rowsGone(rows: readonly ChaseRow[], first: string | undefined): number {
  const place = rows.findIndex(({ periodsNumber }) => periodsNumber === first);
  const chased = rows.findIndex(({ checked }) => checked);
  return Math.max(0, Math.min(place, chased));
}

/** Other periods take over multiples and check marks by their place in the list. */
export const mergeChaseRows = (
  periods: readonly { periodsNumber: string }[],
  rows: readonly ChaseRow[],
  multiple: number | string,
): ChaseRow[] =>
  periods.map((period, place) => ({
    ...period,
    checked: rows[place]?.checked ?? false,
    chaseMultiplier: rows[place]?.chaseMultiplier ?? (Number(multiple) ? multiple : 1),
    first: rows[place]?.first,
  }));

export interface ChaseLimits {
  /** The most periods that one chase lists. */
  maximum: number;
  pageSize: number;
  /** The most periods that the member may ask a plan for. */
  mostPeriods: number;
}

export function chaseLimits(configured: unknown): ChaseLimits {
  const maximum = Number(configured) > 0 ? Number(configured) : 500;
  return { maximum, pageSize: Math.min(30, maximum), mostPeriods: Math.min(500, maximum) };
}

/** How many periods to fetch for whole pages: those listed, and so many more. */
export const periodsToFetch = (
  rowCount: number,
  morePages: number,
  { maximum, pageSize }: ChaseLimits,
): number => Math.min(maximum, (Math.floor(rowCount / pageSize) + morePages) * pageSize);
