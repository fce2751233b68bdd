/*
 * Checks the text, numeral and colour helpers, which keep no state, so each case stands alone.
 * Most cases sit at a boundary: a length, a range or a character that decides between changing a
 * text and leaving it.
 */
import { describe, expect, it } from "vitest";
import { toChinesNum } from "./chinese";
import { Color, color2rgb } from "./colour";
import {
  cleanAddress,
  cleanCardNumber,
  hasTag,
  hidenWalletNumber,
  normalizeUrl,
  objectToKeyVal,
  slicePeriodsNumber,
  uuid,
} from "./text";
import { regBankNumber } from "./validationRules";

describe("addresses that operators write", () => {
  it.each([
    [" exa mple.com/a b?c=1 ", "https://example.com/ab?c=1"],
    ["//example.com/a", "https://example.com/a"],
    ["10.0.0.1:8080/x", "https://10.0.0.1:8080/x"],
    ["10.0.0.256/x", "10.0.0.256/x"],
    ["LocalHost:3000/a", "https://LocalHost:3000/a"],
    ["http://example.com", "http://example.com"],
    ["word", "word"],
    ["   ", ""],
    [12, ""],
  ])("%j becomes %j", (written, link) => {
    expect(normalizeUrl(written)).toBe(link);
  });
});

describe("Chinese numerals", () => {
  // A gap between digits is read as a single 零, as in 1001, while zeros at the end are not read,
  // as in 12000.
  it.each([
    [10, "一十"],
    [101, "一百零一"],
    [1010, "一千零一十"],
    [1001, "一千零一"],
    [10001, "一万零一"],
    [12000, "一万二千"],
    ["100000", "一十万"],
    [0, ""],
  ])("%s is %s", (number, text) => {
    expect(toChinesNum(number)).toBe(text);
  });
});

it("finds an HTML tag by the beginning of its name", () => {
  expect(hasTag("<form\n action='x'>", "form")).toBe(true);
  // "formula" counts as well, since only the beginning of the name is compared.
  expect(hasTag("a </formula>", "form")).toBe(true);
  expect(hasTag("<form", "form")).toBe(false);
  expect(hasTag("form>", "form")).toBe(false);
});

it("hides the middle of a wallet address", () => {
  expect(hidenWalletNumber("123456789")).toBe("1234 **** **** 6789");
  // With eight characters the two ends would already show everything, so nothing is hidden.
  expect(hidenWalletNumber("12345678")).toBe("12345678");
  expect(hidenWalletNumber(undefined)).toBe("");
});

it("an address holds only what is seen of it", () => {
  // The blank comes after a character of no width, so trimming reaches it only once that character
  // is gone.
  expect(cleanAddress("\u200B ＴQn9Y\u200D2k\uFEFF\n")).toBe("TQn9Y2k");
  expect(cleanAddress("a b")).toBe("a b");
});

it("a card number holds no digits of what was copied beside it", () => {
  expect(cleanCardNumber("６222-0201 5551\u200B–2345\n")).toBe("6222020155512345");
  // Joined, these have 30 and 27 characters, more than the 19 allowed, so the comma and words or
  // the blank stay and the pattern refuses them.
  for (const beside of ["，手机13800138000", " 13800138000"]) {
    expect(cleanCardNumber(`6222020155512345${beside}`)).not.toMatch(regBankNumber);
  }
});

it("shortens long period numbers only", () => {
  expect(slicePeriodsNumber("20240305123")).toBe("05123");
  expect(slicePeriodsNumber("2024030")).toBe("2024030");
  // A number gives an empty text, even with the same digits as above.
  expect(slicePeriodsNumber(20240305123)).toBe("");
});

it("encodes query texts", () => {
  expect(objectToKeyVal({ a: 1, "b&": "x y&z" })).toBe("a=1&b%26=x%20y%26z&");
  expect(objectToKeyVal({})).toBe("");
});

it("draws identifiers in the form of a UUID", () => {
  expect(uuid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});

it("changes and reads colours", () => {
  // Ten moves each channel by 25 and stops at the ends: ff stays ff, a8 (168) becomes c1 (193), 00
  // becomes 19.
  expect(Color("ffa800", 10)).toBe("#ffc119");
  expect(Color("#102030", -10)).toBe("#000717");
  expect(["#c33", "rgb(204, 51, 51)"].map((one) => Color(one, 10))).toEqual(["#e54c4c", "#e54c4c"]);
  expect(color2rgb("#fa0")).toBe("255,170,0");
});
