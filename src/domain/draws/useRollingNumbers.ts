import { useEffect, useState } from "react";
import { randLottery } from "../lotteries/numberPools";

const rollEvery = 200;

/**
 * Numbers that change while a draw is awaited. There are none once it stops: a random number that
 * stood still would look like a result.
 */
export function useRollingNumbers(lotteryTypeCode: string, awaited: boolean): string[] {
  const [numbers, setNumbers] = useState<string[]>([]);
  useEffect(() => {
    if (!awaited) return;
    const roll = () => setNumbers(randLottery(lotteryTypeCode) ?? []);
    roll();
    const timer = setInterval(roll, rollEvery);
    return () => {
      clearInterval(timer);
      setNumbers([]);
    };
  }, [lotteryTypeCode, awaited]);
  return awaited ? numbers : [];
}
