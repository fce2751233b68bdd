/*
 * Checks how a member's place among the levels, the name of their level and the text on their
 * badge are worked out. Most cases share one list of four levels, whose amounts mix text and
 * numbers. Members vary in level id, own name and total, so that each case reaches another branch.
 */
import { describe, expect, it } from "vitest";
import { badgeName, levelName, standing } from "./levels";

/**
 * The name follows from the id, so "V3" in an expectation means the level with id 3.
 */
const level = (levelId: number, levelRechargeAmount: number | string) => ({
  levelId,
  levelName: `V${levelId}`,
  levelRechargeAmount,
});
// As text, "900" would come after "10000".
const levels = [level(1, "0"), level(2, "900"), level(3, "10000"), level(4, 50_000.3)];

// The percentage runs from the current level's amount to the target's: at level 2 with 5450 it is
// (5450 - 900) / (10000 - 900), which is 50. A member raised early is measured from zero instead:
// 2500 of 50000.3 is about 5.
describe("where a member stands", () => {
  it.each([
    ["between two levels", 2, "5450", "V3", "4550", 50],
    ["with odd cents", 3, 10_000.1, "V4", "40000.2", 0],
    ["raised early by the operator", 3, 2500, "V4", "47500.3", 5],
    ["not yet raised, although the recharge is enough", 1, 1000, "V3", "9000", 10],
    ["at a level that is not listed", 9, "450", "V2", "450", 50],
    ["at the top", 4, 0, undefined, undefined, 100],
    ["with enough for the top", "1", "60000", undefined, undefined, 100],
  ])("%s", (_, memberLevelId, totalRechargeAmount, target, missing, percent) => {
    const found = standing(levels, { memberLevelId, totalRechargeAmount });
    expect([found.target?.levelName, found.missing]).toEqual([target, missing]);
    expect(found.percent).toBeCloseTo(percent, 1);
  });

  // An empty object but for the percentage: a current level in the result would fail the
  // comparison.
  it("is unknown without levels, without a level and without a total", () => {
    const nowhere = { percent: 0 };
    expect(standing([], { memberLevelId: 1, totalRechargeAmount: 5 })).toEqual(nowhere);
    expect(standing(levels, { totalRechargeAmount: 5 })).toEqual(nowhere);
    expect(standing(levels, { memberLevelId: 1 })).toEqual(nowhere);
  });

  // In the second list a total of 100 last covers the third level, at 20, so the target is the
  // fourth: (100 - 50) / (200 - 50), about 33.
  it("keeps within the bar where levels are in disorder or cost the same", () => {
    const member = { memberLevelId: 1, totalRechargeAmount: 100 };
    for (const amounts of [
      [100, 100, 100, 200],
      [50, 300, 20, 200],
    ]) {
      const { percent } = standing(
        amounts.map((amount, place) => level(place + 1, amount)),
        member,
      );
      expect(percent).toBeGreaterThanOrEqual(0);
      expect(percent).toBeLessThanOrEqual(100);
    }
  });
});

describe("a level's name", () => {
  const member = { memberLevelId: "3", memberLevelName: "贵宾" };
  // Neither this id nor this name is in the list, so even "byMember" falls back to the first
  // level's name.
  const stranger = { memberLevelId: 9, memberLevelName: "贵宾" };
  it.each([
    [levels, member, "V3", "贵宾"],
    [levels, stranger, "V1", "V1"],
    [levels, { memberLevelName: "V2" }, "V2", "V2"],
    [[], member, "贵宾", ""],
    [[], {}, "", ""],
  ])("%#", (list, who, byList, byMember) => {
    expect(levelName(list, who)).toBe(byList);
    expect(levelName(list, who, "byMember")).toBe(byMember);
  });

  it("stands on a badge, whose home decides about levels that the list lacks", () => {
    const badges = (list: typeof levels, who: object) =>
      (["first", "own", "unnamed", "nothing"] as const).map((rule) => badgeName(list, who, rule));
    expect(badges(levels, stranger)).toEqual(["V1", "贵宾", "", undefined]);
    // A set of one value shows that all four rules agree: they matter only for a level that the
    // list lacks.
    expect(new Set(badges(levels, member))).toEqual(new Set(["V3"]));
    expect(new Set(badges([], stranger))).toEqual(new Set(["贵宾"]));
    expect(new Set(badges(levels, {}))).toEqual(new Set([undefined]));
  });
});
