/*
 * Pins the rules of activities that can be checked without a screen: who may apply and until when,
 * how the names of groups become tabs, and which exchanges of points are turned down or what they
 * add to the turnover.
 */
import { expect, it } from "vitest";
import type { ApplyCounts, MemberActivity } from "@/net/catalogue";
import { canApplyActivity } from "./detail/canApply";
import { groupTabs } from "./offers/offerTabs";
import { addedTurnover, exchangeProblem } from "./points/exchangeRules";

/**
 * By default an activity that may be had twice; each case changes only the fields it is about.
 */
const activity = (fields: Partial<MemberActivity> = {}): MemberActivity => ({
  activityId: 1,
  title: "",
  allowApplyNum: 2,
  activityStartTime: "2026-03-01 00:00:00",
  activityEndTime: "2026-03-09 12:00:00",
  ...fields,
});
/**
 * Months count from 0, so this is 9 March at 12:00, the same as `activityEndTime` above. The two
 * have to change together.
 */
const end = new Date(2026, 2, 9, 12).getTime();
const none: ApplyCounts = { totalApplyingNum: 0, totalLockNum: 0, totalApplySucNum: 0 };

// Counts left undefined mean a guest, who may apply; an empty object means a member whose counts
// are missing, who may not. The last millisecond still belongs to the activity.
it.each([
  ["a guest, at the very end", {}, undefined, end, true],
  ["a millisecond later", {}, undefined, end + 1, false],
  ["a member who has not applied", {}, none, end, true],
  ["one whose application is looked at", {}, { ...none, totalLockNum: 1 }, end, false],
  ["one who has had it as often as allowed", {}, { ...none, totalApplySucNum: 2 }, end, false],
  ["one about whom nothing is known", {}, {}, end, false],
  ["an activity to look at only", { allowApplyNum: " " }, undefined, end, false],
  ["one without a beginning", { activityStartTime: undefined }, undefined, end, false],
])("whether one may apply: %s", (_, fields, counts, now, may) => {
  expect(canApplyActivity(activity(fields), counts, now)).toBe(may);
});

// A name is cut only where it has exactly one "@"; with two it stays whole.
it("reads the groups of offers", () => {
  expect(groupTabs(["a", "1@b", "1@2@c"]).map(({ title }) => title)).toEqual([
    "全部活动",
    "a",
    "b",
    "1@2@c",
  ]);
});

it("checks an exchange of points, and counts what has to be bet for it", () => {
  // At "100:1", 250 points give 2.5, and three times that is the 7.5 expected below. Limits may be
  // numbers or texts.
  const type = { exchangeRatio: "100:1", exchangeMin: 100, exchangeMax: "500", damaMultiple: 3 };
  const problems = ["", "0", "99", "100", "500", "501"].map((points) =>
    exchangeProblem(points, type),
  );
  expect(problems).toEqual([
    "请输入兑换积分",
    "请输入正确的兑换积分",
    "兑换积分不能小于100",
    undefined,
    undefined,
    "兑换积分不能大于500",
  ]);
  // Without limits any amount passes. Without a ratio the turnover is empty, whereas an empty
  // input with one gives "0.0".
  expect(exchangeProblem("9999999", {})).toBeUndefined();
  expect([addedTurnover("250", type), addedTurnover("", type)]).toEqual(["7.5", "0.0"]);
  expect(addedTurnover("250", {})).toBe("");
});
