import { expect, it } from "vitest";
import { sectionAt, startOf } from "./linkedPlaces";

it.each([
  [0, 0],
  [100, 0],
  [101, 1],
  [150, 1],
  [151, 2],
  [9999, 2],
])("a line at %s lies in section %s", (line, section) => {
  expect(sectionAt([100, 50, 200], 3, line)).toBe(section);
});

it("sections that are not laid out yet take no room", () => {
  expect([startOf([100, undefined, 200], 3), sectionAt([], 4, 50), sectionAt([], 0, 50)]).toEqual([
    300, 3, 0,
  ]);
});
