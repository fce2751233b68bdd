import { activityTime } from "@/domain/activities/activityTimes";
import type { ApplyCounts, MemberActivity } from "@/net/catalogue";

/** A number, or a text that holds one; anything else is none. */
const figure = (value: unknown): number =>
  typeof value === "number" || (typeof value === "string" && value.trim() !== "")
    ? Number(value)
    : Number.NaN;

/** Whether an activity takes an application now; both its ends count as open. */
export function canApplyActivity(
  activity: Partial<MemberActivity> | undefined,
  /** The member's applications in this period; nobody is logged in without them. */
  counts: ApplyCounts | undefined,
  now: number,
): boolean {
  const allowed = figure(activity?.allowApplyNum);
  const start = activityTime(activity?.activityStartTime);
  const end = activityTime(activity?.activityEndTime);
  if (!Number.isFinite(allowed) || allowed <= 0 || !(now >= start && now <= end)) return false;
  if (!counts) return true;
  const { totalApplyingNum, totalLockNum, totalApplySucNum } = counts;
  const [pending = 0, locked = 0, approved = 0] = [
    totalApplyingNum,
    totalLockNum,
    totalApplySucNum,
  ].map(figure);
  return pending === 0 && locked === 0 && approved >= 0 && approved < allowed;
}

/** Whether an application of the member still waits to be decided. */
export const isWaiting = ({ totalApplyingNum, totalLockNum }: ApplyCounts): boolean =>
  figure(totalApplyingNum) > 0 || figure(totalLockNum) > 0;

const periods: Record<string, string> = { 10: "每天", 20: "每周", 30: "每月", 40: "每年" };

/** The word for the period in which applications are counted. */
export const periodWord = (countTimeUnit: unknown): string => periods[String(countTimeUnit)] ?? "";
