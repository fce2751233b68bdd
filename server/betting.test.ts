/*
 * Checks what the betting operations refuse, what they charge and what a draw pays, on a world and
 * a member made anew for each test. Bets go in through `bet` or `ask`; `draw` then moves the
 * world's clock past the end of a period and has the bet book settle. A period's numbers can be
 * computed before its draw, so the tests can place bets that are sure to win or to lose. Balances
 * are in cents, the prizes in the table in yuan.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { createBetParam } from "@/domain/plays/official/betRecord";
import type { Call, Fields } from "./call";
import { bettingOperations } from "./operations/betting";
import { BetBook } from "./world/betBook";
import { drawNumbers } from "./world/draws";
import { findLottery, type Lottery } from "./world/lotteries";
import type { Member } from "./world/members";
import { drawInstant, period, saleIndex } from "./world/periods";
import { World } from "./world/world";

let world: World;
let member: Member;
// If the clock stands 45 s into a minute, the shift is −35 s and it reads 10 s. The member starts
// with 1000 yuan, from which the tests count.
beforeEach(() => {
  world = new World();
  // Early in a minute: no period ends between a bet and what it is compared with.
  world.clockShift = 10_000 - (world.now() % 60_000);
  member = world.members.add({ memberAccount: "bettor", password: "", cents: 100_000 });
});

const lotteryOf = (code: string) => findLottery(code) as Lottery;
const ask = (path: string, params: Fields) =>
  bettingOperations[path]?.({ world, member, params } as unknown as Call);

/**
 * `more` is laid over the finished record, so a test can send values that the app's own function
 * was not asked for, such as a negative multiple.
 */
const line = (playwayCode: string, betContent: string, more: Fields = {}) => ({
  ...createBetParam({
    betCount: 1,
    betContent,
    playwayCode,
    playwayName: "",
    playwayTypeName: "",
  }),
  ...more,
});

const bet = (lotteryCode: string, lines: unknown[], more: Fields = {}) =>
  ask("lotteryorder/normalBet", { lotteryCode, orderDetailFormList: lines, ...more });

/** Goes on until the numbers of the period are out, and pays. */
function draw(lottery: Lottery, index: number) {
  // Puts the clock 30 s after the draw. The shift is added to, since `now()` already contains the
  // earlier one.
  world.clockShift += drawInstant(lottery, index) + 30_000 - world.now();
  world.part(BetBook).settle();
}

describe("an order", () => {
  it.each([
    ["too many bets for its money", line("DWD", "1||||", { unitAmount: 5000 }), 33320],
    ["a text that its play can't make", line("WXZXFS", "1|2|3"), 33311],
    ["an unknown play", line("NIX", "1"), 33310],
    ["a broken cent", line("DWD", "1||||", { unitAmount: 0.001 }), 33312],
    ["a negative multiple", line("DWD", "1||||", { betMultiplier: -1 }), 33312],
    ["a rebate beyond the highest", line("DWD", "1||||", { rpRate: 50 }), 33313],
  ])("is refused with %s", (_, record, code) => {
    // Only the error's code is compared, not its text. The balance shows that a refused order
    // costs nothing.
    expect(() => bet("FFSSC", [record])).toThrow(expect.objectContaining({ code }));
    expect(member.cents).toBe(100_000);
  });

  it("is for the period on sale, or for none", () => {
    const lottery = lotteryOf("FFSSC");
    const index = saleIndex(lottery, world.now());
    const numbers = [index - 1, index].map((at) => period(lottery, at, world.now()).periodsNumber);
    const [closed, open] = numbers;
    // Two digits in the first place and one in the third make three bets, 600 cents in all; the
    // `countAmount` of 0.01 has no say.
    const lines = [line("DWD", "1 2||3||", { countAmount: 0.01 })];
    expect(() => bet("FFSSC", lines, { periodsNumber: closed })).toThrow(
      expect.objectContaining({ code: 3333800 }),
    );
    expect(bet("FFSSC", lines, { periodsNumber: open })).toEqual({ betPeriodsNumber: open });
    // Three bets of 2 yuan, whatever the order says that they cost.
    expect(member.cents).toBe(99_400);
  });
});

