import type { MoneyRecordPage, MoneyRecordQuery, Num } from "./common";
import { post } from "./operation";

export interface DueBankCard {
  dueBankcardId: Num;
  bankCode: string;
  bankName: string;
  cardNo: string;
  /** Payee. */
  name: string;
  branchBank?: string;
  remarks?: string;
  currencyType?: string;
  minAmount?: Num;
  maxAmount?: Num;
  tipAmount?: Num;
  tipMsg?: string;
  [field: string]: unknown;
}

/** An account that is paid by scanning its picture code. */
export interface DueScAccount {
  dueScAccountId: Num;
  accountNo?: string;
  accountName?: string;
  /** The payment method under which the account is shown. */
  showAlias?: string;
  /** Name of its picture. */
  payType?: string;
  qrCodeUrl?: string;
  minAmount?: Num;
  maxAmount?: Num;
  [field: string]: unknown;
}

/** An address that takes crypto currency. */
export interface DueVcAccount {
  dueVcAccountId: Num;
  coinType: string;
  protocolName: string;
  address: string;
  /** CNY for one coin. */
  exchangeRate: Num;
  minAmount?: Num;
  maxAmount?: Num;
  [field: string]: unknown;
}

export interface OnlinePayType {
  payTypeId: Num;
  payTypeCode: string;
  payTypeName: string;
  payTypeIcon?: string;
  currencyType?: string;
  showType?: Num;
  [field: string]: unknown;
}

export interface PayChannel {
  payChannelId: Num;
  payChannelCode?: string;
  payChannelName: string;
  payChannelDesc?: string;
  payPlatformName?: string;
  payPlatformCode?: string;
  payTypeCode?: string;
  payTypeIcon?: string;
  walletType?: Num;
  currencyType?: string;
  supportDeviceType?: Num;
  payAmountMin?: Num;
  payAmountMax?: Num;
  payAmountType?: Num;
  payFixedAmount?: string;
  payOptionalAmount?: string;
  payNote?: string;
  [field: string]: unknown;
}

export interface RechargeMergeData {
  dueBankcard?: DueBankCard[];
  dueScAccount?: DueScAccount[];
  dueVcAccount?: DueVcAccount[];
  online?: PayChannel[];
}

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

export interface NewRecharge {
  rechargeRecordId: Num;
  orderNo?: string;
}

export interface OnlinePayParams {
  amount: Num;
  payChannelId: Num;
  memberRemark?: string;
  payExtraParamVo?: unknown;
  [field: string]: unknown;
}

export interface OnlinePayOrder {
  rechargeOrderNo?: string;
  memberRechargeRecordId?: Num;
  codeUrl?: string;
  isActionForm?: Num | boolean;
  actionFormUrl?: string;
  formMap?: Record<string, string>;
  isDirectJump?: Num | boolean;
  isImgCodeUrl?: Num | boolean;
  payChannel?: PayChannel;

  // Of a wallet that the platform keeps itself.
  payNeiWalletBalance?: Num;
  payNeiWalletAddress?: string;
  /** The wallet's own page. */
  payNeiWalletJumpurl?: string;
  msg?: string;
}

export interface RechargeRecord {
  rechargeRecordId: Num;
  orderNo: string;
  /** "1000": an order of the exchange between members. */
  rechargeType: Num;
  status: Num;
  rechargeAmount: Num;
  creationTime: string;
  memberRemark?: string;
  currencyType?: string;
  showPayType?: string;
  currencyActualPayAmount?: Num;
  currencyExchangeRate?: Num;
  adminDueVcActualPayCoinAmount?: Num;
  adminDueVcExchangeRate?: Num;
  givenAmount?: Num;
  givenIntegral?: Num;
}

export const ApibankTransfer = post<NewRecharge, BankTransferParams>("recharge/bankTransfer");
export const ApiRechargeGetRecordById = post<RechargeRecord, { rechargeRecordId: Num }>(
  "recharge/getById",
  "queryEcho",
);
export const ApigetEnabledDueBankCard = post.list<DueBankCard>("recharge/getEnabledDueBankCard");
export const ApigetEnabledDueScAccount = post.list<DueScAccount>("recharge/getEnabledDueScAccount");
export const ApigetEnabledDueVcAccount = post.list<DueVcAccount>("recharge/getEnabledDueVcAccount");
export const ApigetEnabledOnlinePayType = post.list<OnlinePayType>(
  "recharge/getEnabledOnlinePayType",
);
export const ApigetPayChannelList = post.list<PayChannel, { payTypeId: Num }>(
  "recharge/getPayChannelList",
  "queryEcho",
);
export const ApilistRecord = post("recharge/listRecord");
export const ApigetRechargeMergeData = post<RechargeMergeData>("recharge/mergeData");
export const Apionline = post("recharge/online");
export const Apipayonline = post("recharge/online");
export const ApionlineByPayChannel = post<OnlinePayOrder, OnlinePayParams>(
  "recharge/onlineByPayChannel",
);
export const ApirechargeList = post<MoneyRecordPage<RechargeRecord>, MoneyRecordQuery>(
  "recharge/queryPage",
);
export const ApiscTransfer = post<NewRecharge, ScTransferParams>("recharge/scTransfer");
export const ApivcTransfer = post<NewRecharge, VcTransferParams>("recharge/vcTransfer");
