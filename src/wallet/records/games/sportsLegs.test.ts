/*
 * Checks how sportsLegs turns a bet's content into lines for both wordings, for absent fields and
 * for content that is no list of matches.
 */
import { expect, it } from "vitest";
import { sportsLegs } from "./sportsLegs";

/**
 * The result begins with a space because name and result are joined with nothing between them: "红队
 * - 蓝队" and " 2:1" give "红队 - 蓝队 2:1".
 */
const match = {
  leagueName: "英超",
  matchTypeName: "足球",
  matchName: "红队 - 蓝队",
  matchResult: " 2:1",
  betContent: "红队",
  status: "赢",
  playName: "独赢",
  odds: 1.85,
  matchStartTime: "2026-01-01 20:00:00",
};
/**
 * Strings go in untouched, so broken or plain content can be tried; anything else is sent as JSON.
 * Label and text are joined to compare whole lines.
 */
const shown = (content: unknown, platform?: string) =>
  sportsLegs(typeof content === "string" ? content : JSON.stringify(content), platform).map((leg) =>
    leg.map(({ label = "", text }) => label + text),
  );

it.each([
  [
    "a match",
    [match],
    "SB",
    [
      [
        "英超 (足球)",
        "红队 - 蓝队 2:1",
        "投注项：红队(赢)(1.85)",
        "玩法：独赢",
        "开赛时间：2026-01-01 20:00:00",
      ],
    ],
  ],
  [
    "a numbered round",
    [match],
    "LT",
    [
      [
        "英超 (足球)",
        "期数：红队 - 蓝队",
        "投注项：红队(赢)",
        "玩法：独赢",
        "赔率：1.85",
        "开奖结果： 2:1",
      ],
    ],
  ],
  ["fields that are absent", [{ matchTypeName: "篮球" }, {}], "SB", [["篮球"], []]],
  [
    "no result yet",
    [{ ...match, matchResult: "" }],
    "SB",
    [expect.not.arrayContaining(["红队 - 蓝队"])],
  ],
  ["content that is no list", '{"a":1}', "SB", [['{"a":1}']]],
  ["plain text", "主队胜", "LT", [["主队胜"]]],
  ["nothing", "", "LT", []],
])("shows %s", (_, content, platform, expected) => {
  expect(shown(content, platform)).toEqual(expected);
});
