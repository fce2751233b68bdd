import {
  amount,
  code,
  codeText,
  list,
  loose,
  name,
  record,
  table,
  text,
  type Value,
} from "@/common/logic/shape";
import type { MoneyRecordQuery, Num } from "./common";
import { post } from "./operation";
import { shown, shownAmount } from "./pages";

/** A card that takes transfers. Nobody can pay to one without number or payee. */
const dueBankCard = record({
  dueBankcardId: code.needed,
  bankCode: text.or(""),
  bankName: text.or(""),
  cardNo: codeText.needed,
  /** Payee. */
  name: name.needed,
  branchBank: text,
  remarks: text,
  currencyType: text,
  minAmount: amount,
  maxAmount: amount,
  tipAmount: amount,
  tipMsg: text,
});
export type DueBankCard = Value<typeof dueBankCard>;

/** An account that is paid by scanning its picture code. */
const dueScAccount = record({
  dueScAccountId: code.needed,
  accountNo: text,
  accountName: text,
  /** The payment method under which the account is shown. */
  showAlias: text,
  /** Name of its picture, where it has no icon of its own. */
  payType: text,
  payTypeIcon: text,
  qrCodeUrl: text,
  minAmount: amount,
  maxAmount: amount,
});
export type DueScAccount = Value<typeof dueScAccount>;

/** An address that takes crypto currency. Coins sent over another network are lost. */
const dueVcAccount = record({
  dueVcAccountId: code.needed,
  coinType: codeText.needed,
  protocolName: codeText.needed,
  address: codeText.needed,
  /** CNY for one coin. */
  exchangeRate: amount.needed,
  minAmount: amount,
  maxAmount: amount,
});
export type DueVcAccount = Value<typeof dueVcAccount>;

const onlinePayType = record({
  payTypeId: code.needed,
  payTypeCode: text.or(""),
  payTypeName: text.or(""),
  payTypeIcon: text,
  currencyType: text,
  showType: text,
});
export type OnlinePayType = Value<typeof onlinePayType>;

const payChannel = record({
  payChannelId: code.needed,
  payChannelCode: text,
  payChannelName: text,
  payChannelDesc: text,
  payPlatformName: text,
  payPlatformCode: text,
  payTypeId: code,
  payTypeCode: text,
  payTypeIcon: text,
  walletType: code,
  currencyType: text,
  /** Names of devices, joined by ","; nothing for all. */
  supportDeviceType: code,
  payAmountMin: amount,
  payAmountMax: amount,
  payAmountType: code,
  payFixedAmount: text,
  payOptionalAmount: text,
  payNote: text,
});
export type PayChannel = Value<typeof payChannel>;

const rechargeMergeData = record({
  dueBankcard: list(dueBankCard),
  dueScAccount: list(dueScAccount),
  dueVcAccount: list(dueVcAccount),
  online: list(payChannel),
});
export type RechargeMergeData = Value<typeof rechargeMergeData>;

export interface BankTransferParams {
  depositorName: string;
  transterType: string;
  memberRemark?: string;
  /** In CNY, whatever the card's currency. */
  amount: Num;
  dueBankId: Num;
}

export interface ScTransferParams {
  dueScAccountId: Num;
  amount: Num;
  depositorName: string;
  memberRemark?: string;
  /** Addresses of the vouchers, joined by ",". */
  QRCode?: string;
}

export interface VcTransferParams {
  amount: Num;
  dueVcAccountId: Num;
  depositorAddress: string;
  memberRemark?: string;
}

/** An order that has been placed stands, even where its number doesn't come. */
const newRecharge = record({ rechargeRecordId: code, orderNo: text });
export type NewRecharge = Value<typeof newRecharge>;

export interface OnlinePayParams {
  amount: Num;
  payChannelId: Num;
  memberRemark?: string;
  payExtraParamVo?: unknown;
  [field: string]: unknown;
}

const onlinePayOrder = record({
  rechargeOrderNo: text,
  memberRechargeRecordId: code,
  codeUrl: text,
  isActionForm: loose,
  actionFormUrl: text,
  formMap: table(loose),
  isDirectJump: loose,
  isImgCodeUrl: loose,
  payChannel: record({ payChannelDesc: text }).optional,

  // Of a wallet that the platform keeps itself.
  payNeiWalletBalance: amount,
  payNeiWalletAddress: text,
  /** The wallet's own page. */
  payNeiWalletJumpurl: text,
  msg: text,
});
export type OnlinePayOrder = Value<typeof onlinePayOrder>;

const rechargeRecord = record({
  rechargeRecordId: code,
  orderNo: text,
  /** "1000": an order of the exchange between members. */
  rechargeType: code.or(""),
  status: code.or(""),
  rechargeAmount: shownAmount,
  creationTime: shown,
  memberRemark: text,
  currencyType: text,
  showPayType: text,
  currencyActualPayAmount: amount,
  currencyExchangeRate: amount,
  adminDueVcActualPayCoinAmount: amount,
  adminDueVcExchangeRate: amount,
  givenAmount: amount,
  givenIntegral: amount,
});
export type RechargeRecord = Value<typeof rechargeRecord>;

export const ApibankTransfer = post<BankTransferParams>("recharge/bankTransfer").gives(newRecharge);
export const ApiRechargeGetRecordById = post<{ rechargeRecordId: Num }>(
  "recharge/getById",
  "queryEcho",
).needs(rechargeRecord);
export const ApigetEnabledDueBankCard = post("recharge/getEnabledDueBankCard").list(dueBankCard);
export const ApigetEnabledDueScAccount = post("recharge/getEnabledDueScAccount").list(dueScAccount);
export const ApigetEnabledDueVcAccount = post("recharge/getEnabledDueVcAccount").list(dueVcAccount);
export const ApigetEnabledOnlinePayType = post("recharge/getEnabledOnlinePayType").list(
  onlinePayType,
);
export const ApigetPayChannelList = post<{ payTypeId: Num }>(
  "recharge/getPayChannelList",
  "queryEcho",
).list(payChannel);
export const ApilistRecord = post("recharge/listRecord");
export const ApigetRechargeMergeData = post("recharge/mergeData").gives(rechargeMergeData);
export const Apionline = post("recharge/online");
export const Apipayonline = post("recharge/online");
export const ApionlineByPayChannel = post<OnlinePayParams>("recharge/onlineByPayChannel").gives(
  onlinePayOrder,
);
export const ApirechargeList = post<MoneyRecordQuery>("recharge/queryPage").ownPage(
  rechargeRecord,
  {
    /** The platform's own total over all pages. */
    sum: record({ rechargeAmount: amount }),
  },
);
export const ApiscTransfer = post<ScTransferParams>("recharge/scTransfer").gives(newRecharge);
export const ApivcTransfer = post<VcTransferParams>("recharge/vcTransfer").gives(newRecharge);
