import { type Amount, isBelow, isTooMuch, plainNumber } from "@/common/logic/decimal";
import {
  regMoney,
  regMoneyInteger,
  regMoneyIntegerString,
  regMoneyString,
} from "@/common/logic/validationRules";
import type { AmountRange } from "./limits";
import type { PayeeState } from "./payee";

export interface WithdrawalForm {
  amount: string;
  balance: Amount;
  range: AmountRange;
  /** What still has to be staked; promotion accounts need nothing. */
  missingTurnover: Amount;
  /** None has been chosen, or it still waits for the platform's approval. */
  payee: PayeeState;
  /** The operator's word for an amount. */
  amountWord: string;
}

/** Why the platform would refuse this withdrawal, in the order in which members are told. */
export function withdrawalFault(form: WithdrawalForm): string | undefined {
  const { balance, range, missingTurnover, payee, amountWord } = form;
  const amount = plainNumber(form.amount);
  if (payee === "missing") return "请选择收款账户";
  if (payee === "inReview") return "该提现钱包正在审核中";
  if (isBelow(0, missingTurnover)) return "打码量不足";
  if (isTooMuch(amount, balance)) return "余额不足";
  if (amount === "0") return `请输入${amountWord}`;
  if (!regMoney.test(amount)) return regMoneyString;
  if (!regMoneyInteger.test(amount)) return regMoneyIntegerString;
  if (isBelow(amount, range.low)) return `${amountWord}不能小于${range.low}`;
  if (range.high < Number(amount)) return `${amountWord}不能大于${range.high}`;
  return undefined;
}
