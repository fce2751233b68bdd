/*
 * Checks how a theme's colour list is split.
 */
import { expect, it } from "vitest";
import { gradientColours } from "./gradient";

// Commas inside brackets don't split, and a lone colour is doubled to make a pair.
it.each([
  ["#e5534b, rgb(207, 47, 54)", ["#e5534b", "rgb(207, 47, 54)"]],
  ["rgba(1,2,3,0.5),#fff,red", ["rgba(1,2,3,0.5)", "#fff", "red"]],
  ["#c33", ["#c33", "#c33"]],
  ["", null],
])("a gradient written as %j", (written, colours) => {
  expect(gradientColours(written)).toEqual(colours);
});
