/*
 * Checks the cutting of amounts to whole numbers and the wording of the two sets of rules, by
 * calling the pure functions directly without a store or a screen.
 */
import { expect, it } from "vitest";
import { wholeMoney } from "@/common/logic/money";
import { incomeRules } from "./incomeRules";
import { savingsRules } from "./savingsRules";
import { wholeAmount } from "./transferAmount";

it("takes whole amounts only", () => {
  expect(["1a2", "0", "000", "12.5", ""].map(wholeMoney)).toEqual(["12", "", "", "12", ""]);
  // Fractions are cut, not rounded: 12.99 gives "12". What leaves nothing to move, such as 0.5 or
  // -5, gives an empty text.
  expect(["10.9999", 12.99, 0.5, -5, undefined].map(wholeAmount)).toEqual(["10", "12", "", "", ""]);
});

it("tells the income rules in the operator's numbers", () => {
  const words = { amount: "金额", unit: "元" };
  // The null must count as not set, while moreMinScale keeps its standard 3 beside the given 5.
  const plain = incomeRules({ minBalance: null as never, moreMaxScale: 5 }, words);
  expect(plain.notes[0]).toContain("若余额不满足条件");
  expect(plain.table[1]).toEqual(["A", "20000", "≥20000*1", "3‱~5‱", "20000*5‱=10元"]);

  // A multiple of 2 doubles the turnover of the example to 40000.
  const set = incomeRules({ minBalance: 100, balanceBetMultiple: 2, lessMaxScale: 2.5 }, words);
  expect(set.notes[0]).toContain("余额低于100元，不参与");
  expect(set.table[2]?.at(-1)).toBe("20000*2.5‱=5元");
  expect(set.examples[1]).toContain("日打码量为小于40000，未满足余额2倍流水");
});

it("promises no nightly interest where it comes every hour", () => {
  const { lines } = savingsRules({ amount: "金额", unit: "元", isHourly: true });
  expect(lines.join()).toContain("每小时结息");
  expect(lines.join()).not.toMatch(/凌晨|次日|自然日/);
});
