import type { GameBet } from "@/net/catalogue";
import { Agency } from "./agency";
import type { Member } from "./members";
import { wallClock } from "./periods";
import type { World } from "./world";

/** The kinds of game whose bets stand in lists of their own. */
export type GameKind = "realman" | "chess" | "elegame" | "sports";

/** A bet as a test or a game books it; what is left out is made up to fit. */
export type NewGameBet = Partial<Omit<GameBet, "memberAccount">> & { kind: GameKind };

interface Booked {
  kind: GameKind;
  member: Member;
  bet: GameBet;
}

/** What the members have bet on outside game platforms. */
export class GameBets {
  private readonly booked: Booked[] = [];

  constructor(private readonly world: World) {}

  book(member: Member, { kind, ...told }: NewGameBet): void {
    const orderId = 50_001 + this.booked.length;
    const { betAmount = "10.00", rewardAmount = "0.00", status = 1 } = told;
    const time = wallClock(this.world.now());
    this.booked.push({
      kind,
      member,
      bet: {
        orderId,
        dsfBetId: `G${orderId}`,
        memberAccount: member.memberAccount,
        betAmount,
        rewardAmount,
        betValid: Number(status) === 0 ? "0.00" : betAmount,
        gainAmount:
          Number(status) === 0 ? "" : (Number(rewardAmount) - Number(betAmount)).toFixed(2),
        status,
        betTime: time,
        gameTime: time,
        settleTime: Number(status) === 0 ? "" : time,
        ...told,
      },
    });
    const cents = Math.round(Number(betAmount) * 100);
    if (Number(status) !== 0) this.world.part(Agency).pay(member, kind, cents);
  }

  /** The bets of these members on one kind of game, newest first. */
  of(kind: GameKind, members: readonly Member[]): GameBet[] {
    return this.booked
      .filter((one) => one.kind === kind && members.includes(one.member))
      .map(({ bet }) => bet)
      .reverse();
  }
}
