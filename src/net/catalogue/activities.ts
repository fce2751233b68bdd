/*
 * Declares the operations around promotions, the prize wheel, signing in with its points, and red
 * bags. Records describe the replies, the types that callers use are derived from those records,
 * and the query interfaces describe what is sent. The exported operations at the end join a path,
 * a query and a reply shape. To take up a further reply field, add it to its record; the derived
 * type follows.
 */
import {
  amount,
  code,
  json,
  list,
  loose,
  number,
  record,
  Shape,
  table,
  text,
  type Value,
} from "@/common/logic/shape";
import type { DateQuery, Num, PageQuery } from "./common";
import { get, post } from "./operation";
import { shown, shownAmount } from "./pages";

export interface OfferQuery extends PageQuery {
  /** 1 upcoming, 2 running, 3 ended, 4 without end. */
  activityDateType?: Num;
  groupName?: string;
}

/**
 * The identifier is the one needed field, as the detail is asked for by it; a title that doesn't
 * come becomes an empty text.
 */
const offer = record({
  activityId: code.needed,
  title: text.or(""),
  titleImg: text,
  startTime: text,
  endTime: text,
  activityDateType: code,
  /** Whether it takes applications, and whether its page opens with the form for one. */
  isMay: loose,
  showDilog: loose,
  allowApplyNum: amount,
  countTimeUnit: code,
});
/**
 * Derived from the record, so the type can't drift from what is read out of the reply.
 */
export type Offer = Value<typeof offer>;

/**
 * Optional as a whole: callers have to handle a reply without a detail.
 */
const offerDetail = record({
  title: text,
  content: text,
  contentMobile: text,
  isEnableContentMobile: loose,
}).optional;
export type OfferDetail = Value<typeof offerDetail>;

/** The member's applications in the current period. */
const applyCounts = record({
  totalApplyingNum: number,
  totalLockNum: number,
  totalApplySucNum: number,
  totalApplyFailNum: number,
  totalApplyNum: number,
});
export type ApplyCounts = Value<typeof applyCounts>;

/**
 * Used in two places: inside an entry of the member's activities, and as the whole reply of
 * ApiActiveCenterGetStsSum.
 */
const applySum = record({ cycleApplyStsSum: applyCounts });

export interface MemberActivityQuery extends PageQuery {
  /**
   * The same three words name the counts in the reply of ApiGetIngCanCompletedNum. Null is
   * accepted as well as leaving the field out.
   */
  ingCanCompletedType?: "can" | "ing" | "completed" | null;
  groupName?: string;
}

/**
 * Spread into both the list entry and the detail, so a change here reaches both.
 */
const activityFields = {
  title: text.or(""),
  allowApplyNum: amount,
  /** 10 day, 20 week, 30 month, 40 year. */
  countTimeUnit: code,
  /** As text, or as milliseconds. */
  activityStartTime: code,
  activityEndTime: code,
};

/**
 * The counts of applications may be absent from an entry, unlike its identifier.
 */
const memberActivity = record({
  ...activityFields,
  activityId: code.needed,
  titleImgH5: text,
  titleImg: text,
  groupImg: text,
  memActivityApplyStsSumVo: applySum.optional,
});
export type MemberActivity = Value<typeof memberActivity>;

/**
 * Carries no identifier; a caller that goes on to apply has to keep the one it asked with.
 */
const memberActivityDetail = record({
  ...activityFields,
  contentH5: text,
  content: text,
}).optional;
export type MemberActivityDetail = Value<typeof memberActivityDetail>;

export interface ApplicationQuery extends PageQuery, DateQuery {
  /**
   * A list, because one state can have several codes: applications in progress take both 10 and
   * 12.
   */
  status?: readonly Num[];
  ma?: string;
}

/**
 * An unknown status becomes an empty text, which equals none of the codes below.
 */
const application = record({
  activityTitle: shown,
  /** 10 and 12 in progress, 30 approved, 20 rejected. */
  status: code.or(""),
  activityGroupName: text,
  approvalGiveMoney: code,
  applyContent: text,
  applyTime: text,
  approvalContent: text,
  approvalTime: text,
});
export type Application = Value<typeof application>;

