/*
 * Offers two pickers and withdraws them newest first: the older one is found again after the first
 * withdrawal, and nothing after the last.
 */
import { expect, it } from "vitest";
import { pickerPlace } from "./pickerPlace";

it("finds the picker of the newest bet screen that is still open", () => {
  const place = pickerPlace<{ of: string }>();
  const [first, second] = [{ of: "first" }, { of: "second" }];
  const closeFirst = place.offer(first);
  const closeSecond = place.offer(second);
  expect(place.find()).toBe(second);
  closeSecond();
  expect(place.find()).toBe(first);
  closeFirst();
  expect(place.find()).toBeUndefined();
});
