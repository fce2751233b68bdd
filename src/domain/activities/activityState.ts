import type { MemberActivity } from "@/net/catalogue";
import { activityTime } from "./activityTimes";

/** 申请中 goes before everything else; without a word the button says nothing. */
type Word = "申请中" | "已结束" | "未开始" | "点击查看" | "点击申请" | "登录后申请" | "已完成" | "";

export interface ActivityState {
  word: Word;
  look: "pending" | "open" | "closed";
}

const timeWord = (activity: MemberActivity, now: number): "已结束" | "未开始" | undefined => {
  if (now > activityTime(activity.activityEndTime)) return "已结束";
  return now < activityTime(activity.activityStartTime) ? "未开始" : undefined;
};

/** What an activity's button says to this visitor at this moment. */
export function activityState(
  activity: MemberActivity,
  isLoggedIn: boolean,
  now: number,
): ActivityState {
  const {
    totalApplyingNum = 0,
    totalLockNum = 0,
    totalApplySucNum = 0,
  } = activity.memActivityApplyStsSumVo?.cycleApplyStsSum ?? {};
  const allowed = Number(activity.allowApplyNum ?? 0);
  if (isLoggedIn && totalApplyingNum + totalLockNum > 0) return { word: "申请中", look: "pending" };
  const time = timeWord(activity, now);
  if (time) return { word: time, look: "closed" };
  if (allowed === 0) return { word: "点击查看", look: "open" };
  if (!isLoggedIn) return { word: "登录后申请", look: "open" };
  return totalApplySucNum < allowed
    ? { word: "点击申请", look: "open" }
    : { word: "已完成", look: "closed" };
}

/** An end so far away means none. */
const forGood = new Date(2029, 0, 1).getTime();

export const isForGood = ({ activityEndTime }: MemberActivity): boolean =>
  activityTime(activityEndTime) >= forGood;
