/*
 * Checks the order second, first, third, with amounts as numbers or texts and with fewer than
 * three winners.
 */
import { expect, it } from "vitest";
import { podium } from "./podium";

// In the first case 5 is the lowest of four amounts and drops out.
it.each([
  [
    ["5", 30, "100.50", 7],
    ["2: 30", "1: 100.50", "3: 7"],
  ],
  [
    [1, 2],
    ["2: 1", "1: 2"],
  ],
  [["none"], ["1: none"]],
  [[], []],
])("of %o", (amounts, places) => {
  const winners = amounts.map((amount) => ({ memberAccount: "", amount }));
  expect(podium(winners).map(({ rank, winner }) => `${rank}: ${winner.amount}`)).toEqual(places);
});
