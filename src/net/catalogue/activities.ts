import { text } from "@/common/logic/shape";
import type { DateQuery, Num, PageQuery } from "./common";
import { get, post } from "./operation";

export interface OfferQuery extends PageQuery {
  /** 1 upcoming, 2 running, 3 ended, 4 without end. */
  activityDateType?: Num;
  groupName?: string;
}

export interface Offer {
  activityId: Num;
  title: string;
  titleImg?: string;
  startTime?: string;
  endTime?: string;
  activityDateType?: Num;
}

export interface OfferDetail {
  title: string;
  content?: string;
  contentMobile?: string;
  isEnableContentMobile?: Num;
  [field: string]: unknown;
}

/** The member's applications in the current period. */
export interface ApplyCounts {
  totalApplyingNum?: number;
  totalLockNum?: number;
  totalApplySucNum?: number;
  totalApplyFailNum?: number;
  totalApplyNum?: number;
}

export interface ApplySum {
  cycleApplyStsSum?: ApplyCounts;
}

export interface MemberActivityQuery extends PageQuery {
  ingCanCompletedType?: "can" | "ing" | "completed" | null;
  groupName?: string;
}

export interface MemberActivity {
  activityId: Num;
  title: string;
  titleImgH5?: string;
  titleImg?: string;
  groupImg?: string;
  allowApplyNum?: Num;
  /** 10 day, 20 week, 30 month, 40 year. */
  countTimeUnit?: Num;
  activityStartTime?: string;
  activityEndTime?: string;
  memActivityApplyStsSumVo?: ApplySum;
}

export interface MemberActivityDetail extends MemberActivity {
  contentH5?: string;
  content?: string;
}

export interface ApplicationQuery extends PageQuery, DateQuery {
  status?: readonly Num[];
  ma?: string;
}

export interface Application {
  activityTitle: string;
  /** 10 and 12 in progress, 30 approved, 20 rejected. */
  status: Num;
  activityGroupName?: string;
  approvalGiveMoney?: Num;
  applyContent?: string;
  applyTime?: string;
  approvalContent?: string;
  approvalTime?: string;
}

export interface PrizeWheel {
  id: Num;
  name: string;
  imageUrlH5?: string;
  imageUrl?: string;
  rulesH5?: string;
  rules?: string;
  backgroundImageH5?: string;
  startTime?: string;
  endTime?: string;
}

export interface PrizeRecordQuery extends PageQuery {
  activityId?: Num;
  startTime?: Num;
  endTime?: Num;
  isRewardSent?: Num;
}

export interface PrizeRecord {
  isDraw?: Num | boolean;
  activityName: string;
  prizeName?: string;
  /** As text, or as milliseconds like the bounds of the query; so are the other two. */
  winningTime?: Num;
  isRewardSent?: Num;
  rewardSentTime?: Num;
  expiryTime?: Num;
}

export interface SignIn {
  signLogId: Num;
  signDate: string;
  signAmount: Num;
}

export interface SignInStatistics {
  signCountContinuous?: Num;
  signCountOfThisMonth?: Num;
  totalSignCount?: Num;
  totalAward?: Num;
}

export interface IntegralExchangeType {
  /** Spelt so by the platform; sent back as `integralExchangeId`. */
  integralExcahngeId: Num;
  name: string;
  /** Points, ":" and cash. */
  exchangeRatio: string;
  exchangeMin?: Num;
  exchangeMax?: Num;
  damaMultiple?: Num;
}

export interface IntegralRecordQuery extends PageQuery, DateQuery {
  changeType?: string;
}

export interface IntegralRecord {
  changeType: Num;
  changeAmount: Num;
  balanceAfter: Num;
  changeTime: string;
  remarks?: string;
}

export interface IntegralBalance {
  integralValue?: Num;
  [field: string]: unknown;
}

export interface RedBagInfo {
  beginTime: string;
  endTime: string;
  activityName: string;
  activityDesc?: string;
}

