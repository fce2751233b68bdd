import { randomUUID } from "node:crypto";

/** Money is kept in hundredths, as whole numbers. */
export interface Member {
  memberId: number;
  memberAccount: string;
  password: string;
  /** Six digits that confirm payments; empty until the member has set them. */
  tradePassword: string;
  /** 1 ordinary, 2 agent, 3 trial, 4 promotion. */
  memberType: number;
  /** Changed by the `Ledger` alone, so that every change stands in the records. */
  readonly cents: number;
  /** All that the member ever recharged, in whole yuan: it decides the level. */
  totalRechargeAmount: number;
  /** Built-in portrait or uploaded picture. */
  headIcon: string;
  /** What the member tells about himself. */
  profile: Profile;
  /** The agent who opened the account. */
  upline?: Member;
  /** May not log in. */
  isLocked?: boolean;
  rebates: Rebates;
  registeredAt: number;
  lastLoginAt: number;
}

export const profileFields = [
  "nickName",
  "realName",
  /** "1990-05-01". */
  "birthday",
  /** 1 woman, 2 man, 3 not told. */
  "sex",
  "mobile",
  "email",
  "memberQq",
  "memberWx",
  "contactAddress",
] as const;
export type Profile = Partial<Record<(typeof profileFields)[number], string>>;

/** In percent of what is bet. */
export interface Rebates {
  returnPointRate: string;
  realmanProxyRpRate: string;
  chessProxyRpRate: string;
  elegameProxyRpRate: string;
  sportsProxyRpRate: string;
}

const usualRebates: Rebates = {
  returnPointRate: "7.50",
  realmanProxyRpRate: "0.4",
  chessProxyRpRate: "0.5",
  elegameProxyRpRate: "0.6",
  sportsProxyRpRate: "0.3",
};

interface Session {
  member: Member;
  issuedAt: number;
  /** The token that replaced this one; the old one still counts for requests under way. */
  successor?: string;
}

const RENEW_AFTER = 10 * 60_000;
const LIFETIME = 24 * 3600_000;
/** How long a replaced token is still taken. */
const GRACE = 60_000;

export class Members {
  private readonly byAccount = new Map<string, Member>();
  private readonly sessions = new Map<string, Session>();
  renewAfter = RENEW_AFTER;

  constructor(private readonly clock: { now(): number }) {
    this.add({
      memberAccount: "demo88",
      password: "demo1234",
      tradePassword: "123456",
      cents: 888_866,
      profile: { nickName: "晴天", realName: "李晴", sex: "1", mobile: "13800001234" },
    });
    const agent = this.add({
      memberAccount: "agent66",
      password: "demo1234",
      memberType: 2,
      profile: { nickName: "青山" },
    });
    this.add({
      memberAccount: "travel55",
      password: "demo1234",
      profile: { nickName: "远行", realName: "王小明", mobile: "13900005678" },
    });
    this.add({
      memberAccount: "promo77",
      password: "demo1234",
      memberType: 4,
      profile: { nickName: "云朵" },
    });
    this.add({
      memberAccount: "river21",
      password: "demo1234",
      upline: agent,
      profile: { nickName: "长河" },
    });
    const lowerAgent = this.add({
      memberAccount: "stone22",
      password: "demo1234",
      memberType: 2,
      upline: agent,
      profile: { nickName: "磐石" },
    });
    this.add({
      memberAccount: "maple23",
      password: "demo1234",
      upline: lowerAgent,
      profile: { nickName: "红枫" },
    });
  }

  add(fields: Partial<Member> & { memberAccount: string; password: string }): Member {
    const memberId = 10_001 + this.byAccount.size;
    const member: Member = {
      memberId,
      tradePassword: "",
      memberType: 1,
      cents: 100_000,
      totalRechargeAmount: 6800,
      headIcon: "/pc/images/userManagement/portraits/1.jpg",
      rebates: usualRebates,
      registeredAt: this.clock.now() - 200 * 24 * 3600_000,
      lastLoginAt: this.clock.now(),
      ...fields,
      profile: { nickName: fields.memberAccount, ...fields.profile },
    };
    this.byAccount.set(member.memberAccount.toLowerCase(), member);
    return member;
  }

  /** A trial account of its own for every visitor who asks for one. */
  addTrial(): Member {
    return this.add({
      memberAccount: `try${String(this.byAccount.size + 1).padStart(5, "0")}`,
      password: randomUUID(),
      totalRechargeAmount: 0,
      profile: { nickName: "试玩用户" },
      memberType: 3,
      cents: 200_000,
    });
  }

  find(account: string): Member | undefined {
    return this.byAccount.get(account.trim().toLowerCase());
  }

  /** Everybody whose account the agent opened, or somebody below did. */
  below(agent: Member): Member[] {
    const direct = this.all().filter(({ upline }) => upline === agent);
    return direct.flatMap((member) => [member, ...this.below(member)]);
  }

  all(): Member[] {
    return [...this.byAccount.values()];
  }

  logIn(member: Member): string {
    const token = randomUUID();
    member.lastLoginAt = this.clock.now();
    this.sessions.set(token, { member, issuedAt: this.clock.now() });
    return token;
  }

  /** Whether somebody uses the site as this member: their newest token is replaced before it is old. */
  isLoggedIn(member: Member): boolean {
    const oldest = this.clock.now() - this.renewAfter - GRACE;
    return [...this.sessions.values()].some(
      (session) => session.member === member && !session.successor && session.issuedAt >= oldest,
    );
  }

  logOut(token: string): void {
    const successor = this.sessions.get(token)?.successor;
    this.sessions.delete(token);
    if (successor) this.sessions.delete(successor);
  }

  expireAll(): void {
    this.sessions.clear();
  }

  /** Who holds the token, and the token that replaces it once it has grown old. */
  recognise(token: string): { member: Member; renewed?: string } | undefined {
    const session = this.sessions.get(token);
    if (!session) return undefined;
    const { member, successor } = session;
    if (successor) {
      const replacedAt = this.sessions.get(successor)?.issuedAt ?? 0;
      return this.clock.now() - replacedAt <= GRACE ? { member, renewed: successor } : undefined;
    }
    const age = this.clock.now() - session.issuedAt;
    if (age > LIFETIME) return undefined;
    if (age < this.renewAfter) return { member };
    session.successor = randomUUID();
    this.sessions.set(session.successor, { member, issuedAt: this.clock.now() });
    return { member, renewed: session.successor };
  }
}
