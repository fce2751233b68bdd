import type { MoneyRecordPage, MoneyRecordQuery, Num } from "./common";
import { post, unshaped } from "./operation";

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

export const ApibankTransfer = post<BankTransferParams>("recharge/bankTransfer").gives(
  unshaped<NewRecharge>(),
);
export const ApiRechargeGetRecordById = post<{ rechargeRecordId: Num }>(
  "recharge/getById",
  "queryEcho",
).gives(unshaped<RechargeRecord>());
export const ApigetEnabledDueBankCard = post("recharge/getEnabledDueBankCard").list(
  unshaped<DueBankCard>(),
);
export const ApigetEnabledDueScAccount = post("recharge/getEnabledDueScAccount").list(
  unshaped<DueScAccount>(),
);
export const ApigetEnabledDueVcAccount = post("recharge/getEnabledDueVcAccount").list(
  unshaped<DueVcAccount>(),
);
export const ApigetEnabledOnlinePayType = post("recharge/getEnabledOnlinePayType").list(
  unshaped<OnlinePayType>(),
);
export const ApigetPayChannelList = post<{ payTypeId: Num }>(
  "recharge/getPayChannelList",
  "queryEcho",
).list(unshaped<PayChannel>());
export const ApilistRecord = post("recharge/listRecord");
export const ApigetRechargeMergeData = post("recharge/mergeData").gives(
  unshaped<RechargeMergeData>(),
);
export const Apionline = post("recharge/online");
export const Apipayonline = post("recharge/online");
export const ApionlineByPayChannel = post<OnlinePayParams>("recharge/onlineByPayChannel").gives(
  unshaped<OnlinePayOrder>(),
);
export const ApirechargeList = post<MoneyRecordQuery>("recharge/queryPage").gives(
  unshaped<MoneyRecordPage<RechargeRecord>>(),
);
export const ApiscTransfer = post<ScTransferParams>("recharge/scTransfer").gives(
  unshaped<NewRecharge>(),
);
export const ApivcTransfer = post<VcTransferParams>("recharge/vcTransfer").gives(
  unshaped<NewRecharge>(),
);
