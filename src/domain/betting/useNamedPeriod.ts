import { useAppSelector } from "@/store";
import { recordOf } from "../lotteries/recordOf";
import { namesPeriod } from "./closingRule";

/**
 * The period that a dialog names for a bet on `ordered`. Where the server chooses it, that goes without
 * saying, but not while a draw is awaited that takes no more bets: they are for the next one.
 */
export function useNamedPeriod(
  lotteryCode: string | undefined,
  ordered: string | undefined,
): string | undefined {
  const record = useAppSelector((state) => recordOf(state.Lottery.lotteryLatelyLpVo, lotteryCode));
  if (namesPeriod()) return ordered;
  return record?.status === "next" ? record.next?.periodsNumber : undefined;
}
