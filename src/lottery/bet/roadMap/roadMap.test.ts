/*
 * Pins down the road map's pure functions: splitting results into runs, colouring them, and
 * finding and joining periods. Short helpers build records from single characters, so each
 * character in a text is one period.
 */
import { expect, it } from "vitest";
import type { RoadMapRecord } from "@/net/catalogue";
import { columnsOf, joinRecords, missingPeriods, resultsOf } from "./roadMap";

/**
 * Both items hold the same text, so a difference in colour can only come from the item's code.
 */
const record = (pn: number, text = "大"): RoadMapRecord => ({
  pn: String(pn),
  dn: "",
  luziMap: { DXDS: { DX: text, "A#zhihe": text } },
});
const road = (texts: string) =>
  columnsOf(
    resultsOf(
      [...texts].map((text, i) => record(i, text)),
      "DXDS",
      "DX",
    ),
  );
const lengths = (texts: string) => road(texts).columns.map(({ length }) => length);

it("makes a column of every run, with room before and after", () => {
  // Runs of 2, 1 and 3 stand between nine empty columns and two more, 14 in all.
  expect(lengths("大大小大大大")).toEqual([...Array(9).fill(0), 2, 1, 3, 0, 0]);
  expect(road("大大小大大大").rows).toBe(6);
  expect(road("大".repeat(9)).rows).toBe(9);
  // Thirty runs get just two columns extra.
  expect(lengths("大小".repeat(15))).toHaveLength(32);
});

it("colours prime and composite by the kind of the item", () => {
  const colour = (text: string, item: string) =>
    resultsOf([record(1, text)], "DXDS", item)[0]?.color;
  expect([colour("合", "A#zhihe"), colour("质", "A#zhihe")]).toEqual(["#f00000", "#0077ee"]);
  expect([colour("合", "DX"), colour("质", "DX")]).toEqual(["#0077ee", "#f00000"]);
});

it("fetches what was drawn since, and drops the oldest", () => {
  const held = [record(9), record(10)];
  const draw = (n: number, drawingNumber = "1") => ({
    periodsId: n,
    periodsNumber: String(n),
    drawingNumber,
  });
  // 12 has no numbers yet, 10 is held and 8 is older than what is held.
  expect(missingPeriods(held, [draw(12, ""), draw(11), draw(10), draw(8)])).toEqual(["11"]);
  expect(missingPeriods([], [draw(11)])).toEqual([]);
  expect(joinRecords(held, [record(11), record(10)], 2).map(({ pn }) => pn)).toEqual(["10", "11"]);
});
