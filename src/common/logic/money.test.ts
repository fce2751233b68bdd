import { expect, it } from "vitest";
import { cleanMoney, typedMoney } from "./money";

it.each([
  ["12.345", 2, "12.34"],
  ["1.2.3", 2, "1.23"],
  ["007", 2, "7"],
  ["0.50", 2, "0.50"],
  [".5", 2, "0.5"],
  ["12.", 2, "12"],
  [".", 2, "0"],
  ["１２。５", 2, "12.5"],
  ["-3e5元", 2, "35"],
  ["12.5", 0, "12"],
  ["", 2, ""],
])("%j with %i decimals is typed as %j", (typed, decimals, amount) => {
  expect(cleanMoney(typed, decimals)).toBe(amount);
});

it.each([
  ["50.25", 0, "50."],
  ["050元", 0, "050"],
  [".512", 2, ".51"],
])("of %j a field with %i decimals shows %j", (typed, decimals, shown) => {
  expect(typedMoney(typed, decimals)).toBe(shown);
});
