import type { LatelyPeriods } from "@/store/lottery/types";

interface Numbered {
  periodsNumber?: string;
}

/** The numbers of the newest periods of a lottery: drawn, and open or else to come. */
export const latestNumbers = (latest: LatelyPeriods | undefined): string[] =>
  [latest?.last, latest?.current ?? latest?.next].flatMap((period) => period?.periodsNumber || []);

/** The periods that material is shown for, oldest first; with `most`, only so many of the newest. */
export function materialPeriods(
  drawn: readonly Numbered[],
  joined: readonly string[],
  most: number,
): string[] {
  const numbers = [...drawn.flatMap(({ periodsNumber }) => periodsNumber || []), ...joined];
  const sorted = [...new Set(numbers)].sort((a, b) => Number(a) - Number(b));
  return most > 0 ? sorted.slice(-most) : sorted;
}

/** How many drawn periods are asked for at a time. */
export const periodsAtATime = (most: number): number => (most > 0 && most < 20 ? most : 20);

/**
 * Where a member is among the periods of a lottery. Whoever is at the newest stays at that one while
 * others join, and finds the newest again on coming back.
 */
export interface PeriodChoice {
  number?: string;
  isNewest: boolean;
}

export const choosePeriod = (periods: readonly string[], place: number): PeriodChoice => ({
  number: periods[place],
  isNewest: place === periods.length - 1,
});

/** The place of the chosen period; the newest for one that has gone, and where none is chosen. */
export function periodPlace(periods: readonly string[], choice: PeriodChoice | undefined): number {
  const place = choice?.number === undefined ? -1 : periods.indexOf(choice.number);
  return place < 0 ? periods.length - 1 : place;
}
