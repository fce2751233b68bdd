/*
 * Runs each input pattern of `validationRules` against texts that it has to accept and texts that
 * it has to refuse. One row is one test, titled with the pattern itself, so a new rule needs only
 * a new row.
 */
import { expect, it } from "vitest";
import * as rules from "./validationRules";

const cases: [rule: RegExp, accepted: string[], refused: string[]][] = [
  [rules.regAccountLong, ["abcd", "a_b-", "a".repeat(32)], ["abc", "ab cd", "a".repeat(33), ""]],
  [rules.regAccountPwd, ["a-b_c1"], ["a-b_c", "a".repeat(17)]],
  [rules.regAccountNewPwd, ["abc123"], ["a-b_c1"]],
  [rules.regAccountIsFirstEng, ["a1"], ["1a", "_a"]],
  [rules.regTradePassword, ["012345"], ["12345", "1234567", "12345a"]],
  [rules.regBankNumber, ["6222020200112233445"], ["1234567890", "6222 0202 0011"]],
  [rules.regMoney, ["0.5", "007", "1.0", "10"], ["0", "0.00", ".5", "5.", "-1", "+1", "1.2.3"]],
  [rules.regMoneyDecimal, ["0.05", "10", "10.5"], ["0", "05", "1.234"]],
  [rules.regMoneyInteger, ["+5", "5"], ["0", "05", "5.0"]],
  // The same pattern again and again: a test never starts where the last one ended.
  [rules.receiveAddressRegExp, ["address 😀", "😀", "😀"], ["T9yD14Nj9j7xAB4dbGeiX9h8unkKHxuWwb"]],
];

it.each(cases)("%s", (rule, accepted, refused) => {
  // Filtering keeps just the misjudged texts, so a failure lists them: were "007" refused by
  // `regMoney`, this would compare ["007"] with [].
  expect(accepted.filter((text) => !rule.test(text))).toEqual([]);
  expect(refused.filter((text) => rule.test(text))).toEqual([]);
});
