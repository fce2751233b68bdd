/*
 * Checks how a report is turned into labelled figures, for one kind of game and for the team as a
 * whole. A shared report mixes strings, numbers, a null and missing fields, as the functions must
 * cope with them all. Game rows are joined into one string, so labels, order, values and left-out
 * rows are compared at once.
 */
import { expect, it } from "vitest";
import { gameFigures, teamFigures } from "./reportFigures";

/**
 * Personal and team fields hold different values, so a mix-up of the two changes the result.
 */
const report = {
  stsLottery: {
    betAmount: "30.00",
    rewardAmount: "17.20",
    betRpAmount: "0.30",
    proxyRpAmount: "1.10",
    gainAmount: "12.50",
    betAmountTeam: 99,
    rewardAmountTeam: 105,
    betRpAmountTeam: 0.9,
    proxyRpAmountTeam: 2.5,
    gainAmountTeam: -7,
  },
  stsChess: { betAmount: 5, betValid: null as never },
  stsRealman: { betAmount: 8, betValid: 6, betAmountTeam: 80, betValidTeam: 60 },
};
const shown = (code: string, type: "personal" | "team", memberType: number | string) =>
  gameFigures(report, { code, type, memberType, amount: "金额" })
    .map(({ label, value }) => `${label}${value}`)
    .join(" ");

// The gain changes its sign: "12.50" becomes -12.50 and -7 becomes 7. Types "2" and 4 both bring
// the agents' rows, and a team report still takes 个人代理返点 from the personal field, 1.10. There is
// no fish entry at all, which gives rows of 0.
it.each([
  ["lottery", "personal", 1, "下注金额30.00 中奖金额17.20 投注返水0.30 净盈利-12.50"],
  [
    "lottery",
    "personal",
    "2",
    "下注金额30.00 中奖金额17.20 投注返水0.30 个人代理返点1.10 净盈利-12.50",
  ],
  [
    "lottery",
    "team",
    4,
    "下注金额99 中奖金额105 投注返水0.9 团队代理返点2.5 个人代理返点1.10 净盈利7",
  ],
  ["realman", "personal", 1, "下注金额8 有效投注6 中奖金额0 投注返水0 净盈利0"],
  ["realman", "team", 1, "下注金额80 有效投注60 中奖金额0 投注返水0 净盈利0"],
  ["chess", "personal", 1, "下注金额5 有效投注0 中奖金额0 投注返水0 净盈利0"],
  ["fish", "team", 1, "下注金额0 有效投注0 中奖金额0 投注返水0 净盈利0"],
] as const)("%s in a %s report for a member of type %s", (code, type, memberType, expected) => {
  expect(shown(code, type, memberType)).toBe(expected);
});

it("cuts the team's money to cents, and never shows what is no number", () => {
  const valuesOf = (sent: Parameters<typeof teamFigures>[0]) =>
    teamFigures(sent, "元").map(({ value }) => value);
  // Money is cut towards zero, not rounded: 1234.567 gives 1234.56 and -3.219 gives -3.21. The
  // eight missing fields give 0.
  expect(valuesOf({ teamBalance: "1234.567", betGainAmount: -3.219 })).toEqual([
    1234.56, 0, 0, 0, 0, 0, 0, 0, 0, -3.21,
  ]);
});

it("names each figure of the team", () => {
  // No two fields share a value, so a swapped pair would show.
  const figures = teamFigures(
    {
      teamBalance: 10,
      teamRecharge: 20,
      teamWithdrawal: 30,
      teamAmount: 4,
      newAddAmount: 5,
      onlineAmount: 6,
      threeDayNotLoginAmount: 7,
      betPersonCountTeam: 8,
      betAmountTeam: 90,
      betGainAmount: 100,
    },
    "元",
  );
  expect(figures.map(({ label, value }) => `${label}${value}`)).toEqual([
    "当前团队余额(元)10",
    "团队充值(元)20",
    "团队提现(元)30",
    "总团队人数(人)4",
    "新增人数(人)5",
    "当前在线(人)6",
    "三天未登录(人)7",
    "团队投注人数(人)8",
    "团队投注金额(元)90",
    "团队盈利金额(元)100",
  ]);
});
