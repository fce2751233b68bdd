import { amount, either, record, text } from "@/common/logic/shape";
import type { Params } from "../types";
import type { DateQuery, Num, PageQuery } from "./common";
import { get, post, unshaped } from "./operation";
import type { Page } from "./pages";

export interface LoginParams {
  memberAccount: string;
  password: string;
  verifyCode?: string;
  /** Identifier of the picture captcha. */
  uuid?: string;
  /** Proof of the slider captcha. */
  zhuakuaiValidate?: string;
  /** The caller shows the outcome itself. */
  self?: boolean;
  /** Values that complete the member's identity. */
  [field: string]: unknown;
}

export interface RegisterParams {
  memberAccount?: string;
  password?: string;
  repassword?: string;
  promoteCode?: string;
  verifyCode?: string;
  uuid?: string;
  zhuakuaiValidate?: string;
  /** 1 opens a trial account; nothing else is sent then. */
  isTry?: number;
  /** The operator's further registration columns. */
  [field: string]: unknown;
}

export interface RegisterColumn {
  attributeValue: string;
  attributeName: string;
  sortNum?: Num;
  isMust?: Num;
  isShow?: Num;
  message?: string;
  redTip?: string;
  ruleType?: Num;
  isAllowUpdate?: Num;
}

export interface MemberFields {
  realName?: string;
  nickName?: string;
  mobile?: string;
  email?: string;
  memberQq?: string;
  memberWx?: string;
  contactAddress?: string;
  /** "1" female, "2" male, "3" undisclosed. */
  sex?: Num;
  birthday?: string;
  headIcon?: string;
}

/** The member as the platform describes it. */
export interface UserInfo extends MemberFields, RebateRates {
  memberId?: Num;
  memberAccount?: string;
  /** 1 member, 2 agent, 3 trial account, 4 promotion account. */
  memberType?: Num;
  memberLevelId?: Num;
  memberLevelName?: string;
  balance?: Num;
  totalRechargeAmount?: Num;
  totalProxyRpAmount?: Num;
  /** 0: may not use the chat. */
  isIm?: Num;
  [field: string]: unknown;
}

/** What screens read as texts. The record is whole: what it lacks has been taken out of it. */
const wholeMember = record({
  memberAccount: text,
  memberLevelName: text.or(""),
  realName: text.or(""),
  nickName: text.or(""),
  mobile: text.or(""),
  email: text.or(""),
  memberQq: text.or(""),
  memberWx: text.or(""),
  contactAddress: text.or(""),
  headIcon: text.or(""),
});

export interface MemberLevel {
  levelId: Num;
  levelName: string;
  /** Recharge total from which the level applies. */
  levelRechargeAmount: Num;
  [field: string]: unknown;
}

const memberLevel = record({
  levelId: either(amount, text).needed,
  levelName: text.or(""),
  levelRechargeAmount: amount.or(0),
});

export interface Turnover {
  latestDamaValue?: Num;
  needDamaValue?: Num;
}

export interface ReportParams extends DateQuery {
  lowerMemberId?: Num;
}

/** Figures of one kind of game; the "Team" fields stand in team reports only. */
export interface GameReport {
  betAmount?: Num;
  betAmountTeam?: Num;
  betValid?: Num;
  betValidTeam?: Num;
  rewardAmount?: Num;
  rewardAmountTeam?: Num;
  betRpAmount?: Num;
  betRpAmountTeam?: Num;
  proxyRpAmount?: Num;
  proxyRpAmountTeam?: Num;
  gainAmount?: Num;
  gainAmountTeam?: Num;
}

/** One `GameReport` for each kind of game, under "sts" and the kind's name. */
export interface MemberReport {
  stsLottery?: GameReport;
  stsRealman?: GameReport;
  stsChess?: GameReport;
  stsElegame?: GameReport;
  stsSports?: GameReport;
  teamBalance?: Num;
  teamRecharge?: Num;
  teamWithdrawal?: Num;
  teamAmount?: Num;
  newAddAmount?: Num;
  onlineAmount?: Num;
  threeDayNotLoginAmount?: Num;
  betPersonCountTeam?: Num;
  betAmountTeam?: Num;
  betGainAmount?: Num;
  [field: string]: unknown;
}

export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

/** Rates by kind of game, in percent. */
export interface RebateRates {
  returnPointRate?: Num;
  realmanProxyRpRate?: Num;
  chessProxyRpRate?: Num;
  elegameProxyRpRate?: Num;
  sportsProxyRpRate?: Num;
}

/** Rates by kind of game, each a table indexed by strategy type. */
export type ProxyRpTables = Partial<
  Record<"lottery" | "chess" | "eleGame" | "realMan" | "sports", Num[]>
>;

/** An agent's rebate strategy, and that of the agent's superior. */
export interface ProxyStrategy {
  proxyStrategyRpConf?: ProxyRpTables;
  upProxyStrategyRpConf?: ProxyRpTables;
  [field: string]: unknown;
}

export interface RebateStep {
  rp: Num;
  bonus: Num;
}

export interface OpenAccountParams extends RebateRates {
  memberAccount: string;
  memberType: Num;
  [field: string]: unknown;
}

export interface PromoteLinkParams extends RebateRates {
  memberType: Num;
}

