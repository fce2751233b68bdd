/*
 * Checks which days a filter asks for, using a fixed moment so that the expected dates never
 * change. Filters are built with the same pickDay and switchLower that the drop-down uses, then
 * turned into a query and written as text. Further tests cover a return at a later time, the
 * presets on offer and a lottery that has gone.
 */
import { expect, it } from "vitest";
import { Format } from "@/common/logic/dates";
import {
  datePresets,
  emptyFilter,
  filterQuery,
  pickDay,
  type RecordFilter,
  switchLower,
} from "./recordFilter";

/**
 * 31 March 2026, 09:30 local time, as months count from 0. Today included, seven days then begin
 * on 25 March and thirty on 2 March.
 */
const now = new Date(2026, 2, 31, 9, 30).getTime();
const day = (month: number, date: number) => new Date(2026, month - 1, date);
/**
 * Written to the second, so that a range ending with its day (23:59:59) can be told from one
 * ending at the present (09:30:00).
 */
const range = ({ startDate, endDate }: { startDate: number; endDate: number }) =>
  [startDate, endDate].map((time) => Format(new Date(time), "MM-dd hh:mm:ss")).join(" to ");
const asked = (filter: RecordFilter, moment = now) => range(filterQuery(filter, moment, []));

/**
 * Picks the start first and then the end, as the screen does. Without an end the held one is the
 * close of today, which the query cuts to the present.
 */
const from = (start: Date, end?: Date) => {
  const filter: RecordFilter = { ...emptyFilter, dateKey: "custom" };
  const started = pickDay(filter, now, "startDate", start);
  return end ? pickDay(started, now, "endDate", end) : started;
};

it.each<[string, RecordFilter, string]>([
  ["today", emptyFilter, "03-31 00:00:00 to 03-31 09:30:00"],
  ["yesterday", { ...emptyFilter, dateKey: "yesterday" }, "03-30 00:00:00 to 03-30 23:59:59"],
  ["seven days", { ...emptyFilter, dateKey: "last7" }, "03-25 00:00:00 to 03-31 09:30:00"],
  ["thirty days", { ...emptyFilter, dateKey: "last30" }, "03-02 00:00:00 to 03-31 09:30:00"],
  [
    "days of one's own, none picked",
    { ...emptyFilter, dateKey: "custom" },
    "03-31 00:00:00 to 03-31 09:30:00",
  ],
  ["picked days", from(day(3, 10), day(3, 12)), "03-10 00:00:00 to 03-12 23:59:59"],
  ["picked days until today", from(day(3, 10)), "03-10 00:00:00 to 03-31 09:30:00"],
  ["an end before the start", from(day(3, 10), day(3, 8)), "03-08 00:00:00 to 03-08 23:59:59"],
  [
    "a start after the end",
    pickDay(from(day(3, 10), day(3, 12)), now, "startDate", day(3, 20)),
    "03-20 00:00:00 to 03-20 23:59:59",
  ],
  [
    "lower members: no more than seven days",
    switchLower({ ...emptyFilter, dateKey: "last30" }),
    "03-25 00:00:00 to 03-31 09:30:00",
  ],
  [
    "lower members: picked days are cut",
    switchLower(from(day(3, 10), day(3, 28))),
    "03-25 00:00:00 to 03-28 23:59:59",
  ],
  [
    "lower members: picked days that have passed",
    switchLower(from(day(3, 10), day(3, 12))),
    "03-25 00:00:00 to 03-31 09:30:00",
  ],
])("asks for %s", (_, filter, expected) => {
  // The last case traced: 10 to 12 March with lower members lies wholly before 25 March. The start
  // becomes that earliest day and the end, also outside, becomes the present.
  expect(asked(filter)).toBe(expected);
});

it("reaches up to the present again on every return", () => {
  // One hour on, so 10:30. The range picked until today follows because its stored end, 23:59:59,
  // still lies ahead and is cut to the new moment.
  const later = now + 3_600_000;
  for (const filter of [emptyFilter, from(day(3, 10))]) {
    expect(asked(filter, later)).toMatch(/to 03-31 10:30:00$/);
  }
});

it("offers thirty days for the member's own records alone", () => {
  const keys = (filter: RecordFilter) => datePresets(now, filter).map(({ key }) => key);
  expect(keys(emptyFilter)).toContain("last30");
  expect(keys(switchLower(emptyFilter))).not.toContain("last30");
});

it("takes a lottery that is no longer on offer as all", () => {
  // The filter keeps its code in both cases; only the entries passed along decide whether the
  // query carries it.
  const filter = { ...emptyFilter, chosen: "FFSSC" };
  expect(filterQuery(filter, now, [{ code: "FFSSC" }]).chosen).toBe("FFSSC");
  expect(filterQuery(filter, now, [{ code: "K3" }]).chosen).toBeUndefined();
});
