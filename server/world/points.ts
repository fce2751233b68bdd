/*
 * Keeps points for members: they come from daily sign-ins and gifts and go out in exchange for
 * money. An account is made at its first use, even by a read, and every change of points goes
 * through `book`, which keeps balance and records in step. Signing in adds the day and then asks
 * `streak` whether a bonus is due. An exchange books the points off here and moves the cash
 * through the world's `Ledger`.
 */
import type { IntegralExchangeType, IntegralRecord, SignIn } from "@/net/catalogue";
import { Refusal } from "../call";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { DAY, wallClock, ZONE } from "./periods";
import type { World } from "./world";

export const pointChanges = { 1: "每日签到", 2: "连续签到奖励", 3: "积分兑换", 4: "活动赠送" };

export const exchangeTypes = [
  {
    ...{ integralExcahngeId: 31, name: "普通兑换", exchangeRatio: "100:1" },
    ...{ exchangeMin: 100, exchangeMax: 5000, damaMultiple: 3 },
  },
  {
    ...{ integralExcahngeId: 32, name: "高额兑换", exchangeRatio: "80:1" },
    ...{ exchangeMin: 800, exchangeMax: 80_000, damaMultiple: 5 },
  },
] satisfies IntegralExchangeType[];

interface Account {
  points: number;
  /**
   * Newest first, at most one entry a day; `amount` leaves out the bonus, which stands in
   * `records` alone.
   */
  signed: { day: number; at: number; amount: number }[];
  records: (IntegralRecord & { at: number })[];
}

/**
 * ZONE is added before dividing, so that the number changes at that zone's midnight and not at
 * midnight UTC.
 */
const dayOf = (at: number): number => Math.floor((at + ZONE) / DAY);

/** Daily sign-ins, the points that they bring, and what these are exchanged for. */
export class Points {
  private readonly accounts = new Map<Member, Account>();

  constructor(private readonly world: World) {}

  private accountOf(member: Member): Account {
    const known = this.accounts.get(member);
    if (known) return known;
    const account: Account = { points: 0, signed: [], records: [] };
    this.accounts.set(member, account);
    if (member.memberAccount === "demo88") {
      const now = this.world.now();
      this.book(account, 4, 3000, "新会员礼包", now - 41 * DAY);
      // Every day but a few, up to yesterday.
      for (let days = 40; days > 0; days--) {
        // Skips 40, 31, 22, 13 and 4 days ago, which leaves four runs of 8 days and one of 3. Four
        // bonuses fall due, so the account opens with 3000 + 350 + 200 = 3550 points. The oldest
        // day comes first, because a streak counts the days already signed.
        if (days % 9 !== 4) this.signAt(account, now - days * DAY);
      }
    }
    return account;
  }

  private book(
    account: Account,
    changeType: keyof typeof pointChanges,
    amount: number,
    remarks: string,
    at: number,
  ): void {
    account.points += amount;
    // A gain becomes text with a plus sign, a loss stays a number. Records are newest first.
    account.records.unshift({
      at,
      changeType,
      changeAmount: amount > 0 ? `+${amount}` : amount,
      balanceAfter: account.points,
      changeTime: wallClock(at),
      remarks,
    });
  }

  private streak({ signed }: Account, day: number): number {
    const days = new Set(signed.map((one) => one.day));
    let length = 0;
    // Walks back from `day`; without a sign-in on that very day the streak is 0.
    while (days.has(day - length)) length++;
    return length;
  }

  private signAt(account: Account, at: number): number {
    const day = dayOf(at);
    account.signed.unshift({ day, at, amount: 10 });
    this.book(account, 1, 10, "签到成功", at);
    // The day was added above, so it counts itself: days 7, 14 and so on of a streak bring 60 in
    // total.
    if (this.streak(account, day) % 7 !== 0) return 10;
    this.book(account, 2, 50, "连续签到七天", at);
    return 60;
  }

  signIn(member: Member) {
    const account = this.accountOf(member);
    const now = this.world.now();
    if (account.signed.some(({ day }) => day === dayOf(now))) {
      throw new Refusal(61001, "今天已经签到");
    }
    // `signAt` must stay in front: properties are evaluated in order, so the balance read after it
    // includes the gain.
    return { gainIntegral: this.signAt(account, now), currentIntegral: account.points };
  }

  signInsOf(member: Member): (SignIn & { at: number })[] {
    return this.accountOf(member).signed.map(({ day, at, amount }) => ({
      at,
      signLogId: day,
      signDate: wallClock(at),
      signAmount: amount,
    }));
  }

  statisticsOf(member: Member) {
    const account = this.accountOf(member);
    const today = dayOf(this.world.now());
    const month = wallClock(this.world.now()).slice(0, 7);
    // Before today's sign-in, the streak up to yesterday still counts.
    return {
      signCountContinuous: this.streak(account, today) || this.streak(account, today - 1),
      signCountOfThisMonth: account.signed.filter(({ at }) => wallClock(at).startsWith(month))
        .length,
      totalSignCount: account.signed.length,
      totalAward: account.signed.reduce((sum, { amount }) => sum + amount, 0),
    };
  }

  give(member: Member, amount: number, remarks: string): void {
    this.book(this.accountOf(member), 4, amount, remarks, this.world.now());
  }

  balanceOf(member: Member): number {
    return this.accountOf(member).points;
  }

  recordsOf(member: Member): Account["records"] {
    return this.accountOf(member).records;
  }

  exchange(member: Member, id: unknown, sent: unknown): string {
    const account = this.accountOf(member);
    const type = exchangeTypes.find((one) => one.integralExcahngeId === Number(id));
    const points = Number(sent);
    if (!type) throw new Refusal(61002, "兑换类型不存在");
    // Input that is no number has become NaN and is refused here.
    if (!Number.isInteger(points) || points < type.exchangeMin || points > type.exchangeMax) {
      throw new Refusal(61003, "兑换积分不在允许范围内");
    }
    if (points > account.points) throw new Refusal(61004, "积分不足");
    const [cost = 1, cash = 0] = type.exchangeRatio.split(":").map(Number);
    // At 80:1, 801 points are 801 * 100 / 80 = 1001.25, rounded down to 1001 cents.
    const cents = Math.floor((points * cash * 100) / cost);
    this.book(account, 3, -points, `兑换${cents / 100}元`, this.world.now());
    this.world.part(Ledger).move(member, "pointsExchanged", cents);
    return `兑换成功，${cents / 100}元已到账`;
  }
}
