import {
  amount,
  code,
  codeText,
  loose,
  name,
  orNull,
  record,
  table,
  text,
  type Value,
} from "@/common/logic/shape";
import { settings } from "@/platform/settings";
import { HttpMethods } from "../client";
import type { DateQuery, LowerQuery, MoneyRecordQuery, Num, PageQuery } from "./common";
import type { PasswordChange } from "./member";
import { post } from "./operation";
import { shown, shownAmount } from "./pages";

/**
 * Bounds by kind of payout, under "min" and "max" and the kind's name, and how many withdrawals a day
 * allows: `everyDayWithdrawalTimes`, `everyDayMtzcWithdrawalTimes`.
 */
const amountLimit = table(amount).or({});
export type AmountLimit = Value<typeof amountLimit>;

const drawFeeStrategy = record({
  /** 1 a fixed amount, 2 a percentage. */
  feeType: code.needed,
  feeValue: amount.or(0),
  /** Free withdrawals a day. */
  drawNum: amount,
  upperLimit: amount,
  lowerLimit: amount,
});
export type DrawFeeStrategy = Value<typeof drawFeeStrategy>;

const drawFee = record({
  /** Null when withdrawals cost nothing. */
  drawFeeStrategy: orNull(drawFeeStrategy),
  todayDrawalCount: amount,
  todayMtzcDrawalCount: amount,
});
export type DrawFee = Value<typeof drawFee>;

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

/** An order that has been placed stands, even where its number doesn't come. */
const newWithdrawal = record({ withdrawalRecordId: code, orderNo: text });
export type NewWithdrawal = Value<typeof newWithdrawal>;

const withdrawalRecord = record({
  withdrawalRecordId: code,
  orderNo: text,
  withdrawalType: code.or(""),
  status: code.or(""),
  withdrawalAmount: shownAmount,
  creationTime: shown,
  memberRemark: text,
  currencyType: text,
  bankName: text,
  bankcardNo: text,
  vcWithdrawalAmount: amount,
  currencyActualWithdrawalAmount: amount,
  exchangeRate: amount,
  drawalFee: amount,
  isMtzc: loose,
});
export type WithdrawalRecord = Value<typeof withdrawalRecord>;

const bankCard = record({
  bankcardId: code.needed,
  bankcardNo: text.or(""),
  bankCode: text.or(""),
  bankName: text.or(""),
  currencyType: text,
});
export type BankCard = Value<typeof bankCard>;

/** A bank whose cards can be bound. */
const bankType = record({
  bankTypeId: code.needed,
  bankCode: codeText.needed,
  bankName: name.needed,
  currencyType: text,
});
export type BankType = Value<typeof bankType>;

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
const cardInfo = record({ stat: text, validated: loose, bank: text });
export type CardInfo = Value<typeof cardInfo>;

const withdrawalWallet = record({
  withdrawalWalletId: code.needed,
  walletType: code.needed,
  receiveAddress: text.or(""),
  receiveAddressQrcode: text,
  /** 1 once the platform has approved it. */
  isApproveSuc: loose,
  isDefault: loose,
  coinType: text,
  protocolName: text,
});
export type WithdrawalWallet = Value<typeof withdrawalWallet>;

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

/** A kind of change. Changes of a kind that isn't listed are not shown, so none may be missing. */
const accountType = record({
  value: code.or(""),
  /** Category. */
  type: text.or(""),
  from: text,
  msg: text.or(""),
});
export type AccountType = Value<typeof accountType>;

export interface AccountChangeQuery extends PageQuery, DateQuery, LowerQuery {
  changeTypeList?: readonly Num[];
}

const accountChange = record({
  accountChangeId: code,
  changeType: code,
  changeAmount: shownAmount,
  newBalance: shownAmount,
  creationTime: shown,
  changeOrderNo: text,
  remarks: text,
});
export type AccountChange = Value<typeof accountChange>;

const balance = record({ balance: amount });

export interface CardInfoParams {
  cardNo: string;
  cardBinCheck: boolean;
}

export const APIgetAmountLimit = post("withdrawal/amountLimit").gives(amountLimit);
export const Apidoit = post<WithdrawalParams>("withdrawal/doit").gives(newWithdrawal);
export const APIgetDrawFeeStrategy = post("withdrawal/getDrawFeeStrategy").gives(drawFee);
export const ApiWithdrawalGetRecordById = post<{ recordId: Num }>(
  "withdrawal/getRecordById",
  "queryEcho",
).needs(withdrawalRecord);
export const ApiwithdrawalList = post<MoneyRecordQuery>("withdrawal/queryPage").ownPage(
  withdrawalRecord,
  {
    /** The platform's own total over all pages. */
    sum: record({ withdrawalAmount: amount }),
  },
);
export const ApiupdateWithdrawalPw = post<PasswordChange>("wallet/changeTradePw");
export const ApicheckToken = post("wallet/getBalance", "quiet").gives(balance);
export const ApigetUserBalance = post("wallet/getBalance").gives(balance);
export const ApigetProxyRpAmount = post("wallet/getWalletStsData");
export const ApisetTraderPw = post<{ password: string }>("wallet/setTradePw");
export const ApisetWithdrawPw = post<{ password: string }>("wallet/setTradePw");
export const ApitransfertoMember = post<MemberTransferParams>("wallet/transfertoMember");
export const ApiBindCard = post<BindCardParams>("memberbankcard/bind");
export const ApiBankLists = post("memberbankcard/list").list(bankCard);
export const ApideleteBankCard = post<{ bankcardId: Num; tradePassword: string }>(
  "memberbankcard/unEnable",
);
export const ApiBandsList = post("bankcardType/list").list(bankType);
export const ApimemberwithdrawalwalletBind = post<BindWalletParams>("memberwithdrawalwallet/bind");
export const ApimemberwithdrawalwalletDefaultSet = post<{ mwwId: Num; isDefault: number }>(
  "memberwithdrawalwallet/defaultSet",
);
export const ApimemberwithdrawalwalletList = post("memberwithdrawalwallet/list").list(
  withdrawalWallet,
);
export const ApimemberwithdrawalwalletunEnable = post<{ mwwId: Num; tradePassword: string }>(
  "memberwithdrawalwallet/unEnable",
);
export const ApigetAccountType = post("accountchange/getAccountType").ownList(accountType);
export const ApigetAccountDetail = post<{ accountChangeId: Num }>(
  "accountchange/getById",
  "queryEcho",
).needs(accountChange);
export const ApigetAccountChange =
  post<AccountChangeQuery>("accountchange/queryPage").ownPage(accountChange);
/** Answers in a form of its own, not as the platform does. Without an address nothing is sent. */
export const ApiValidateAndCacheCardInfo = async (
  params: CardInfoParams,
): Promise<CardInfo | undefined> =>
  settings.cardLookupUrl
    ? cardInfo.fit(await HttpMethods.GET({ ...params }, settings.cardLookupUrl, true))
    : undefined;
