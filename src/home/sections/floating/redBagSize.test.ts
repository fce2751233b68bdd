/*
 * Checks that the last two characters are cut and that only positive numbers count.
 */
import { expect, it } from "vitest";
import { configuredSize } from "./redBagSize";

it.each([
  ["120px", 120],
  ["0px", undefined],
  ["px", undefined],
  ["largepx", undefined],
  [undefined, undefined],
])("%s", (setting, size) => expect(configuredSize(setting)).toBe(size));
