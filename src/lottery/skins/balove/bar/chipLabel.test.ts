/*
 * Pins the labels below, at and above a thousand.
 */
import { expect, it } from "vitest";
import { chipLabel } from "./chipLabel";

it("tells thousands with a k", () => {
  expect([0.5, 500, 1000, 1500, 2000].map(chipLabel)).toEqual(["0.5", "500", "1k", "1.500k", "2k"]);
});
