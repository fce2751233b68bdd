/*
 * Checks that two commission pages become one list ordered by creation time, with counts and money
 * added exactly whether the figures come as strings or as numbers.
 */
import { expect, it } from "vitest";
import { joinCommission } from "./commission";

const record = (lowerMemberAccount: string, creationTime: string) => ({
  lowerMemberAccount,
  creationTime,
});

it("puts lotteries and games together, newest first, with exact sums", () => {
  const lottery = {
    list: [record("a", "2024-03-05 12:00:00"), record("b", "2024-03-04 12:00:00")],
    totalCount: 22,
    sum: { betAmount: "0.10", returnPointAmount: 0.1 },
  };
  const games = { list: [record("c", "2024-03-05 09:00:00")], totalCount: 1 };
  const joined = joinCommission(lottery, {
    ...games,
    sum: { betAmount: 0.2, returnPointAmount: "0.20" },
  });
  // "c" of 09:00 falls between "a" of 12:00 that day and "b" of the day before, so merely joining
  // the lists would fail.
  expect(joined.list.map((one) => one.lowerMemberAccount)).toEqual(["a", "c", "b"]);
  expect(joined).toMatchObject({
    totalCount: 23,
    sum: { betAmount: 0.3, returnPointAmount: 0.3 },
  });
  expect(joinCommission(lottery, games).sum).toEqual({ betAmount: 0.1, returnPointAmount: 0.1 });
});
