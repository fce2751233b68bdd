import { accDiv } from "@/common/logic/decimal";
import type { ChasePeriod } from "@/net/catalogue";

/** What a chase makes of a period. */
export interface ChaseRow extends ChasePeriod {
  /** The period is chased. */
  checked: boolean;
  chaseMultiplier: number | string;
  /** The plan reaches its limit here. */
  first?: boolean;
}

/**
 * What the member wants, by place. Periods close and come while a chase is planned, but its places
 * stay, also those whose periods aren't known yet.
 */
export interface ChasePlan {
  /** The multiple of every place, or of the first ones where it grows. */
  start: number | string;
  /** The multiple grows by `factor` every `interval` places; without it, it stays. */
  growth?: { interval: number | string; factor: number | string };
  /** What a bet costs at the multiple 1, so that none comes to more than the server can count. */
  cost?: number;
  /** The places before this one are chased; all without it. */
  end?: number;
  /** What was ticked and typed at single places. */
  ticked?: ByPlace<boolean>;
  typed?: ByPlace<number | string>;
  /** The place of the first period on offer. */
  top?: number;
}

type ByPlace<Value> = Readonly<Record<number, Value | undefined>>;

export const highestMultiple = 10_000;
const doublingEnds = 9999;
/** The most that one period may stake on a bet: the server counts no further. */
const highestCost = 999_999_999;

/** What an empty field stands for. */
const atLeastOne = (typed: number | string): number => Math.max(1, Number(typed) || 1);

/** The plan beside the periods that are on offer now. */
export function chaseRows(periods: readonly ChasePeriod[], plan: ChasePlan): ChaseRow[] {
  const { start, growth, cost, end = Infinity, ticked = {}, typed = {}, top = 0 } = plan;
  const most = Math.min(highestMultiple, cost ? Math.floor(accDiv(highestCost, cost)) : Infinity);
  const multipleAt = (place: number) => {
    if (!growth) return start;
    const steps = Math.floor(place / atLeastOne(growth.interval));
    return Number(start) * atLeastOne(growth.factor) ** steps;
  };
  const isLimited = (place: number) =>
    growth !== undefined && Number(multipleAt(place)) >= Math.min(doublingEnds, most + 1);
  const limit = periods.findIndex((_, at) => isLimited(top + at));
  return periods.map((period, at) => {
    const place = top + at;
    return {
      ...period,
      checked: ticked[place] ?? place < end,
      chaseMultiplier: typed[place] ?? (isLimited(place) ? most : multipleAt(place)),
      first: growth && at === limit,
    };
  });
}

/** The periods from `start` on. Once that has closed, the first on offer takes over. */
export function periodsAhead({
  periods,
  start,
}: {
  periods: readonly ChasePeriod[];
  start?: string;
}): readonly ChasePeriod[] {
  const place = periods.findIndex(({ periodsNumber }) => periodsNumber === start);
  return periods.slice(Math.max(0, place));
}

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
