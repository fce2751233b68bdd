import { expect, it } from "vitest";
import { jackpotText } from "./jackpotText";

it.each([
  [1234567.5, "1,234,567.50", "1234567.50"],
  ["1,234", "1,234.00", "1234.00"],
  ["0.1234", "0.1234", "0.1234"],
  ["12345.678", "12,345.678", "12345.678"],
  [999, "999.00", "999.00"],
  [0, "0.00", "0.00"],
  [undefined, "0.00", "0.00"],
] as const)("%s", (amount, withCommas, without) => {
  expect([jackpotText(amount, true), jackpotText(amount, false)]).toEqual([withCommas, without]);
});
