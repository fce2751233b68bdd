import { same } from "@/common/logic/isOn";
import { walletByType } from "./walletRules";

interface Label {
  value: number;
  label: string;
}

/** How members say that they transfer money to a bank card. */
export const payBankPickers: readonly string[] = [
  "网银",
  "ATM入款",
  "银行柜台",
  "手机转账",
  "支付宝",
];

/** Numbered from 0, or from `first`. */
const numbered = (labels: readonly string[], first = 0): readonly Label[] =>
  labels.map((label, place) => ({ value: first + place, label }));

/** Status of a lottery bet. */
export const orderStatus = numbered([
  "未开奖",
  "已中奖",
  "手工撤单",
  "系统撤单",
  "未中奖",
  "下单失败",
  "和局撤单",
  "系统撤销",
]);
export const rechargeStatus = numbered(["未处理", "处理中", "充值成功", "充值失败", "已过期"], 1);
export const withdrawalStatus = numbered(["未处理", "处理中", "处理中", "提款成功", "提款失败"]);
/** Status of a bet on a game platform. */
export const sportsStatus = numbered(["未结算", "已结算", "撤单", "和局"]);

const labelOf =
  (labels: readonly Label[]) =>
  (value: unknown): string =>
    labels.find((entry) => same(entry.value, value))?.label ?? "";

export const getOrderStatusLabelByValue = labelOf(orderStatus);
export const getRechargeStatusLabelByValue = labelOf(rechargeStatus);
export const getWithdrawalStatusLabelByValue = labelOf(withdrawalStatus);
export const getSportsStatusLabelByValue = labelOf(sportsStatus);

export const rechargeTypes = labelOf([
  { value: 1, label: "在线支付" },
  { value: 2, label: "银行转账" },
  { value: 3, label: "扫码转账" },
  { value: 5, label: "虚拟币转账" },
  { value: 99, label: "免提直充" },
]);

/** Status of a transfer between wallets. */
export const transRecordStatus = labelOf(
  numbered(["需要check", "失败", "成功", "风控待审核", "风控驳回"], 1),
);

const withdrawTypeLabel = labelOf([
  { value: 1, label: "三方代付提款" },
  { value: 2, label: "银行卡转账提现" },
  { value: 10, label: "USDT提现" },
  { value: 20, label: "支付宝提现" },
  { value: 30, label: "微信提现" },
  { value: 590, label: "支付宝钱包提现" },
  { value: 1000, label: "挂单提现" },
  { value: 1010, label: "挂单提现plus" },
]);

/** What a withdrawal of this type is called in records. */
export function getWithdrawTypes(code: unknown): string {
  const label = withdrawTypeLabel(code);
  const wallet = walletByType(code);
  if (label || !wallet) return label;
  return wallet.nameDesInCn ? `${wallet.nameDesInCn}提现` : `${wallet.nameInCn}钱包提现`;
}

const methodName = labelOf([
  { value: 2, label: "银行卡" },
  { value: 10, label: "USDT" },
  { value: 20, label: "支付宝" },
  { value: 30, label: "微信" },
  { value: 1010, label: "银行卡" },
]);

/** The kind of account that a withdrawal goes to. */
export const walletName = (code: unknown): string =>
  methodName(code) || (walletByType(code)?.nameInCn ?? "");
