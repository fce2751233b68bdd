import { type RouteName, TipRecord } from "./routes";

/**
 * Routes that not everybody may open. The lists differ on purpose: a trial account may bet, and a
 * guest may look at game records.
 */
const loginRequired: ReadonlySet<string> = new Set<RouteName>([
  TipRecord,
  "ForumEdit",
  "ForumLikeList",
  "LotteryPurchase",
  "Wallet",
  "Redbag",
  "Transfer",
  "TransferToMember",
  "LotteryOrderHistory",
  "Recharge",
  "RechargeWithdrawalRecord",
  "BillChangeRecord",
  "PersonalStatement",
  "userManage",
  "openingAccount",
  "ProxyCommission",
  "SafeCenter",
  "BettingPlatform",
  "LotteryCredit",
  "CheckRegister",
  "CheckRegisterIntegral",
  "CheckRegisterIntegralFilter",
  "IntegralExchange",
  "PersonalInfomation",
  "Yeb",
]);

const closedToTrial: ReadonlySet<string> = new Set<RouteName>([
  TipRecord,
  "ForumLikeList",
  "ForumEdit",
  "Wallet",
  "Transfer",
  "TransferToMember",
  "ExpenditureRecord",
  "Recharge",
  "RechargeWithdrawalRecord",
  "BillChangeRecord",
  "PersonalStatement",
  "openingAccount",
  "userManage",
  "ProxyCommission",
  "SafeCenter",
  "PersonalInfomation",
  "CheckRegister",
  "CheckRegisterIntegral",
  "CheckRegisterIntegralFilter",
  "IntegralExchange",
  "Yeb",
]);

const closedToPromotion: ReadonlySet<string> = new Set<RouteName>(["Transfer", "TransferDsf"]);

/** "unknown": somebody is logged in, and the platform hasn't told yet with which kind of account. */
export type Hurdle = "guest" | "trial" | "promotion" | "unknown";

/** What keeps a member from opening a route, if anything does. */
export const hurdle = (routeName: string, member: Record<Hurdle, boolean>): Hurdle | undefined => {
  if (member.guest && loginRequired.has(routeName)) return "guest";
  if (member.trial && closedToTrial.has(routeName)) return "trial";
  if (member.promotion && closedToPromotion.has(routeName)) return "promotion";
  if (member.unknown && (closedToTrial.has(routeName) || closedToPromotion.has(routeName))) {
    return "unknown";
  }
  return undefined;
};

/** What members hear whose kind of account may not do something. */
export const refusals = { trial: "试玩账号无此权限", promotion: "推广账号无此权限" };
