/*
 * Checks the even spread: 8 with room for 6 need two lines, so 4 each.
 */
import { expect, it } from "vitest";
import { evenColumns } from "./columns";

it.each([
  [5, 6.2, 5],
  [8, 6.2, 4],
  [7, 6, 4],
  [13, 6, 5],
  [3, 0.4, 1],
])("%s where %s have room stand %s to a line", (count, most, columns) => {
  expect(evenColumns(count, most)).toBe(columns);
});
