/*
 * Turns a deposit or withdrawal record into labelled lines for a detail card. Both builders first
 * decide from the record's type whether the money was also counted in another currency, then spell
 * out the amount, with the converted sum in brackets, and the rate. Optional lines come from
 * helpers that return a list of one or none, so spreading them leaves no gap. Nothing is fetched
 * or stored here.
 */
import { roundDecimals } from "@/common/logic/decimal";
import { isOn, same } from "@/common/logic/isOn";
import { hidenWalletNumber } from "@/common/logic/text";
import { CurrencyTable } from "@/domain/money/currencies";
import { getWithdrawTypes, rechargeTypes } from "@/domain/money/labels";
import { isUsdtKind } from "@/domain/payout/accounts";
import type { Num, RechargeRecord, WithdrawalRecord } from "@/net/catalogue";
import type { DetailLine } from "../DetailCard";

type Sent = Num | null | undefined;

/**
 * null and "" have to be ruled out by hand, since Number() makes 0 of both and they would pass as
 * amounts. A real 0 or "0" does pass.
 */
const isNumber = (value: Sent): value is Num =>
  value != null && value !== "" && !Number.isNaN(Number(value));

/** What an amount came to in another currency; nothing where the record doesn't say. */
const inOther = (amount: Sent, currency: string): string =>
  isNumber(amount) ? `(${roundDecimals(amount)}${currency})` : "";

/**
 * An empty list adds no line when it is spread, whereas a rate of 0 is still shown.
 */
const rateLine = (label: string, rate: Sent): DetailLine[] =>
  isNumber(rate) ? [{ label, value: rate }] : [];

const remarkLine = (label: string, remark: string | undefined): DetailLine[] =>
  remark ? [{ label, value: remark }] : [];

/** "新台币TWD"; nothing for money that is paid in yuan. */
function foreignMoney(code: string | undefined): string {
  // An unknown or missing code falls back to an empty entry, which has no currencyCnName and so
  // gives "".
  const { currency = "", currencyCnName } = CurrencyTable[code ?? ""] ?? {};
  return currencyCnName ? currencyCnName + currency : "";
}

/** What the record of a deposit says, with the operator's word for yuan. */
export function rechargeLines(record: Partial<RechargeRecord>, unit: string): DetailLine[] {
  const { rechargeType } = record;
  // A type can't be both 5 and 1 or 2, so at most one of the two rate lines below is added.
  const isCoin = same(rechargeType, 5);
  const isTransfer = same(rechargeType, 1) || same(rechargeType, 2);
  // For other types the currencyType is ignored, which leaves out both the bracket and the foreign
  // rate.
  const foreign = isTransfer ? foreignMoney(record.currencyType) : "";
  // An empty foreign is itself the result of the && and adds nothing to the text. With 490 and
  // "泰铢THB" it becomes "(490.00泰铢THB)".
  const converted = isCoin
    ? inOther(record.adminDueVcActualPayCoinAmount, "USDT")
    : foreign && inOther(record.currencyActualPayAmount, foreign);
  return [
    { label: "订单号", value: record.orderNo, copies: true },
    { label: "类型", value: "充值" },
    { label: "充值金额", value: `${record.rechargeAmount ?? ""}${unit}${converted}` },
    ...(isCoin ? rateLine("充值汇率", record.adminDueVcExchangeRate) : []),
    ...(foreign ? rateLine("充值汇率", record.currencyExchangeRate) : []),
    { label: "赠送金额", value: `${record.givenAmount || 0}${unit}` },
    { label: "赠送积分", value: record.givenIntegral || 0 },
    { label: "支付方式", value: record.showPayType || rechargeTypes(rechargeType) },
    { label: "时间", value: record.creationTime },
    ...remarkLine("充值备注", record.memberRemark),
  ];
}

/** The same for a withdrawal. */
export function withdrawalLines(record: Partial<WithdrawalRecord>, unit: string): DetailLine[] {
  // The default keeps a missing bankName from being joined into the text as the word "undefined".
  const { withdrawalType, currencyType, bankName = "", bankcardNo } = record;
  const isUsdt = isUsdtKind(withdrawalType);
  // Type 2 alone is not enough: a card paid in a currency other than these two gets neither
  // bracket nor rate.
  const isForeignCard = same(withdrawalType, 2) && ["TWD", "THB"].includes(currencyType ?? "");
  const converted = isUsdt
    ? inOther(record.vcWithdrawalAmount, "USDT")
    : isForeignCard
      ? inOther(record.currencyActualWithdrawalAmount, foreignMoney(currencyType))
      : "";
  const number = bankcardNo ? `(${hidenWalletNumber(bankcardNo)})` : "";
  // This is looser than the test for the converted sum: a currencyType of "USDT" is enough, so a
  // rate can stand without a bracket beside the amount.
  const hasRate = same(withdrawalType, 10) || currencyType === "USDT" || isForeignCard;
  const method = getWithdrawTypes(withdrawalType);
  return [
    { label: "订单号", value: record.orderNo, copies: true },
    { label: "类型", value: bankName + (currencyType === "USDT" ? "\n" : "") + number },
    { label: "提现金额", value: `${record.withdrawalAmount ?? ""}${unit}${converted}` },
    ...(hasRate ? rateLine("提现汇率", record.exchangeRate) : []),
    { label: "手续费", value: `${record.drawalFee ?? 0}${unit}` },
    { label: "支付方式", value: isOn(record.isMtzc) ? `${method}(免提直充)` : method },
    { label: "时间", value: record.creationTime },
    ...remarkLine("提现备注", record.memberRemark),
  ];
}
