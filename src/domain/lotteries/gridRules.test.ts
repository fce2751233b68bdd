/*
 * Checks the rules that decide which lotteries a home section lists, which bet screen they open
 * and what their tiles say. Three sample lotteries carry most cases: one with official play, one
 * with credit play and one with both. The first two are hot and the third is not, so its presence
 * in a result tells a full list from a hot one.
 */
import { describe, expect, it } from "vitest";
import type { LotteryItem } from "@/store/lottery/types";
import {
  flatLotteries,
  type GridSection,
  gridRoute,
  periodsText,
  tileLimit,
  typeSections,
} from "./gridRules";
import { lotteryIconUrl } from "./lotteryIcon";

/**
 * Every sample is of type SSC unless `more` says otherwise.
 */
const lottery = (lotteryCode: string, more: Partial<LotteryItem> = {}): LotteryItem => ({
  lotteryCode,
  lotteryName: lotteryCode,
  lotteryTypeCode: "SSC",
  ...more,
});

/**
 * Flags are numbers in some samples and strings in others, since the rules have to read 1 and "1"
 * alike.
 */
const official = lottery("official", { supportPlayway: "1", isHot: 1 });
const credit = lottery("credit", { supportPlayway: 2, isHot: "1", lotteryTypeCode: "K3" });
const both = lottery("both", { supportPlayway: "3", defaultPlayway: 2 });
const all = [official, credit, both];

it.each<[GridSection, string, string]>([
  ["hotLottery", "official credit", "official credit"],
  ["LotteryPurchase", "official", "official both"],
  ["LotteryCredit", "credit", "credit both"],
  ["allLottery", "credit", "credit both"],
])("lists %s", (section, hotOnly, every) => {
  // Left out, `showsAll` is undefined and the rule's own default applies: true for "allLottery",
  // false for the other looks.
  const codes = (style: "hot" | "hotlotterydfall" | "allLottery", showsAll?: boolean) =>
    flatLotteries(all, style, section, 10, showsAll)
      .map(({ lotteryCode }) => lotteryCode)
      .join(" ");
  expect([codes("hot"), codes("allLottery")]).toEqual([hotOnly, every]);
  // The same look twice: the explicit `true` alone brings in the lotteries that are not hot.
  expect([codes("hotlotterydfall"), codes("hotlotterydfall", true)]).toEqual([hotOnly, every]);
});

it("leaves out the types that the section has no lottery of", () => {
  const sections = typeSections(all, [credit, official], "LotteryPurchase");
  // K3 comes first in the types, but its one lottery has credit play only, so the type goes. SSC
  // keeps `official` and `both`, hence 2.
  expect(sections.map(({ key, lotteries }) => [key, lotteries.length])).toEqual([["SSC", 2]]);
});

it.each([
  [official, "hotLottery", "LotteryPurchase"],
  [credit, "hotLottery", "LotteryCredit"],
  [both, "allLottery", "LotteryCredit"],
  [{ ...both, defaultPlayway: undefined }, "hotLottery", "LotteryPurchase"],
  [both, "LotteryPurchase", "LotteryPurchase"],
  [credit, "LotteryPurchase", "LotteryCredit"],
  [official, "LotteryCredit", "LotteryPurchase"],
] as const)("opens %o from %s on %s", (item, section, route) => {
  // A section that is itself a screen wins if the lottery offers that play; otherwise the
  // lottery's default play decides. So `both` goes to credit from "allLottery" but stays on
  // official from "LotteryPurchase".
  expect(gridRoute(item, section)).toBe(route);
});

describe("texts and limits of tiles", () => {
  it.each([
    [{ periodsInterval: 45 }, "45秒一期", "45秒一期"],
    [{ periodsInterval: "300" }, "5分钟一期", "5分钟一期"],
    [{ periodsInterval: 90 }, "1.5分钟一期", "1分钟一期"],
    [{ periodsInterval: 100 }, "1.67分钟一期", "1分钟一期"],
    [{ periodsInterval: 90, periodsIntervalDesc: "每日一期" }, "每日一期", "每日一期"],
    [{ periodsInterval: 0 }, "", ""],
    [{}, "", ""],
  ])("%o reads %s", (fields, text, inWholeMinutes) => {
    expect(periodsText(lottery("A", fields))).toBe(text);
    // Whole minutes are cut, not rounded: 100 seconds are 1.67 minutes and read as 1.
    expect(periodsText(lottery("A", fields), true)).toBe(inWholeMinutes);
  });

  it.each([
    ["hot", true, 6, 6],
    ["hot", false, 6, 10],
    ["hotlotterydf", false, 6, Number.POSITIVE_INFINITY],
  ] as const)("%s with tabs %s and setting %s shows %s", (style, tabs, setting, limit) => {
    // The setting of 6 counts only while the tabs are shown.
    expect(tileLimit(style, tabs, setting)).toBe(limit);
  });

  it("joins an icon's address with one slash", () => {
    for (const base of ["https://cdn/icons", "https://cdn/icons/"]) {
      // The empty `iconCode` makes the address fall back to the lottery's code.
      expect(lotteryIconUrl(base, { iconCode: "", lotteryCode: "A" })).toBe(
        "https://cdn/icons/A.png",
      );
    }
  });
});
