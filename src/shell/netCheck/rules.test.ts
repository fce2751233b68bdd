/*
 * Pins down when a failure may show a notice, and how settled line answers become list entries.
 */
import { expect, it } from "vitest";
import type { LineAnswer } from "@/net/lineSelection";
import { noticeCounter, readLines } from "./rules";

// The call at 1000 opens a window up to 61,000, which itself belongs to the next one. The length
// is given as text to cover its conversion.
it("limits the notices of a window, which begins with its first failure", () => {
  const allows = noticeCounter();
  const limit = { num: 2, timeDiff: "60000" };
  const times = [1000, 1001, 1002, 60_999, 61_000, 61_001, 61_002];
  expect(times.map((now) => allows(limit, now))).toEqual([
    true,
    true,
    false,
    false,
    true,
    true,
    false,
  ]);
});

// Without timeDiff each call opens a new window; without num no count is below the limit.
it.each([
  [undefined, true],
  [{ num: 1 }, true],
  [{ timeDiff: 60_000 }, false],
])("with the limit %j every failure shows a notice: %s", (limit, expected) => {
  const allows = noticeCounter();
  expect([1, 2, 3].map((now) => allows(limit, now))).toEqual([expected, expected, expected]);
});

// The cost of 41.6 also checks the rounding, to 42.
it("offers neither a dead line nor one that refuses this address", () => {
  const answer = (code: string) =>
    ({ domain: "https://a.test", code, apiCost: 41.6 }) as LineAnswer;
  expect(
    readLines([
      { status: "fulfilled", value: answer("12200") },
      { status: "fulfilled", value: answer("10008") },
      { status: "rejected", reason: {} },
    ]),
  ).toEqual([
    { state: "good", domain: "https://a.test", time: 42 },
    { state: "refused" },
    { state: "dead" },
  ]);
});
