/*
 * Checks the month grid where a month's edges meet the edges of a week, and turning months over
 * shorter ones and the end of a year. Months count from 0 in these dates.
 */
import { expect, it } from "vitest";
import { monthGrid, moveMonth } from "./calendar";

// September 2024 begins on a Sunday, so a whole week goes before it: 7 + 30 + 5 makes 42 cells.
it.each([
  ["begins on a Sunday", new Date(2024, 8, 10), 42, "2024-08-25", "2024-10-05"],
  ["28 days from a Monday on", new Date(2027, 1, 1), 35, "2027-01-31", "2027-03-06"],
  ["29 days from a Thursday on", new Date(2024, 1, 29), 35, "2024-01-28", "2024-03-02"],
  ["ends with a week", new Date(2024, 7, 1), 42, "2024-07-28", "2024-09-07"],
])("a month that %s", (_, month, length, first, last) => {
  const cells = monthGrid(month);
  expect([cells.length, cells[0]?.day, cells.at(-1)?.day]).toEqual([length, first, last]);
  const inMonth = cells.findIndex(({ isInMonth }) => isInMonth);
  expect(cells[inMonth]?.date).toBe(1);
  expect(inMonth % 7).toBe(new Date(month.getFullYear(), month.getMonth(), 1).getDay());
});

it("keeps the day while months are turned, as far as they have it", () => {
  const february = moveMonth(new Date(2024, 2, 31), -1);
  expect(february).toEqual(new Date(2024, 1, 29));
  expect(moveMonth(february, 1)).toEqual(new Date(2024, 2, 29));
  expect(moveMonth(new Date(2024, 0, 15), -1)).toEqual(new Date(2023, 11, 15));
});
