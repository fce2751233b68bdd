import { expect, it } from "vitest";
import { rowsAround } from "./loopRows";

it.each([
  ["at the start", 0, 3, 2, [0, 1]],
  ["on the way", 1, 999, 2, [0, 1, 2]],
  ["past the end of the list", 3, 3, 2, [2, 0, 1]],
  ["of a list shorter than the window", 1, 1, 3, [0, 0, 0, 0]],
])("only the rows in view are drawn %s", (_, step, items, inView, indices) => {
  const rows = rowsAround(step, items, inView);
  expect(rows.map(({ index }) => index)).toEqual(indices);
  expect(rows.at(-1)?.place).toBe(step + inView - 1);
});
