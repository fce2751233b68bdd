/*
 * Checks the trend figures on small hand-made draws. A helper numbers the periods, and another
 * prints one column as text, so an expectation reads like the chart itself. The cases cover
 * counting, leading zeros, the two zones, the choice of columns and the filtering of unfinished
 * draws.
 */
import { expect, it } from "vitest";
import { fullDraws, trendOf } from "./trendFigures";

/** Periods from the newest to the oldest, numbered downwards. */
const periods = (...draws: (string | undefined)[]) =>
  draws.map((drawingNumber, i) => ({
    periodsId: i,
    periodsNumber: String(draws.length - i),
    drawingNumber,
  }));

/** One column as it reads from top to bottom, then its four statistics. */
function column(trend: ReturnType<typeof trendOf>, number: number) {
  // The place of the number among the columns, which is not the number itself where they start at
  // 1. Below, an absence of 0 is falsy and so prints as the dot of a drawn number.
  const at = trend.columns.indexOf(number);
  return [
    trend.rows.map(({ missed }) => missed[at] || "●").join(" "),
    trend.statistics.map(({ values }) => values[at]).join(" "),
  ];
}

it("counts how long each number has not come, newest period first", () => {
  // Eight periods in all. The joined lists repeat some period numbers, which doesn't matter here
  // because trendOf counts by order.
  const trend = trendOf(
    periods("1,0,0,0,0", "1,0,0,0,0", "7,0,0,0,0", "3,0,0,0,0", "3,0,0,0,0", "3,0,0,0,0").concat(
      periods("7,0,0,0,0", "1,0,0,0,0"),
    ),
    "SSC",
    0,
  );
  expect(trend.columns).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
  // Times drawn, average and longest absence, most in a row.
  expect(column(trend, 7)).toEqual(["2 1 ● 3 2 1 ● 1", "2 2 3 1"]);
  // Drawn 3 times in 8 periods: the average is floor(8 / (3 + 1)) = 2.
  expect(column(trend, 3)).toEqual(["3 2 1 ● ● ● 2 1", "3 2 3 3"]);
  // Never drawn, so the divisor is 0 + 1 and both absences equal the 8 periods.
  expect(column(trend, 9)).toEqual(["8 7 6 5 4 3 2 1", "0 8 8 0"]);
});

it("reads dice and cars, whose numbers may have a leading zero", () => {
  const dice = trendOf(periods("2,2,5", "1,2,6", "1,2,3"), "K3", 1);
  expect(dice.columns).toEqual([1, 2, 3, 4, 5, 6]);
  // The average rounds down to 0, from 3 / 4.
  expect(column(dice, 2)).toEqual(["● ● ●", "3 0 0 3"]);

  // Both "10" and "01" must match their columns as numbers, not as text.
  const race = ["01,10,02,03,04,05,06,07,08,09", "10,01,02,03,04,05,06,07,08,09"];
  const runnerUp = trendOf(periods(...race), "PK10", 1);
  expect(column(runnerUp, 10)).toEqual(["● 1", "1 1 1 1"]);
  expect(column(runnerUp, 1)).toEqual(["1 ●", "1 1 1 1"]);
});

it("charts the blue ball of a draw that has two zones", () => {
  const draw = (blue: string) => `01,02,03,04,05,06,${blue}`;
  const blue = trendOf(periods(draw("05"), draw("16"), draw("05")), "SSQ", 6);
  expect(column(blue, 5)).toEqual(["● 1 ●", "2 1 1 1"]);
  expect(column(blue, 16)).toEqual(["1 ● 1", "1 1 1 1"]);
});

// A spread under 10 is widened to ten columns, shifted back at the end of the zone: 26 to 31 of 33
// starts at min(26, 33 - 10 + 1) = 24. A spread of 28 is kept as drawn.
it.each([
  ["SSQ", 0, [3, 9], [3, 12]],
  ["SSQ", 0, [26, 31], [24, 33]],
  ["SSQ", 0, [2, 30], [2, 30]],
  ["SSQ", 6, [9, 16], [7, 16]],
  ["DLT", 4, [30, 35], [26, 35]],
  ["DLT", 5, [5, 9], [3, 12]],
  ["DLT", 5, [1, 4], [1, 10]],
])("%s, position %i, drawn between %j: shows the numbers %j", (type, position, drawn, shown) => {
  // The same number fills all seven places, so the position alone decides which zone applies.
  const draws = drawn.map((number) => new Array(7).fill(number).join());
  const { columns } = trendOf(periods(...draws), type, position);
  expect([columns[0], columns.at(-1)]).toEqual(shown);
});

it("takes the newest full draws, whatever stands between them", () => {
  const drawn = fullDraws(
    periods(undefined, "", "1,2", "1,2,3", "4,5,x", "4,5,6", "1,1,1"),
    "K3",
    2,
  );
  // Periods 7, 6, 5 and 3 fail for absent, empty, too few or non-digit numbers. Period 1 is full
  // but beyond the limit of 2.
  expect(drawn.map(({ periodsNumber }) => periodsNumber)).toEqual(["4", "2"]);
  expect(trendOf([], "SSQ", 0)).toEqual({ columns: [], rows: [], statistics: [] });
});