export interface PromoteLink extends Omit<RebateRates, "returnPointRate"> {
  promoteLinkId: Num;
  promoteCode: string;
  memberType: Num;
  isEnable: Num;
  registerNum?: Num;
  promoteUrl?: string;
  lotteryRpRate?: Num;
}

export interface LowerMemberQuery extends PageQuery {
  /** 1 direct sub-accounts, 2 all levels. */
  isDirectly?: Num;
  ma?: string;
  minBalance?: string;
  maxBalance?: string;
  minRechargeAmount?: string;
  maxRechargeAmount?: string;
  orderBy?: string;
  sort?: string;
  /** Milliseconds, or the empty text. */
  startLoginDate?: Num;
  endLoginDate?: Num;
}

export interface LowerMember extends RebateRates {
  memberId: Num;
  memberAccount: string;
  memberType: Num;
  balance?: Num;
  isEnable?: Num;
  realName?: string;
  memberLevelName?: string;
  registerTime?: string;
  lastLoginTime?: string;
  proxyRpConfVo?: ProxyStrategy;
  [field: string]: unknown;
}

export interface LowerMemberChange extends RebateRates {
  memberId: Num;
  memberType?: Num;
}

export interface CommissionSum {
  betAmount?: Num;
  returnPointAmount?: Num;
}

export interface CommissionRecord {
  lowerMemberAccount: string;
  betAmount?: Num;
  returnPointAmount?: Num;
  status?: Num;
  creationTime: string;
}

export interface CommissionPage extends Page<CommissionRecord> {
  sum?: CommissionSum;
}

export const ApiCaptchaBase64 = post<{ uuid: string }>("memberuser/captchaBase64", {
  named: "uuid",
}).gives(unshaped<string>());
export const ApichangePassword = post<PasswordChange>("memberuser/changePassword");
export const ApimemberuserCheckCode = get<{ memberAccount: string }>("memberuser/checkCode").gives(
  unshaped<Num>(),
);
export const ApigetMyAccountInfo = post("memberuser/current").gives(unshaped<UserInfo>());
export const ApigetDsfProxyRpRecord = post<PageQuery & DateQuery>(
  "memberuser/getDsfProxyRpRecord",
).gives(unshaped<CommissionPage>());
export const ApiUserInfo = post("memberuser/getInfo").gives(wholeMember);
export const ApigetMyInfo = post("memberuser/getInfo").gives(unshaped<UserInfo>());
export const APIgetLevelList = post("memberuser/getLevelList").list(memberLevel);
export const ApigetMemberDama = post("memberuser/getMemberDama").gives(unshaped<Turnover>());
export const ApiMemberPermission2 = post("memberuser/getMemberPermission2").gives(
  unshaped<UserInfo>(),
);
export const ApigetMyReport = post<ReportParams>("memberuser/getPersonOverview").gives(
  unshaped<MemberReport>(),
);
export const ApiProxyRp = get("memberuser/getProxyRp").gives(unshaped<ProxyStrategy>());
export const ApigetProxyRpRecord = post<PageQuery & DateQuery>("memberuser/getProxyRpRecord").gives(
  unshaped<CommissionPage>(),
);
export const ApigetSumProxyRp = post("memberuser/getSumProxyRp").gives(unshaped<Params>());
export const ApigetSumProxyRpBet = post("memberuser/getSumProxyRpBet").gives(
  unshaped<CommissionSum>(),
);
export const ApigetTeamAmountBalance = post("memberuser/getTeamAmountBalance", "queryEcho");
export const ApigetMyTeamReport = post<ReportParams>("memberuser/getTeamOverview").gives(
  unshaped<MemberReport>(),
);
export const ApiHasPw = post("memberuser/isSetTradePw").gives(unshaped<{ isSetTradePw?: Num }>());
export const ApiIsHasPw = post("memberuser/isSetTradePw").gives(unshaped<{ isSetTradePw?: Num }>());
export const ApigetMylistLower = post("memberuser/listLower");
export const ApigetListRpBonus = post("memberuser/listRpBonus").list(unshaped<RebateStep>());
const login = post<LoginParams>("memberuser/login");
const quietLogin = post<LoginParams>("memberuser/login", "quiet");
/** A login form asks with `self` to show the outcome itself. */
export const ApiLogin = (params: LoginParams) =>
  params.self === true ? quietLogin(params) : login(params);
export const ApiLogout = post("memberuser/logout");
export const ApiopenAccount = post<OpenAccountParams>("memberuser/openAccount");
export const ApipromoteLinkDel = post<{ promoteLinkId: Num }>(
  "memberuser/promoteLinkDel",
  "queryEcho",
);
export const ApigenPromoteLink = post<PromoteLinkParams>("memberuser/promoteLinkGen");
export const ApigetPromoteLinkList = post("memberuser/promoteLinkList").list(
  unshaped<PromoteLink>(),
);
export const ApiupdatePromoteLink = post<{ promoteLinkId: Num; isEnable: Num }>(
  "memberuser/promoteLinkUpdate",
);
export const APIqueryPageLower = post<LowerMemberQuery>("memberuser/queryPageLower").page(
  unshaped<LowerMember>(),
);
export const ApiRegister = post<RegisterParams>("memberuser/register");
export const ApiupdateMemberAccount = post<LowerMemberChange>("memberuser/updateMemberAccount");
export const ApiUpdateMyInfo = post<MemberFields>("memberuser/updateMemberInfo");
