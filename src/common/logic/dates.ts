/**
 * Dates in the phone's time zone. What depends on the present is told it as `now`: a phone's clock may
 * be wrong, so that screens take the server's time (`serverMoment` in `store/app/clock.ts`).
 */

/** A date or milliseconds. */
export type Moment = Date | number;

/**
 * Writes a date by a pattern such as "yyyy-MM-dd hh:mm:ss"; "q" is the quarter, "S" the milliseconds.
 * One that could not be read is written as nothing.
 */
export function Format(date: Date, pattern: string): string {
  if (Number.isNaN(date.getTime())) return "";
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
 * A date text of the server as local time, or one that counts milliseconds; an invalid date for
 * anything else. Read here because not every script engine takes "2024/03/05 21:30:00".
 */
export function strToDate(text: string | null | undefined): Date {
  const written = typeof text === "string" ? text.trim() : "";
  if (/^\d{12,13}$/.test(written)) return new Date(Number(written));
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

/** 00:00 of the day that lies so many days after the one of `now`. */
export function getSomeDay(now: Moment, days = 0): Date {
  const date = new Date(now);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);
}

/** The last millisecond of that day. */
export const endOfDay = (now: Moment, days = 0): Date =>
  new Date(getSomeDay(now, days + 1).getTime() - 1);

export function isToday(value: unknown, now: Moment): boolean {
  const date = checkDateType(value);
  return date !== null && getSomeDay(date).getTime() === getSomeDay(now).getTime();
}

/** 1 for Monday to 7 for Sunday, the last day of its week. */
const weekday = (now: Moment): number => new Date(now).getDay() || 7;

export const dateCurrentWeekendFirstDay = (now: Moment): Date => getSomeDay(now, 1 - weekday(now));
export const dateCurrentWeekendLastTime = (now: Moment): Date => endOfDay(now, 7 - weekday(now));
export const datePrevWeekendFirstDay = (now: Moment): Date => getSomeDay(now, -6 - weekday(now));
export const datePrevWeekendLastTime = (now: Moment): Date => endOfDay(now, -weekday(now));

/** A day of the month that lies so many months after the one of `now`; day 0 is the last one before. */
const dayOfMonth = (now: Moment, months: number, day: number): Date => {
  const date = new Date(now);
  return new Date(date.getFullYear(), date.getMonth() + months, day);
};

export const getCurrentMonthLastTime = (now: Moment): Date => endOfDay(dayOfMonth(now, 1, 0));
export const prevMonthFirstDay = (now: Moment): Date => dayOfMonth(now, -1, 1);
export const prevMonthLastTime = (now: Moment): Date => endOfDay(dayOfMonth(now, 0, 0));

/** The same day one month earlier; the last one where that month is shorter. */
export const monthBefore = (now: Moment): Date =>
  dayOfMonth(now, -1, Math.min(new Date(now).getDate(), dayOfMonth(now, 0, 0).getDate()));

/** The instant whose local calendar fields read as the UTC+8 wall clock at `time`. */
export function translateZone(time: number): number {
  const there = new Date(time + 8 * 60 * 60_000);
  return new Date(
    there.getUTCFullYear(),
    there.getUTCMonth(),
    there.getUTCDate(),
    there.getUTCHours(),
    there.getUTCMinutes(),
    there.getUTCSeconds(),
    there.getUTCMilliseconds(),
  ).getTime();
}

/** How far that one lies from `time`. */
export const zoneShift = (time: number): number => translateZone(time) - time;

/** An instant as the platform's clock writes it, for records that are asked for by such texts. */
export const wallText = (time: number): string =>
  Format(new Date(translateZone(time)), "yyyy-MM-dd hh:mm:ss");
