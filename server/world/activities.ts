/*
 * Holds the operator's offers and the member activities, and keeps the applications that members
 * make for an activity. Both tables count their days from today, so what runs, has ended or is
 * still to come stays the same however late the server starts. An application begins as waiting in
 * `apply`, is settled by `decide`, which also books the gift, and is read back by `recordsOf`.
 * What a member may still apply for is not stored: it is worked out from the applications at each
 * request.
 */
import type { Application, ApplyCounts, MemberActivityDetail, OfferDetail } from "@/net/catalogue";
import { Refusal } from "../call";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { yuan } from "./money";
import { DAY, wallClock, ZONE } from "./periods";
import type { World } from "./world";

/** Midnight so many days from now, by the platform's wall clock. */
const midnight = (now: number, days: number): string =>
  wallClock(Math.floor((now + ZONE) / DAY + days) * DAY - ZONE);

/** An uploaded picture as the platform keeps it: address, file type, kind of storage. */
export const uploaded = (origin: string, name: string): string =>
  `${origin}/activity/${name}.png@,@image/png@,@minio`;

/**
 * The lines go in as HTML, so callers may put tags into them. The table of stakes and gifts is the
 * same for all texts.
 */
const rules = (origin: string, picture: string, lines: readonly string[]): string =>
  `<p style="margin:0"><img src="${origin}/activity/${picture}.png" style="width:100%"></p>
<div style="padding:12px 14px;line-height:1.7">${lines.map((line) => `<p>${line}</p>`).join("")}
<table style="width:100%"><tr class="firstRow"><th>当日有效投注</th><th>彩金</th></tr>
<tr><td>1000元以上</td><td>8元</td></tr><tr><td>10000元以上</td><td>88元</td></tr>
<tr><td>50000元以上</td><td>388元</td></tr></table></div>`;

interface Written {
  title: string;
  picture: string;
  groupName: string;
  /** Days from today to the first day and to the one after the last; without an end it is for good. */
  from: number;
  to?: number;
}

const offerGroups = ["彩票优惠", "01@电子优惠", "会员福利"];

/**
 * The id is the place in this list plus 101, so an entry put in the middle would shift the ids and
 * picture names after it.
 */
const offersWritten: Written[] = [
  { title: "每日首充加赠", picture: "deposit", groupName: "会员福利", from: -30 },
  { title: "彩票晋级礼金", picture: "lottery", groupName: "彩票优惠", from: -10, to: 20 },
  { title: "电子游艺周末狂欢", picture: "elegame", groupName: "01@电子优惠", from: -2, to: 5 },
  { title: "邀请好友得彩金", picture: "friends", groupName: "会员福利", from: -60 },
  { title: "新年开门红", picture: "newyear", groupName: "会员福利", from: 3, to: 12 },
  { title: "六合彩特码加奖", picture: "lottery", groupName: "彩票优惠", from: -5, to: 9 },
  { title: "冬至送汤圆", picture: "winter", groupName: "会员福利", from: -12, to: -7 },
  { title: "捕鱼达人积分赛", picture: "fish", groupName: "01@电子优惠", from: -4, to: 10 },
  { title: "生日礼金", picture: "birthday", groupName: "会员福利", from: -200 },
  { title: "快三全天返水", picture: "lottery", groupName: "彩票优惠", from: -80 },
  { title: "棋牌对局有礼", picture: "chess", groupName: "01@电子优惠", from: 6, to: 20 },
  { title: "双十二感恩回馈", picture: "winter", groupName: "会员福利", from: -20, to: -15 },
  { title: "提款免手续费", picture: "deposit", groupName: "会员福利", from: -90 },
];

/** The operator's offers, for everybody to read. */
export const offers = (now: number, origin: string) =>
  offersWritten.map(({ title, picture, groupName, from, to }, place) => ({
    activityId: 101 + place,
    title,
    groupName,
    titleImg: uploaded(origin, `${picture}-${101 + place}`),
    startTime: midnight(now, from),
    endTime: to === undefined ? "" : midnight(now, to),
    /** 1 upcoming, 2 running, 3 ended, 4 without end. */
    activityDateType: to === undefined ? 4 : from > 0 ? 1 : to > 0 ? 2 : 3,
  }));

export function offerDetail(origin: string, id: unknown): OfferDetail {
  // Id 101 gives place 0. Text that is no number gives NaN, which finds no entry and ends in the
  // same refusal as an unknown id.
  const place = Number(id) - 101;
  const offer = offersWritten[place];
  if (!offer) throw new Refusal(60404, "活动不存在");
  const content = rules(origin, `${offer.picture}-${Number(id)}`, [
    `<strong>${offer.title}</strong>`,
    "活动期间，会员达到条件即可领取彩金，彩金一倍流水即可提款。",
    '同一会员每天限领一次，<a href="/activityroom">到活动中心申请</a>。',
  ]);
  return { title: offer.title, content, contentMobile: "", isEnableContentMobile: 0 };
}

