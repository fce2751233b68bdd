/*
 * Checks the play tables of PCDD, 3D and PL3 through findPlay: a lottery type, a group code and a
 * play code lead to a rule, and the rule turns a selection into a number of bets. The plays on
 * digits run once for each of the three types, the odds plays for PCDD alone. The remaining tests
 * pin what the tables hold and which of them is shared.
 */
import { describe, expect, test } from "vitest";
import { findPlay, playTable } from "./tables";
import type { ReadonlySelection } from "./types";

const digits = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
const digitTexts = digits.map(String);

/**
 * The 0 is the number of ticked positions, which these plays don't have. An unknown code or a play
 * without a rule gives undefined, so a row that expects 0 still fails on a mistyped code.
 */
const count = (type: string, group: string, code: string, selection: ReadonlySelection) =>
  findPlay(type, group, code)?.rule?.valid(selection, 0);

describe.each(["PCDD", "3D", "PL3"])("bets of %s", (type) => {
  // Sum 3 gives 003 and 012 and sum 26 gives 899, so [3, 26] makes 3 bets: a triple such as 111 is
  // no group bet. One typed entry of the wrong length brings the whole selection to 0.
  test.each<[string, string, ReadonlySelection, number]>([
    ["SM", "ZUXHZ", [[1, 13]], 16],
    ["SM", "ZUXHZ", [[3, 26]], 3],
    ["SM", "ZXHZ", [[0, 27]], 2],
    ["SM", "ZXHZ", [[13]], 75],
    ["SM", "ZXHZ", [[]], 0],
    ["SM", "ZUSAN", [["1"]], 0],
    ["SM", "ZUSAN", [["1", "2"]], 2],
    ["SM", "ZUSAN", [digitTexts], 90],
    ["SM", "ZUL", [["1", "2"]], 0],
    ["SM", "ZUL", [digitTexts], 120],
    ["SM", "ZXFS", [[1, 2], [3], [4, 5, 6]], 6],
    ["SM", "ZXFS", [[1, 2], [], [4, 5, 6]], 0],
    ["SM", "ZXFS", [[1, 2], [3]], 0],
    ["SM", "HHZUX", ["112", "123", "555"], 2],
    ["SM", "HHZUX", ["112", "12"], 0],
    ["SM", "ZXDS", ["555"], 1],
    ["SM", "ZXDS", ["555", "1234"], 0],
    ["BDW", "EMBDW", [[1, 2, 3]], 3],
    ["BDW", "YMBDW", [[1, 2, 3]], 3],
    ["EM", "HEZUXDS", ["33"], 0],
    ["EM", "QEZUXDS", ["33", "12", "21"], 2],
    ["EM", "HEZXDS", ["33", "12"], 2],
    ["EM", "QEZUXFS", [digits], 45],
    ["EM", "HEZXFS", [digits, digits], 100],
    ["DWD", "DWD", [[1, 2], [], [3]], 3],
    [
      "DXDS",
      "H2DXDS",
      [
        ["大", "小"],
        ["大", "小", "单"],
      ],
      6,
    ],
  ])("%s %s of %j: %i", (group, code, selection, bets) => {
    expect(count(type, group, code, selection)).toBe(bets);
  });
});

test.each<[string, ReadonlySelection, number]>([
  ["HH", [["大", "极小"]], 2],
  ["TM", [[9, 10]], 2],
  ["TMBS", [[1, 2]], 0],
  ["TMBS", [[1, 2, 3]], 1],
  ["TMBS", [[1, 2, 3, 4]], 0],
  ["BS", [["红波", "绿波 "]], 2],
  ["BZ", [["豹子"]], 1],
])("odds play %s of %j: %i", (code, selection, bets) => {
  expect(count("PCDD", code, code, selection)).toBe(bets);
});

test("ZH of PCDD has a picker but no rule", () => {
  const play = findPlay("PCDD", "ZH", "ZH");
  expect(play?.picker.pickerTitle?.[0]?.ballList).toHaveLength(28);
  expect(play?.rule).toBeUndefined();
});

test("the green option of BS is sent with its blank", () => {
  expect(findPlay("PCDD", "BS", "BS")?.picker.pickerTitle?.[0]?.ballList).toContainEqual({
    label: "绿波 ",
    val: "绿波 ",
    code: "LVB",
  });
});

test("3D and PL3 share one table, which adds the form of the sum to the plays on digits", () => {
  expect(playTable("PL3")).toBe(playTable("3D"));
  // The first six groups of PCDD are the odds plays; the rest must match in both codes and order.
  expect(playTable("3D")?.map((group) => group.playwayTypeCode)).toEqual(
    playTable("PCDD")
      ?.slice(6)
      .map((group) => group.playwayTypeCode),
  );
  expect(count("PL3", "DXDS", "HZDXDS", [["大", "小", "单", "双"]])).toBe(4);
  expect(findPlay("PCDD", "DXDS", "HZDXDS")).toBeUndefined();
});
