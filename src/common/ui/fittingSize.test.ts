import { expect, it } from "vitest";
import { fittingSize } from "./fittingSize";

it("shrinks a text that is too long for its line, and no other", () => {
  expect(fittingSize("请输入密码", 14, 70)).toBe(14);
  expect(fittingSize("请输入密码", 14, 60)).toBe(12);
  expect(fittingSize("请输入密码", 14, 0)).toBe(14);
});