const prizeWheel = record({
  id: code.needed,
  name: text.or(""),
  imageUrlH5: text,
  imageUrl: text,
  rulesH5: text,
  rules: text,
  backgroundImageH5: text,
  startTime: text,
  endTime: text,
});
export type PrizeWheel = Value<typeof prizeWheel>;

/**
 * Shares prizeId with the result of a draw, which has neither name nor picture. Those are found by
 * looking the identifier up among the wheel's prizes.
 */
const wheelPrize = record({ prizeId: code, name: text.or(""), imageUrl: text });
export type WheelPrize = Value<typeof wheelPrize>;

const drawnPrize = record({ prizeId: code, isDraw: loose });

/** The draws left come as a number, or in a record. */
const drawsLeft = new Shape(
  (quota) => number.fit(quota) ?? record({ count: number }).fit(quota)?.count,
  0,
);

/**
 * The time bounds have their own names here, so DateQuery with startDate and endDate doesn't fit.
 */
export interface PrizeRecordQuery extends PageQuery {
  activityId?: Num;
  startTime?: Num;
  endTime?: Num;
  isRewardSent?: Num;
}

const prizeRecord = record({
  isDraw: loose,
  activityName: text,
  prizeName: text,
  /** As text, or as milliseconds like the bounds of the query; so are the other two. */
  winningTime: code,
  isRewardSent: loose,
  rewardSentTime: code,
  expiryTime: code,
});
export type PrizeRecord = Value<typeof prizeRecord>;

/**
 * Day and amount use the shared display shapes from the pages module, as the records of points do.
 */
const signIn = record({ signLogId: code, signDate: shown, signAmount: shownAmount });
export type SignIn = Value<typeof signIn>;

const signInStatistics = record({
  signCountContinuous: amount,
  signCountOfThisMonth: amount,
  totalSignCount: amount,
  totalAward: amount,
});
export type SignInStatistics = Value<typeof signInStatistics>;

/**
 * The bounds and the multiple are read as amounts, while the ratio stays text because it holds two
 * figures.
 */
const exchangeType = record({
  /** Spelt so by the platform; sent back as `integralExchangeId`. */
  integralExcahngeId: code.needed,
  name: text.or(""),
  /** Points, ":" and cash. */
  exchangeRatio: text.or(""),
  exchangeMin: amount,
  exchangeMax: amount,
  damaMultiple: amount,
});
export type IntegralExchangeType = Value<typeof exchangeType>;

export interface IntegralRecordQuery extends PageQuery, DateQuery {
  changeType?: string;
}

const integralRecord = record({
  changeType: code,
  changeAmount: shownAmount,
  balanceAfter: shownAmount,
  changeTime: shown,
  remarks: text,
});
export type IntegralRecord = Value<typeof integralRecord>;

const integralBalance = record({ integralValue: amount });
export type IntegralBalance = Value<typeof integralBalance>;

/**
 * Optional as a whole, so a successful call may still leave the caller without figures to show.
 */
const signedIn = record({ currentIntegral: amount, gainIntegral: amount }).optional;
export type SignedIn = Value<typeof signedIn>;

/**
 * Both times are needed, whereas the name and the description fall back to empty text.
 */
const redBagInfo = record({
  beginTime: text.needed,
  endTime: text.needed,
  activityName: text.or(""),
  activityDesc: text.or(""),
});
export type RedBagInfo = Value<typeof redBagInfo>;

/** The amount is shown as the platform writes it. */
const redBagRecord = record({
  memberAccount: text.needed,
  amount: code.needed,
  creationTime: text.or(""),
});
export type RedBagRecord = Value<typeof redBagRecord>;

export const ApiadminactivityGetAllGroupName = get("adminactivity/getAllGroupName").list(text);
/**
 * Differs from ApiActiveCentergetById in path, method and reply shape, though both take an
 * activityId; the two are not interchangeable.
 */
export const ApigetById = post<{ activityId: Num }>("adminactivity/getById", {
  named: "activityId",
}).gives(offerDetail);
/**
 * The shape given is that of one entry, not of the page around it.
 */
export const ApigetActivityList = post<OfferQuery>("adminactivity/getByPage").page(offer);
export const ApiGetAllGroupName = get("memberactivity/getAllGroupName").list(text);
export const ApiActiveCentergetById = get<{ activityId: Num }>("memberactivity/getById", {
  named: "activityId",
}).gives(memberActivityDetail);
/**
 * Both fields may be left out, so the counts can be asked for without narrowing them.
 */
