import { findPlay } from "@/domain/plays/official/tables";
import type { ChaseOrderRow, LotteryBetRow, OrderDetailRow } from "@/net/catalogue";
import { Refusal } from "../call";
import { Agency } from "./agency";
import { Ledger } from "./ledger";
import type { Lottery } from "./lotteries";
import type { Member } from "./members";
import { yuan } from "./money";
import { drawnIndex, period, saleIndex, wallClock } from "./periods";
import { drawOf, prizeOf } from "./settlement";
import type { World } from "./world";

/** A priced line of an order. */
export interface Bet {
  playwayCode: string;
  playwayName: string;
  /** 0 official play, 1 credit play. */
  playwayModel: 0 | 1;
  betContent: string;
  unitAmount: number;
  betMultiplier: number;
  rpRate: number;
  /** Number of tickets, and their price. */
  count: number;
  cents: number;
}

/** What happens to one bet in one period. */
export interface BookedBet extends Bet {
  /** Of this period alone: a chase makes an order for each. */
  orderId: number;
  /** What the orders of one chase have in common. */
  chaseId: number | undefined;
  orderDetailId: number;
  member: Member;
  lottery: Lottery;
  periodIndex: number;
  bookedAt: number;
  /** Ends the chase, and gives back what it has not spent, once one of its bets has won. */
  stopAfterWin: boolean;
  chaseMultiplier: number;
  /**
   * 0 awaits its draw, 1 won, 2 taken back by the member, 3 by the system, 4 lost, 6 a tie with the
   * stake back.
   */
  status: 0 | 1 | 2 | 3 | 4 | 6;
  rewardCents: number;
}

/** Every order, and what the draws make of them. */
export class BetBook {
  readonly booked: BookedBet[] = [];
  /** Winning tickets by play code, whatever is drawn. */
  winners: Record<string, number> = {};
  private watch: NodeJS.Timeout | undefined;
  private lastId = 70_000;

  constructor(private readonly world: World) {}

  /** Takes the money and notes a bet for each line and period. */
  book(
    member: Member,
    lottery: Lottery,
    bets: readonly Bet[],
    periods: readonly { index: number; multiplier: number }[],
    chase: { stopAfterWin: boolean } | undefined,
  ): void {
    const chaseId = chase && ++this.lastId;
    for (const { index, multiplier } of periods) {
      const orderId = ++this.lastId;
      for (const bet of bets) {
        const orderDetailId = ++this.lastId;
        const cents = bet.cents * multiplier;
        this.move(member, "bet", -cents, orderDetailId);
        this.booked.push({
          ...bet,
          cents,
          orderId,
          chaseId,
          orderDetailId,
          member,
          lottery,
          periodIndex: index,
          bookedAt: this.world.now(),
          stopAfterWin: chase?.stopAfterWin ?? false,
          chaseMultiplier: multiplier,
          status: 0,
          rewardCents: 0,
        });
      }
    }
    // Draws follow from the clock, which tests move; so the orders are looked at, not scheduled.
    this.watch ??= setInterval(() => this.settle(), 500).unref();
  }

  private move(
    member: Member,
    change: "bet" | "prize" | "betRebate" | "betBack",
    cents: number,
    orderDetailId: number,
  ): void {
    this.world.part(Ledger).move(member, change, cents, { orderNo: `L${orderDetailId}` });
  }

  /** Gives a stake back. */
  private takeBack(bet: BookedBet, status: 2 | 3 | 6): void {
    bet.status = status;
    this.move(bet.member, "betBack", bet.cents, bet.orderDetailId);
    if (status === 3) this.world.part(Agency).pay(bet.member, "lottery", bet.cents, false);
  }

  /** Takes back a member's own bet, as long as its period is on sale. */
  cancel(member: Member, orderId: string, orderDetailId: string): void {
    const bet = this.booked.find((one) => String(one.orderDetailId) === orderDetailId);
    if (!bet || bet.member !== member || String(bet.orderId) !== orderId) {
      throw new Refusal(33330, "注单不存在");
    }
    if (bet.status !== 0 || bet.periodIndex < saleIndex(bet.lottery, this.world.now())) {
      throw new Refusal(33331, "该注单已不能撤单");
    }
    this.takeBack(bet, 2);
  }

  /** Pays what has been drawn. */
  settle(): void {
    const waiting = this.booked.filter(({ status }) => status === 0);
    if (waiting.length === 0 || this.world.part(BetBook) !== this) {
      clearInterval(this.watch);
      this.watch = undefined;
      return;
    }
    const now = this.world.now();
    for (const bet of waiting.sort((a, b) => a.periodIndex - b.periodIndex)) {
      if (bet.status === 0 && bet.periodIndex <= drawnIndex(bet.lottery, now)) this.pay(bet, now);
    }
  }

