/*
 * Books sample lottery bets and outside games for members in the past, by moving the world's clock
 * back while each is booked. `playedBefore` merges both tables, oldest first, and sets the clock
 * shift anew for each entry; `playLottery` goes back a little further, books, returns and settles.
 * They share `world.clockShift`, which must stand at its first value again at the end.
 */
import { BetBook } from "./betBook";
import { broughtIn } from "./broughtIn";
import { ExchangeOrders } from "./exchangeOrders";
import { GameBets } from "./gameBets";
import { findLottery } from "./lotteries";
import type { Member } from "./members";
import { DAY, saleIndex } from "./periods";
import type { World } from "./world";

/**
 * `content` has five places parted by bars, and `count` is the number of picks in them: `0 2 4 6
 * 8|1 3|||` is 5 + 2 = 7.
 */
const bets = [
  { account: "river21", daysAgo: 6, lottery: "FFSSC", content: "1 3 5||||", count: 3 },
  { account: "river21", daysAgo: 1, lottery: "FFSSC", content: "0 1 2 3 4 5 6||||", count: 7 },
  { account: "maple23", daysAgo: 1, lottery: "FFSSC", content: "|||2 4|", count: 2 },
  { account: "river21", daysAgo: 0, lottery: "FFSSC", content: "0 2 4 6 8|1 3|||", count: 7 },
  { account: "maple23", daysAgo: 0, lottery: "FFSSC", content: "||||7 8 9", count: 3 },
];

/** On outside platforms. */
const games = [
  { account: "panda66", daysAgo: 9, kind: "realman", betAmount: "500.00" },
  { account: "sunny08", daysAgo: 3, kind: "elegame", betAmount: "120.00" },
  { account: "tiger520", daysAgo: 1, kind: "chess", betAmount: "300.00" },
  { account: "lotus19", daysAgo: 0, kind: "sports", betAmount: "200.00" },
  { account: "sunny08", daysAgo: 0, kind: "elegame", betAmount: "88.00" },
] as const;

/** A bet on a lottery of one minute is settled by then. */
const drawnWithin = 2 * 60_000;

/** The members below `agent66` have bet before the server opened; the draws of those days decide. */
export function playedBefore(world: World): void {
  broughtIn(world);
  world.part(ExchangeOrders);
  const shift = world.clockShift;
  // The agent's commissions are booked as they come in, so the oldest bet comes first.
  for (const one of [...bets, ...games].sort((a, b) => b.daysAgo - a.daysAgo)) {
    const member = world.members.find(one.account);
    // Reckoned from the saved shift and not from the last entry, so the days do not add up over
    // the loop.
    world.clockShift = shift - one.daysAgo * DAY;
    if (member && "kind" in one) {
      const { kind, betAmount } = one;
      world.part(GameBets).book(member, { kind, betAmount });
    } else if (member && "content" in one) playLottery(world, member, one);
  }
  world.clockShift = shift;
}

function playLottery(
  world: World,
  member: Member,
  { lottery: code, content, count }: (typeof bets)[number],
): void {
  const book = world.part(BetBook);
  const lottery = findLottery(code);
  if (!lottery) return;
  world.clockShift -= drawnWithin;
  // Two yuan times 5 is 10 yuan or 1000 cents a pick, so a count of 7 stakes 7000 cents.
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
  // Settled once the clock has come forward again, since the draw of the period on sale at booking
  // must be past.
  book.settle();
}
