/*
 * Maps forum and picture requests onto the Forum and PictureWarehouse parts of the world, mostly
 * by picking parameters and paging what comes back. The post lists differ only in the posts they
 * start from and share one filter and one row format. Adding and removing a like, or following and
 * unfollowing, are the same call with a last argument of true or false. Recommendations go another
 * way: they are worked out from a lottery, a period index and the present time.
 */
import { type Call, type Fields, type Operations, page, Refusal, text } from "../call";
import { Forum, type Post } from "../world/forum";
import { footers, recommended } from "../world/forumMaterial";
import { forumAreas } from "../world/forumTopics";
import { indexOfNumber } from "../world/periods";
import { PictureWarehouse } from "../world/pictureWarehouse";
import { askedLottery } from "./lottery";

/**
 * Fetched anew from the call's world on every use, so no forum is held at module level and each
 * world keeps its own.
 */
const forum = ({ world }: Pick<Call, "world">) => world.part(Forum);

/**
 * A filter that is missing or null lets every post through. Otherwise both sides are compared as
 * texts, so a number in a post matches the same number sent as a string.
 */
const isAsked = (asked: unknown, value: unknown) =>
  asked === undefined || asked === null || text(asked) === text(value);

/** The rows of those posts that a request names. */
const listed = (call: Call, posts: Post[]) => {
  // The filters add up: a post must pass all five. With type and areaId given, for instance, it
  // has to match both, while the other three let it through.
  const { type, areaId, memberId, lotteryCode, postId } = call.params;
  const found = posts.filter(
    (post) =>
      isAsked(type, post.type) &&
      isAsked(areaId, post.areaId) &&
      isAsked(memberId, post.author.memberId) &&
      isAsked(lotteryCode, post.lotteryCode) &&
      isAsked(postId, post.id),
  );
  // Filtering comes before paging, so the page is cut from the matching posts and not from the
  // whole list.
  return page(
    found.map((post) => forum(call).row(post)),
    call.params,
  );
};

/**
 * Starts from the same posts as the general list and keeps those whose author the member follows.
 * The counts below use it too, so the number shown agrees with the unfiltered list.
 */
const followedPosts = (call: Call) =>
  forum(call)
    .listed()
    .filter(({ author }) => forum(call).isFollowed(author, call.member));

function written(params: Fields): string {
  // Trimmed before both tests and before it is returned: blanks alone count as empty, outer blanks
  // don't use up the 500, and they are not stored.
  const content = text(params.content).trim();
  if (!content) throw new Refusal(60110, "请输入内容");
  if (content.length > 500) throw new Refusal(60111, "内容不能超过500个字");
  return content;
}

export const forumOperations: Operations = {
  "forum/area/all": () => forumAreas,
  "forum/post/list": (call) => listed(call, forum(call).listed()),
  "forum/post/likeList": (call) => listed(call, followedPosts(call)),
  "forum/post/meList": (call) => listed(call, forum(call).ownPosts(call.member)),
  "forum/post/info": (call) => forum(call).read(call.params.postId, call.visitor),
  "forum/post/save": (call) => forum(call).save(call.member, call.params),

  "forum/comment/list": (call) => {
    // The post is looked up first, with the visitor, and its comments are read from what that
    // lookup gives.
    const comments = forum(call).commentsOf(forum(call).find(call.params.postId, call.visitor));
    // Order type 1 puts the comments with the most likes first. Any other value keeps the order in
    // which commentsOf gives them. Sorting has to happen before paging, or only the rows within
    // one page would be in order.
    if (text(call.params.orderType) === "1") {
      comments.sort((a, b) => b.likedBy.size - a.likedBy.size);
    }
    return page(
      comments.map((comment) => forum(call).commentRow(comment, call.visitor)),
      call.params,
    );
  },
  "forum/comment/save": (call) =>
    forum(call).comment(
      call.member,
      call.params.postId,
      written(call.params),
      text(call.params.isFocus) === "1",
    ),
  "forum/replay/list": (call) =>
    page(
      forum(call)
        .repliesTo(call.params.commentId)
        .map((reply) => forum(call).replyRow(reply, call.visitor)),
      call.params,
    ),
  "forum/replay/save": (call) =>
    forum(call).reply(call.member, call.params.commentId, written(call.params)),

  "forum/like/add": (call) =>
    forum(call).like(call.member, call.params.type, call.params.relatedId, true),
  "forum/like/remove": (call) =>
    forum(call).like(call.member, call.params.type, call.params.relatedId, false),
  "forum/fans/like": (call) => forum(call).follow(call.member, call.params.toMemberId, true),
  "forum/fans/unlike": (call) => forum(call).follow(call.member, call.params.toMemberId, false),
  "forum/fans/likeList": (call) => page(forum(call).followedBy(call.member), call.params),
  "forum/fans/list": (call) => page(forum(call).fansOf(call.member), call.params),

  "forum/post/tip": (call) =>
    forum(call).tip(call.member, call.params.postId, call.params.tipAmount),
  "forum/post/tipList": (call) =>
    page(forum(call).tipsOf(call.member, call.params.queryType), {
      ...call.params,
      limit: call.params.pageSize,
    }),
  "forum/post/countInfo": (call) => {
    // Kept because it is used twice: its length is the number of posts, and the sizes of its
    // likedBy sets are added up. Posts with 3, 0 and 2 likes give a postCount of 3 and a likeCount
    // of 5; without posts both are 0.
    const own = forum(call).ownPosts(call.member);
    return {
      postCount: own.length,
      likeFansPostCount: followedPosts(call).length,
      likeCount: own.reduce((sum, { likedBy }) => sum + likedBy.size, 0),
      likeFansCount: forum(call).followedBy(call.member).length,
      fansCount: forum(call).fansOf(call.member).length,
    };
  },

  "forum/recommend/list": ({ world, params }) => {
    // An unknown lottery is refused here, before its period number is read.
    const lottery = askedLottery(params);
    const index = indexOfNumber(lottery, text(params.periodsNumber));
    // A number that yields no index gives an empty page, not a refusal. The test is against
    // undefined, so an index of 0 would still count as found.
    return page(index === undefined ? [] : recommended(lottery, index, world.now()), params);
  },
  "forum/footer/info": ({ params }) => ({ content: footers[text(params.lotteryCode)] }),

  "pic/list": ({ world, params, origin }) => ({
    pictures: world.part(PictureWarehouse).list(params, origin),
  }),
  "pic/period": ({ world, params }) => ({ data: world.part(PictureWarehouse).years(params) }),
  "pic/detail": ({ world, params, origin }) => ({
    picture_url: world.part(PictureWarehouse).address(params, origin),
  }),
};
