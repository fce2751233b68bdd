import { randomInt } from "node:crypto";
import { type Fields, Refusal, text } from "../call";
import { Ledger } from "./ledger";
import type { Member, Rebates } from "./members";
import { yuan } from "./money";
import { wallClock } from "./periods";
import { systemParameters } from "./systemParameters";
import type { World } from "./world";

/** The rate that each kind of game counts by. */
const rateFields = {
  lottery: "returnPointRate",
  realman: "realmanProxyRpRate",
  chess: "chessProxyRpRate",
  elegame: "elegameProxyRpRate",
  sports: "sportsProxyRpRate",
} as const satisfies Record<string, keyof Rebates>;

export type RatedGame = keyof typeof rateFields;

interface InviteLink {
  promoteLinkId: number;
  promoteCode: string;
  agent: Member;
  memberType: number;
  isEnable: number;
  registerNum: number;
  rebates: Rebates;
}

interface Commission {
  agent: Member;
  bettor: Member;
  game: RatedGame;
  betCents: number;
  cents: number;
  /** False: the system took the bet back, and nothing is due. */
  isPaid: boolean;
  at: number;
}

/** What agents do for the platform: they bring in accounts, hand rebates down, and earn by the rest. */
export class Agency {
  private readonly links: InviteLink[] = [];
  private readonly earned: Commission[] = [];
  private lastLinkId = 300;

  constructor(private readonly world: World) {
    const agent = world.members.find("agent66");
    if (!agent) return;
    const rebates = { ...agent.rebates, returnPointRate: "6.8", chessProxyRpRate: "0.35" };
    this.invite(agent, 1, rebates, { promoteCode: "A888", registerNum: 12 });
    this.invite(agent, 2, agent.rebates, { promoteCode: "A666", registerNum: 3, isEnable: 0 });
  }

  /** Refuses a kind of account that this member may not open. */
  checkOpening(agent: Member, memberType: number): void {
    const allowed = text(systemParameters(this.world).porxy_create_user_member_type).split(",");
    if (agent.memberType !== 2) throw new Refusal(20310, "您不是代理，无此权限");
    if (!allowed.includes(String(memberType))) throw new Refusal(20312, "不能开通此类型的账号");
  }

  /** The rebates that an agent asks for an account below: none may be higher than his own. */
  rebatesFrom(agent: Member, params: Fields): Rebates {
    const asked = { ...agent.rebates };
    for (const field of Object.values(rateFields)) {
      const rate = Number(params[field] ?? 0);
      if (!(rate >= 0 && rate <= Number(agent.rebates[field]))) {
        throw new Refusal(20311, "返点不能高于自身返点");
      }
      asked[field] = String(rate);
    }
    return asked;
  }

  invite(
    agent: Member,
    memberType: number,
    rebates: Rebates,
    told: Partial<Pick<InviteLink, "promoteCode" | "registerNum" | "isEnable">> = {},
  ): void {
    this.links.unshift({
      promoteLinkId: ++this.lastLinkId,
      promoteCode: String(randomInt(100_000, 1_000_000)),
      agent,
      memberType,
      isEnable: 1,
      registerNum: 0,
      rebates,
      ...told,
    });
  }

  linksOf(agent: Member): InviteLink[] {
    return this.links.filter((link) => link.agent === agent);
  }

  linkOf(agent: Member, promoteLinkId: unknown): InviteLink {
    const link = this.linksOf(agent).find((one) => text(one.promoteLinkId) === text(promoteLinkId));
    if (!link) throw new Refusal(20313, "邀请链接不存在");
    return link;
  }

  remove(link: InviteLink): void {
    this.links.splice(this.links.indexOf(link), 1);
  }

  /** The link by which somebody registers. */
  linkByCode(promoteCode: string): InviteLink {
    const link = this.links.find((one) => one.promoteCode === promoteCode && one.isEnable === 1);
    if (!link) throw new Refusal(20106, "推广码不存在");
    return link;
  }

  /** Every agent above a bettor gets the part of the rebate that he has not handed down. */
  pay(bettor: Member, game: RatedGame, betCents: number, isPaid = true): void {
    const field = rateFields[game];
    for (let lower = bettor; lower.upline; lower = lower.upline) {
      const agent = lower.upline;
      const kept = Math.round((Number(agent.rebates[field]) - Number(lower.rebates[field])) * 1000);
      const cents = isPaid ? Math.floor((betCents * Math.max(0, kept)) / 100_000) : 0;
      this.earned.push({ agent, bettor, game, betCents, cents, isPaid, at: this.world.now() });
      this.world.part(Ledger).move(agent, "commission", cents, { remarks: bettor.memberAccount });
    }
  }

  /** An agent's commission, newest first, and what it comes to. */
  earnedBy(agent: Member, isAsked: (game: RatedGame, time: string) => boolean = () => true) {
    const earned = this.earned
      .filter((one) => one.agent === agent && isAsked(one.game, wallClock(one.at)))
      .reverse();
    const paid = earned.filter(({ isPaid }) => isPaid);
    return {
      records: earned.map(({ bettor, betCents, cents, isPaid, at }) => ({
        lowerMemberAccount: bettor.memberAccount,
        betAmount: yuan(betCents),
        returnPointAmount: yuan(cents),
        status: isPaid ? 1 : 2,
        creationTime: wallClock(at),
      })),
      sum: {
        betAmount: yuan(paid.reduce((sum, { betCents }) => sum + betCents, 0)),
        returnPointAmount: yuan(paid.reduce((sum, { cents }) => sum + cents, 0)),
      },
    };
  }
}
