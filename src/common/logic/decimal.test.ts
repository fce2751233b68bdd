import { describe, expect, it } from "vitest";
import {
  accAdd,
  accDiv,
  accMul,
  checkNumber,
  cutDecimals,
  evaluate,
  isTooMuch,
  plainNumber,
  Subtr,
  toFixed2,
  toFixedFix,
} from "./decimal";

describe("exact sums", () => {
  it("keeps every cent", () => {
    expect(accAdd(0.1, 0.2)).toBe(0.3);
    expect(accAdd(2.01, 0.01)).toBe(2.02);
    expect(accMul(0.1, 3)).toBe(0.3);
    expect(accDiv(0.3, 0.1)).toBe(3);
    expect(Subtr(1.5, 0.25)).toBe("1.25");
    expect(Subtr("1.50", 1)).toBe("0.50");
  });

  it("counts an empty or unreadable operand as 0", () => {
    expect(accAdd("", 5)).toBe(5);
    expect(accAdd(undefined, "abc")).toBe(0);
    expect(Subtr(null, 1)).toBe("-1");
  });
});

it("calls no amount too high for a balance that nobody has told", () => {
  expect([undefined, null, "", 0, "9.99", "10.00"].map((has) => isTooMuch("10", has))).toEqual([
    ...[false, false, false, true, true, false],
  ]);
});

describe("cutting", () => {
  it.each([
    [12.3456, 2, "12.34"],
    [7, 2, "7.00"],
    [-1.239, 2, "-1.23"],
    [-0.001, 2, "0.00"],
    [5.55e-17, 2, "0.00"],
    ["", 2, "0.00"],
    [1.98765, 3, "1.987"],
    [19.99, 0, "19"],
  ])("%s to %i decimals is %s", (amount, decimals, text) => {
    expect(cutDecimals(amount, decimals)).toBe(text);
  });

  it("cuts numbers toward zero without losing a cent", () => {
    expect(toFixed2(-1.15)).toBe(-1.15);
    expect(toFixed2(2.02)).toBe(2.02);
    expect(toFixed2(1.999)).toBe(1.99);
  });

  it("rounds half up to cents", () => {
    expect(toFixedFix(1.005)).toBe("1.01");
    expect(toFixedFix(-1.15)).toBe("-1.15");
    expect(toFixedFix(3)).toBe("3.00");
  });

  it("writes small numbers without an exponent", () => {
    expect(plainNumber(1.5e-9)).toBe("0.0000000015");
  });
});

describe("whole-number input", () => {
  it.each([
    ["0", "none"],
    ["007", "07"],
    ["12a3", "123"],
    ["1a2b3", "none"],
    ["12000000", "9999999"],
    ["1.5", "15"],
    ["", "none"],
  ])("%s gives %s", (input, cleaned) => {
    expect(checkNumber(input, "none")).toBe(cleaned);
  });
});

describe("expressions", () => {
  it.each([
    ["0.1 + 0.2", 0.3],
    ["19.99 * 100", 1999],
    ["0.3 / 10", 0.03],
    ["2 * (3 - 5) + 1", -3],
    ["10 - 2 - 3", 5],
    ["-4 / -2", 2],
    ["1e-7 * 10000000", 1],
  ])("%s is %f", (expression, value) => {
    expect(evaluate(expression)).toBe(value);
  });

  it.each(["", " * 100", "1 +", "(1", "1 2", "a + 1", "1.2.3"])("refuses %j", (expression) => {
    expect(() => evaluate(expression)).toThrow();
  });
});
