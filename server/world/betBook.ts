import type { OrderDetailRow } from "@/net/catalogue";
import type { Lottery } from "./lotteries";
import type { Member } from "./members";
import { yuan } from "./money";
import { drawnIndex, period, wallClock } from "./periods";
import { prizeOf } from "./settlement";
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
  orderId: number;
  orderDetailId: number;
  member: Member;
  lottery: Lottery;
  periodIndex: number;
  bookedAt: number;
  chase: boolean;
  /** Ends the chase, and gives back what it has not spent, once one of its bets has won. */
  stopAfterWin: boolean;
  chaseMultiplier: number;
  /** 0 awaits its draw, 1 won, 3 taken back by the system, 4 lost, 6 a tie with the stake back. */
  status: 0 | 1 | 3 | 4 | 6;
  rewardCents: number;
}

/** Every order, and what the draws make of them. */
export class BetBook {
  readonly booked: BookedBet[] = [];
  /** Winning tickets by play code, for plays whose rules this server doesn't know. */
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
    const orderId = ++this.lastId;
    for (const { index, multiplier } of periods) {
      for (const bet of bets) {
        member.cents -= bet.cents * multiplier;
        this.booked.push({
          ...bet,
          cents: bet.cents * multiplier,
          orderId,
          orderDetailId: ++this.lastId,
          member,
          lottery,
          periodIndex: index,
          bookedAt: this.world.now(),
          chase: chase !== undefined,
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
    const numbers = period(bet.lottery, bet.periodIndex, now).drawingNumber?.split(",") ?? [];
    const { won, perYuan, isVoid } = prizeOf(bet.lottery, bet, numbers, this.winners);
    if (isVoid) {
      bet.status = 6;
      bet.member.cents += bet.cents;
      return;
    }
    const stake = bet.unitAmount * bet.betMultiplier * bet.chaseMultiplier;
    bet.rewardCents = Math.floor(stake * perYuan * 100);
    bet.status = won > 0 ? 1 : 4;
    bet.member.cents += bet.rewardCents + Math.floor((bet.cents * bet.rpRate) / 100);
    if (won > 0 && bet.stopAfterWin) this.endChase(bet);
  }

  private endChase({ orderId, periodIndex }: BookedBet): void {
    for (const bet of this.booked) {
      if (bet.orderId !== orderId || bet.status !== 0 || bet.periodIndex <= periodIndex) continue;
      bet.status = 3;
      bet.member.cents += bet.cents;
    }
  }

  /** A member's bets as the records list them, newest first. */
  rowsOf(member: Member): OrderDetailRow[] {
    const now = this.world.now();
    return this.booked
      .filter((bet) => bet.member === member)
      .reverse()
      .map((bet) => {
        const { periodsNumber, drawingNumber } = period(bet.lottery, bet.periodIndex, now);
        return {
          orderId: bet.orderId,
          orderDetailId: bet.orderDetailId,
          orderDetailNo: `L${bet.orderDetailId}`,
          lotteryCode: bet.lottery.lotteryCode,
          lotteryName: bet.lottery.lotteryName,
          periodsNumber,
          playwayId: bet.playwayCode,
          playwayName: bet.playwayName,
          playwayModel: bet.playwayModel,
          betContent: bet.betContent,
          rewardNumber: drawingNumber,
          status: bet.status,
          totalBetAmount: yuan(bet.cents),
          totalRpAmount: yuan(Math.floor((bet.cents * bet.rpRate) / 100)),
          totalRewardAmount: yuan(bet.rewardCents),
          totalBetCount: bet.count,
          chaseMultiplier: bet.chaseMultiplier,
          memberAccount: member.memberAccount,
          betTime: wallClock(bet.bookedAt),
        };
      });
  }
}