  private pay(bet: BookedBet, now: number): void {
    const draw = drawOf(period(bet.lottery, bet.periodIndex, now));
    const { won, perYuan, isVoid } = prizeOf(bet.lottery, bet, draw, this.winners);
    if (isVoid) {
      this.takeBack(bet, 6);
      return;
    }
    bet.rewardCents = rewardOf(bet, perYuan);
    // Tickets that tie bring their stake back, though no other may have won.
    bet.status = perYuan > 0 ? 1 : 4;
    this.move(bet.member, "prize", bet.rewardCents, bet.orderDetailId);
    this.move(bet.member, "betRebate", rebateOf(bet), bet.orderDetailId);
    this.world.part(Agency).pay(bet.member, "lottery", bet.cents);
    if (won > 0 && bet.stopAfterWin) this.endChase(bet);
  }

  private endChase({ chaseId, periodIndex }: BookedBet): void {
    for (const bet of this.booked) {
      if (bet.chaseId !== chaseId || bet.status !== 0 || bet.periodIndex <= periodIndex) continue;
      this.takeBack(bet, 3);
    }
  }

  /** A bet as the records list it. */
  rowOf(bet: BookedBet): OrderDetailRow {
    const { periodsNumber, drawingNumber } = period(bet.lottery, bet.periodIndex, this.world.now());
    return {
      orderId: bet.orderId,
      orderDetailId: bet.orderDetailId,
      orderDetailNo: `L${bet.orderDetailId}`,
      lotteryCode: bet.lottery.lotteryCode,
      lotteryName: bet.lottery.lotteryName,
      periodsNumber,
      playwayId: numbered[bet.playwayCode] ?? bet.playwayCode,
      playwayName: bet.playwayName,
      playwayModel: bet.playwayModel,
      betContent: bet.betContent,
      rewardNumber: drawingNumber,
      status: bet.status,
      totalBetAmount: yuan(bet.cents),
      totalRpAmount: yuan(rebateOf(bet)),
      totalRewardAmount: yuan(bet.rewardCents),
      totalBetCount: bet.count,
      chaseMultiplier: bet.chaseMultiplier,
      memberAccount: bet.member.memberAccount,
      betTime: wallClock(bet.bookedAt),
    };
  }

  /** What a bet is made of: typed numbers are listed one by one, everything else is one line. */
  linesOf(bet: BookedBet): LotteryBetRow[] {
    const { lottery, playwayCode, betContent, status } = bet;
    const isTyped = findPlay(lottery.lotteryTypeCode, undefined, playwayCode)?.picker?.simplex;
    const [entries = "", prefix] = betContent.split(":").reverse();
    const lines = isTyped
      ? entries.split("|").map((entry) => (prefix ? `${prefix}:${entry}` : entry))
      : [betContent];
    const draw = drawOf(period(lottery, bet.periodIndex, this.world.now()));
    const told = this.winners[playwayCode];
    return lines.map((betNumber, place) => {
      const line = { ...bet, betContent: betNumber };
      // Of typed numbers the first ones are those that have been told to win.
      const isTold = told !== undefined && lines.length > 1;
      const winners = isTold ? { [playwayCode]: place < told ? 1 : 0 } : this.winners;
      const prize = status === 1 ? prizeOf(lottery, line, draw, winners) : undefined;
      return {
        betNumber,
        totalBetAmount: yuan(bet.cents / lines.length),
        status: prize?.perYuan === 0 ? 4 : status,
        totalActualRewardAmount: yuan(prize ? rewardOf(bet, prize.perYuan) : 0),
      };
    });
  }

  /** The orders of a chase, one for each period, in the order in which they are drawn. */
  chaseOf(chaseId: number): ChaseOrderRow[] {
    const orders = new Map<number, BookedBet[]>();
    for (const bet of this.booked.filter((one) => one.chaseId === chaseId)) {
      orders.set(bet.orderId, [...(orders.get(bet.orderId) ?? []), bet]);
    }
    const sum = (amounts: number[]) => yuan(amounts.reduce((total, cents) => total + cents, 0));
    return [...orders.values()].map((bets) => {
      // An order has won when one of its bets has.
      const told = bets.find(({ status }) => status === 1) ?? (bets[0] as BookedBet);
      const { orderId, lotteryName, periodsNumber, chaseMultiplier = 1 } = this.rowOf(told);
      return {
        orderId,
        lotteryName,
        periodsNumber,
        chaseMultiplier,
        status: told.status,
        totalBetAmount: sum(bets.map(({ cents }) => cents)),
        totalRewardAmount: sum(bets.map(({ rewardCents }) => rewardCents)),
      };
    });
  }
}

/** Plays that the app knows by their numbers: K3's on big, small, odd and even. */
const numbered: Partial<Record<string, number>> = { DXDS: 423, DXDS2: 473 };

const rewardOf = ({ unitAmount, betMultiplier, chaseMultiplier }: BookedBet, perYuan: number) =>
  // 66 * 1.96 * 100 is 12935.999999999998.
  Math.floor(Number((unitAmount * betMultiplier * chaseMultiplier * perYuan * 100).toFixed(3)));

/** Whether the stake is back with the member: as if the bet had never been placed. */
export const isTakenBack = ({ status }: Pick<BookedBet, "status">): boolean =>
  status === 2 || status === 3 || status === 6;

/** What a settled bet gives back of its stake, in hundredths. */
export const rebateOf = (bet: BookedBet): number =>
  isTakenBack(bet) ? 0 : Math.floor((bet.cents * bet.rpRate) / 100);
