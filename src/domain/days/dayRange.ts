import { endOfDay, getSomeDay, type Moment, monthBefore } from "@/common/logic/dates";

/** From the first millisecond of a day to the last one of the same or a later day. */
export interface DayRange {
  start: number;
  end: number;
}

export const wholeDays = (first: Moment, last: Moment): DayRange => ({
  start: getSomeDay(first).getTime(),
  end: endOfDay(last).getTime(),
});

/** The day of `now` and those before it, `count` in all. */
export const lastDays = (now: Moment, count: number): DayRange =>
  wholeDays(getSomeDay(now, 1 - count), now);

export const sameRange = (one: DayRange | undefined, other: DayRange | undefined): boolean =>
  one?.start === other?.start && one?.end === other?.end;

/** A button that chooses a range. */
export interface DayPreset {
  label: string;
  range: (now: number) => DayRange;
}

export const dayPresets = {
  today: { label: "今天", range: (now) => lastDays(now, 1) },
  yesterday: { label: "昨日", range: (now) => wholeDays(getSomeDay(now, -1), getSomeDay(now, -1)) },
  week: { label: "一周", range: (now) => lastDays(now, 7) },
  halfMonth: { label: "半月", range: (now) => lastDays(now, 15) },
  month: { label: "一月", range: (now) => wholeDays(getSomeDay(monthBefore(now), 1), now) },
} satisfies Record<string, DayPreset>;