const activityGroups = ["彩票", "游戏@2", "新人"];

interface Offered extends Written {
  groupImg: string;
  /**
   * How many approved applications fit into one time unit; with 0 nobody can apply, as for the
   * plain announcement below.
   */
  allowApplyNum: number;
  /** 10 day, 20 week, 30 month, 40 year. */
  countTimeUnit: 10 | 20 | 30 | 40;
  /**
   * In yuan; it is multiplied by 100 where money is booked in cents.
   */
  gift: number;
}

/**
 * Ids are the place plus 201. The earlier applications in the constructor name 201 and 203, so
 * they depend on this order.
 */
const activitiesWritten: Offered[] = [
  {
    ...{ title: "彩票每日达标彩金", picture: "lottery", groupName: "彩票", groupImg: "lottery" },
    ...{ from: -20, to: 40, allowApplyNum: 1, countTimeUnit: 10, gift: 88 },
  },
  {
    ...{ title: "电子游艺周周奖", picture: "elegame", groupName: "游戏", groupImg: "game" },
    ...{ from: -40, to: 1500, allowApplyNum: 2, countTimeUnit: 20, gift: 128 },
  },
  {
    ...{ title: "新会员首充礼", picture: "deposit", groupName: "新人", groupImg: "new" },
    ...{ from: -300, to: 1500, allowApplyNum: 1, countTimeUnit: 40, gift: 58 },
  },
  {
    ...{ title: "客服微信公告", picture: "friends", groupName: "新人", groupImg: "new" },
    ...{ from: -3, to: 60, allowApplyNum: 0, countTimeUnit: 10, gift: 0 },
  },
  {
    ...{ title: "元宵灯谜", picture: "newyear", groupName: "彩票", groupImg: "lottery" },
    ...{ from: 5, to: 15, allowApplyNum: 3, countTimeUnit: 30, gift: 18 },
  },
  {
    ...{ title: "冬至福袋", picture: "winter", groupName: "彩票", groupImg: "lottery" },
    ...{ from: -12, to: -7, allowApplyNum: 1, countTimeUnit: 10, gift: 18 },
  },
];

/**
 * Fixed lengths that reach back from now, not calendar units: a month is 30 days and a year 365.
 */
const unitLengths = { 10: DAY, 20: 7 * DAY, 30: 30 * DAY, 40: 365 * DAY };

interface Applied {
  member: Member;
  activityId: number;
  content: string;
  /**
   * In milliseconds, from the world's clock; the limits per time unit and the order of the records
   * rest on it.
   */
  at: number;
  /** 10 waits, 20 refused, 30 approved. */
  status: 10 | 20 | 30;
  decidedAt?: number;
}

/** Member activities and who has applied for them. */
export class Activities {
  /**
   * Applications of all members, in the order they were made. Entries stay here after the decision
   * and just change their status.
   */
  private readonly applied: Applied[] = [];

  /**
   * Gives the demo account a history to look at. Where that account doesn't exist, the list starts
   * empty.
   */
  constructor(private readonly world: World) {
    const member = world.members.find("demo88");
    if (!member) return;
    // Writes an application that was already decided, one hour after it was made. It goes straight
    // into the list, so no gift is booked for it.
    const before = (activityId: number, days: number, status: 20 | 30) => {
      const at = world.now() - days * DAY;
      const content = "申请彩金";
      this.applied.push({ member, activityId, content, status, at, decidedAt: at + 3600_000 });
    };
    // A hundred days ago is within the year that 203 counts, and one approval is allowed, so this
    // activity shows as completed.
    before(203, 100, 30);
    // A refusal doesn't use up the allowance, so 201 remains open to the same member.
    before(201, 1, 20);
  }

  readonly groups = { offers: offerGroups, activities: activityGroups };

  /**
   * Counts what the member applied for within the activity's time unit. Members are compared as
   * objects; for a guest nothing matches and all counts are 0. An unknown id falls back to a day
   * and also gives zeros.
   */
  private countsOf(member: Member | undefined, activityId: number): ApplyCounts {
    const unit = activitiesWritten[activityId - 201]?.countTimeUnit ?? 10;
    // With unit 20 this is exactly seven days ago, whatever the weekday; an application drops out
    // once it is older than that.
    const begun = this.world.now() - unitLengths[unit];
    const own = this.applied.filter(
      (one) => one.member === member && one.activityId === activityId && one.at >= begun,
    );
    const count = (status: number) => own.filter((one) => one.status === status).length;
    return {
      totalApplyingNum: count(10),
      totalLockNum: 0,
      totalApplySucNum: count(30),
      totalApplyFailNum: count(20),
      totalApplyNum: own.length,
    };
  }

