import {
  amount,
  code,
  loose,
  name,
  type RecordOf,
  record,
  Shape,
  table,
  text,
  type Value,
} from "@/common/logic/shape";
import type { DateQuery, Num, PageQuery } from "./common";
import { get, post } from "./operation";
import { type Page, shown } from "./pages";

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

/** Rates by kind of game, in percent. */
const rebateRates = {
  returnPointRate: amount,
  realmanProxyRpRate: amount,
  chessProxyRpRate: amount,
  elegameProxyRpRate: amount,
  sportsProxyRpRate: amount,
};
export type RebateRates = RecordOf<typeof rebateRates>;

/** The member as the platform describes it. The record is whole: what it lacks has been taken out. */
const member = record({
  ...rebateRates,
  memberId: code,
  memberAccount: text,
  /** 1 member, 2 agent, 3 trial account, 4 promotion account. */
  memberType: code,
  memberLevelId: code,
  memberLevelName: text.or(""),
  balance: amount,
  totalRechargeAmount: amount,
  totalProxyRpAmount: amount,
  realName: text.or(""),
  nickName: text.or(""),
  mobile: text.or(""),
  email: text.or(""),
  memberQq: text.or(""),
  memberWx: text.or(""),
  contactAddress: text.or(""),
  /** "1" female, "2" male, "3" undisclosed. */
  sex: code,
  birthday: text,
  headIcon: text.or(""),
}).optional;

/** What a member may do. */
const permissions = record({
  /** 0: may not use the chat. */
  isIm: loose,
  isDeposit: loose,
  isWithdrawals: loose,
});

export type UserInfo = Partial<Value<typeof member> & Value<typeof permissions>>;

const memberLevel = record({
  levelId: code.needed,
  levelName: text.or(""),
  /** Recharge total from which the level applies. */
  levelRechargeAmount: code.or(0),
});
export type MemberLevel = Value<typeof memberLevel>;

const turnover = record({ latestDamaValue: amount, needDamaValue: amount });
export type Turnover = Value<typeof turnover>;

export interface ReportParams extends DateQuery {
  lowerMemberId?: Num;
}

/** Figures of one kind of game; the "Team" fields stand in team reports only. */
const gameReport = record({
  betAmount: amount,
  betAmountTeam: amount,
  betValid: amount,
  betValidTeam: amount,
  rewardAmount: amount,
  rewardAmountTeam: amount,
  betRpAmount: amount,
  betRpAmountTeam: amount,
  proxyRpAmount: amount,
  proxyRpAmountTeam: amount,
  gainAmount: amount,
  gainAmountTeam: amount,
}).optional;
export type GameReport = Value<typeof gameReport>;

const memberReport = record({
  stsLottery: gameReport,
  stsRealman: gameReport,
  stsChess: gameReport,
  stsElegame: gameReport,
  stsSports: gameReport,
  teamBalance: amount,
  teamRecharge: amount,
  teamWithdrawal: amount,
  teamAmount: amount,
  newAddAmount: amount,
  onlineAmount: amount,
  threeDayNotLoginAmount: amount,
  betPersonCountTeam: amount,
  betAmountTeam: amount,
  betGainAmount: amount,
});
export type MemberReport = Value<typeof memberReport>;

export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

/** By strategy type. They come as a record, or as a list in the order of the types: none may be left out. */
const ratesByType = table(new Shape((rate) => amount.fit(rate) ?? 0, 0));
const rates = new Shape(
  (sent) => ratesByType.fit(Array.isArray(sent) ? { ...sent } : sent),
  undefined,
);
const rateTables = record({
  lottery: rates,
  chess: rates,
  eleGame: rates,
  realMan: rates,
  sports: rates,
}).optional;
export type ProxyRpTables = Value<typeof rateTables>;

/** An agent's rebate strategy, and that of the agent's superior. */
const proxyStrategy = record({
  proxyStrategyRpConf: rateTables,
  upProxyStrategyRpConf: rateTables,
}).optional;
export type ProxyStrategy = Value<typeof proxyStrategy>;

/** `bonus` is only shown. */
const rebateStep = record({ rp: amount.needed, bonus: code.or("") });
export type RebateStep = Value<typeof rebateStep>;

export interface OpenAccountParams extends RebateRates {
  memberAccount: string;
  memberType: Num;
  [field: string]: unknown;
}

export interface PromoteLinkParams extends RebateRates {
  memberType: Num;
}

const { returnPointRate: _lotteries, ...gameRebateRates } = rebateRates;
const promoteLink = record({
  ...gameRebateRates,
  lotteryRpRate: amount,
  promoteLinkId: code.needed,
  promoteCode: text.or(""),
  memberType: code.or(""),
  isEnable: loose.or(0),
  registerNum: amount,
  promoteUrl: text,
});
export type PromoteLink = Value<typeof promoteLink>;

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

