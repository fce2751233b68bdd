import type { Params } from "../types";
import type { Num, PageQuery } from "./common";
import { get, post, unshaped } from "./operation";

export interface SellOrderQuery extends PageQuery {
  /** Codes of the receiving methods; empty for all. */
  accTypes?: readonly Num[];
  minMoney?: string;
  maxMoney?: string;
}

/** What an order says to both sides. */
interface ExchangeOrder {
  /** Both sides name the order by it. */
  wgdId: Num;
  wgdNo: string;
  /** The purchase that stands now. */
  rgdNo?: string;
  /** Codes of the receiving methods, joined by ",". */
  wgdAccTypes: string;
  /** JSON text of the receiving accounts. */
  wgdAccs?: string;
}

/** A member's withdrawal that waits for another member's recharge. */
export interface SellOrder extends ExchangeOrder {
  withdrawalId?: Num;
  wgdMoney: Num;
  /** What others see of the seller's name. */
  wgdMa?: string;
  wgdStatus?: Num;
  wgdTime?: string;
  wgdFee?: Num;
  wgdGiveMoney?: Num;
  isSplit?: Num;
  /** The seller's trades so far, and the minutes that one takes; 0 where there is none. */
  wgdCountSpeed?: { count?: Num; avgCompletedTimeSpend?: Num } | null;
}

export interface BuyOrder extends ExchangeOrder {
  rgdStatus: Num;
  rgdMoney: Num;
  creationTime?: string;
}

/** What the platform grants this member as a seller. */
export interface SellerConfig {
  supportAccTypes?: string;
  minMoney?: Num;
  maxMoney?: Num;
  /** The seller's bonus in percent. */
  giveMoneyScale?: Num;
  memRemarks?: string;
}

export interface VoucherParams {
  wgdId: Num;
  paymentVoucher01?: string;
  paymentVoucher02?: string;
}

export interface ComplaintParams {
  wgdId: Num;
  fankuitousuTitle: string;
  fankuitousuContent: string;
}

export interface OperationLogQuery {
  wgdNo?: string;
  rgdNo?: string;
}

export interface OperationLogEntry {
  operType: Num;
  operInfo?: string;
  operTime: string;
}

export const ApimathWrgdRechargeConfig = get("recharge/mathWrgdRechargeConfig", "timed").gives(
  unshaped<Params | null>(),
);
export const ApirechargeRgdTransfer = post<{ amount: Num; wgdId: Num }>(
  "recharge/rgdTransfer",
  "quiet",
).gives(unshaped<string | string[]>());
export const ApimathWrgdWithdrawConfig = get("withdrawal/mathWrgdWithdrawConfig", "timed").gives(
  unshaped<SellerConfig | null>(),
);
export const ApiAcceptRgd = post<{ wgdId: Num }>("wrgdwithdrawalrecord/acceptRgd");
export const ApiwrgdwithdrawalrecordAlreadyPaymented = post<{ wgdId: Num }>(
  "wrgdwithdrawalrecord/alreadyPaymented",
);
export const ApiwrgdwithdrawalrecordCancelAlreadyPaymented = post<{ wgdId: Num }>(
  "wrgdwithdrawalrecord/cancelAlreadyPaymented",
);
export const ApiwrgdwithdrawalrecordCancelRgd = post<{ wgdId: Num }>(
  "wrgdwithdrawalrecord/cancelRgd",
);
export const ApiwrgdwithdrawalrecordCancelGuadan = post<{ wgdId: Num }>(
  "wrgdwithdrawalrecord/cancelWgd",
  "queryEcho",
);
export const ApiwrgdwithdrawalrecordFabuWgd = post("wrgdwithdrawalrecord/fabuWgd");
export const ApiwrguandanwithdrawalrecordGetRecordByWno = post<{ withdrawalOrderNo: string }>(
  "wrgdwithdrawalrecord/getByOrderNo",
  "queryEcho",
).gives(unshaped<SellOrder>());
export const ApiwrgdwithdrawalrecordGetCountSpeed = post("wrgdwithdrawalrecord/getCountSpeed");
export const ApiwrgdwithdrawalrecordPaymentConfiredSuc = post<{ wgdId: Num }>(
  "wrgdwithdrawalrecord/paymentConfiredSuc",
);
export const ApiwithdrawalguadanrecordPageByBuy = post<SellOrderQuery>(
  "wrgdwithdrawalrecord/queryPageByBuy",
).page(unshaped<SellOrder>());
export const ApiwrgdwithdrawalrecordRgdFankuitousu = post<ComplaintParams>(
  "wrgdwithdrawalrecord/rgdFankuitousu",
);
export const ApiwrgdwithdrawalrecordSubmitPaymentVoucher = post<VoucherParams>(
  "wrgdwithdrawalrecord/submitPaymentVoucher",
);
export const ApiwrgdwithdrawalrecordWgdFankuitousu = post<ComplaintParams>(
  "wrgdwithdrawalrecord/wgdFankuitousu",
);
export const ApiwrgdrechargerecordGetByOrderNo = post<{ rechargeOrderNo: string }>(
  "wrgdrechargerecord/getByOrderNo",
  "queryEcho",
).gives(unshaped<BuyOrder>());
export const ApiwrgdoperlogrecordGetWrgdOperTypes = post(
  "wrgdoperlogrecord/getWrgdOperTypes",
).gives(unshaped<Record<string, string>>());
export const ApiwrgdoperlogrecordQueryRgdOperLog = post<OperationLogQuery>(
  "wrgdoperlogrecord/queryRgdOperLog",
).list(unshaped<OperationLogEntry>());
export const ApiwrgdoperlogrecordQueryWgdOperLog = post<OperationLogQuery>(
  "wrgdoperlogrecord/queryWgdOperLog",
).list(unshaped<OperationLogEntry>());
