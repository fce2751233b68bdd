import { BetBook } from "./betBook";
import { broughtIn } from "./broughtIn";
import { ExchangeOrders } from "./exchangeOrders";
import { findLottery } from "./lotteries";
import { DAY, saleIndex } from "./periods";
import type { World } from "./world";

const bets = [
  { account: "river21", daysAgo: 6, lottery: "FFSSC", content: "1 3 5||||", count: 3 },
  { account: "river21", daysAgo: 1, lottery: "FFSSC", content: "0 1 2 3 4 5 6||||", count: 7 },
  { account: "maple23", daysAgo: 1, lottery: "FFSSC", content: "|||2 4|", count: 2 },
  { account: "river21", daysAgo: 0, lottery: "FFSSC", content: "0 2 4 6 8|1 3|||", count: 7 },
  { account: "maple23", daysAgo: 0, lottery: "FFSSC", content: "||||7 8 9", count: 3 },
];

/** A bet on a lottery of one minute is settled by then. */
const drawnWithin = 2 * 60_000;

/** The members below `agent66` have bet before the server opened; the draws of those days decide. */
export function playedBefore(world: World): void {
  broughtIn(world);
  world.part(ExchangeOrders);
  const book = world.part(BetBook);
  const shift = world.clockShift;
  for (const { account, daysAgo, lottery: code, content, count } of bets) {
    const member = world.members.find(account);
    const lottery = findLottery(code);
    if (!member || !lottery) continue;
    world.clockShift = shift - daysAgo * DAY - drawnWithin;
    const bet = {
      playwayCode: "DWD",
      playwayName: "定位胆",
      playwayModel: 0,
      betContent: content,
      unitAmount: 2,
      betMultiplier: 5,
      rpRate: 0,
      count,
      cents: count * 1000,
    } as const;
    const periods = [{ index: saleIndex(lottery, world.now()), multiplier: 1 }];
    book.book(member, lottery, [bet], periods, undefined);
    world.clockShift += drawnWithin;
    book.settle();
  }
  world.clockShift = shift;
}
