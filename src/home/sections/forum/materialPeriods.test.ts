/*
 * Checks how the periods of a lottery are merged, sorted and cut, and how a reader's place in them
 * is found again.
 */
import { expect, it } from "vitest";
import type { LatelyPeriods } from "@/store/lottery/types";
import { choosePeriod, latestNumbers, materialPeriods, periodPlace } from "./materialPeriods";

/**
 * From 999 to 1002 the number of digits changes, so sorting as text would put 999 last and fail
 * the first test.
 */
const drawn = ["1002", "1001", "999"].map((periodsNumber) => ({ periodsNumber }));
const record = (periods: object) => periods as LatelyPeriods;

it("shows what was drawn, then the period that is open or else the next, oldest first", () => {
  const last = { periodsNumber: "1002" };
  const open = { last, current: { periodsNumber: "1003" }, next: { periodsNumber: "1004" } };
  expect(materialPeriods(drawn, latestNumbers(record(open)), 0)).toEqual([
    "999",
    "1001",
    "1002",
    "1003",
  ]);
  const closed = record({ ...open, current: undefined });
  expect(latestNumbers(closed)).toEqual(["1002", "1004"]);
  // The drawn 1002 also comes as the last period, yet counts once; a limit of 2 then drops 999 and
  // 1001.
  expect(materialPeriods(drawn, latestNumbers(closed), 2)).toEqual(["1002", "1004"]);
  expect(materialPeriods([], latestNumbers(undefined), 5)).toEqual([]);
});

it("keeps a reader at their period while others join before and behind it", () => {
  const periods = ["5", "6", "7"];
  const choice = choosePeriod(periods, 2);
  expect(choice.isNewest).toBe(true);
  expect(periodPlace(["3", "4", "5", "6", "7", "8"], choice)).toBe(4);
  // Period 7 is gone from this list, so the place falls back to the newest, index 1.
  expect(periodPlace(["8", "9"], choice)).toBe(1);
  expect(periodPlace(periods, undefined)).toBe(2);
  expect(choosePeriod(periods, 1).isNewest).toBe(false);
});
