/** Dates of the phone's own clock and time zone. A week runs from Monday to Sunday. */

const dayLength = 86_400_000;

/** Writes a date by a pattern such as "yyyy-MM-dd hh:mm:ss"; "q" is the quarter, "S" the milliseconds. */
export function Format(date: Date, pattern: string): string {
  const parts: [RegExp, number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor(date.getMonth() / 3) + 1],
  ];
  const withYear = pattern.replace(/y+/, (run) =>
    String(date.getFullYear()).slice(-Math.min(run.length, 4)),
  );
  return parts
    .reduce(
      (text, [run, value]) =>
        text.replace(run, (letters) =>
          letters.length === 1 ? String(value) : String(value).padStart(2, "0"),
        ),
      withYear,
    )
    .replace("S", String(date.getMilliseconds()));
}

const dateText =
  /^(\d{1,4})[-/](\d{1,2})[-/](\d{1,2})(?:[ T]+(\d{1,2}):(\d{1,2})(?::(\d{1,2})(?:\.\d+)?)?)?$/;

const withZone = /T.+(Z|[+-]\d{2}:?\d{2})$/;

/**
 * A date text of the server as local time. Read here because not every script engine takes
 * "2024/03/05 21:30:00".
 */
export function strToDate(text: string): Date {
  const written = text.trim();
  const found = dateText.exec(written);
  // A text with a time zone of its own is read by every engine.
  if (!found) return new Date(withZone.test(written) ? written : written.replace(/-/g, "/"));
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] = found
    .slice(1)
    .map((part) => Number(part ?? 0));
  return new Date(year, month - 1, day, hour, minute, second);
}

/** A date, a date text or milliseconds as a date; null for anything else. */
export function checkDateType(value: unknown): Date | null {
  if (value instanceof Date) return value;
  if (typeof value === "string") return strToDate(value);
  return typeof value === "number" ? new Date(value) : null;
}

const startOfDay = (date: Date): Date => {
  const start = new Date(date);
  start.setHours(0, 0, 0, 0);
  return start;
};

/** 23:59:59; the milliseconds stay. */
const endOfDay = (date: Date): Date => {
  const end = new Date(date);
  end.setHours(23, 59, 59);
  return end;
};

export function isToday(value: unknown): boolean {
  const date = checkDateType(value);
  return date !== null && startOfDay(date).getTime() === startOfDay(new Date()).getTime();
}

export function getSomeDay(days = 0): Date {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return startOfDay(date);
}

const daysFromNow = (days: number): Date => new Date(Date.now() + days * dayLength);
/** 1 for Monday to 7 for Sunday. */
const weekday = (): number => new Date().getDay() || 7;

export const dateToday = (): Date => startOfDay(new Date());
export const dateTodayLastTime = (): Date => endOfDay(new Date());
export const dateYestoday = (): Date => startOfDay(daysFromNow(-1));
export const dateYestodayLastTime = (): Date => endOfDay(daysFromNow(-1));

export const dateCurrentWeekendFirstDay = (): Date => startOfDay(daysFromNow(1 - weekday()));
export const dateCurrentWeekendLastTime = (): Date => endOfDay(daysFromNow(7 - weekday()));
export const datePrevWeekendFirstDay = (): Date => startOfDay(daysFromNow(1 - weekday() - 7));
export const datePrevWeekendLastTime = (): Date => endOfDay(daysFromNow(-weekday()));

/** The first day of the month that lies this many months from now; day 0 is the last one before. */
const dayOfMonth = (months: number, day: number): Date => {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth() + months, day, 0, 0, 0, now.getMilliseconds());
};

export const getCurrentMonthFirstDay = (): Date => startOfDay(dayOfMonth(0, 1));
export const getCurrentMonthLastTime = (): Date => endOfDay(dayOfMonth(1, 0));
export const prevMonthFirstDay = (): Date => startOfDay(dayOfMonth(-1, 1));
export const prevMonthLastTime = (): Date => endOfDay(dayOfMonth(0, 0));

/** An instant whose local calendar fields read as the UTC+8 wall clock at `time`. */
export const translateZone = (time: number): number =>
  time + (new Date(time).getTimezoneOffset() + 480) * 60_000;
