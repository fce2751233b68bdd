import { text } from "@/common/logic/shape";
import type { DateQuery, Num, PageQuery } from "./common";
import { get, post, unshaped } from "./operation";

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

export const ApiadminactivityGetAllGroupName = get("adminactivity/getAllGroupName").list(text);
export const ApigetById = post<{ activityId: Num }>("adminactivity/getById", {
  named: "activityId",
}).gives(unshaped<OfferDetail>());
export const ApigetActivityList = post<OfferQuery>("adminactivity/getByPage").page(
  unshaped<Offer>(),
);
export const ApiGetAllGroupName = get("memberactivity/getAllGroupName").list(text);
export const ApiActiveCentergetById = get<{ activityId: Num }>("memberactivity/getById", {
  named: "activityId",
}).gives(unshaped<MemberActivityDetail>());
export const ApiGetIngCanCompletedNum = get<{ activityId?: Num; groupName?: string }>(
  "memberactivity/getIngCanCompletedNum",
).gives(unshaped<{ can?: number; ing?: number; completed?: number }>());
export const ApiActiveCenterList = post<MemberActivityQuery>("memberactivity/queryPage").page(
  unshaped<MemberActivity>(),
);
export const ApiActiveCenterApply = post<{ activityId: Num; applyContent: string }>(
  "memberactivityapply/apply",
);
export const ApiActiveCenterGetStsSum = get<{ activityId: Num; ma?: string }>(
  "memberactivityapply/getApplyStsSum",
).gives(unshaped<ApplySum>());
export const ApiActiveCenterApplyList = post<ApplicationQuery>(
  "memberactivityapply/queryPage",
).page(unshaped<Application>());
export const ApiprizeWheelDrawPrize = post<{ activityId: Num }>("activityInfo/drawPrize").gives(
  unshaped<{ prizeId?: Num; isDraw?: Num | boolean }>(),
);
const prizeWheelInfo = get<{ activityId: Num }>("activityInfo/info/", {
  pathId: ["activityId"],
}).gives(unshaped<{ prizes?: string }>());
/** Takes the activity's identifier itself. `prizes` is JSON text. */
export const ApiprizeWheelInfo = (activityId: Num) => prizeWheelInfo({ activityId });
export const ApiprizeWheelList = get("activityInfo/list").list(unshaped<PrizeWheel>());
export const ApiprizeWheelGetQuotaCount = get<{ activityId?: Num; id?: Num }>(
  "activityQuota/getQuotaCount/",
  { pathId: ["activityId", "id"] },
).gives(unshaped<Num>());
export const ApiprizeWheelGetRecordList = post<PrizeRecordQuery>("activityWinningRecord/list").page(
  unshaped<PrizeRecord>(),
);
export const Apiexchange = post<{ integralExchangeId: Num; pointAmout: Num }>(
  "signIn/exchange",
).gives(unshaped<string>());
export const ApigetIntegralBalance = post("signIn/getIntegralBalance").gives(
  unshaped<IntegralBalance>(),
);
export const ApigetIntegralChangeType = post("signIn/getIntegralChangeType").gives(
  unshaped<Record<string, string>>(),
);
export const ApigetMemberIntegralExchangeRecord = post<IntegralRecordQuery>(
  "signIn/getMemberIntegralExchangeRecord",
).page(unshaped<IntegralRecord>());
export const ApigetMemberSignInRecord = post<PageQuery & DateQuery>(
  "signIn/getMemberSignInRecord",
).page(unshaped<SignIn>());
export const ApigetSignInExchangeConfig = post("signIn/getSignInExchangeConfig").list(
  unshaped<IntegralExchangeType>(),
);
export const ApigetSignInLogcStatisticsData = post("signIn/getSignInLogcStatisticsData").gives(
  unshaped<SignInStatistics>(),
);
export const ApigetMemberSignIn = post("signIn/memberSignIn").gives(
  unshaped<{ currentIntegral?: Num; gainIntegral?: Num }>(),
);
export const ApiredBagGetInfo = post("redBag/getInfo").gives(unshaped<RedBagInfo>());
export const ApigetNewestRedBagRecord = post<{ limit?: number }>(
  "redBag/getNewestRedBagRecord",
).page(unshaped<RedBagRecord>());
export const ApigetRedBagCount = post("redBag/getRedBagCount").gives(text);
export const ApigrabRedBag = post("redBag/grabRedBag").gives(text);
