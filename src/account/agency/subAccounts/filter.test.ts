/*
 * Runs pairs of login days through filterProblem and filterQuery, with a fixed moment as now.
 */
import { expect, it } from "vitest";
import { everyDirectAccount, filterProblem, filterQuery } from "./filter";

/**
 * Months count from 0, so this is 5 March 2024, 14:30 local time.
 */
const now = new Date(2024, 2, 5, 14, 30).getTime();

// A past last day ends at its final millisecond; the running day ends at now.
it.each([
  ["", "", ["", ""], false],
  ["2024-03-01", "", [new Date(2024, 2, 1).getTime(), ""], false],
  ["", "2024-03-04", ["", new Date(2024, 2, 5).getTime() - 1], false],
  ["2024-03-05", "2024-03-05", [new Date(2024, 2, 5).getTime(), now], false],
  ["2024-03-05", "2024-03-04", undefined, true],
])("logins from %j to %j", (firstLoginDay, lastLoginDay, sent, isRefused) => {
  const filter = { ...everyDirectAccount, firstLoginDay, lastLoginDay };
  expect(filterProblem(filter) !== undefined).toBe(isRefused);
  const { startLoginDate, endLoginDate } = filterQuery(filter, now);
  if (sent) expect([startLoginDate, endLoginDate]).toEqual(sent);
});
