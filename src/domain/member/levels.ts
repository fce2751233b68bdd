import { accDiv, Subtr } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import { amountNumber } from "@/common/logic/money";
import type { MemberLevel, UserInfo } from "@/net/catalogue";

type Levels = readonly MemberLevel[];
type Member = Pick<UserInfo, "memberLevelId" | "memberLevelName" | "totalRechargeAmount">;

/**
 * What a member's level is called: as the list says, or as the member's own record does, as long as
 * the list has such a level. A level that the list doesn't know counts as the first one.
 */
export function levelName(
  levels: Levels,
  { memberLevelId, memberLevelName = "" }: Member,
  said: "byList" | "byMember" = "byList",
): string {
  const listed = levels.find(({ levelId }) => same(levelId, memberLevelId));
  const first = levels[0]?.levelName ?? "";
  if (said === "byMember") {
    const isListed = listed ?? levels.find((level) => level.levelName === memberLevelName);
    return isListed ? memberLevelName : first;
  }
  if (memberLevelId == null || levels.length === 0) return memberLevelName;
  return listed?.levelName ?? first;
}

/** What stands for a level that the list lacks: the first one's name, the member's own, or none. */
export type Unlisted = "first" | "own" | "unnamed" | "nothing";

/** The name on a member's badge. Without one, even an empty one, there is no badge. */
export function badgeName(
  levels: Levels,
  member: Member,
  unlisted: Unlisted = "first",
): string | undefined {
  const isKnown = levels.length > 0 && member.memberLevelId != null;
  const isListed = levels.some(({ levelId }) => same(levelId, member.memberLevelId));
  if (!isKnown || isListed || unlisted === "first") return levelName(levels, member) || undefined;
  return { own: member.memberLevelName || undefined, unnamed: "", nothing: undefined }[unlisted];
}

export interface Standing {
  current?: MemberLevel;
  /** The next level to reach; none at the top. */
  target?: MemberLevel;
  /** What is still to be recharged for it. */
  missing?: string;
  /** How much of the way is done, 0 to 100. */
  percent: number;
}

const amountOf = (level: MemberLevel | undefined): number =>
  amountNumber(level?.levelRechargeAmount);

/** Where a member stands in the levels, which are listed from the lowest to the highest. */
export function standing(levels: Levels, { memberLevelId, totalRechargeAmount }: Member): Standing {
  if (levels.length === 0 || memberLevelId == null || totalRechargeAmount == null) {
    return { percent: 0 };
  }
  const total = Number(totalRechargeAmount);
  const place = Math.max(
    0,
    levels.findIndex(({ levelId }) => same(levelId, memberLevelId)),
  );
  const current = levels[place];
  if (place === levels.length - 1 || total >= amountOf(levels.at(-1))) {
    return { current, percent: 100 };
  }
  // The operator may have raised a member early, or not yet raised one who has recharged enough.
  const isEarly = total < amountOf(levels[0]) || total < amountOf(current);
  const reached = levels.findLastIndex((level) => amountOf(level) <= total);
  const target = levels[(isEarly ? place : reached) + 1];
  if (!target) return { current, percent: 100 };
  const start = isEarly ? 0 : (current?.levelRechargeAmount ?? 0);
  const done = accDiv(Subtr(totalRechargeAmount, start), Subtr(target.levelRechargeAmount, start));
  return {
    current,
    target,
    missing: Subtr(target.levelRechargeAmount, totalRechargeAmount),
    percent: Number.isFinite(done) ? Math.min(100, Math.max(0, done * 100)) : 100,
  };
}
