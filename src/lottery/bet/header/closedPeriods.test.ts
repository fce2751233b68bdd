/*
 * Feeds a row of records to one watcher and compares its answer to each with the expected one.
 */
import { expect, test } from "vitest";
import type { LatelyPeriods } from "@/store/lottery/types";
import { watchPeriods } from "./closedPeriods";

/**
 * Without a period on sale the status is still filled, which sets a pause in sales apart from a
 * lottery taken off the list.
 */
const record = (lotteryCode: string, onSale?: string) =>
  ({
    lotteryCode,
    status: onSale ? "current" : "last",
    current: onSale ? { periodsNumber: onSale } : undefined,
  }) as LatelyPeriods;

test("a period ends once, and those of another lottery start anew", () => {
  // One watcher for the whole story, as each answer depends on the records before it.
  const hasEnded = watchPeriods();
  const story: [LatelyPeriods | undefined, boolean][] = [
    [undefined, false],
    [record("A", "1"), false],
    [record("A", "1"), false],
    [record("A", "2"), true],
    // A late answer still names the closed one.
    [record("A", "1"), false],
    [record("A", "2"), false],
    [record("A"), true],
    [record("A", "3"), false],
    [record("A", "4"), true],
    // Taken off the list, and back within the period.
    [{ lotteryCode: "A", status: "" } as LatelyPeriods, true],
    [record("A", "4"), false],
    [record("A", "5"), true],
    [record("B", "9"), false],
    [record("B", "10"), true],
  ];
  // `map` goes in order, which the watcher needs: period 1 is refused after 2 because it has
  // already ended.
  expect(story.map(([one]) => hasEnded(one))).toEqual(story.map(([, ended]) => ended));
});
