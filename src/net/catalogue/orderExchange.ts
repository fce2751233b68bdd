import type { Params } from "../types";
import type { Num, PageQuery } from "./common";
import { get, post } from "./operation";

export interface SellOrderQuery extends PageQuery {
  /** Codes of the receiving methods; empty for all. */
  accTypes?: readonly Num[];
  minMoney?: string;
  maxMoney?: string;
}

/** A member's withdrawal that waits for another member's recharge. */
export interface SellOrder {
  wgdId: Num;
  wgdNo: string;
  wgdMoney: Num;
  /** Codes of the receiving methods, joined by ",". */
  wgdAccTypes: string;
  /** JSON text of the receiving accounts. */
  wgdAccs?: string;
  wgdStatus?: Num;
  isSplit?: Num;
  creationTime?: string;
  [field: string]: unknown;
}

export interface BuyOrder extends Omit<SellOrder, "wgdMoney"> {
  rgdNo: string;
  rgdStatus: Num;
  rgdMoney: Num;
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
