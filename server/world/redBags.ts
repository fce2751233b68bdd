/*
 * Lets members grab red bags during an activity and books the money at once. `times` decides which
 * activity counts, an ordered one or the usual two-hour slots; `info`, `left` and `grab` build on
 * it. Grabs are kept in one list, which sets the limit, feeds the amount of the next bag and heads
 * the newest ones shown.
 */
import type { RedBagInfo, RedBagRecord } from "@/net/catalogue";
import { Refusal } from "../call";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { wallClock } from "./periods";
import type { World } from "./world";

const HOUR = 3600_000;
/** Every two hours red bags are handed out for this long. */
const lasts = 1.5 * HOUR;
const grabsEach = 3;

const rules =
  '<div class="editor-box-yf"><p>一、每场活动每位会员可抢红包三次。</p><p>二、红包金额随机，抢到后立即存入余额，一倍流水即可提款。</p><p>三、如有疑问请联系在线客服。</p></div>';

/**
 * Sample rows for `newest`; their times are reckoned back from the clock at each call, so they do
 * not age.
 */
const before: [memberAccount: string, amount: string, minutesAgo: number][] = [
  ["sunny21", "8.88", 4],
  ["haibin7", "1.68", 7],
  ["moon1999", "18.00", 9],
  ["zhou_wei", "2.36", 15],
  ["tea0618", "0.88", 21],
  ["bluesky", "6.66", 26],
];

interface Times {
  begin: number;
  end: number;
}

export class RedBags {
  /** In place of the usual hours; null for no activity at all. */
  private ordered: Times | null | undefined;
  private readonly grabbed: { member: Member; cents: number; at: number }[] = [];

  constructor(private readonly world: World) {}

  order(order: { opensIn: number; lasts?: number } | null): void {
    // Fixed when the order is given. `opensIn` is in milliseconds, and an order without `lasts`
    // runs one hour, not the usual 1.5.
    const begin = this.world.now() + (order?.opensIn ?? 0);
    this.ordered = order && { begin, end: begin + (order.lasts ?? HOUR) };
  }

  /** The activity that runs, or else the next one. */
  private times(): Times {
    if (this.ordered === null) throw new Refusal(91001, "红包活动尚未开始，敬请期待");
    if (this.ordered) return this.ordered;
    const slot = Math.floor(this.world.now() / (2 * HOUR)) * 2 * HOUR;
    // At 13:20 UTC the slot of 12:00 runs; at 13:40 it is over and 14:00 is next. In that pause
    // `grab` refuses with 91002, while 91003 is for an ordered activity that has ended.
    const begin = this.world.now() <= slot + lasts ? slot : slot + 2 * HOUR;
    return { begin, end: begin + lasts };
  }

  info(): RedBagInfo {
    const { begin, end } = this.times();
    return {
      beginTime: wallClock(begin),
      endTime: wallClock(end),
      activityName: "整点红包雨",
      activityDesc: rules,
    };
  }

  left(member: Member): number {
    if (this.ordered === null) return 0;
    const { begin } = this.times();
    // Grabs of earlier activities lie before `begin` and do not count.
    const used = this.grabbed.filter((one) => one.member === member && one.at >= begin).length;
    return Math.max(0, grabsEach - used);
  }

  grab(member: Member): string {
    const { begin, end } = this.times();
    const now = this.world.now();
    if (now < begin) throw new Refusal(91002, "活动还没有开始");
    if (now > end) throw new Refusal(91003, "活动已经结束");
    if (this.left(member) === 0) throw new Refusal(91004, "抢红包次数已用完");
    // From 66 to 865 cents: with no grabs yet, member id 1001 gets 66 + 201 = 267. The length is
    // read before this grab is added.
    const cents = 66 + ((this.grabbed.length * 211 + member.memberId) % 800);
    this.grabbed.unshift({ member, cents, at: now });
    this.world.part(Ledger).move(member, "redBag", cents);
    return (cents / 100).toFixed(2);
  }

  newest(): RedBagRecord[] {
    const now = this.world.now();
    return [
      ...this.grabbed.map(({ member, cents, at }) => ({
        memberAccount: member.memberAccount,
        amount: (cents / 100).toFixed(2),
        creationTime: wallClock(at),
      })),
      ...before.map(([memberAccount, amount, minutes]) => ({
        memberAccount,
        amount,
        creationTime: wallClock(now - minutes * 60_000),
      })),
    ];
  }
}
