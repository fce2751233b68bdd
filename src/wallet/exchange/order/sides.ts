/*
 * Holds what differs between the buyer's and the seller's side of a trade: texts, colours,
 * requests, the steps that a status allows and the reasons for a complaint. Both objects have one
 * shape, so the order hook works with either. It calls load first and passes the result to
 * loadLog, because the log is asked for by the numbers of the loaded order.
 */
import { endedPurchase, endedSale, rgdStatus, wgdStatus } from "@/domain/exchange/orderTexts";
import {
  ApiwrgdoperlogrecordGetWrgdOperTypes,
  ApiwrgdoperlogrecordQueryRgdOperLog,
  ApiwrgdoperlogrecordQueryWgdOperLog,
  ApiwrgdrechargerecordGetByOrderNo,
  ApiwrgdwithdrawalrecordRgdFankuitousu,
  ApiwrgdwithdrawalrecordWgdFankuitousu,
  ApiwrguandanwithdrawalrecordGetRecordByWno,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import {
  type Action,
  acceptPurchase,
  cancelPurchase,
  cancelSale,
  confirmReceipt,
  declarePaid,
  takeBackPaid,
} from "./actions";
import { purchaseView, saleView, type TradeOrder } from "./tradeOrder";

/** What can be done in a status: an action, or the pictures that prove the payment. */
export type Step = Action | "vouchers";

const blue = "#25abee";
const green = "#11b682";
const red = "#e6472b";

/**
 * An answer without an order becomes a rejected load, so the view functions are never called with
 * undefined.
 */
const found = <Order>(order: Order | undefined): Order => {
  if (!order) throw new Error("The order is missing");
  return order;
};

/** An order of the buyer's: a recharge that is paid to another member. */
export const buyer = {
  title: "挂单充值",
  numberLabel: "充值单号",
  statuses: rgdStatus,
  colours: { 5: "#ff9f33", 30: green, 98: red, 99: red } as Partial<Record<string, string>>,
  ended: endedPurchase,
  load: async (rechargeOrderNo: string): Promise<TradeOrder> =>
    purchaseView(found(dataOf(await ApiwrgdrechargerecordGetByOrderNo({ rechargeOrderNo })))),
  loadLog: async ({ rgdNo, wgdNo }: TradeOrder) =>
    dataOf(await ApiwrgdoperlogrecordQueryRgdOperLog({ rgdNo, wgdNo })),
  /** The page fails with its log. */
  needsLog: false,
  /** Loaded anew, the order stays in view. */
  staysInView: true,
  // Ended statuses must be ruled out first, since the last line offers cancelling for every status
  // not named above it. In status 10 the second step is the upload until there are vouchers, and
  // declaring the payment after that.
  steps: (status: string, hasVouchers: boolean): Step[] => {
    if (endedPurchase.includes(status)) return [];
    if (status === "20") return hasVouchers ? [takeBackPaid] : [];
    if (status === "10") return [cancelPurchase, hasVouchers ? declarePaid : "vouchers"];
    return [cancelPurchase];
  },
  complain: ApiwrgdwithdrawalrecordRgdFankuitousu,
  reasons: [
    "付款了不给我上分！",
    "付款金额错误了！",
    "付款方式异常，付款失败！",
    "付款了上传不了截图！",
  ],
};

/**
 * The seller is checked against the buyer's shape, so a field added to one is needed in the other.
 * The cast on the buyer's colours keeps the key type wide enough for the seller's own codes, such
 * as 50.
 */
export type Side = typeof buyer;

const saleSteps: Partial<Record<string, Action>> = {
  10: cancelSale,
  20: cancelSale,
  22: acceptPurchase,
  40: confirmReceipt,
};

/** An order of the seller's: a withdrawal that another member pays. */
export const seller: Side = {
  title: "挂单提现",
  numberLabel: "提款单号",
  statuses: wgdStatus,
  colours: { 50: green, 98: red, 99: red },
  ended: endedSale,
  load: async (withdrawalOrderNo) => {
    // The two requests run side by side, and a rejection of either fails the load. Only the order
    // is read from the result, though the load waits for both.
    const [order] = await Promise.all([
      ApiwrguandanwithdrawalrecordGetRecordByWno({ withdrawalOrderNo }).then(dataOf),
      ApiwrgdoperlogrecordGetWrgdOperTypes().then(dataOf),
    ]);
    return saleView(found(order));
  },
  loadLog: async ({ rgdNo, wgdNo }) =>
    dataOf(await ApiwrgdoperlogrecordQueryWgdOperLog({ rgdNo, wgdNo })),
  needsLog: true,
  staysInView: false,
  steps: (status) => {
    const step = saleSteps[status];
    return step ? [step] : [];
  },
  complain: ApiwrgdwithdrawalrecordWgdFankuitousu,
  reasons: [
    "我没有收到款！",
    "图片是错误的！",
    "收款金额错误！",
    "收款人姓名不对！",
    "收到款了,无法确认到账！",
  ],
};

/**
 * A status without a colour of its own is blue, as 10 is on both sides.
 */
export const statusColour = ({ colours }: Side, status: string): string => colours[status] ?? blue;