export interface RedBagRecord {
  memberAccount: string;
  amount: Num;
  creationTime: string;
}

export const ApiadminactivityGetAllGroupName = get.list(
  "adminactivity/getAllGroupName",
  "plain",
  text,
);
export const ApigetById = post<OfferDetail, { activityId: Num }>("adminactivity/getById", {
  named: "activityId",
});
export const ApigetActivityList = post.page<Offer, OfferQuery>("adminactivity/getByPage");
export const ApiGetAllGroupName = get.list("memberactivity/getAllGroupName", "plain", text);
export const ApiActiveCentergetById = get<MemberActivityDetail, { activityId: Num }>(
  "memberactivity/getById",
  { named: "activityId" },
);
export const ApiGetIngCanCompletedNum = get<
  { can?: number; ing?: number; completed?: number },
  { activityId?: Num; groupName?: string }
>("memberactivity/getIngCanCompletedNum");
export const ApiActiveCenterList = post.page<MemberActivity, MemberActivityQuery>(
  "memberactivity/queryPage",
);
export const ApiActiveCenterApply = post<unknown, { activityId: Num; applyContent: string }>(
  "memberactivityapply/apply",
);
export const ApiActiveCenterGetStsSum = get<ApplySum, { activityId: Num; ma?: string }>(
  "memberactivityapply/getApplyStsSum",
);
export const ApiActiveCenterApplyList = post.page<Application, ApplicationQuery>(
  "memberactivityapply/queryPage",
);
export const ApiprizeWheelDrawPrize = post<
  { prizeId?: Num; isDraw?: Num | boolean },
  { activityId: Num }
>("activityInfo/drawPrize");
const prizeWheelInfo = get<{ prizes?: string }, { activityId: Num }>("activityInfo/info/", {
  pathId: ["activityId"],
});
/** Takes the activity's identifier itself. `prizes` is JSON text. */
export const ApiprizeWheelInfo = (activityId: Num) => prizeWheelInfo({ activityId });
export const ApiprizeWheelList = get.list<PrizeWheel>("activityInfo/list");
export const ApiprizeWheelGetQuotaCount = get<Num, { activityId?: Num; id?: Num }>(
  "activityQuota/getQuotaCount/",
  { pathId: ["activityId", "id"] },
);
export const ApiprizeWheelGetRecordList = post.page<PrizeRecord, PrizeRecordQuery>(
  "activityWinningRecord/list",
);
export const Apiexchange = post<string, { integralExchangeId: Num; pointAmout: Num }>(
  "signIn/exchange",
);
export const ApigetIntegralBalance = post<IntegralBalance>("signIn/getIntegralBalance");
export const ApigetIntegralChangeType = post<Record<string, string>>(
  "signIn/getIntegralChangeType",
);
export const ApigetMemberIntegralExchangeRecord = post.page<IntegralRecord, IntegralRecordQuery>(
  "signIn/getMemberIntegralExchangeRecord",
);
export const ApigetMemberSignInRecord = post.page<SignIn, PageQuery & DateQuery>(
  "signIn/getMemberSignInRecord",
);
export const ApigetSignInExchangeConfig = post.list<IntegralExchangeType>(
  "signIn/getSignInExchangeConfig",
);
export const ApigetSignInLogcStatisticsData = post<SignInStatistics>(
  "signIn/getSignInLogcStatisticsData",
);
export const ApigetMemberSignIn = post<{ currentIntegral?: Num; gainIntegral?: Num }>(
  "signIn/memberSignIn",
);
export const ApiredBagGetInfo = post<RedBagInfo>("redBag/getInfo");
export const ApigetNewestRedBagRecord = post.page<RedBagRecord, { limit?: number }>(
  "redBag/getNewestRedBagRecord",
);
export const ApigetRedBagCount = post("redBag/getRedBagCount", "plain", text);
export const ApigrabRedBag = post("redBag/grabRedBag", "plain", text);
