/*
 * Runs prize wheels with a daily limit of draws and hands out what is won. `draw` picks a prize,
 * puts it at the head of `drawn` and pays at once: money through the `Ledger`, points through
 * `Points`. That one list also serves the limit in `drawsLeft` and the history in `recordsOf`.
 * What a prize is worth is read from its name by `worthOf`, so renaming a prize can change what it
 * pays.
 */
import type { PrizeRecord, PrizeWheel } from "@/net/catalogue";
import { Refusal } from "../call";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { DAY, wallClock } from "./periods";
import { Points } from "./points";
import type { World } from "./world";

interface Prize {
  prizeId: number;
  name: string;
  imageUrl: string;
}

/**
 * The path has no origin yet; `info` puts it in front.
 */
const prize = (prizeId: number, name: string, picture: string): Prize => ({
  prizeId,
  name,
  imageUrl: `/activity/prize/${picture}.png`,
});

/** A wheel shows its first prizes; nobody draws another by chance. */
const sectors = 8;

/** Prize 1 of each is no prize. The first wheel has more prizes than sectors. */
const wheels = [
  {
    id: 1,
    name: "新春幸运大转盘",
    prizes: [
      prize(1, "谢谢惠顾", "smile"),
      prize(2, "8元彩金", "money"),
      prize(3, "18元彩金", "money"),
      prize(4, "100积分", "points"),
      prize(5, "手机一部", "phone"),
      prize(6, "28元彩金", "money"),
      prize(7, "500积分", "points"),
      prize(8, "88元彩金", "money"),
      prize(9, "京东卡", "card"),
      prize(10, "旅行套装", "gift"),
    ],
  },
  {
    id: 2,
    name: "周末欢乐转盘",
    prizes: [
      prize(1, "再接再厉", "smile"),
      prize(2, "6元彩金", "money"),
      prize(3, "60积分", "points"),
    ],
  },
];

/** How much money or how many points a prize is; neither where it is a thing, or nothing. */
function worthOf({ name }: Prize): { yuan?: number; points?: number } {
  // The whole name must match: `8元彩金` gives 8 yuan, `500积分` gives 500 points, and `手机一部` leaves
  // `unit` undefined.
  const [, count, unit] = /^(\d+)(元彩金|积分)$/.exec(name) ?? [];
  if (!unit) return {};
  return unit === "积分" ? { points: Number(count) } : { yuan: Number(count) };
}

/**
 * For one member on one wheel; the other wheel has its own five.
 */
const drawsADay = 5;

const rules =
  "<p>一、活动期间每位会员每天可抽奖五次。</p><p>二、彩金与积分自动派发，实物奖品由客服联系寄送。</p><p>三、未领取的奖品七天后失效。</p>";

interface Drawn {
  member: Member;
  wheel: (typeof wheels)[number];
  prize: Prize;
  at: number;
}

export class PrizeWheels {
  private readonly drawn: Drawn[] = [];
  /** What every further draw brings; by chance without it. */
  nextPrize: number | undefined;

  constructor(private readonly world: World) {}

  list(origin: string): PrizeWheel[] {
    const now = this.world.now();
    // The time window moves with the clock, 3 days back and 20 days on, so the wheels are shown as
    // running at each call.
    return wheels.map(({ id, name }) => ({
      id,
      name,
      imageUrlH5: `${origin}/activity/wheel-${id}.png`,
      rulesH5: rules,
      backgroundImageH5: id === 2 ? `${origin}/app/images/prize_wheel/bg-2.webp` : "",
      startTime: wallClock(now - 3 * DAY),
      endTime: wallClock(now + 20 * DAY),
    }));
  }

  private find(id: unknown) {
    const wheel = wheels.find((one) => one.id === Number(id));
    if (!wheel) throw new Refusal(700001, "抽奖活动不存在");
    return wheel;
  }

  /** The prizes as JSON text. */
  info(origin: string, id: unknown) {
    // Makes copies, since the prizes in `wheels` are shared between calls. Those past the sectors
    // are sent too.
    const prizes = this.find(id).prizes.map((one) => ({
      ...one,
      imageUrl: origin + one.imageUrl,
    }));
    return { prizes: JSON.stringify(prizes) };
  }

  private today(member: Member): string {
    // Member and calendar date in one key, so the count starts anew with the next date and not 24
    // hours after a draw.
    return `${member.memberId}/${wallClock(this.world.now()).slice(0, 10)}`;
  }

  drawsLeft(member: Member, id: unknown): number {
    const wheel = this.find(id);
    const today = this.today(member);
    const used = this.drawn.filter(
      (one) =>
        one.wheel === wheel && `${one.member.memberId}/${wallClock(one.at).slice(0, 10)}` === today,
    ).length;
    return Math.max(0, drawsADay - used);
  }

  draw(member: Member, id: unknown, wanted = this.nextPrize) {
    const wheel = this.find(id);
    if (this.drawsLeft(member, id) === 0) throw new Refusal(700003, "今日抽奖次数已用完");
    // The first wheel draws among 8 of its 10 prizes, the second among its 3.
    const shown = wheel.prizes.slice(0, sectors);
    const chance = shown[Math.floor(Math.random() * shown.length)] as Prize;
    // An id that this wheel lacks falls back to chance. Prizes 9 and 10 of the first wheel can
    // come only through `wanted`.
    const won = wheel.prizes.find(({ prizeId }) => prizeId === wanted) ?? chance;
    this.drawn.unshift({ member, wheel, prize: won, at: this.world.now() });
    const { yuan = 0, points = 0 } = worthOf(won);
    // Yuan times 100 is cents: `18元彩金` moves 1800. A prize without money still makes this call,
    // with 0.
    this.world.part(Ledger).move(member, "gift", yuan * 100, { remarks: wheel.name });
    if (points) this.world.part(Points).give(member, points, wheel.name);
    return { prizeId: won.prizeId, isDraw: won.prizeId === 1 ? 2 : 1 };
  }

  recordsOf(member: Member): (PrizeRecord & { at: number; activityId: number })[] {
    return this.drawn
      .filter((one) => one.member === member)
      .map(({ wheel, prize: won, at }) => {
        // Money and points are handed out at once, things are sent later.
        const isSent = Object.keys(worthOf(won)).length > 0;
        // A phone, say, is not sent yet and expires after 7 days; 28 yuan count as sent at the
        // time of the draw.
        return {
          at,
          activityId: wheel.id,
          activityName: wheel.name,
          prizeName: won.name,
          isDraw: won.prizeId === 1 ? 2 : 1,
          winningTime: wallClock(at),
          isRewardSent: isSent ? 1 : 0,
          rewardSentTime: isSent ? wallClock(at) : undefined,
          expiryTime: isSent ? undefined : wallClock(at + 7 * DAY),
        };
      });
  }
}
