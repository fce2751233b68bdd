/*
 * Checks which result tabs are built and which draws each one holds, first divided by type and
 * then by tag.
 */
import { expect, it } from "vitest";
import type { LotteryItem, NewestDraw } from "@/net/catalogue";
import { resultTabs } from "./resultTabs";

const lottery = (
  lotteryCode: string,
  lotteryTypeCode: string,
  more: Partial<LotteryItem> = {},
) => ({
  lotteryCode,
  lotteryTypeCode,
  lotteryName: lotteryCode,
  ...more,
});
/**
 * A has a tag with a name, B a tag without one, and C neither.
 */
const types = [
  lottery("A", "SSC", { tagCode: "hot", tagName: "热门" }),
  lottery("B", "K3", { tagCode: "dice" }),
  lottery("C", "NEW"),
];
/**
 * "gone" has been drawn but is missing from the lottery list. None of the draws carries a tag.
 */
const draws = ["A", "B", "gone"].map((code) => lottery(code, code === "B" ? "K3" : "SSC"));

/**
 * Reduces each tab to its title and the codes it holds, such as ["快3", "B"].
 */
const shown = (settings: Partial<Parameters<typeof resultTabs>[0]>) =>
  resultTabs({ style: "0", types, lotteries: types, ...settings }).map(({ title, holds }) => {
    const codes = (draws as unknown as NewestDraw[]).filter(holds).map((one) => one.lotteryCode);
    return [title, codes.join()];
  });

it("lists results by type, under the operator's own names", () => {
  expect(shown({ renames: [{ title: "快三", change_name: "快3" }] })).toEqual([
    ["全部彩种", "A,B,gone"],
    ["时时彩", "A,gone"],
    ["快3", "B"],
  ]);
});

it("lists what is on sale where lotteries are divided by tags, which need a name", () => {
  // "gone" drops out, B's nameless tag gets no tab, and "热门" stays empty because the draws carry
  // no tag.
  expect(shown({ style: "1" })).toEqual([
    ["全部彩种", "A,B"],
    ["热门", ""],
  ]);
});
