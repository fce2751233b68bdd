/*
 * Checks that a period still awaiting its draw is put before the drawn ones without changing the
 * list passed in.
 */
import { expect, test } from "vitest";
import { addLatelyDrawedPeriods } from "./awaitedDraw";

test("the awaited period heads the recent draws once", () => {
  const drawn = [
    {
      periodsId: 9,
      periodsNumber: "99",
      drawingNumber: "1,2,3",
      actualDrawingDate: "2026-03-05 21:30:04",
    },
  ];
  const latest = { status: "current", last: { periodsId: 10, periodsNumber: 100 } };
  const list = addLatelyDrawedPeriods(drawn, latest);
  // `toEqual` ignores keys that are undefined, so the cleared `actualDrawingDate` passes; a date
  // copied from period 99 would fail.
  expect(list[0]).toEqual({ periodsNumber: 100, periodsId: 10, drawingNumber: "" });
  expect(addLatelyDrawedPeriods(list, latest)).toHaveLength(2);
  expect(drawn).toHaveLength(1);
  expect(addLatelyDrawedPeriods(drawn, { status: "next" })).toEqual(drawn);
});
