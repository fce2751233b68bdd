import { type Amount, cutDecimals } from "@/common/logic/decimal";
import { configValue, getCommonConfig } from "./config/read";

/** An amount as members see it: cut, never rounded, to the operator's decimals. */
export const userBalanceCut = (amount: Amount = 0): string =>
  cutDecimals(amount, Number(configValue("balance_format")?.retention_length) || 2);

/** What somebody has, on every screen. While nobody has told it, that is not 0. */
export const balanceText = (balance: Amount): string =>
  balance == null || balance === "" ? "--" : userBalanceCut(balance);

/** Odds with the operator's decimals, or as they are; what is no number gives the empty text. */
export function lotteryOddsCut(odds: Amount): number | string {
  if (odds === undefined || odds === null || odds === "" || Number.isNaN(Number(odds))) return "";
  const decimals = Number(getCommonConfig("lotteryOddsFormat"));
  return decimals ? cutDecimals(odds, decimals) : Number(odds);
}