const lowerMember = record({
  ...rebateRates,
  memberId: code.needed,
  memberAccount: text.or(""),
  memberType: code.or(""),
  balance: code,
  isEnable: loose,
  realName: text,
  memberLevelName: text,
  registerTime: text,
  lastLoginTime: text,
  proxyRpConfVo: proxyStrategy,
});
export type LowerMember = Value<typeof lowerMember>;

export interface LowerMemberChange extends RebateRates {
  memberId: Num;
  memberType?: Num;
}

const commissionSum = record({ betAmount: code, returnPointAmount: code });
export type CommissionSum = Value<typeof commissionSum>;

const commissionRecord = record({
  lowerMemberAccount: shown,
  betAmount: code,
  returnPointAmount: code,
  status: code,
  creationTime: shown,
});
export type CommissionRecord = Value<typeof commissionRecord>;
export type CommissionPage = Page<CommissionRecord> & { sum?: CommissionSum };

const tradePassword = record({ isSetTradePw: loose });

export const ApiCaptchaBase64 = post<{ uuid: string }>("memberuser/captchaBase64", {
  named: "uuid",
}).gives(name);
export const ApichangePassword = post<PasswordChange>("memberuser/changePassword");
export const ApimemberuserCheckCode = get<{ memberAccount: string }>("memberuser/checkCode").gives(
  amount,
);
export const ApigetMyAccountInfo = post("memberuser/current").gives(member);
export const ApigetDsfProxyRpRecord = post<PageQuery & DateQuery>(
  "memberuser/getDsfProxyRpRecord",
).ownPage(commissionRecord, { sum: commissionSum });
export const ApiUserInfo = post("memberuser/getInfo").needs(member);
export const ApigetMyInfo = post("memberuser/getInfo").gives(member);
export const APIgetLevelList = post("memberuser/getLevelList").list(memberLevel);
export const ApigetMemberDama = post("memberuser/getMemberDama").gives(turnover);
export const ApiMemberPermission2 = post("memberuser/getMemberPermission2").gives(permissions);
export const ApigetMyReport = post<ReportParams>("memberuser/getPersonOverview").gives(
  memberReport,
);
export const ApiProxyRp = get("memberuser/getProxyRp").gives(proxyStrategy);
export const ApigetProxyRpRecord = post<PageQuery & DateQuery>(
  "memberuser/getProxyRpRecord",
).ownPage(commissionRecord, { sum: commissionSum });
export const ApigetSumProxyRp = post("memberuser/getSumProxyRp").gives(commissionSum);
export const ApigetSumProxyRpBet = post("memberuser/getSumProxyRpBet").gives(commissionSum);
export const ApigetTeamAmountBalance = post("memberuser/getTeamAmountBalance", "queryEcho");
export const ApigetMyTeamReport = post<ReportParams>("memberuser/getTeamOverview").gives(
  memberReport,
);
export const ApiHasPw = post("memberuser/isSetTradePw").gives(tradePassword);
export const ApiIsHasPw = post("memberuser/isSetTradePw").gives(tradePassword);
export const ApigetMylistLower = post("memberuser/listLower");
export const ApigetListRpBonus = post("memberuser/listRpBonus").list(rebateStep);
const login = post<LoginParams>("memberuser/login");
const quietLogin = post<LoginParams>("memberuser/login", "quiet");
/** A login form asks with `self` to show the outcome itself. */
export const ApiLogin = (params: LoginParams) =>
  params.self === true ? quietLogin(params) : login(params);
/** The member is logged out whatever the server says. */
export const ApiLogout = post("memberuser/logout", "quiet");
export const ApiopenAccount = post<OpenAccountParams>("memberuser/openAccount");
export const ApipromoteLinkDel = post<{ promoteLinkId: Num }>(
  "memberuser/promoteLinkDel",
  "queryEcho",
);
export const ApigenPromoteLink = post<PromoteLinkParams>("memberuser/promoteLinkGen");
export const ApigetPromoteLinkList = post("memberuser/promoteLinkList").list(promoteLink);
export const ApiupdatePromoteLink = post<{ promoteLinkId: Num; isEnable: Num }>(
  "memberuser/promoteLinkUpdate",
);
export const APIqueryPageLower = post<LowerMemberQuery>("memberuser/queryPageLower").page(
  lowerMember,
);
export const ApiRegister = post<RegisterParams>("memberuser/register");
export const ApiupdateMemberAccount = post<LowerMemberChange>("memberuser/updateMemberAccount");
export const ApiUpdateMyInfo = post<MemberFields>("memberuser/updateMemberInfo");
