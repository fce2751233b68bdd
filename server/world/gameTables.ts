import { randomUUID } from "node:crypto";
import { Refusal } from "../call";
import { GameBets, type GameKind as RecordKind } from "./gameBets";
import { Games } from "./games";
import type { Member } from "./members";
import { yuan } from "./money";
import type { GameKind } from "./platforms";
import { PlatformWallets, sharesWallet } from "./wallets";
import type { World } from "./world";

/** In which list of bets a kind of game stands. */
const recordKinds: Record<GameKind, RecordKind> = {
  realman: "realman",
  chess: "chess",
  elegame: "elegame",
  fish: "elegame",
  sports: "sports",
  elesports: "sports",
};

const TRIAL_CENTS = 200_000;

/** One opened game. Whoever holds its ticket plays in the member's name. */
interface Table {
  member: Member;
  platformCode: string;
  kind: GameKind;
  gameName: string;
  betRange: string;
  /** Play money; nothing for a real game. */
  trialCents?: number;
}

export type Luck = "win" | "lose";

/** The games that are being played on the outside platforms. */
export class GameTables {
  private readonly tables = new Map<string, Table>();
  /** How every further round ends; by chance without it. */
  luck: Luck | undefined;

  constructor(private readonly world: World) {}

  /** Seats a member and gives the ticket. */
  open(
    member: Member,
    game: { platformCode: string; gameCode: string; betRange: string; isTrial: boolean },
  ): string {
    const { platformCode, betRange, isTrial } = game;
    const found = this.world.part(Games).find(platformCode, game.gameCode);
    if (!found) throw new Refusal(30405, "游戏不存在");
    const ticket = randomUUID();
    const trialCents = isTrial ? TRIAL_CENTS : undefined;
    this.tables.set(ticket, { member, platformCode, betRange, trialCents, ...found });
    return ticket;
  }

  at(ticket: string): (Table & { balance: string }) | undefined {
    const table = this.tables.get(ticket);
    return table && { ...table, balance: yuan(this.balanceOf(table)) };
  }

  /** One round at even odds. A real one goes through the books. */
  play(ticket: string, stake: number): { won: boolean; balance: string } {
    const table = this.tables.get(ticket);
    if (!table) throw new Refusal(30406, "游戏已结束，请重新进入");
    const { member, platformCode, kind, gameName } = table;
    if (this.balanceOf(table) < stake) {
      const isElsewhere = table.trialCents === undefined && !sharesWallet(platformCode);
      throw new Refusal(40201, isElsewhere ? "余额不足，请点悬浮按钮转入额度" : "余额不足");
    }
    const won = this.luck ? this.luck === "win" : Math.random() < 0.5;
    const gain = won ? stake : -stake;
    if (table.trialCents === undefined) {
      this.world.part(PlatformWallets).settle(member, platformCode, gain);
      this.world.part(GameBets).book(member, {
        kind: recordKinds[kind],
        platformCode,
        gameName,
        betType: 1,
        betContent: "四点及以上",
        betAmount: yuan(stake),
        rewardAmount: yuan(won ? 2 * stake : 0),
      });
    } else {
      table.trialCents += gain;
    }
    return { won, balance: yuan(this.balanceOf(table)) };
  }

  private balanceOf({ member, platformCode, trialCents }: Table): number {
    return trialCents ?? this.world.part(PlatformWallets).of(member, platformCode);
  }
}
