import { expect, it } from "vitest";
import { ageText } from "./age";

const minute = 60_000;
const day = 24 * 60 * minute;

it.each([
  [-minute, "刚刚"],
  [minute - 1, "刚刚"],
  [minute, "1分钟前"],
  [59.9 * minute, "59分钟前"],
  [day - 1, "23小时前"],
  [29 * day, "29天前"],
  [364 * day, "12个月前"],
  [2 * 365 * day, "2年前"],
])("%d ms ago reads %s", (age, text) => {
  expect(ageText(1e12, 1e12 + age)).toBe(text);
});
