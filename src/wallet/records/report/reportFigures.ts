import { Subtr, toFixed2 } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import type { GameReport, MemberReport, Num } from "@/net/catalogue";

export type ReportType = "personal" | "team";

export interface Figure {
  label: string;
  value: Num;
}

/** The figures of one kind of game; nothing where the answer has none of it. */
const reportOf = (report: MemberReport, code: string): GameReport | undefined =>
  (report as Record<string, GameReport>)[`sts${code.charAt(0).toUpperCase()}${code.slice(1)}`];

/** What the members played on one kind of game, and what it came to. What is missing counts as 0. */
export function gameFigures(
  report: MemberReport,
  {
    code,
    type,
    memberType,
    amount,
  }: {
    code: string;
    type: ReportType;
    /** Of who looks at it: agents see what they earn by others. */
    memberType: unknown;
    /** The operator's word for it. */
    amount: string;
  },
): Figure[] {
  const figures = reportOf(report, code) ?? {};
  const isTeam = type === "team";
  const isAgent = same(memberType, 2) || same(memberType, 4);
  const pick = (personal: keyof GameReport, team: keyof GameReport): Num =>
    figures[isTeam ? team : personal] || 0;
  const rows: (Figure | false)[] = [
    { label: `下注${amount}`, value: pick("betAmount", "betAmountTeam") },
    code !== "lottery" && { label: "有效投注", value: pick("betValid", "betValidTeam") },
    { label: `中奖${amount}`, value: pick("rewardAmount", "rewardAmountTeam") },
    { label: "投注返水", value: pick("betRpAmount", "betRpAmountTeam") },
    isTeam && isAgent && { label: "团队代理返点", value: figures.proxyRpAmountTeam || 0 },
    isAgent && { label: "个人代理返点", value: figures.proxyRpAmount || 0 },
    // The platform counts its own gain.
    { label: "净盈利", value: Subtr(0, pick("gainAmount", "gainAmountTeam")) },
  ];
  return rows.filter((row) => row !== false);
}

/** How the team as a whole stands. */
export function teamFigures(report: MemberReport, unit: string): Figure[] {
  const money = (label: string, value: unknown): Figure => ({
    label: `${label}(${unit})`,
    value: toFixed2(value as Num),
  });
  const people = (label: string, value: unknown): Figure => ({
    label: `${label}(人)`,
    value: (value as Num) || 0,
  });
  return [
    money("当前团队余额", report.teamBalance),
    money("团队充值", report.teamRecharge),
    money("团队提现", report.teamWithdrawal),
    people("总团队人数", report.teamAmount),
    people("新增人数", report.newAddAmount),
    people("当前在线", report.onlineAmount),
    people("三天未登录", report.threeDayNotLoginAmount),
    people("团队投注人数", report.betPersonCountTeam),
    money("团队投注金额", report.betAmountTeam),
    money("团队盈利金额", report.betGainAmount),
  ];
}
