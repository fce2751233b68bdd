/*
 * Checks each official lottery type both ways: a picker whose code finds no rule text fails, and
 * so does a rule text that serves no picker.
 */
import { expect, it } from "vitest";
import { playTypes } from "../../official/tables";
import { creditPlayTables } from "../tables";
import { creditHelp, ruleOf } from "./creditHelp";

it.each(playTypes)("every credit play of %s has a rule text, and every text a play", (type) => {
  const help = creditHelp(type);
  const pickers = (creditPlayTables(type) ?? []).flatMap(({ picker }) => picker.pickerTitle);
  expect(pickers.filter(({ code }) => !ruleOf(help, code)).map(({ code }) => code)).toEqual([]);

  // Holds the text objects themselves, so keys that share one object count as used together.
  const used = new Set(pickers.map(({ code }) => ruleOf(help, code)));
  expect(Object.keys(help).filter((code) => !used.has(help[code]))).toEqual([]);
});
