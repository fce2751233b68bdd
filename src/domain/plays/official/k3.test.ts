/*
 * Checks the K3 table through its public shape: a play is looked up by group and code, then its
 * rule is run on a selection or its picker is read. The later tests check how the operator's words
 * reach the table and when the built-in ones take over.
 */
import { expect, test } from "vitest";
import { defaultDxds } from "@/domain/draws/dxds";
import { readK3Words } from "../k3Words";
import { k3Table } from "./k3";
import type { PlayTable, ReadonlySelection } from "./types";

/**
 * Searches only inside the given group, through all its subgroups.
 */
const playOf = (table: PlayTable, group: string, code: string) =>
  table
    .find((node) => node.playwayTypeCode === group)
    ?.subNodes.flatMap(({ subNodes }) => subNodes)
    .find((play) => play.playwayCode === code);

/**
 * All six faces: choosing three of them gives 20 bets, choosing two gives 15.
 */
const dice = [1, 2, 3, 4, 5, 6];

test.each<[string, string, ReadonlySelection, number]>([
  ["TH", "STHTX", [["三同号通选"]], 1],
  ["TH", "STHTX", [[]], 0],
  ["TH", "STHDX", [dice], 6],
  ["TH", "ETHFX", [[2, 5]], 2],
  ["TH", "ETHDX", [[1], [2, 3, 4]], 3],
  [
    "TH",
    "ETHDX",
    [
      [1, 2],
      [3, 4],
    ],
    4,
  ],
  ["TH", "ETHDX", [[1, 2], []], 0],
  ["HZ", "HZ", [[3, 18]], 2],
  ["SLH", "SLH", [["三连号通选"]], 1],
  ["BTH", "SBTH", [[1, 2]], 0],
  ["BTH", "SBTH", [[1, 2, 3, 4]], 4],
  ["BTH", "SBTH", [dice], 20],
  ["BTH", "EBTH", [dice], 15],
  ["DXDS", "DXDS", [["大", "小", "单", "双"]], 4],
  ["HZ", "HZ", [[3], [4]], 0],
])("K3 %s %s of %j: %i", (group, code, selection, bets) => {
  // A play that isn't found gives undefined, which fails even where 0 is expected. The second
  // argument counts ticked positions, which K3 plays don't have.
  expect(playOf(k3Table(), group, code)?.rule?.valid(selection, 0)).toBe(bets);
});

/**
 * A full set of five words in the operator's format, where only big and small vary.
 */
const named = (k3DA: string, k3XIAO: string) => ({
  k3DA: { name: k3DA },
  k3XIAO: { name: k3XIAO },
  k3DAN: { name: "单" },
  k3SHUANG: { name: "双" },
  k3DXDSPickerTitle: { name: "猜大小" },
});

test("the operator's words name the options, their row and the rule text", () => {
  // The play keeps its own name; only the options, the row title and the help follow the words.
  const play = playOf(k3Table(readK3Words(named("高", "低"))), "DXDS", "DXDS");
  expect(play?.playwayName).toBe("大小单双");
  expect(play?.picker.pickerTitle).toEqual([
    { title: "猜大小", ballList: ["高", "低", "单", "双"] },
  ]);
  expect(play?.picker.help).toContain("11至18为高，3至10为低");
});

test("one word that can't be read makes all words the built-in ones", () => {
  expect(readK3Words(undefined)).toEqual(defaultDxds);
  expect(readK3Words({ ...named("高", "低"), k3DAN: {} })).toEqual(defaultDxds);
});
