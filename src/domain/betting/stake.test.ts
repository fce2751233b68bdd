/*
 * Checks that a basket line shows its amount in the unit it was typed in while `withStake` stores
 * it in yuan, and that `hasStakes` wants a non-empty list without a free line.
 */
import { expect, it } from "vitest";
import { createBetParam } from "../plays/official/betRecord";
import { hasStakes, stakeOfRecord, withStake } from "./stake";

const line = createBetParam({
  betCount: 5,
  betContent: "1",
  completeUnitAmount: 2,
  betMultiple: 3,
  playwayCode: "DWD",
  playwayName: "定位胆",
  playwayTypeName: "定位胆",
});

it("a line keeps the amount as typed in its unit, and knows its cost in yuan", () => {
  const inJiao = withStake(line, { mode: 10 });
  expect(stakeOfRecord(inJiao)).toEqual({ unitAmount: "2", mode: 10, betMultiple: "3" });
  expect(inJiao).toMatchObject({ unitAmount: 0.2, countAmount: 3, mode: 10 });

  // The 7 stays 7 when the unit changes: 7 / 100 = 0.07 yuan, and 5 × 0.07 × 3 = 1.05.
  const inFen = withStake(withStake(inJiao, { unitAmount: "7" }), { mode: 100 });
  expect(stakeOfRecord(inFen).unitAmount).toBe("7");
  expect(inFen.countAmount).toBe(1.05);

  const emptied = withStake(inFen, { betMultiple: "" });
  expect(stakeOfRecord(emptied).betMultiple).toBe("");
  expect(hasStakes([line, emptied])).toBe(false);
  expect(hasStakes([line, inFen])).toBe(true);
  expect(hasStakes([])).toBe(false);
});
