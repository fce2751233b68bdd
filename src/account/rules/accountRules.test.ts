/*
 * Pins down which names the six rule types accept, and how the switch against signs changes
 * account rules but not password rules.
 */
import { expect, it } from "vitest";
import { accountRule, passwordRule } from "./accountRules";

// "annaaa" lacks a digit, "123456" a letter, and 17 letters are one too many.
it.each([
  [1, ["ANNA_8", "a-b_c1"], ["anna8", "a".repeat(17), "anna 88"]],
  [2, ["anna_8"], ["Anna_8", "annaaa", "123456"]],
  [3, ["ANNA-8"], ["ANNa-8", "ANNAAA"]],
  [4, ["Anna88"], ["anna_88"]],
  [5, ["anna88"], ["anna_88", "annaaa", "Anna88"]],
  [6, ["ANNA88"], ["ANNA_88", "123456"]],
])("type %i", (type, accepted, refused) => {
  const { pattern } = accountRule(String(type), false);
  expect([accepted, refused].map((names) => names.map((name) => pattern.test(name)))).toEqual([
    accepted.map(() => true),
    refused.map(() => false),
  ]);
});

it("drops the signs of an account where they are forbidden, not those of a password", () => {
  // Type 2 moves to 5, 5 stays, and a missing type falls back to 1.
  const tips = [accountRule(2, true), accountRule(5, true), accountRule(undefined, true)];
  expect(tips).toEqual([accountRule(5, false), accountRule(5, false), accountRule(1, false)]);
  expect(passwordRule(2).pattern.test("anna_8")).toBe(true);
  expect(passwordRule(7)).toEqual(passwordRule(1));
});
