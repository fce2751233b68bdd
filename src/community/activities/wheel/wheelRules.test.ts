/*
 * Pins down how prizes fill the sectors, how an id finds its place, and where the wheel stops.
 */
import { expect, it } from "vitest";
import { placeOf, sectorsOf, stopAngle } from "./wheelRules";

const named = (names: string) => [...names].map((name, place) => ({ prizeId: place + 1, name }));
const names = (text: string) =>
  sectorsOf(named(text))
    .map(({ name }) => name)
    .join("");

it("fills eight sectors, whatever the number of prizes", () => {
  expect(names("ABC")).toBe("ABCABCAB");
  expect(names("ABCDEFGHIJKL")).toBe("ABCDEFGH");
  expect(sectorsOf([])).toEqual([]);
  expect(placeOf(sectorsOf(named("ABC")), "3")).toBe(2);
  expect(placeOf(sectorsOf(named("ABCDEFGHIJKL")), 9)).toBe(-1);
  expect(placeOf([{ name: "A" }], undefined)).toBe(-1);
});

// From 300 with sector 1 the stop is 315, so 15 degrees follow the four turns: 1755. Adding the
// sector's own 45 gives 1800, five whole turns.
it.each([
  [30, 2, 1710],
  [0, 0, 1440],
  [270, 2, 1710],
  [300, 1, 300 + 1440 + 15],
])("from %i degrees sector %i stops at the top", (from, sector, target) => {
  expect(stopAngle(from, sector)).toBe(target);
  expect((target + sector * 45) % 360).toBe(0);
});
