/*
 * Checks the recent draws state and the two pure functions that read it, with made-up periods and
 * no network. Periods 2 and 3 are drawn, 4 is closed or on sale depending on the record's status,
 * and 5 comes next. The last test holds the answers back and gives them out of order, to see which
 * of them the state keeps.
 */
import { expect, it, vi } from "vitest";
import type { DrawNumber } from "@/net/catalogue";
import type { LatelyPeriods } from "@/store/lottery/types";
import { createRecentDraws, dueNumber, shownDraws } from "./recentDraws";

const drawnAt = "2024-03-05 12:00:30";
/**
 * Without a second argument the numbers are undefined, as for a period not drawn yet.
 */
const period = (number: number, drawingNumber?: string) => ({
  periodsId: number,
  periodsNumber: String(number),
  autoOpenDate: "2024-03-05 11:59:00",
  autoCloseDate: "2024-03-05 12:00:00",
  theoryDrawingDate: drawnAt,
  drawingNumber,
});
/**
 * Its last period carries "9,9" while the list has "1,2" for the same period 3, so a test can tell
 * which source won.
 */
const record = (status: "current" | "next") =>
  ({
    lotteryCode: "X",
    status,
    last: period(3, "9,9"),
    current: period(4),
    next: period(5),
  }) as LatelyPeriods;
const rows = [period(3, "1,2"), period(2, "3,4")];
const numbers = (list: readonly { periodsNumber: string; drawingNumber?: string }[]) =>
  list.map((row) => `${row.periodsNumber}:${row.drawingNumber}`);

it("puts a closed period at the head until its numbers come", () => {
  const state = { rows, early: [] };
  // Numbers in the list stand: only a row with an empty string is filled from elsewhere, so "9,9"
  // doesn't replace "1,2".
  expect(numbers(shownDraws(state, record("current"), "SSC"))).toEqual(["3:1,2", "2:3,4"]);
  expect(numbers(shownDraws(state, record("next"), "SSC"))).toEqual(["4:", "3:1,2", "2:3,4"]);
  // An index lottery gets its rows as they are, without an awaited period.
  expect(numbers(shownDraws(state, record("next"), "ZHISHU"))).toEqual(["3:1,2", "2:3,4"]);
  // Before the next period opens, the server names the closed one as the last.
  const between = { ...record("next"), last: period(4), current: undefined } as LatelyPeriods;
  expect(numbers(shownDraws(state, between, "SSC"))[0]).toBe("4:");
  const early = [{ periodsNumber: "4", drawingNumber: "7,7" }];
  expect(numbers(shownDraws({ rows, early }, record("next"), "SSC"))[0]).toBe("4:7,7");
});

it("asks for numbers once they are due", () => {
  const draws = shownDraws({ rows, early: [] }, record("next"), "SSC");
  // A time without a zone is read as local time, and this is the moment of `drawnAt`.
  const due = new Date("2024-03-05T12:00:30").getTime();
  expect(dueNumber(draws, record("next"), due - 1)).toBeUndefined();
  expect(dueNumber(draws, record("next"), due)).toBe("4");
  // The head here is period 3, which has its numbers, so nothing is asked though the draw of 4 is
  // due.
  expect(dueNumber(rows, record("next"), due)).toBeUndefined();
});

it("keeps a late number, and the newest list", async () => {
  // The resolvers are kept, so that the test decides when each question is answered.
  const lists: ((list: typeof rows) => void)[] = [];
  const drawn: ((answer: DrawNumber) => void)[] = [];
  const askNumber = vi.fn(() => new Promise<DrawNumber>((resolve) => drawn.push(resolve)));
  const recent = createRecentDraws({
    askRows: () => new Promise((resolve) => lists.push(resolve)),
    askNumber,
  });
  const first = recent.load();
  const asked = recent.askNumber("4");
  // The first question is still open, so this one must not reach the server.
  recent.askNumber("4");
  expect(askNumber).toHaveBeenCalledTimes(1);
  const second = recent.load();
  // The second load is answered first and counts as shown; the first then comes with turn 1 below
  // 2, and its empty list is dropped.
  lists[1]?.(rows);
  await second;
  lists[0]?.([]);
  await first;
  // This number also starts a third load, which stays unanswered, so the head gets "5,6" from the
  // early numbers alone.
  drawn[0]?.({ periodsNumber: "4", drawingNumber: "5,6" });
  await asked;
  expect(numbers(shownDraws(recent.get(), record("next"), "SSC"))).toEqual([
    "4:5,6",
    "3:1,2",
    "2:3,4",
  ]);
});
