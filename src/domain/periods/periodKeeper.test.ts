/*
 * Drives the keeper by hand through one closing time, with variables for the clock and the list.
 * `stored` records the statuses of each write and `refreshes` counts the requests, so doing the
 * same work twice would show.
 */
import { expect, it } from "vitest";
import type { LatelyPeriods, PeriodStatus } from "@/store/lottery/types";
import { periodTime } from "./period";
import { createPeriodKeeper } from "./periodKeeper";

const period = (number: number, opens: string, closes: string) => ({
  periodsNumber: String(number),
  autoOpenDate: `2024-03-05 ${opens}`,
  autoCloseDate: `2024-03-05 ${closes}`,
  theoryDrawingDate: `2024-03-05 ${closes}`,
});

const lottery = (lotteryCode: string, status: PeriodStatus): LatelyPeriods => ({
  lotteryCode,
  lotteryName: lotteryCode,
  lotteryTypeCode: "SSC",
  status,
  current: status === "current" ? period(1, "10:00:00", "10:05:00") : undefined,
  next: period(2, "10:05:00", "10:10:00"),
});

it("moves lotteries on together, once, also when a refresh still names the closed period", () => {
  const fresh = [lottery("A", "current"), lottery("B", "current"), lottery("C", "next")];
  let list = fresh;
  let time = 0;
  const stored: string[] = [];
  let refreshes = 0;
  const look = createPeriodKeeper({
    now: () => time,
    list: () => list,
    store: (next) => {
      list = next;
      stored.push(next.map((record) => record.status).join());
    },
    refresh: () => {
      refreshes += 1;
    },
  });
  const tick = (at: string) => {
    time = periodTime(`2024-03-05 ${at}`);
    look();
  };

  // The time is still 0 here, so this look must neither store nor ask.
  look();
  tick("10:04:59");
  expect([stored, refreshes]).toEqual([[], 0]);

  tick("10:05:00");
  tick("10:05:01");
  // A and B move in a single write. Only C leads to the refresh: it has no `current` period and
  // its next one has opened.
  expect([stored, refreshes]).toEqual([["next,next,next"], 1]);

  // A new array with the old statuses, as a refresh would bring: it is settled and stored again,
  // but C's opening was already asked about.
  list = fresh.map((record) => ({ ...record }));
  look();
  expect([stored.length, refreshes]).toEqual([2, 1]);
  expect(list[0]?.status).toBe("next");
});
