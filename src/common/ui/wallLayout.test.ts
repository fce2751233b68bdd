/*
 * Checks column dealing and the nearness test on one small wall with hand-computed positions.
 */
import { expect, it } from "vitest";
import { isNear, layWall } from "./wallLayout";

it("cells go where there is most room, and only near ones are drawn", () => {
  const { cells, height } = layWall([100, 300, 100, 100, 200], {
    columns: 2,
    width: 50,
    heightOf: (one) => one,
  });
  // Both columns stand at 300 before the last cell; the tie goes to the left one.
  expect(cells.map(({ left, top }) => [left, top])).toEqual([
    [0, 0],
    [50, 0],
    [0, 100],
    [0, 200],
    [0, 300],
  ]);
  expect(height).toBe(500);
  expect(cells.map((cell) => isNear(cell, 0, 100))).toEqual([true, true, true, false, false]);
  // The third cell ends at exactly 200, the open bound 300 - 100, so it's out.
  expect(cells.map((cell) => isNear(cell, 300, 100))).toEqual([false, true, false, true, true]);
});
