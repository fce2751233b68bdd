import type { Params } from "../types";
import type { Num, PageQuery } from "./common";
import { get, post } from "./operation";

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

export const ApimathWrgdRechargeConfig = get<Params | null>(
  "recharge/mathWrgdRechargeConfig",
  "timed",
);
export const ApirechargeRgdTransfer = post<string | string[], { amount: Num; wgdId: Num }>(
  "recharge/rgdTransfer",
  "quiet",
);
export const ApimathWrgdWithdrawConfig = get<SellerConfig | null>(
  "withdrawal/mathWrgdWithdrawConfig",
  "timed",
);
export const ApiAcceptRgd = post<unknown, { wgdId: Num }>("wrgdwithdrawalrecord/acceptRgd");
export const ApiwrgdwithdrawalrecordAlreadyPaymented = post<unknown, { wgdId: Num }>(
  "wrgdwithdrawalrecord/alreadyPaymented",
);
export const ApiwrgdwithdrawalrecordCancelAlreadyPaymented = post<unknown, { wgdId: Num }>(
  "wrgdwithdrawalrecord/cancelAlreadyPaymented",
);
export const ApiwrgdwithdrawalrecordCancelRgd = post<unknown, { wgdId: Num }>(
  "wrgdwithdrawalrecord/cancelRgd",
);
export const ApiwrgdwithdrawalrecordCancelGuadan = post<unknown, { wgdId: Num }>(
  "wrgdwithdrawalrecord/cancelWgd",
  "queryEcho",
);
export const ApiwrgdwithdrawalrecordFabuWgd = post("wrgdwithdrawalrecord/fabuWgd");
export const ApiwrguandanwithdrawalrecordGetRecordByWno = post<
  SellOrder,
  { withdrawalOrderNo: string }
>("wrgdwithdrawalrecord/getByOrderNo", "queryEcho");
export const ApiwrgdwithdrawalrecordGetCountSpeed = post("wrgdwithdrawalrecord/getCountSpeed");
export const ApiwrgdwithdrawalrecordPaymentConfiredSuc = post<unknown, { wgdId: Num }>(
  "wrgdwithdrawalrecord/paymentConfiredSuc",
);
export const ApiwithdrawalguadanrecordPageByBuy = post.page<SellOrder, SellOrderQuery>(
  "wrgdwithdrawalrecord/queryPageByBuy",
);
export const ApiwrgdwithdrawalrecordRgdFankuitousu = post<unknown, ComplaintParams>(
  "wrgdwithdrawalrecord/rgdFankuitousu",
);
export const ApiwrgdwithdrawalrecordSubmitPaymentVoucher = post<unknown, VoucherParams>(
  "wrgdwithdrawalrecord/submitPaymentVoucher",
);
export const ApiwrgdwithdrawalrecordWgdFankuitousu = post<unknown, ComplaintParams>(
  "wrgdwithdrawalrecord/wgdFankuitousu",
);
export const ApiwrgdrechargerecordGetByOrderNo = post<BuyOrder, { rechargeOrderNo: string }>(
  "wrgdrechargerecord/getByOrderNo",
  "queryEcho",
);
export const ApiwrgdoperlogrecordGetWrgdOperTypes = post<Record<string, string>>(
  "wrgdoperlogrecord/getWrgdOperTypes",
);
export const ApiwrgdoperlogrecordQueryRgdOperLog = post.list<OperationLogEntry, OperationLogQuery>(
  "wrgdoperlogrecord/queryRgdOperLog",
);
export const ApiwrgdoperlogrecordQueryWgdOperLog = post.list<OperationLogEntry, OperationLogQuery>(
  "wrgdoperlogrecord/queryWgdOperLog",
);
