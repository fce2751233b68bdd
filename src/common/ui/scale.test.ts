/*
 * Checks `createScale` for one window held upright and on its side.
 */
import { expect, it } from "vitest";
import { createScale } from "./scale";

it("fits design units to the window, whichever way it is held", () => {
  for (const window of [
    { width: 375, height: 812, pixelRatio: 2 },
    { width: 812, height: 375, pixelRatio: 2 },
  ]) {
    const scale = createScale(window);
    // Text takes the smaller ratio: 375 / 750 is 0.5, below 812 / 1334, so 30 units give 15.
    expect([scale.width(750), scale.height(1334), scale.size(30)]).toEqual([375, 812, 15]);
  }
});
