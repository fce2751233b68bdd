/*
 * Checks the estimated text widths and the sizes derived from them.
 */
import { expect, it } from "vitest";
import { fittingSize, sharedSize } from "./fittingSize";

it("shrinks a text that is too long for its line, and no other", () => {
  expect(fittingSize("请输入密码", 14, 70)).toBe(14);
  // Five full-width characters: 60 / 5 = 12, whereas 70 holds them at 14 exactly.
  expect(fittingSize("请输入密码", 14, 60)).toBe(12);
  expect(fittingSize("请输入密码", 14, 0)).toBe(14);
  expect(fittingSize("welcome", 20, 90)).toBe(20);
  expect(fittingSize("WELCOME", 20, 90)).toBeLessThan(18);
});

it("gives titles side by side one size, down to which they can be read", () => {
  expect(sharedSize(["热门", "真人视讯"], 28, 100)).toBe(25);
  expect(sharedSize(["热门", "真人"], 28, 100)).toBe(28);
  // Nine characters would need 60 / 9, about 6.7; the floor of 0.6 × 20 holds.
  expect(sharedSize(["热门", "一个写得太长的标题"], 20, 60)).toBe(12);
});
