/*
 * Follows posts, comments, tips, likes and follows through the forum's operations, with one member
 * who writes and one who reads. Whatever members send in waits until Forum.decide is called, so
 * the first test looks at each thing before and after that call. The second puts its post up with
 * publish, which needs no decision. The last one reads recommended material for running and past
 * periods of a lottery and doesn't touch the members.
 */
import { beforeEach, expect, it } from "vitest";
import type {
  ForumComment,
  ForumCounts,
  ForumMember,
  ForumPost,
  ForumPostDetail,
  Page,
  TipRecord,
} from "@/net/catalogue";
import type { Call, Fields } from "./call";
import { findOperation } from "./operations";
import { Forum } from "./world/forum";
import { findLottery, type Lottery } from "./world/lotteries";
import type { Member } from "./world/members";
import { period, runningIndex } from "./world/periods";
import { World } from "./world/world";

let world: World;
let writer: Member;
let reader: Member;
beforeEach(() => {
  world = new World();
  // No balance is given, so the writer starts with the default, which the tip below shows to be
  // 100_000 cents.
  writer = world.members.add({ memberAccount: "writer", password: "" });
  // 15 yuan cover a tip of 10 and another of 5, so the second tip is refused for being a repeat
  // and not for want of money.
  reader = world.members.add({ memberAccount: "reader", password: "", cents: 1500 });
});

/**
 * The asker is passed both as member and as visitor, so an operation finds the same person under
 * either name.
 */
const ask = <T>(path: string, params: Fields = {}, member = reader) =>
  findOperation(`/corvil/api/v1/forum/${path}`)?.run({
    world,
    member,
    visitor: member,
    params,
  } as unknown as Call) as T;

/**
 * The lottery stands before the spread, so params can name another one.
 */
const rows = (path: string, params: Fields = {}, member = reader) =>
  ask<Page<ForumPost>>(path, { lotteryCode: "AMLHC", ...params }, member).list ?? [];

it("what members write waits for review; then they answer, follow and tip each other", () => {
  const post = { areaId: "12", lotteryCode: "AMLHC", title: "标题", content: "<p>正文</p>" };
  // Whether a post is empty is judged by its plain text: the markup in content is filled here and
  // the post is still refused.
  expect(() => ask("post/save", { ...post, textContent: " " }, writer)).toThrow("不能为空");
  ask("post/save", { ...post, textContent: "正文", isReplyShow: 1 }, writer);
  const own = rows("post/meList", {}, writer);
  expect(own).toMatchObject([{ title: "标题", status: 0 }]);
  const { postId } = own[0] as ForumPost;
  // While it waits, the post shows in its writer's own list, but for others it doesn't exist.
  expect(() => ask("post/info", { postId })).toThrow("帖子不存在");
  world.part(Forum).decide(true);
  expect(rows("post/list", { areaId: 12 })).toMatchObject([{ postId, title: "标题" }]);

  const read = () => ask<ForumPostDetail>("post/info", { postId });
  // isReplyShow keeps the post closed to a reader who hasn't commented.
  expect(read()).toMatchObject({ showContent: false, content: "正文", fans: false });
  expect(() => ask("post/tip", { postId, tipAmount: "10" })).toThrow("请评论后打赏");
  ask("comment/save", { postId, content: "好", isFocus: 1 });
  // The comment opens the post and allows tips at once, though it isn't counted before it is
  // approved. isFocus has made the reader a follower as well.
  expect(read()).toMatchObject({ showContent: true, fans: true, commentCount: 0 });
  // Nobody has liked the post: it is listed because the reader now follows its writer.
  expect(rows("post/likeList")).toMatchObject([{ postId }]);
  world.part(Forum).decide(true);
  const comments = ask<Page<ForumComment>>("comment/list", { postId }, writer).list ?? [];
  expect(comments).toMatchObject([{ content: "好", replyCount: 0 }]);

  ask("post/tip", { postId, tipAmount: "10" });
  // A tip of 10 yuan moves 1_000 cents: 1_500 become 500, and 100_000 become 101_000.
  expect([reader.cents, writer.cents]).toEqual([500, 101_000]);
  expect(() => ask("post/tip", { postId, tipAmount: "5" })).toThrow("已打赏过");
  // Type 1 lists the tips a member gave, type 2 those received, so the reader's second list is
  // empty.
  const tips = (queryType: number, member: Member) =>
    ask<Page<TipRecord>>("post/tipList", { queryType, page: 1, pageSize: 20 }, member).list;
  expect(tips(1, reader)).toMatchObject([{ tipUserAccount: "reader", postUserAccount: "writer" }]);
  expect(tips(2, reader)).toEqual([]);
  expect(tips(2, writer)).toHaveLength(1);
  expect(ask<ForumCounts>("post/countInfo", {}, writer)).toMatchObject({ postCount: 1 });
});

it("a like counts once, and an unfollowed author is gone from the list", () => {
  const { id } = world.part(Forum).publish(writer, { title: "标题" });
  const like = { type: 0, relatedId: id };
  ask("like/add", like);
  expect(() => ask("like/add", like)).toThrow("您已经点过赞了");
  // The refused second like has left the count at 1.
  expect(ask<ForumPostDetail>("post/info", { postId: id })).toMatchObject({
    like: true,
    likeCount: 1,
  });
  const isFollowing = () =>
    ask<Page<ForumMember>>("fans/likeList").list?.some(
      ({ memberId }) => memberId === writer.memberId,
    );
  ask("fans/like", { toMemberId: writer.memberId });
  expect(isFollowing()).toBe(true);
  ask("fans/unlike", { toMemberId: writer.memberId });
  expect(isFollowing()).toBe(false);
});

it("recommended material tells what was right once its period is drawn", () => {
  const lottery = findLottery("FFLHC") as Lottery;
  // One instant serves for all periods, so that a minute ending halfway doesn't shift the indexes.
  const now = world.now();
  const material = (index: number) =>
    ask<Page<{ isBingo: number }>>("recommend/list", {
      lotteryCode: "FFLHC",
      periodsNumber: period(lottery, index, now).periodsNumber,
    }).list ?? [];
  const running = runningIndex(lottery, now);
  expect(material(running).map(({ isBingo }) => isBingo)).not.toContain(1);
  // Takes 20 periods, from running - 2 back to running - 21, and leaves out the one just before
  // the running period.
  const drawn = Array.from({ length: 20 }, (_, ago) => material(running - 2 - ago)).flat();
  // Both outcomes have to occur among them, and no other value may.
  expect(new Set(drawn.map(({ isBingo }) => isBingo))).toEqual(new Set([0, 1]));
});
