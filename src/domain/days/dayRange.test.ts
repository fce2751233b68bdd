/*
 * Runs every preset of dayPresets at fixed local moments and compares the range it gives, down to
 * the millisecond, as text.
 */
import { expect, it } from "vitest";
import { Format } from "@/common/logic/dates";
import { type DayPreset, dayPresets } from "./dayRange";

const reach = ({ range }: DayPreset, now: Date) => {
  const { start, end } = range(now.getTime());
  return [start, end].map((time) => Format(new Date(time), "MM-dd hh:mm:ss.S")).join(" to ");
};

// Months count from 0, so 2 is March. From 31 March the month before ends on 29 February, and the
// day after that is 1 March; from 15 March the range starts on 16 February.
it.each([
  ["today", new Date(2024, 2, 31, 9), "03-31 00:00:00.0 to 03-31 23:59:59.999"],
  ["yesterday", new Date(2024, 2, 1, 0), "02-29 00:00:00.0 to 02-29 23:59:59.999"],
  ["week", new Date(2024, 2, 3, 23), "02-26 00:00:00.0 to 03-03 23:59:59.999"],
  ["halfMonth", new Date(2024, 2, 15), "03-01 00:00:00.0 to 03-15 23:59:59.999"],
  ["month", new Date(2024, 2, 15), "02-16 00:00:00.0 to 03-15 23:59:59.999"],
  ["month", new Date(2024, 2, 31), "03-01 00:00:00.0 to 03-31 23:59:59.999"],
  ["month", new Date(2024, 0, 31), "01-01 00:00:00.0 to 01-31 23:59:59.999"],
] as const)("%s on %s", (name, now, expected) => {
  expect(reach(dayPresets[name], now)).toBe(expected);
});