  /** "can", "ing" or "completed", as the filters of the activity centre count them. */
  private stateOf(member: Member | undefined, activityId: number): string | undefined {
    const { totalApplyingNum = 0, totalApplySucNum = 0 } = this.countsOf(member, activityId);
    const { allowApplyNum = 0, from = 0, to = 0 } = activitiesWritten[activityId - 201] ?? {};
    // Comes first, so that a waiting application counts as "ing" even when another has already
    // been approved.
    if (totalApplyingNum > 0) return "ing";
    if (allowApplyNum > 0 && totalApplySucNum >= allowApplyNum) return "completed";
    // The first day must have come and the end must lie ahead. With from 5 and to 15 the activity
    // is still to come, with −12 and −7 it is over; both give undefined and match none of the
    // filters.
    return allowApplyNum > 0 && from <= 0 && to > 0 ? "can" : undefined;
  }

  /**
   * An empty `groupName` or a missing `state` filters nothing. The gift is taken out of each
   * entry, so that its amount isn't sent to the app.
   */
  list(member: Member | undefined, origin: string, groupName = "", state?: unknown) {
    const now = this.world.now();
    return activitiesWritten
      .map(({ picture, from, to = 0, gift: _gift, ...activity }, place) => ({
        ...activity,
        activityId: 201 + place,
        titleImgH5: uploaded(origin, `${picture}-${201 + place}`),
        titleImg: "",
        activityStartTime: midnight(now, from),
        activityEndTime: midnight(now, to),
        memActivityApplyStsSumVo: { cycleApplyStsSum: this.countsOf(member, 201 + place) },
      }))
      .filter(
        ({ groupName: group, activityId }) =>
          (!groupName || group === groupName) &&
          (!state || this.stateOf(member, activityId) === state),
      );
  }

  counts(member: Member, groupName: string) {
    // Uses the same filter as the list itself, so the numbers always fit what the member sees. The
    // origin is left empty because just the length counts.
    const count = (state: string) => this.list(member, "", groupName, state).length;
    return { can: count("can"), ing: count("ing"), completed: count("completed") };
  }

  detail(origin: string, id: unknown): MemberActivityDetail {
    // Asks as a guest, so the counts in a detail are 0; a member's own come from `sumOf`.
    const activity = this.list(undefined, origin).find((one) => one.activityId === Number(id));
    if (!activity) throw new Refusal(60404, "活动不存在");
    // Read from the table again, because the list gives out the finished address and not the
    // picture's name.
    const picture = activitiesWritten[activity.activityId - 201]?.picture ?? "";
    const contentH5 = rules(origin, `${picture}-${activity.activityId}`, [
      `<strong>${activity.title}</strong>`,
      "达到条件后点击“立即申请”，写明申请内容，客服会在两小时内审批。",
    ]);
    return { ...activity, contentH5, content: "" };
  }

  sumOf(member: Member, id: unknown) {
    return { cycleApplyStsSum: this.countsOf(member, Number(id)) };
  }

  apply(member: Member, id: unknown, content: string): void {
    const activityId = Number(id);
    // Checked before the state, which is undefined for an unknown id too and would lead to the
    // wrong refusal.
    if (!activitiesWritten[activityId - 201]) throw new Refusal(60404, "活动不存在");
    const state = this.stateOf(member, activityId);
    if (state === "ing") throw new Refusal(60402, "您有申请正在审批，请勿重复申请");
    // Covers both a used-up allowance and an activity that isn't open now.
    if (state !== "can") throw new Refusal(60403, "暂时不能申请该活动");
    // No money moves yet; that waits for the approval.
    this.applied.push({ member, activityId, content, at: this.world.now(), status: 10 });
  }

  /** The staff decides everything that waits. */
  decide(approves: boolean): void {
    // Takes just what waits, so running this again neither changes a decision nor pays a gift
    // twice.
    for (const one of this.applied.filter(({ status }) => status === 10)) {
      one.status = approves ? 30 : 20;
      one.decidedAt = this.world.now();
      const gift = activitiesWritten[one.activityId - 201]?.gift ?? 0;
      // A gift of 88 yuan is booked as 8800 cents. A refused application leaves the ledger alone.
      if (approves) this.world.part(Ledger).move(one.member, "gift", gift * 100);
    }
  }

  /** A member's applications, newest first. */
  recordsOf(member: Member): (Application & { at: number })[] {
    // `filter` makes a new array, so sorting it leaves the shared list in its own order.
    return this.applied
      .filter((one) => one.member === member)
      .sort((one, other) => other.at - one.at)
      .map(({ activityId, status, content, at, decidedAt }) => {
        const { title = "", groupName, gift = 0 } = activitiesWritten[activityId - 201] ?? {};
        // The answer follows from the status alone; an application that still waits has an empty
        // one.
        const answers = { 10: "", 20: "有效投注未达标", 30: "已派发" };
        return {
          at,
          activityTitle: title,
          activityGroupName: groupName,
          status,
          approvalGiveMoney: status === 30 ? yuan(gift * 100) : 0,
          applyContent: content,
          applyTime: wallClock(at),
          approvalContent: answers[status],
          approvalTime: decidedAt ? wallClock(decidedAt) : "",
        };
      });
  }
}
