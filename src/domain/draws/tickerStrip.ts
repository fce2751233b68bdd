import { getLotteryNumbs } from "../lotteries/numberPools";
import type { DrawLook } from "./looks";

/** More cells than these are only a blur, and sixty balls in seven columns stall a cheap phone. */
const mostCells = 12;

/**
 * The numbers that roll past before the one drawn at `index` of `count`, and its place among them:
 * -1 for a number that this lottery type does not have.
 */
export function tickerStrip(
  lotteryTypeCode: string,
  look: DrawLook,
  number: string,
  index: number,
  count: number,
): { strip: string[]; at: number } {
  const pools = getLotteryNumbs(lotteryTypeCode) ?? [];
  const [first, second] = pools;
  const pool =
    Array.isArray(first) && Array.isArray(second)
      ? index >= count - (look.zones?.backCount ?? 0)
        ? second
        : first
      : (pools as string[]);
  const step = Math.ceil(pool.length / mostCells);
  const strip = pool.filter((value, place) => place % step === 0 || value === number);
  return { strip, at: strip.indexOf(number) };
}
