/*
 * Runs credit play from offer to payout against a fresh World, without a server in between. The
 * first tests compare what the plays and odds operations offer with the app's own tables. The
 * others book bets through the betting operation, move the world's clock past the draw and let
 * BetBook settle, then read the member's balance or the booked records. The world and the member
 * are shared variables that are set up anew before each test, so a moved clock or a spent stake
 * doesn't reach the next one.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { creditPlayTables } from "@/domain/plays/credit/tables";
import type { LongQueueRecord, MemRewardSeekBarVo, PlaywayNode } from "@/net/catalogue";
import type { Call, Fields } from "./call";
import { bettingOperations } from "./operations/betting";
import { BetBook } from "./world/betBook";
import { judge } from "./world/creditRules";
import { drawNumbers } from "./world/draws";
import { findLottery, type Lottery, lotteries } from "./world/lotteries";
import type { Member } from "./world/members";
import { drawInstant, saleIndex } from "./world/periods";
import { World } from "./world/world";

let world: World;
let member: Member;
beforeEach(() => {
  world = new World();
  // Early in a minute: no period ends between a bet and what it is compared with.
  world.clockShift = 10_000 - (world.now() % 60_000);
  // 100_000 cents are 1000 yuan, ten times the stake that the bets below place.
  member = world.members.add({ memberAccount: "bettor", password: "", cents: 100_000 });
});

/**
 * Calls the operation directly, so a refusal comes out as a thrown error. The call holds just
 * these three fields, and a path that isn't in the table gives undefined instead of an error.
 */
const ask = <T>(path: string, params: Fields) =>
  bettingOperations[path]?.({ world, member, params } as unknown as Call) as T;

/**
 * Several lotteries can share a type, and the Set leaves one case for each. The list is made while
 * the file loads, because it.each needs its cases before beforeEach has run.
 */
const types = [...new Set(lotteries.map(({ lotteryTypeCode }) => lotteryTypeCode))];

it.each(types)("%s offers plays and odds for every option of its table", (lotteryTypeCode) => {
  const tree = ask<PlaywayNode[]>("playway/getTreeByLtc", { lotteryTypeCode });
  const groups = tree.filter(({ model }) => model === 1);
  // Without this an empty tree would pass, since the loop below would have nothing to check.
  expect(groups.length).toBeGreaterThan(0);
  for (const { playwayTypeCode, subNodes = [] } of groups) {
    const playwayCodeList = subNodes.map(({ playwayCode }) => playwayCode);
    const odds = ask<Record<string, MemRewardSeekBarVo[]>>(
      "playwayreward/getMemRewardSeekBarVoListMap",
      { lotteryTypeCode, playwayCodeList },
    );
    // A group that has no table, or a table without a picker, leaves picker undefined, and the
    // loop below then runs zero times.
    const { picker } =
      creditPlayTables(lotteryTypeCode)?.find((one) => one.playwayTypeCode === playwayTypeCode) ??
      {};
    for (const { code, labelList } of picker?.pickerTitle ?? []) {
      // Odds come keyed by type and play code. If the key is missing the map stays empty, and get
      // then gives undefined, which fails the comparison; the play code is shown as the message.
      const priced = new Map(
        odds[`${lotteryTypeCode}:${code}`]?.map((one) => [one.rewardCode, Number(one.maxMemOdds)]),
      );
      for (const { oddsCode } of labelList) expect(priced.get(oddsCode), code).toBeGreaterThan(1);
    }
  }
});

/**
 * One unit of 100 yuan with multiplier 1, so a booked bet takes 10_000 cents from the member.
 */
const bet = (lotteryCode: string, playwayCode: string, betContent: string) =>
  ask("lotteryorder/normalBet", {
    lotteryCode,
    orderDetailFormList: [{ playwayCode, betContent, betMultiplier: "1", unitAmount: 100 }],
  });

