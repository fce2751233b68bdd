import { expect, it } from "vitest";
import { gameFigures, teamFigures } from "./reportFigures";

const report = {
  stsLottery: { betAmount: "30.00", gainAmount: "12.50", betAmountTeam: 99, gainAmountTeam: -7 },
  stsChess: { betAmount: 5, betValid: null as never },
};
const shown = (code: string, type: "personal" | "team", memberType: number | string) =>
  gameFigures(report, { code, type, memberType, amount: "金额" })
    .map(({ label, value }) => `${label}${value}`)
    .join(" ");

it.each([
  ["lottery", "personal", 1, "下注金额30.00 中奖金额0 投注返水0 净盈利-12.50"],
  ["lottery", "personal", "2", "下注金额30.00 中奖金额0 投注返水0 个人代理返点0 净盈利-12.50"],
  ["lottery", "team", 4, "下注金额99 中奖金额0 投注返水0 团队代理返点0 个人代理返点0 净盈利7"],
  ["chess", "personal", 1, "下注金额5 有效投注0 中奖金额0 投注返水0 净盈利0"],
  ["fish", "team", 1, "下注金额0 有效投注0 中奖金额0 投注返水0 净盈利0"],
] as const)("%s in a %s report for a member of type %s", (code, type, memberType, expected) => {
  expect(shown(code, type, memberType)).toBe(expected);
});

it("cuts the team's money to cents, and never shows what is no number", () => {
  const values = teamFigures({ teamBalance: "1234.567", betGainAmount: -3.219 }, "元").map(
    ({ value }) => value,
  );
  expect(values).toEqual([1234.56, 0, 0, 0, 0, 0, 0, 0, 0, -3.21]);
});
