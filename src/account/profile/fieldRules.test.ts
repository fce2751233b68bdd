/*
 * Pins the rules of fieldRules as tables: for a mode, a setting for empty fields and a value,
 * whether the row shows and what a press does. Modes come as numbers and as strings, and both have
 * to count alike.
 */
import { describe, expect, it } from "vitest";
import { contactPress, isShown, maskedMobile, pressOf } from "./fieldRules";

describe("a way to reach the member", () => {
  // mode, may be filled in when empty, value: shown, what a press does
  it.each([
    [undefined, undefined, "1@a.cn", true, "edit"],
    [1, 0, "", true, "edit"],
    ["2", undefined, "1@a.cn", true, "refuse"],
    [2, undefined, "", true, "edit"],
    [2, "0", " ", true, "refuse"],
    [2, 1, "", true, "edit"],
    ["0", "1", "", true, "edit"],
    [0, 1, "1@a.cn", false, "nothing"],
    ["", undefined, "", false, "edit"],
  ])("in mode %j, when empty %j, value %j", (mode, whenEmpty, value, shown, press) => {
    expect([isShown({ mode, whenEmpty }, value), contactPress({ mode, whenEmpty }, value)]).toEqual(
      [shown, press],
    );
  });
});

it("portrait and nickname follow their mode alone", () => {
  // map also hands over index and array, which pressOf ignores. Mode 3 has no rule of its own and
  // counts as open to change.
  expect([undefined, 1, "2", 0, "0", 3].map(pressOf)).toEqual([
    "edit",
    "edit",
    "refuse",
    "nothing",
    "nothing",
    "edit",
  ]);
});

it("a mobile number keeps its ends", () => {
  expect(["13800001234", "12345", undefined].map(maskedMobile)).toEqual([
    "1380****234",
    "1234****345",
    "",
  ]);
});
