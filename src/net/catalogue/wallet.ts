import { settings } from "@/platform/settings";
import { HttpMethods } from "../client";
import type {
  DateQuery,
  LowerQuery,
  MoneyRecordPage,
  MoneyRecordQuery,
  Num,
  PageQuery,
} from "./common";
import type { PasswordChange } from "./member";
import { post, unshaped } from "./operation";

/** Bounds by kind of payout, under "min" and "max" and the kind's name. */
export interface AmountLimit {
  min?: Num;
  max?: Num;
  everyDayWithdrawalTimes?: Num;
  everyDayMtzcWithdrawalTimes?: Num;
  [bound: string]: Num | undefined;
}

export interface DrawFeeStrategy {
  /** 1 a fixed amount, 2 a percentage. */
  feeType: Num;
  feeValue: Num;
  /** Free withdrawals a day. */
  drawNum?: Num;
  upperLimit?: Num;
  lowerLimit?: Num;
}

export interface DrawFee {
  /** Absent when withdrawals cost nothing. */
  drawFeeStrategy?: DrawFeeStrategy | null;
  todayDrawalCount?: Num;
  todayMtzcDrawalCount?: Num;
}

export interface WithdrawalParams {
  withdrawalType: Num;
  tradePassword: string;
  withdrawalAmount: string;
  withdrawalAccId?: Num;
  /** "1" books the amount back as a recharge. */
  isMtzc?: string;
  /** Accounts on which the seller of an exchange order takes the money. */
  memberWgdAccList?: readonly { wgdAccId: Num; wgdAccType: Num }[];
}

export interface NewWithdrawal {
  withdrawalRecordId?: Num;
  orderNo?: string;
}

export interface WithdrawalRecord {
  withdrawalRecordId: Num;
  orderNo: string;
  withdrawalType: Num;
  status: Num;
  withdrawalAmount: Num;
  creationTime: string;
  memberRemark?: string;
  currencyType?: string;
  bankName?: string;
  bankcardNo?: string;
  vcWithdrawalAmount?: Num;
  currencyActualWithdrawalAmount?: Num;
  exchangeRate?: Num;
  drawalFee?: Num;
  isMtzc?: Num;
}

export interface BankCard {
  bankcardId: Num;
  bankcardNo: string;
  bankCode: string;
  bankName: string;
  currencyType?: string;
}

export interface BankType {
  bankTypeId: Num;
  bankCode: string;
  bankName: string;
  currencyType?: string;
}

export interface BindCardParams {
  bankTypeId: Num;
  bankCode: string;
  bankName: string;
  bankBranch: string;
  bankcardNo: string;
  realName: string;
  tradePassword: string;
}

/** What the outside card lookup says about a card number. */
export interface CardInfo {
  stat?: string;
  validated?: boolean;
  bank?: string;
}

export interface WithdrawalWallet {
  withdrawalWalletId: Num;
  walletType: Num;
  receiveAddress: string;
  receiveAddressQrcode?: string;
  /** 1 once the platform has approved it. */
  isApproveSuc: Num;
  isDefault?: Num;
  coinType?: string;
  protocolName?: string;
}

export interface BindWalletParams {
  receiveAddress: string;
  tradePassword: string;
  walletType: Num;
  realName: string;
  isDefault: number;
  receiveAddressQrcode?: string;
  coinType?: string;
  protocolName?: string;
}

export interface MemberTransferParams {
  receiverAccount: string;
  amount: Num;
  remark?: string;
  password: string;
}

export interface AccountType {
  value: Num;
  /** Category. */
  type: string;
  from?: string;
  msg: string;
}

export interface AccountChangeQuery extends PageQuery, DateQuery, LowerQuery {
  changeTypeList?: readonly Num[];
}

export interface AccountChange {
  accountChangeId: Num;
  changeType: Num;
  changeAmount: Num;
  newBalance?: Num;
  creationTime: string;
  changeOrderNo?: string;
  remarks?: string;
}

export interface CardInfoParams {
  cardNo: string;
  cardBinCheck: boolean;
}

export const APIgetAmountLimit = post("withdrawal/amountLimit").gives(unshaped<AmountLimit>());
export const Apidoit = post<WithdrawalParams>("withdrawal/doit").gives(unshaped<NewWithdrawal>());
export const APIgetDrawFeeStrategy = post("withdrawal/getDrawFeeStrategy").gives(
  unshaped<DrawFee>(),
);
export const ApiWithdrawalGetRecordById = post<{ recordId: Num }>(
  "withdrawal/getRecordById",
  "queryEcho",
).gives(unshaped<WithdrawalRecord>());
export const ApiwithdrawalList = post<MoneyRecordQuery>("withdrawal/queryPage").gives(
  unshaped<MoneyRecordPage<WithdrawalRecord>>(),
);
export const ApiupdateWithdrawalPw = post<PasswordChange>("wallet/changeTradePw");
export const ApicheckToken = post("wallet/getBalance", "quiet").gives(
  unshaped<{ balance?: Num }>(),
);
export const ApigetUserBalance = post("wallet/getBalance").gives(unshaped<{ balance?: Num }>());
export const ApigetProxyRpAmount = post("wallet/getWalletStsData");
export const ApisetTraderPw = post<{ password: string }>("wallet/setTradePw");
export const ApisetWithdrawPw = post<{ password: string }>("wallet/setTradePw");
export const ApitransfertoMember = post<MemberTransferParams>("wallet/transfertoMember");
export const ApiBindCard = post<BindCardParams>("memberbankcard/bind");
export const ApiBankLists = post("memberbankcard/list").list(unshaped<BankCard>());
export const ApideleteBankCard = post<{ bankcardId: Num; tradePassword: string }>(
  "memberbankcard/unEnable",
);
export const ApiBandsList = post("bankcardType/list").list(unshaped<BankType>());
export const ApimemberwithdrawalwalletBind = post<BindWalletParams>("memberwithdrawalwallet/bind");
export const ApimemberwithdrawalwalletDefaultSet = post<{ mwwId: Num; isDefault: number }>(
  "memberwithdrawalwallet/defaultSet",
);
export const ApimemberwithdrawalwalletList = post("memberwithdrawalwallet/list").list(
  unshaped<WithdrawalWallet>(),
);
export const ApimemberwithdrawalwalletunEnable = post<{ mwwId: Num; tradePassword: string }>(
  "memberwithdrawalwallet/unEnable",
);
export const ApigetAccountType = post("accountchange/getAccountType").list(unshaped<AccountType>());
export const ApigetAccountDetail = post<{ accountChangeId: Num }>(
  "accountchange/getById",
  "queryEcho",
).gives(unshaped<AccountChange>());
export const ApigetAccountChange = post<AccountChangeQuery>("accountchange/queryPage").page(
  unshaped<AccountChange>(),
);
/** Answers in a form of its own, not as the platform does. Without an address nothing is sent. */
export const ApiValidateAndCacheCardInfo = async (
  params: CardInfoParams,
): Promise<CardInfo | undefined> =>
  settings.cardLookupUrl
    ? ((await HttpMethods.GET({ ...params }, settings.cardLookupUrl, true)) as CardInfo | undefined)
    : undefined;
