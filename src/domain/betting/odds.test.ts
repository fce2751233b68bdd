/*
 * Checks the slider's decimals: 1.84 percent puts its end at 18.4, and (18.4 - 18) / 10 must give
 * exactly 0.04.
 */
import { expect, it } from "vitest";
import { rebateEnd } from "./odds";
import { rebateTaken } from "./playSelection";

it("a highest rebate with two decimals leaves none with more", () => {
  const rpRateCurrentMax = rebateEnd({
    rewardCode: "A",
    maxMemOdds: 2,
    unit: 0.02,
    maxMemRpRate: 1.84,
  });
  const taken = [0, 17.4, 18, 18.4].map((rpRateCurrent) =>
    rebateTaken({ rpRateCurrent, rpRateCurrentMax }),
  );
  expect(taken).toEqual([1.84, 0.1, 0.04, 0]);
});
