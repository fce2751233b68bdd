/*
 * Pins down how many copies of a list the endless column holds, and when its count of steps starts
 * over.
 */
import { expect, it } from "vitest";
import { nextStep, repetitions } from "./loopRows";

// Three items with eight in view: 1 + ceil(16 / 3) = 7.
it.each([
  [1, 1, 2],
  [3, 8, 7],
  [8, 8, 2],
  [10, 8, 2],
])("%i items with %i in view stand %i times", (items, inView, times) =>
  expect(repetitions(items, inView)).toBe(times),
);

it("starts over when every item has passed, also after the list has shrunk", () => {
  expect(nextStep(2, 3)).toEqual({ step: 3, startsOver: false });
  expect(nextStep(3, 3)).toEqual({ step: 1, startsOver: true });
  expect(nextStep(7, 3)).toEqual({ step: 1, startsOver: true });
});