export const ApiGetIngCanCompletedNum = get<{ activityId?: Num; groupName?: string }>(
  "memberactivity/getIngCanCompletedNum",
).gives(record({ can: number, ing: number, completed: number }));
export const ApiActiveCenterList = post<MemberActivityQuery>("memberactivity/queryPage").page(
  memberActivity,
);
/**
 * Declares no reply shape, so callers learn from it whether the call succeeded and get no typed
 * data.
 */
export const ApiActiveCenterApply = post<{ activityId: Num; applyContent: string }>(
  "memberactivityapply/apply",
);
export const ApiActiveCenterGetStsSum = get<{ activityId: Num; ma?: string }>(
  "memberactivityapply/getApplyStsSum",
).gives(applySum);
export const ApiActiveCenterApplyList = post<ApplicationQuery>(
  "memberactivityapply/queryPage",
).ownPage(application);
/**
 * Sends the activity alone. Which prize came out, and whether there was one, is read from the
 * reply.
 */
export const ApiprizeWheelDrawPrize = post<{ activityId: Num }>("activityInfo/drawPrize").gives(
  drawnPrize,
);
/**
 * The prizes are text within the reply, so they are parsed first and then read as a list. The path
 * ends in a slash because the identifier is appended to it.
 */
const prizeWheelInfo = get<{ activityId: Num }>("activityInfo/info/", {
  pathId: ["activityId"],
}).gives(record({ prizes: json(list(wheelPrize)) }));
/** Takes the activity's identifier itself. `prizes` comes as JSON text. */
export const ApiprizeWheelInfo = (activityId: Num) => prizeWheelInfo({ activityId });
export const ApiprizeWheelList = get("activityInfo/list").list(prizeWheel);
/**
 * Both identifiers go into the path, in the order listed here; swapping them would change the
 * address that is asked.
 */
export const ApiprizeWheelGetQuotaCount = get<{ activityId?: Num; id?: Num }>(
  "activityQuota/getQuotaCount/",
  { pathId: ["activityId", "id"] },
).gives(drawsLeft);
export const ApiprizeWheelGetRecordList = post<PrizeRecordQuery>(
  "activityWinningRecord/list",
).ownPage(prizeRecord);
/**
 * The spelling of `pointAmout` is part of the request, so renaming the field would change what is
 * sent.
 */
export const Apiexchange = post<{ integralExchangeId: Num; pointAmout: Num }>(
  "signIn/exchange",
).gives(text);
export const ApigetIntegralBalance = post("signIn/getIntegralBalance").gives(integralBalance);
/**
 * A table from code to text. It falls back to an empty one, so looking up a changeType gives
 * undefined instead of failing.
 */
export const ApigetIntegralChangeType = post("signIn/getIntegralChangeType").gives(
  table(text).or({}),
);
export const ApigetMemberIntegralExchangeRecord = post<IntegralRecordQuery>(
  "signIn/getMemberIntegralExchangeRecord",
).ownPage(integralRecord);
/**
 * The two queries are joined in place, as this operation adds no field of its own.
 */
export const ApigetMemberSignInRecord = post<PageQuery & DateQuery>(
  "signIn/getMemberSignInRecord",
).ownPage(signIn);
export const ApigetSignInExchangeConfig = post("signIn/getSignInExchangeConfig").list(exchangeType);
export const ApigetSignInLogcStatisticsData = post("signIn/getSignInLogcStatisticsData").gives(
  signInStatistics,
);
export const ApigetMemberSignIn = post("signIn/memberSignIn").gives(signedIn);
export const ApiredBagGetInfo = post("redBag/getInfo").gives(redBagInfo);
/**
 * Takes a limit but no page number, since it serves the newest records only.
 */
export const ApigetNewestRedBagRecord = post<{ limit?: number }>(
  "redBag/getNewestRedBagRecord",
).page(redBagRecord);
/**
 * The count is read as text; convert it before comparing or adding.
 */
export const ApigetRedBagCount = post("redBag/getRedBagCount").gives(text);
/**
 * The result is plain text too, not a record with an amount.
 */
export const ApigrabRedBag = post("redBag/grabRedBag").gives(text);
