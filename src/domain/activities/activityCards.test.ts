/*
 * Checks the word on an activity's button and the parts of an offer that the operator's switches
 * let through.
 */
import { expect, it } from "vitest";
import type { MemberActivity } from "@/net/catalogue";
import { activityState } from "./activityState";
import { offerParts } from "./offerParts";

const activity: MemberActivity = {
  activityId: 1,
  title: "",
  activityStartTime: "2026-03-01 00:00:00",
  activityEndTime: "2026-03-09 12:00:00",
};
/**
 * The same moment as activityEndTime: Date counts months from 0, so 2 is March.
 */
const end = new Date(2026, 2, 9, 12).getTime();

// A waiting application outranks the end. The end itself still counts as open and one millisecond
// later is over. Of two applications allowed, two successes complete the activity and one leaves
// room for another.
it.each([
  ["over, but still waiting", { totalApplyingNum: 1 }, 2, end + 1, true, "申请中"],
  ["over", {}, 2, end + 1, true, "已结束"],
  ["nothing to apply for", {}, 0, end, false, "点击查看"],
  ["a guest", { totalApplyingNum: 1 }, 2, end, false, "登录后申请"],
  ["had it all", { totalApplySucNum: 2 }, 2, end, true, "已完成"],
  ["may apply", { totalApplySucNum: 1 }, 2, end, true, "点击申请"],
  ["ahead", {}, 2, 0, false, "未开始"],
])("the button of an activity: %s", (_, cycleApplyStsSum, allowApplyNum, now, isLoggedIn, word) => {
  const shown = { ...activity, allowApplyNum, memActivityApplyStsSumVo: { cycleApplyStsSum } };
  expect(activityState(shown, isLoggedIn, now).word).toBe(word);
});

it("shows of an offer what the operator lets through", () => {
  const shown = { isShowMulcontent: "1", isShowPreferentialListTime: "1", isShowStatus: "1" };
  expect(offerParts(shown)).toEqual({ texts: true, period: true, ended: true });
  expect(offerParts({ ...shown, isShowStatus: "0" }).ended).toBe(false);
  // The stamp appears although isShowStatus is off, because isShowPreferentialListTimeApp is on.
  expect(
    offerParts({ ...shown, isShowStatus: "0", isShowPreferentialListTimeApp: "1" }).ended,
  ).toBe(true);
  // A lone space counts as off.
  expect(offerParts({ ...shown, isShowPreferentialListTime: " " }).period).toBe(false);
  // The setting ending in App wins over the plain one, which is still on here.
  expect(offerParts({ ...shown, isShowMulcontentApp: "0" }).texts).toBe(false);
});
