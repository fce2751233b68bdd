/*
 * Checks which rows `rowsBetween` gives for a move, and at which place they begin.
 */
import { expect, it } from "vitest";
import { rowsBetween } from "./loopRows";

// Dragged back from -0.5 to -2 with one in view: places -2, -1 and 0, which wrap to items 3, 4 and
// 0 of five.
it.each([
  ["at rest", 0, 0, 3, 2, [0, 1]],
  ["on the way", 0, 1, 999, 2, [0, 1, 2]],
  ["past the end of the list", 2, 3, 3, 2, [2, 0, 1]],
  ["of a list shorter than the window", 0, 1, 1, 3, [0, 0, 0, 0]],
  ["while dragged between two rows", 1.4, 1.4, 9, 2, [1, 2, 3]],
  ["dragged back beyond the start", -0.5, -2, 5, 1, [3, 4, 0]],
])("only the rows in view are drawn %s", (_, from, to, items, inView, indices) => {
  const rows = rowsBetween(from, to, items, inView);
  expect(rows.map(({ index }) => index)).toEqual(indices);
  expect(rows[0]?.place).toBe(Math.floor(Math.min(from, to)));
});
