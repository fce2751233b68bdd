import {
  amount,
  anything,
  code,
  orNull,
  record,
  table,
  text,
  type Value,
} from "@/common/logic/shape";
import type { Num, PageQuery } from "./common";
import { get, post } from "./operation";
import { shown } from "./pages";

export interface SellOrderQuery extends PageQuery {
  /** Codes of the receiving methods; empty for all. */
  accTypes?: readonly Num[];
  minMoney?: string;
  maxMoney?: string;
}

/** What an order says to both sides. */
const orderFields = {
  /** Both sides name the order by it. */
  wgdId: code.needed,
  wgdNo: text.or(""),
  /** The purchase that stands now. */
  rgdNo: text,
  /** Codes of the receiving methods, joined by ",". */
  wgdAccTypes: text.or(""),
  /** JSON text of the receiving accounts. */
  wgdAccs: text,
};

/** A member's withdrawal that waits for another member's recharge. */
const sellOrder = record({
  ...orderFields,
  withdrawalId: code,
  wgdMoney: amount.needed,
  /** What others see of the seller's name. */
  wgdMa: text,
  wgdStatus: code.or(""),
  wgdTime: text,
  wgdFee: amount,
  wgdGiveMoney: amount,
  isSplit: code,
  /** The seller's trades so far, and the minutes that one takes; 0 where there is none. */
  wgdCountSpeed: record({ count: amount, avgCompletedTimeSpend: amount }).optional,
});
export type SellOrder = Value<typeof sellOrder>;

const buyOrder = record({
  ...orderFields,
  rgdStatus: code.or(""),
  rgdMoney: amount.needed,
  creationTime: text,
});
export type BuyOrder = Value<typeof buyOrder>;

/** What the platform grants this member as a seller. */
const sellerConfig = record({
  supportAccTypes: text,
  minMoney: amount,
  maxMoney: amount,
  /** The seller's bonus in percent. */
  giveMoneyScale: amount,
  memRemarks: text,
});
export type SellerConfig = Value<typeof sellerConfig>;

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

const operationLogEntry = record({ operType: code.or(""), operInfo: text, operTime: shown });
export type OperationLogEntry = Value<typeof operationLogEntry>;

/** Nothing for members who may not buy; whatever else it says, they may. */
export const ApimathWrgdRechargeConfig = get("recharge/mathWrgdRechargeConfig", "timed").gives(
  anything,
);
export const ApirechargeRgdTransfer = post<{ amount: Num; wgdId: Num }>(
  "recharge/rgdTransfer",
  "quiet",
).gives(text);
/** Null for members who may not sell. */
export const ApimathWrgdWithdrawConfig = get("withdrawal/mathWrgdWithdrawConfig", "timed").needs(
  orNull(sellerConfig),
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
).needs(sellOrder);
export const ApiwrgdwithdrawalrecordGetCountSpeed = post("wrgdwithdrawalrecord/getCountSpeed");
export const ApiwrgdwithdrawalrecordPaymentConfiredSuc = post<{ wgdId: Num }>(
  "wrgdwithdrawalrecord/paymentConfiredSuc",
);
export const ApiwithdrawalguadanrecordPageByBuy = post<SellOrderQuery>(
  "wrgdwithdrawalrecord/queryPageByBuy",
).page(sellOrder);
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
).needs(buyOrder);
export const ApiwrgdoperlogrecordGetWrgdOperTypes = post(
  "wrgdoperlogrecord/getWrgdOperTypes",
).gives(table(text));
export const ApiwrgdoperlogrecordQueryRgdOperLog = post<OperationLogQuery>(
  "wrgdoperlogrecord/queryRgdOperLog",
).ownList(operationLogEntry);
export const ApiwrgdoperlogrecordQueryWgdOperLog = post<OperationLogQuery>(
  "wrgdoperlogrecord/queryWgdOperLog",
).ownList(operationLogEntry);
