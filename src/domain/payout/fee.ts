import {
  type Amount,
  cutDecimals,
  isBelow,
  roundDecimals,
  Subtr,
  times,
} from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import type { DrawFee, DrawFeeStrategy } from "@/net/catalogue";

type Strategy = DrawFeeStrategy | null | undefined;

/** What a withdrawal of this amount costs once the free ones are used up. */
export function drawAmount(strategy: Strategy, amount: Amount): number {
  if (!strategy) return 0;
  const { feeType, feeValue, upperLimit, lowerLimit } = strategy;
  if (same(feeType, 1)) return Number(feeValue ?? 0);
  const fee = Number(times(times(amount, feeValue), "0.01"));
  if (Number(upperLimit) && fee > Number(upperLimit)) return Number(upperLimit);
  if (Number(lowerLimit) && fee < Number(lowerLimit)) return Number(lowerLimit);
  return fee;
}

const leftToday = (allowed: Amount, made: Amount): number =>
  Math.max(0, Number(Subtr(allowed, made)));

export const withdrawalCount = (allowed: Amount, { todayDrawalCount }: DrawFee): number =>
  leftToday(allowed, todayDrawalCount);

export const mtzcCount = (allowed: Amount, { todayMtzcDrawalCount }: DrawFee): number =>
  leftToday(allowed, todayMtzcDrawalCount);

/** Free withdrawals that are left today; nothing where none are ever free. */
export const francoDrawalCount = (fee: DrawFee): number | undefined => {
  const free = fee.drawFeeStrategy?.drawNum;
  return Number(free) ? leftToday(free, fee.todayDrawalCount) : undefined;
};

/** Whole yuan that the balance pays out when the fee comes off it. */
export function upperAmount(strategy: Strategy, balance: Amount): number {
  const rest = Subtr(balance, drawAmount(strategy, balance));
  return isBelow(rest, 0) ? 0 : Number(cutDecimals(rest, 0));
}

/** What this very withdrawal costs, in whole cents: nothing while free ones are left. */
export const dueFee = (fee: DrawFee, amount: Amount): number =>
  francoDrawalCount(fee) ? 0 : Number(roundDecimals(drawAmount(fee.drawFeeStrategy, amount)));

/** That cost in words. */
export function feeOfThisOne(fee: DrawFee, amount: Amount): string {
  const free = francoDrawalCount(fee);
  if (free) return `本次提款免手续费，剩余免手续费次数：${free}`;
  const cost = `本次提款手续费：￥${dueFee(fee, amount)}`;
  return free === undefined ? cost : `免手续费次数已达上限，${cost}`;
}

/** How fees are reckoned, in the operator's words for amount and yuan. */
export function feeRule(strategy: DrawFeeStrategy, amountWord: string, unit: string): string {
  const { feeType, feeValue, drawNum, upperLimit, lowerLimit } = strategy;
  const when = Number(drawNum) ? `超过免费次数${drawNum}次，每次提款收取` : "每次提款收取";
  if (same(feeType, 1)) return `${when}${feeValue}${unit}`;
  if (!same(feeType, 2)) return "";
  const lowest = Number(lowerLimit) ? `，每次至少收取手续费${lowerLimit}${unit}` : "";
  const highest = Number(upperLimit) ? `，每次手续费上限为${upperLimit}${unit}` : "";
  return `${when}提款${amountWord}的${feeValue}%${lowest}${highest}`;
}