describe("a draw", () => {
  // The function in each row turns the drawn numbers into the text of a bet. "DWD" here hits two
  // places, so 39.2 is twice 19.6; the last row is 3.92 times its multiple of 33. The second
  // "H2DXDS" names the opposite of both digits and wins nothing.
  it.each<[string, string, (n: string[]) => string, prize: number, multiple?: number]>([
    ["FFSSC", "WXZXFS", (n: string[]) => n.join("|"), 196_000],
    ["FFSSC", "HSANZXDS", (n: string[]) => n.slice(2).join(" "), 1960],
    ["FFSSC", "DWD", (n: string[]) => `${n[0]}||||${n[4]}`, 39.2],
    ["FFPK10", "CQ2FS", (n: string[]) => `${n[0]}|${n[1]}`, 176.4],
    [
      "FFSSC",
      "H2DXDS",
      (n: string[]) =>
        n
          .slice(3)
          .map((d) => (Number(d) > 4 ? "大" : "小"))
          .join("|"),
      7.84,
    ],
    [
      "FFSSC",
      "H2DXDS",
      (n: string[]) =>
        n
          .slice(3)
          .map((d) => (Number(d) > 4 ? "小" : "大"))
          .join("|"),
      0,
    ],
    [
      "FFK3",
      "DXDS",
      (n: string[]) => (n.reduce((sum, one) => sum + Number(one), 0) % 2 ? "单" : "双"),
      129.36,
      33,
    ],
  ])("%s pays %s by its rule", (lotteryCode, playwayCode, winning, prize, betMultiplier = 1) => {
    const lottery = lotteryOf(lotteryCode);
    const index = saleIndex(lottery, world.now());
    bet(lotteryCode, [line(playwayCode, winning(drawNumbers(lottery, index)), { betMultiplier })]);
    // Read after the bet, so that the stake is not in the difference: only the prize is.
    const before = member.cents;
    draw(lottery, index);
    expect(member.cents - before).toBe(Math.round(prize * 100));
  });

  it("pays what the test says, where it says something", () => {
    const lottery = lotteryOf("FFK3");
    const index = saleIndex(lottery, world.now());
    // Names the winning play whatever the numbers are, so the bet needs no look at them. The stake
    // is 200 cents, the prize 1764.
    world.part(BetBook).winners = { SLH: 1 };
    bet("FFK3", [line("SLH", "三连号通选")]);
    draw(lottery, index);
    expect(member.cents).toBe(100_000 - 200 + 1764);
  });

  it("ends a chase that stops after a win, and gives the rest back", () => {
    const lottery = lotteryOf("FFSSC");
    const periods = ask("lotteryperiods/getCanChasePeriods", { lotteryCode: "FFSSC", num: 3 });
    // Multiples of 1, 2 and 3 on a bet of 2 yuan cost 2 + 4 + 6 = 12 yuan, taken at once.
    const rows = (periods as { periodsNumber: string }[]).map((row, at) => ({
      ...row,
      chaseMultiplier: at + 1,
    }));
    // The chase has to begin with the period on sale, for the bet is made of that period's first
    // number.
    const index = saleIndex(lottery, world.now());
    const [first = ""] = drawNumbers(lottery, index);
    ask("lotteryorder/chaseBet", {
      lotteryCode: "FFSSC",
      chasePeriodsFormList: rows,
      isStop: 1,
      orderDetailFormList: [line("DWD", `${first}||||`)],
    });
    expect(member.cents).toBe(100_000 - 1200);
    draw(lottery, index);
    // The win in the first period pays 1960 and gives back the 1000 cents of the other two, so
    // only the first stake of 200 stays spent.
    expect(member.cents).toBe(100_000 - 200 + 1960);
  });
});
