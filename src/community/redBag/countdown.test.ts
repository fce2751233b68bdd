/*
 * Pins down how the time left is written and which stage holds at an activity's edges.
 */
import { expect, it } from "vitest";
import { stageAt, timeLeft } from "./countdown";

// The first is 86,400 + 7,200 + 180 + 4 seconds; days may outgrow two digits, and a begun second
// is dropped.
it.each([
  [93_784_000, "01天02小时03分04秒"],
  [100 * 86_400_000, "100天00小时00分00秒"],
  [999, "00天00小时00分00秒"],
])("%i milliseconds are %s", (left, text) => {
  expect(timeLeft(left)).toBe(text);
});

it("counts both ends to the activity", () => {
  const times = { begin: 1000, end: 5000 };
  expect([1000, 1001, 5000, 5001].map((now) => stageAt(times, now))).toEqual([
    "before",
    "running",
    "running",
    "over",
  ]);
  expect(stageAt({ begin: 1000, end: Number.NaN }, 2000)).toBe("over");
});
