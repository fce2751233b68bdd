import { list, record, text, type Value } from "@/common/logic/shape";

const leg = record({
  leagueName: text,
  matchTypeName: text,
  matchName: text,
  matchResult: text,
  /** What the member has chosen. */
  betContent: text,
  status: text,
  playName: text,
  odds: text,
  matchStartTime: text,
});

type Leg = Value<typeof leg>;

export interface LegLine {
  label?: string;
  text: string;
}

/** Platforms that list numbered rounds in place of matches. */
const withRounds = ["LT", "FFF"];

const inBrackets = (content?: string): string => (content ? `(${content})` : "");

function roundLines({ leagueName = "", matchTypeName, betContent = "", ...leg }: Leg): LegLine[] {
  return [
    { text: `${leagueName} ${inBrackets(matchTypeName)}`.trim() },
    { label: "期数：", text: leg.matchName ?? "" },
    { label: "投注项：", text: betContent && betContent + inBrackets(leg.status) },
    { label: "玩法：", text: leg.playName ?? "" },
    { label: "赔率：", text: leg.odds ?? "" },
    { label: "开奖结果：", text: leg.matchResult ?? "" },
  ];
}

function matchLines({ leagueName, matchTypeName = "", betContent = "", ...leg }: Leg): LegLine[] {
  const { matchName, matchResult } = leg;
  const chosen = leagueName === undefined ? "" : betContent;
  return [
    {
      text:
        leagueName && betContent
          ? `${leagueName} ${inBrackets(matchTypeName)}`.trim()
          : matchTypeName,
    },
    {
      text: matchName === "" || matchResult === "" ? "" : `${matchName ?? ""}${matchResult ?? ""}`,
    },
    { label: "投注项：", text: chosen && chosen + inBrackets(leg.status) + inBrackets(leg.odds) },
    { label: "玩法：", text: leg.playName ?? "" },
    { label: "开赛时间：", text: leg.matchStartTime ?? "" },
  ];
}

/**
 * What a sports bet was placed on, one block of lines for each match. Content that is no list of
 * matches is shown as it came.
 */
export function sportsLegs(betContent = "", platformCode = ""): LegLine[][] {
  let sent: unknown;
  try {
    sent = JSON.parse(betContent);
  } catch {
    // Plain text.
  }
  const legs = list(leg).fit(sent);
  if (!legs) return betContent ? [[{ text: betContent }]] : [];
  const linesOf = withRounds.includes(platformCode) ? roundLines : matchLines;
  return legs.map((one) => linesOf(one).filter(({ text }) => text !== ""));
}
