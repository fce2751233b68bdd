import { Format, strToDate } from "@/common/logic/dates";

interface CalendarCell {
  /** "2024-03-05". */
  day: string;
  date: number;
  isInMonth: boolean;
}

const dayText = (date: Date): string => Format(date, "yyyy-MM-dd");

/**
 * The days around a month in weeks from Sunday on. Before the first and after the last there is
 * always at least one day of the neighbouring months.
 */
export function monthGrid(month: Date): CalendarCell[] {
  const [year, index] = [month.getFullYear(), month.getMonth()];
  const before = new Date(year, index, 1).getDay() || 7;
  const length = new Date(year, index + 1, 0).getDate();
  const after = 7 - ((before + length) % 7);
  return Array.from({ length: before + length + after }, (_, place) => {
    const date = new Date(year, index, place - before + 1);
    return { day: dayText(date), date: date.getDate(), isInMonth: date.getMonth() === index };
  });
}

/** The same day so many months on; the last one where that month is shorter. */
export function moveMonth(date: Date, months: number): Date {
  const [year, index] = [date.getFullYear(), date.getMonth() + months];
  const last = new Date(year, index + 1, 0).getDate();
  return new Date(year, index, Math.min(date.getDate(), last));
}

/** The days on which somebody has signed in. */
export const signedDays = (records: readonly { signDate: string }[]): ReadonlySet<string> =>
  new Set(records.map(({ signDate }) => dayText(strToDate(signDate))));
