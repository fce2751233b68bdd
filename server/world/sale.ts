import type { Lottery } from "./lotteries";
import { isOpen, runningIndex } from "./periods";

/** The period that bets are taken for: once the running one has closed, the one after it. */
export function saleIndex(lottery: Lottery, now: number): number {
  const running = runningIndex(lottery, now);
  return isOpen(lottery, running, now) ? running : running + 1;
}
