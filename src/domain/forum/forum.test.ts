/*
 * Tests the forum's pure helpers without a store or network: the choice of lotteries, the like
 * count and the number of tips.
 */
import { expect, it } from "vitest";
import type { LotteryItem } from "@/store/lottery/types";
import { getForumLotteryList } from "./forumLotteries";
import { tipCount } from "./tipCount";
import { withLike } from "./withLike";

const lotteries = [{ lotteryCode: "FFLHC", lotteryName: "一分六合彩" }] as LotteryItem[];
const names = (setting: string | undefined) =>
  getForumLotteryList(setting, lotteries).map(({ lotteryName }) => lotteryName);

// Absent, unreadable and wrongly shaped settings end like a list whose only lottery is disabled:
// nothing enabled remains.
it.each([undefined, "", "[]", "{", '{"lotteryCode":"X"}', '[{"lotteryCode":"X","isEnable":"0"}]'])(
  "%s gives the usual lotteries",
  (setting) => {
    expect(names(setting)).toEqual(["香港六合彩", "澳门六合彩"]);
  },
);

it("the operator's lotteries bear the site's names", () => {
  const setting = [
    { lotteryCode: "FFLHC", lotteryName: "旧名" },
    { lotteryCode: "NEW", lotteryName: "新彩", isEnable: "1" },
    { lotteryCode: "OFF", isEnable: 0 },
  ];
  // "NEW" keeps the operator's name because the site's list lacks it; "OFF" is dropped as
  // disabled.
  expect(names(JSON.stringify(setting))).toEqual(["一分六合彩", "新彩"]);
});

it("a like that is shown twice counts once", () => {
  const post = { like: false, likeCount: "7" };
  // The second call finds the like already set and returns the record as it is, so 7 becomes 8,
  // not 9.
  const liked = withLike(withLike(post, true), true);
  expect(liked).toEqual({ like: true, likeCount: 8 });
  expect(withLike(liked, false)).toEqual({ like: false, likeCount: 7 });
  expect(withLike({ likeCount: "1,999" }, true).likeCount).toBe(2000);
  expect(withLike({ likeCount: "1.2万" }, true)).toEqual({ like: true, likeCount: "1.2万" });
});

// A total of 0 still wins over a count of 5, whereas an empty text falls through to the list's
// length.
it.each([
  [{ totalCount: "12", total: 3 }, 12],
  [{ total: 0, count: 5 }, 0],
  [{ count: "7" }, 7],
  [{ totalCount: "", list: [{}, {}, {}] }, 3],
  [undefined, 0],
])("%o counts %s tips", (page, count) => {
  expect(tipCount(page)).toBe(count);
});
