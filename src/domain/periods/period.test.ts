/*
 * Checks the period rules as plain functions of a record and a moment, without the store or a
 * running clock. The fixtures are three periods of five minutes that follow each other without a
 * gap, so the closing of one is the opening of the next and the cases sit right at those borders.
 * `settlePeriods` turns the open record into the closed one that several cases start from.
 */
import { describe, expect, it } from "vitest";
import type { LatelyPeriods, PeriodRecord, PeriodStatus } from "@/store/lottery/types";
import { clockText, countdownDigits } from "./countdown";
import {
  countdownOf,
  dueDraw,
  headerCountdown,
  isOpen,
  nextPeriodChange,
  openedPeriods,
  periodOnSale,
  periodTime,
  settlePeriods,
  shownPeriod,
} from "./period";

const at = (time: string) => periodTime(`2024-03-05 ${time}`);

/**
 * An empty `closes` stays an empty text instead of a date without a time; `periodTime` reads it as
 * 0, no end known.
 */
const period = (number: string, opens: string, closes: string): PeriodRecord => ({
  periodsNumber: number,
  autoOpenDate: `2024-03-05 ${opens}`,
  autoCloseDate: closes && `2024-03-05 ${closes}`,
  theoryDrawingDate: closes && `2024-03-05 ${closes}`,
});

/** What a row shows at a moment. */
const rowCountdown = (record: LatelyPeriods, now: number) => {
  // The same steps as in `useRowCountdown`, with the moment passed in instead of read from the
  // clock.
  const onSale = periodOnSale(record);
  return onSale && countdownOf(onSale, isOpen(periodTime(onSale.autoOpenDate), now));
};

/**
 * Only the first period has its numbers, so the second is the awaited one once it closes.
 */
const p1 = { ...period("1", "10:00:00", "10:05:00"), drawingNumber: "1,2,3" };
const p2 = period("2", "10:05:00", "10:10:00");
const p3 = period("3", "10:10:00", "10:15:00");

const lottery = (
  status: PeriodStatus,
  periods: Partial<Pick<LatelyPeriods, "last" | "current" | "next">>,
  lotteryCode = "A",
): LatelyPeriods => ({ lotteryCode, lotteryName: "", lotteryTypeCode: "K3", status, ...periods });

const open = lottery("current", { last: p1, current: p2, next: p3 });

describe("the end of a period", () => {
  it("moves every closed lottery on, however late the clock notices", () => {
    const single = lottery("current", { last: p1, current: p2 }, "B");
    const list = [open, single, lottery("next", { next: p3 }, "C")];
    // `toBe` asks for the very same array: `createPeriodKeeper` takes a new one as a change and
    // stores it.
    expect(settlePeriods(list, at("10:09:59"))).toBe(list);
    for (const now of [at("10:10:00"), at("10:55:00")]) {
      const settled = settlePeriods(list, now);
      // A has a next period, B has none and goes off sale, and C was not current, so it stays as
      // it is even at 10:55, after its period has ended.
      expect(settled.map((record) => record.status)).toEqual(["next", "last", "next"]);
      expect(settlePeriods(settled, now)).toBe(settled);
    }
    // The record passed in keeps its status; the move is made on a copy.
    expect(open.status).toBe("current");
  });

  it("ends nothing before the clock is known or without a closing time", () => {
    const endless = [lottery("current", { current: period("9", "10:00:00", ""), next: p3 })];
    // At 0 the clock is unknown, so nothing may be judged as closed.
    expect(settlePeriods([open], 0)).toEqual([open]);
    expect(settlePeriods(endless, at("23:00:00"))).toBe(endless);
    expect(rowCountdown(endless[0] as LatelyPeriods, at("23:00:00"))?.end).toBe(0);
  });

  it("shows the closed period as awaited and counts towards the next", () => {
    const [closed] = settlePeriods([open], at("10:10:00")) as [LatelyPeriods];
    expect(shownPeriod(open)).toBe(p1);
    expect(shownPeriod(closed)).toBe(p2);
    // Settling changes the status but keeps `current`, which is why the header counts to the end
    // of the third period, not to its opening.
    expect(headerCountdown(closed)).toEqual({ period: p3, closing: true, end: at("10:15:00") });
    expect(rowCountdown(closed, at("10:10:00"))?.period).toBe(p3);
  });

  it("names the openings that only a refresh can bring, and when to look again", () => {
    const coming = lottery("next", { last: p1, next: p3 });
    // `open` is not named at either moment, because it still has a `current` period.
    expect(openedPeriods([coming, open], at("10:09:59"))).toEqual([]);
    expect(openedPeriods([coming, open], at("10:10:00"))).toEqual(["A-3"]);
    expect(nextPeriodChange([coming, open], at("10:06:00"))).toBe(at("10:10:00"));
    // The opening at 10:10 is past and nothing else is coming, so there is no moment to wait for.
    expect(nextPeriodChange([coming], at("10:20:00"))).toBe(Number.POSITIVE_INFINITY);
  });
});

describe("the countdown of a row", () => {
  const coming = lottery("next", { last: p1, next: p3 });
  // The slack is 999 ms: at 1500 ms before opening the row still counts to the opening, at 500 ms
  // already to the close.
  it.each([
    ["1500 ms before opening", coming, at("10:10:00") - 1500, false, at("10:10:00")],
    ["500 ms before opening", coming, at("10:10:00") - 500, true, at("10:15:00")],
    ["while open", open, at("10:06:00"), true, at("10:10:00")],
  ])("%s", (_, record, now, closing, end) => {
    expect(rowCountdown(record, now)).toMatchObject({ closing, end });
  });

  it("is absent off sale", () => {
    // The status decides: a `current` period left in the record does not bring the row back.
    expect(
      rowCountdown(lottery("last", { last: p1, current: p2 }), at("10:20:00")),
    ).toBeUndefined();
    expect(rowCountdown(lottery("last", { last: p1 }), at("10:20:00"))).toBeUndefined();
    expect(headerCountdown(lottery("last", { last: p1 }))).toBeUndefined();
  });

  // Part seconds are cut, so 999 ms reads as zero, and hours run past 99 instead of wrapping into
  // days.
  it.each([
    [3_599_000, "00:59:59"],
    [((100 * 60 + 2) * 60 + 3) * 1000, "100:02:03"],
    [999, "00:00:00"],
    [0, "00:00:00"],
    [-500, "00:00:00"],
  ])("reads %i ms as %s", (left, text) => {
    const now = at("10:00:00");
    expect(clockText(countdownDigits(now + left, now))).toBe(text);
  });

  it("stands at zero without a clock or an end", () => {
    // Without the check for 0, the time left would be counted from 1970.
    expect(countdownDigits("2024-03-05 10:00:00", 0)).toBe("000000");
    expect(countdownDigits("soon", at("10:00:00"))).toBe("000000");
    expect(countdownDigits(undefined, at("10:00:00"))).toBe("000000");
  });
});

describe("numbers asked for early", () => {
  const [closed] = settlePeriods([open], at("10:10:00")) as [LatelyPeriods];

  it("are due once the draw time has passed without them", () => {
    // The draw is set for 10:10, so a minute earlier nothing is due yet.
    expect(dueDraw(closed, at("10:09:00"))).toBeUndefined();
    expect(dueDraw(closed, at("10:10:00"))).toBe(p2);
    // While the second period is open, the shown one is the first, and its numbers are known.
    expect(dueDraw(open, at("10:10:00"))).toBeUndefined();
  });
});
