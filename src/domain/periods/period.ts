import { strToDate } from "@/common/logic/dates";
import type { LatelyPeriods, PeriodRecord } from "@/store/lottery/types";

/**
 * The rules of a lottery's periods: which one is shown, which one is counted down, when one has
 * ended and what follows. Times are wall-clock texts of the platform's zone, read as local times;
 * `now` is the server clock, which is shifted the same way, and 0 until the server has answered.
 */

/** Only what the rules read, so that drawn rows and early answers fit too. */
export type Period = Partial<PeriodRecord> & { lotteryCode?: string };

/** A date text or milliseconds as milliseconds; 0 when missing or unreadable. */
export function periodTime(date: string | number | null | undefined): number {
  if (!date) return 0;
  const time = typeof date === "number" ? date : strToDate(date).getTime();
  return Number.isFinite(time) ? time : 0;
}

/** The numbers of a draw as texts; none while the draw is awaited. */
export function drawnNumbers(period: Pick<Period, "drawingNumber"> | null | undefined): string[] {
  return period?.drawingNumber ? period.drawingNumber.split(",") : [];
}

/** The period whose result is shown: the one closed last, drawn or not. */
export function shownPeriod(record: LatelyPeriods): PeriodRecord | undefined {
  if (record.status === "next" && record.current) return record.current;
  return record.last ?? undefined;
}

/** The period that the record's status names. */
export function statusPeriod(record: LatelyPeriods): PeriodRecord | undefined {
  return (record.status && record[record.status]) || undefined;
}

export interface PeriodCountdown {
  period: PeriodRecord;
  /** Counts to the end of betting; otherwise to its start. */
  closing: boolean;
  /** Milliseconds, or 0 when the server sent no time: the countdown then stands at zero. */
  end: number;
}

/** The clock ticks once a second, so a period counts as open within the second before it opens. */
const openingSlack = 999;

/** The period that a list row counts down; none when the lottery is not on sale. */
export const periodOnSale = (record: LatelyPeriods): PeriodRecord | undefined =>
  record.status === "last" ? undefined : statusPeriod(record);

/** Whether a period that opens at `opens` is open for bets. */
export const isOpen = (opens: number, now: number): boolean => now - opens >= -openingSlack;

/** The countdown to a period's end, or to its start while it is not open yet. */
export const countdownOf = (period: PeriodRecord, closing: boolean): PeriodCountdown => ({
  period,
  closing,
  end: periodTime(closing ? period.autoCloseDate : period.autoOpenDate),
});

/**
 * What a lottery's header counts down to; nothing when it is off sale. While the closed period is
 * still the newest one known, it counts to the end of the next one, whether or not that is open yet.
 */
export function headerCountdown(record: LatelyPeriods): PeriodCountdown | undefined {
  const period = periodOnSale(record);
  return period && countdownOf(period, Boolean(record.current));
}

/** Whether the record still names a period as current that the clock has closed. */
function hasClosed(record: LatelyPeriods, now: number): boolean {
  if (record.status !== "current") return false;
  const closes = periodTime(record.current?.autoCloseDate);
  return now > 0 && closes > 0 && closes <= now;
}

/**
 * The list with every lottery moved on whose current period has closed: to the next period, or off
 * sale when there is none. It follows from record and clock alone, so a clock that jumped, or a
 * refresh that still names a closed period, ends up right. Gives back the same list when nothing
 * has closed.
 */
export function settlePeriods(list: LatelyPeriods[], now: number): LatelyPeriods[] {
  if (!list.some((record) => hasClosed(record, now))) return list;
  return list.map((record) =>
    hasClosed(record, now) ? { ...record, status: record.next ? "next" : "last" } : record,
  );
}

/**
 * The coming periods that have opened although the list knows no open period for their lottery:
 * only the server can tell what is on sale now. Each as a key, so that it is asked once for each.
 */
export function openedPeriods(list: LatelyPeriods[], now: number): string[] {
  if (now === 0) return [];
  return list.flatMap((record) => {
    if (record.current || record.status !== "next") return [];
    const opens = periodTime(record.next?.autoOpenDate);
    if (opens === 0 || opens > now) return [];
    return [`${record.lotteryCode}-${record.next?.periodsNumber ?? ""}`];
  });
}

/** The earliest moment after `now` at which a period of the list closes or opens. */
export function nextPeriodChange(list: LatelyPeriods[], now: number): number {
  let earliest = Number.POSITIVE_INFINITY;
  for (const record of list) {
    const date =
      record.status === "current"
        ? record.current?.autoCloseDate
        : record.current
          ? undefined
          : record.next?.autoOpenDate;
    const time = periodTime(date);
    if (time > now && time < earliest) earliest = time;
  }
  return earliest;
}

/** The closed period whose numbers are due but unknown, to be asked for before the next refresh. */
export function dueDraw(record: LatelyPeriods, now: number): PeriodRecord | undefined {
  const awaited = shownPeriod(record);
  if (!awaited || awaited.drawingNumber || now === 0) return undefined;
  const due = periodTime(awaited.theoryDrawingDate);
  return due > 0 && due <= now ? awaited : undefined;
}
