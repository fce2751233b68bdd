import { expect, it } from "vitest";
import { keepEqual } from "./keepEqual";

it("keeps what has not changed, and nothing else", () => {
  const held = [
    { code: "A", current: { end: 1 } },
    { code: "B", current: { end: 2 } },
  ];
  const refreshed = keepEqual(held, [
    { code: "A", current: { end: 1 } },
    { code: "B", current: { end: 3 } },
  ]);
  expect(refreshed).toEqual([held[0], { code: "B", current: { end: 3 } }]);
  expect(refreshed[0]).toBe(held[0]);
  expect(keepEqual(held, structuredClone(held))).toBe(held);
});

it.each([
  [{ a: undefined }, { b: undefined }],
  [[1, 2], [1]],
  [[], {}],
  [null, { a: 1 }],
])("tells %j from %j", (held, next) => {
  expect(keepEqual(held, next)).toEqual(next);
  expect(keepEqual(held, next)).not.toBe(held);
});
