import { isPromotion, isTrial } from "@/store/member";
import { TipRecord } from "./routes";

/**
 * Routes that not everybody may open. The lists differ on purpose: a trial account may bet, and a
 * guest may look at game records.
 */
const loginRequired: ReadonlySet<string> = new Set([
  TipRecord,
  "ForumEdit",
  "ForumLikeList",
  "LotteryPurchase",
  "Wallet",
  "Redbag",
  "Transfer",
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

const closedToTrial: ReadonlySet<string> = new Set([
  TipRecord,
  "ForumLikeList",
  "ForumEdit",
  "Wallet",
  "Transfer",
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

const closedToPromotion: ReadonlySet<string> = new Set(["Transfer", "TransferDsf"]);

export type GuardAnswer = "open" | "guest" | "trial" | "promotion";

/** Whether a member may open a route and, if not, what stands in the way. */
export const guardRoute = (
  routeName: string,
  member: { token: string; userInfo: Parameters<typeof isTrial>[0] },
): GuardAnswer => {
  if (!member.token && loginRequired.has(routeName)) return "guest";
  if (isTrial(member.userInfo) && closedToTrial.has(routeName)) return "trial";
  if (isPromotion(member.userInfo) && closedToPromotion.has(routeName)) return "promotion";
  return "open";
};