describe("a bet", () => {
  // The contents are wrong in different ways: an option that belongs to another play, too few
  // numbers, numbers out of order, 50 as a number, a repeated number, and 28 as a sum.
  it.each([
    ["FFSSC", "WW", "总大"],
    ["HKLHC", "LIANMA_3QUANZHONG3@XY", "01 05"],
    ["HKLHC", "LIANMA_3QUANZHONG3@XY", "05 01 07"],
    ["HKLHC", "LIANMA_3QUANZHONG3@XY", "01 05 50"],
    ["FFPCDD", "TMBS", "3 3 7"],
    ["FFPCDD", "TMBS", "3 7 28"],
  ])("of %s on %s refuses %j", (lotteryCode, playwayCode, betContent) => {
    // The bet is wrapped in a function because the operation throws at once. Just the code is
    // compared, so the wording of the refusal may change.
    expect(() => bet(lotteryCode, playwayCode, betContent)).toThrow(
      expect.objectContaining({ code: 33311 }),
    );
  });

  // Draws are texts such as "07". Starting from 0 and converting each one adds them up, where a
  // plain + would join them.
  const sum = (drawn: string[]) => drawn.reduce((a, b) => a + Number(b), 0);
  /** What 100 yuan bring, the stake included. */
  it.each<[string, string, (drawn: string[]) => string, number]>([
    ["FFSSC", "WW", ([first]) => String(first), 980],
    ["FFSSC", "ZH", (drawn) => (sum(drawn) > 22 ? "总大" : "总小"), 196],
    ["FFSSC", "ZH", (drawn) => (sum(drawn) > 22 ? "总小" : "总大"), 0],
    ["FFPK10", "GJ", (drawn) => (Number(drawn[0]) > Number(drawn[9]) ? "1V10龙" : "1V10虎"), 196],
    ["FFPK10", "YJ2", (drawn) => String(drawn[1]), 980],
    ["FFK3", "DXDS2", (drawn) => (sum(drawn) % 2 ? "单" : "双"), 196],
    [
      "FFPCDD",
      "TMBS",
      (drawn) => [sum(drawn), ...[0, 1, 2].filter((n) => n !== sum(drawn))].slice(0, 3).join(" "),
      431.2,
    ],
  ])("of %s on %s is settled by its draw", (lotteryCode, playwayCode, winning, prize) => {
    const lottery = findLottery(lotteryCode) as Lottery;
    // The draw of a period is fixed by its index, so the numbers can be read while the period is
    // still on sale, and a content that wins or loses is built from them.
    const index = saleIndex(lottery, world.now());
    bet(lotteryCode, playwayCode, winning(drawNumbers(lottery, index)));
    // Sets the clock to 30 seconds after the draw. If the draw is 50 seconds away, the shift grows
    // by 80_000. The index was taken before, since saleIndex would name a later period now.
    world.clockShift += drawInstant(lottery, index) + 30_000 - world.now();
    world.part(BetBook).settle();
    // The stake has left 90_000 of the 100_000 cents. A prize of 196 yuan makes that 109_600, and
    // a lost bet leaves it at 90_000.
    expect(member.cents).toBe(90_000 + prize * 100);
  });
});

it.each([
  ["总大", false],
  ["总小", false],
  ["总单", false],
  ["总双", true],
])("at a sum of 30 in 11X5, %s wins: %s", (content, wins) => {
  // 3 + 4 + 5 + 7 + 11 is 30. This sum counts as neither big nor small, so both of those bets
  // lose, while the even one wins.
  const draw = { numbers: ["03", "04", "05", "07", "11"], signs: [] };
  expect(judge("11X5", "LMZH", content, draw)).toBe(wins);
});

it("takes the plays that both kinds have in both ways, for the same prize", () => {
  const [credit, official] = [
    Object.values(
      ask<Record<string, MemRewardSeekBarVo[]>>("playwayreward/getMemRewardSeekBarVoListMap", {
        lotteryTypeCode: "PCDD",
        playwayCodeList: ["BS"],
      }),
    )[0],
    ask<MemRewardSeekBarVo[]>("playwayreward/getMemRewardSeekBarVoList", {
      lotteryTypeCode: "PCDD",
      playwayCode: "BS",
    }),
  ];
  // The same option is quoted twice as high in the official list as in the credit list, yet both
  // bets below must bring the same prize.
  expect(official[1]?.maxMemOdds).toBe(Number(credit?.[1]?.maxMemOdds) * 2);

  world.part(BetBook).winners = { BS: 1 };
  const lottery = findLottery("FFPCDD") as Lottery;
  const index = saleIndex(lottery, world.now());
  // The two contents differ by the space at the end alone, and both have to be accepted.
  bet("FFPCDD", "BS", "绿波");
  bet("FFPCDD", "BS", "绿波 ");
  world.clockShift += drawInstant(lottery, index) + 30_000 - world.now();
  world.part(BetBook).settle();
  const [first, second] = world.part(BetBook).booked;
  // Played at odds, on whichever screen: the records call it credit play.
  expect(first?.playwayModel).toBe(1);
  // 379.80 yuan for a stake of 100, which is 3.798 times the stake.
  expect(first?.rewardCents).toBe(37_980);
  expect(second?.rewardCents).toBe(37_980);
});

it("lists long dragons under the words of each play", () => {
  const { list } = ask<{ list: LongQueueRecord[] }>("longqueue/list", {
    playwayModel: 1,
    limit: 500,
  });
  // Plays that aren't named here fall back to a pattern that takes any text but an empty one.
  const labels: Record<string, RegExp> = { ZH: /^总[大单]$/, GYHE: /^冠亚[大单]$/, GJ: /^[大单]$/ };
  expect(list.length).toBeGreaterThan(10);
  for (const { playwayCode, betOptions } of list) {
    expect(betOptions[0]?.betContent).toMatch(labels[playwayCode] ?? /./);
    expect(Number(betOptions[0]?.odds)).toBeGreaterThan(1);
  }
});
