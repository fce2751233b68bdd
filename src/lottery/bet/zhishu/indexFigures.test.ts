/*
 * Pins down the figures of an index lottery with small hand-made periods: the drawn digits, the
 * changes, the rounding and the rows for the charts. Two helpers build the data, one for a row of
 * the draws and one for a record whose last period has closed.
 */
import { expect, it } from "vitest";
import type { LatelyPeriods } from "@/store/lottery/types";
import { closedPeriods, movingAverage } from "./charts";
import { guanjun, gzViewFixed, numbToChinese, yajun, zde, zdf, zsplus } from "./indexFigures";

const row = (number: number, lhcDrawingZodiac?: string, drawingNumber = "1,2") => ({
  periodsId: number,
  periodsNumber: String(number),
  lhcDrawingZodiac,
  drawingNumber,
});
/**
 * Only the fields that the tested functions read are filled in, hence the cast through unknown.
 */
const closedOn = (number: number, value?: string) =>
  ({ last: row(number, value), status: "last" }) as unknown as LatelyPeriods;

it.each([
  ["3245.67", "6", "7"],
  ["3245.6", "6", "0"],
  ["3245.699", "6", "9"],
  ["3245", "0", "0"],
  ["", "-", "-"],
])("an index of %s draws %s and %s", (value, champion, runnerUp) => {
  // 3245.699 gives 6 and 9: the digits are cut off, where rounding to 3245.70 would give 7 and 0.
  expect([guanjun(value), yajun(value)]).toEqual([champion, runnerUp]);
});

it("tells the change against the period before", () => {
  // Newest first. Period 6 below is not in the list yet, so it is set against the first row:
  // 3244.42 - 3245.67 = -1.25. Period 4 is the oldest row and has none before it, which gives an
  // empty text.
  const draws = [row(5, "3245.67"), row(4, "3240.12")];
  expect(zsplus(closedOn(5, "3245.67"), draws)).toBe("+5.55");
  expect(zsplus(closedOn(5, "3240.12"), draws)).toBe("0.00");
  expect(zsplus(closedOn(6, "3244.42"), draws)).toBe("-1.25");
  expect(zsplus(closedOn(4, "1.00"), draws)).toBe("");
});

it("tells the day's change against the previous close", () => {
  expect(zde({ currentPrice: 110, yesClosePrice: "100" })).toBe("+10.00");
  expect(zdf({ currentPrice: 110, yesClosePrice: "100" })).toBe("+10.00%");
  expect(zdf({ currentPrice: 90, yesClosePrice: 100 })).toBe("-10.00%");
  expect(zdf({ currentPrice: 90, yesClosePrice: 0 })).toBe("-");
  expect(zde(undefined)).toBe("-");
});

it("writes figures as members know them", () => {
  // 1.0045 goes to 1.005 and then to 1.01; rounded to two places at once it would be 1.00.
  expect([gzViewFixed("10"), gzViewFixed(3245.6771), gzViewFixed(1.0045)]).toEqual([
    10, 3245.68, 1.01,
  ]);
  expect([1234567, 12345678, 1234567890, undefined].map(numbToChinese)).toEqual([
    "0.01亿",
    "0.12亿",
    "12.34亿",
    "",
  ]);
});

it("draws the newest six closed periods, with values that only the period knows", () => {
  // Period 9 gets its value from the record, 8 is known nowhere and drops out, and 2 falls beyond
  // the six.
  const draws = [
    row(9, undefined),
    row(8, undefined),
    ...[7, 6, 5, 4, 3, 2].map((n) => row(n, `${n}.1`)),
  ];
  const shown = closedPeriods(draws, closedOn(9, "9.9"));
  expect(shown.map(({ lhcDrawingZodiac }) => lhcDrawingZodiac)).toEqual([
    "3.1",
    "4.1",
    "5.1",
    "6.1",
    "7.1",
    "9.9",
  ]);
});

it("starts a moving average at its own place", () => {
  // At place 5 the window is 2, 3, 4, 5 and 6.005: 20.005 / 5 = 4.001, written as 4.00.
  const average = movingAverage([1, 2, 3, 4, 5, 6.005, 7], 5);
  expect(average).toEqual(["-", "-", "-", "-", "-", "4.00", "5.00"]);
});
