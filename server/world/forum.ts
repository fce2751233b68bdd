/*
 * Keeps a forum in memory: posts, comments, replies, likes, follows and tips. The constructor
 * fills it from the seed topics; after that, what members write enters with status 0 and is shown
 * to others once decide() has set it to 1. Lookups compare ids as text, because requests may bring
 * them as strings, while members are compared as objects. The row methods turn stored records into
 * the shapes that the app receives. Tips are the one place where money moves, and they go through
 * the Ledger.
 */
import type {
  ForumComment,
  ForumMember,
  ForumPost,
  ForumPostDetail,
  ForumReply,
  TipRecord,
} from "@/net/catalogue";
import { type Fields, Refusal, text } from "../call";
import { forumAreas, topics } from "./forumTopics";
import { Ledger } from "./ledger";
import { findLottery } from "./lotteries";
import type { Member } from "./members";
import { centsOf, yuan } from "./money";
import { wallClock } from "./periods";
import { levelOf } from "./siteContent";
import { systemParameters } from "./systemParameters";
import type { World } from "./world";

/** 0 waits for review, 1 can be read by everybody, 2 was refused. */
type Review = 0 | 1 | 2;

/**
 * The part that posts, comments and replies share, so that sorting, liking and deciding can treat
 * them alike. `likedBy` holds the member objects themselves, so a member counts once however often
 * it is added.
 */
interface Written {
  id: number;
  author: Member;
  content: string;
  status: Review;
  at: number;
  likedBy: Set<Member>;
}

export interface Post extends Written {
  title: string;
  preview: string;
  areaId: number;
  lotteryCode: string;
  /** 1 for a headline of the staff. */
  type: 0 | 1;
  isTop: 0 | 1;
  isHot: 0 | 1;
  isEssence: 0 | 1;
  /** 1: only those who comment may read all of it. */
  isCommentShow: 0 | 1;
  views: number;
}

interface Comment extends Written {
  post: Post;
}

interface Reply extends Written {
  comment: Comment;
}

interface Tip {
  id: number;
  from: Member;
  post: Post;
  cents: number;
  at: number;
}

const HOUR = 3600_000;
/**
 * Counts characters, both for the preview in lists and for what a reader sees of a post that is
 * still closed to him.
 */
const shownBefore = 30;
/**
 * Entries of the same moment fall back to the id, where the higher one was written later.
 */
const newestFirst = (a: Written, b: Written) => b.at - a.at || b.id - a.id;
/**
 * Tags become spaces rather than nothing, so that neighbouring paragraphs do not run together:
 * `<p>a</p><p>b</p>` gives "a b".
 */
const plainText = (html: string) =>
  html
    .replace(/<[^>]*>/g, " ")
    .replace(/\s+/g, " ")
    .trim();

/** How the forum shows a member. */
const authorOf = (member: Member) => ({
  memberId: member.memberId,
  memberNickname: member.profile.nickName,
  memberHeadIcon: member.headIcon,
  ...levelOf(member),
});

/** Posts with all that members do to them. What somebody writes waits until the staff has read it. */
export class Forum {
  private readonly posts: Post[] = [];
  private readonly comments: Comment[] = [];
  private readonly replies: Reply[] = [];
  private readonly tips: Tip[] = [];
  /**
   * A pair of fan and author stands here at most once; follow() sees to that.
   */
  private readonly follows: { fan: Member; author: Member }[] = [];
  /**
   * One counter for posts, comments, replies and tips, raised before use, so the first id is 5001
   * and no two records share one.
   */
  private lastId = 5000;

  constructor(private readonly world: World) {
    this.begin();
  }

  /**
   * Runs inside the constructor, so the world must already have its members and its clock by then.
   */
  private begin(): void {
    const { members } = this.world;
    const now = this.world.now();
    // The four names taken out here are no fields of a post; what remains in `topic` can be handed
    // to publish() as it is.
    for (const { account, lines, hoursAgo, comments = [], ...topic } of topics) {
      const author = members.find(account);
      // A topic whose account is unknown is left out together with its comments.
      if (!author) continue;
      const content = lines
        .map((line) => (line.startsWith("/") ? `<p><img src="${line}"></p>` : `<p>${line}</p>`))
        .join("");
      const post = this.publish(author, { ...topic, content, at: now - hoursAgo * HOUR });
      // Derived from the id, so that each start shows the same number, between 40 and 939. Id 5001
      // gives 185037 % 900 = 537, hence 577 views.
      post.views = 40 + ((post.id * 37) % 900);
      // A first comment comes soon, and each further one later.
      const step = (hoursAgo * HOUR) / (comments.length + 2);
      // A post 2 hours old with two comments has steps of 30 minutes: comments come 30 and 60
      // minutes after it, replies 15 minutes after their comment. The two spare steps in the
      // divisor keep all of them before the present.
      comments.forEach(([writer, said, replies = []], place) => {
        const by = members.find(writer);
        if (!by) return;
        const at = post.at + step * (place + 1);
        const comment = { ...this.written(by, said, 1, at), post };
        this.comments.push(comment);
        replies.forEach(([replier, answer]) => {
          const from = members.find(replier);
          // Replies to one comment get the same time; the stable sort in repliesTo() then leaves
          // them in the order of the seed.
          if (from) this.replies.push({ ...this.written(from, answer, 1, at + step / 2), comment });
        });
      });
    }
    const readers = members.all();
    for (const one of [...this.posts, ...this.comments]) {
      for (const reader of readers) {
        // Spreads likes without chance, so they are the same at each start. Id 5001 leaves 6 when
        // divided by 9, so readers whose sum leaves 0 to 5 of 17 like it; an id divisible by 9
        // gets no likes.
        if (reader !== one.author && (reader.memberId * 7 + one.id * 13) % 17 < one.id % 9)
          one.likedBy.add(reader);
      }
    }
    for (const [place, { author }] of this.posts.entries()) {
      for (const fan of readers) {
        // The post at place 1 brings its author the fans with ids 3, 7, 11 and so on. Authors with
        // several posts come up again, which follow() absorbs, as it does a fan who is the author.
        if ((fan.memberId + place) % 4 === 0) this.follow(fan, author.memberId, true);
      }
    }
  }

  /**
   * Uses up an id with each call. An `at` of undefined means now, which publish() relies on when
   * its caller gives no time.
   */
  private written(author: Member, content: string, status: Review = 0, at = this.world.now()) {
    this.lastId += 1;
    return { id: this.lastId, author, content, status, at, likedBy: new Set<Member>() };
  }

  /** Puts up a post that needs no review. */
  publish(author: Member, fields: Partial<Post>): Post {
    // `content` and `at` go to written(); the rest is spread last and so replaces the defaults. A
    // field passed as undefined would replace its default too, so leave it out instead.
    const { content = "", at, ...rest } = fields;
    const post: Post = {
      ...this.written(author, content, 1, at),
      title: "",
      preview: plainText(content).slice(0, shownBefore),
      areaId: forumAreas[0]?.areaId ?? 0,
      lotteryCode: "HKLHC",
      type: 0,
      isTop: 0,
      isHot: 0,
      isEssence: 0,
      isCommentShow: 0,
      views: 0,
      ...rest,
    };
    // The stored object is the one returned, so callers can still change it, as begin() does with
    // the views and save() with the status.
    this.posts.push(post);
    return post;
  }

  /**
   * Checks the area, then that title and text are not blank, then the length, and stores nothing
   * if one of them fails. The preview comes from `textContent`, not from the HTML in `content`.
   */
  save(author: Member, params: Fields): void {
    const [title, content, textContent] = [params.title, params.content, params.textContent].map(
      text,
    );
    if (!forumAreas.some(({ areaId }) => text(areaId) === text(params.areaId))) {
      throw new Refusal(60101, "请选择帖子板块");
    }
    if (!title?.trim() || !textContent?.trim()) throw new Refusal(60102, "标题和内容不能为空");
    if (title.length > 50) throw new Refusal(60103, "标题不能超过50个字");
    const post = this.publish(author, {
      title: title.trim(),
      content,
      preview: textContent.trim().slice(0, shownBefore),
      areaId: Number(params.areaId),
      lotteryCode: text(params.lotteryCode),
      isCommentShow: Number(params.isReplyShow) === 1 ? 1 : 0,
    });
    // publish() has set 1, so the post is put back among those waiting. Nothing awaits in between,
    // so no other request can see it as approved.
    post.status = 0;
  }

  /** Approves or refuses all that waits. */
  decide(isApproved: boolean): void {
    for (const one of [...this.posts, ...this.comments, ...this.replies]) {
      // What was decided earlier keeps its status, so a later call with the opposite answer does
      // not reverse it.
      if (one.status === 0) one.status = isApproved ? 1 : 2;
    }
  }

  /** The posts that everybody may read, those that are kept at the top first. */
  listed(): Post[] {
    // filter() makes a new array, so sorting it leaves `posts` in the order of writing.
    return this.posts
      .filter(({ status }) => status === 1)
      .sort((a, b) => b.isTop - a.isTop || newestFirst(a, b));
  }

  /**
   * Includes posts that wait or were refused, so authors can see what became of them.
   */
  ownPosts(author: Member): Post[] {
    return this.posts.filter((post) => post.author === author).sort(newestFirst);
  }

  /**
   * A visitor without a login is undefined and matches no entry, so the answer is false.
   */
  isFollowed(author: Member, fan: Member | undefined): boolean {
    return this.follows.some((one) => one.fan === fan && one.author === author);
  }

  row(post: Post): ForumPost {
    const { id, title, type, status, lotteryCode, isTop, isHot, isEssence, isCommentShow } = post;
    const { memberNickname, memberHeadIcon } = authorOf(post.author);
    return {
      ...{ postId: id, title, type, status, lotteryCode, isTop, isHot, isEssence, isCommentShow },
      ...{ memberNickname, memberHeadIcon },
      previewContent: post.preview,
      viewCount: post.views,
      likeCount: post.likedBy.size,
      commentCount: this.commentsOf(post).length,
      postCreationTime: wallClock(post.at),
    };
  }

  /**
   * Authors can open their own posts in any status. Others get the same refusal for a post that
   * waits as for one that does not exist.
   */
  find(id: unknown, reader: Member | undefined): Post {
    const post = this.posts.find((one) => text(one.id) === text(id));
    if (!post || (post.status !== 1 && post.author !== reader))
      throw new Refusal(60404, "帖子不存在");
    return post;
  }

  /**
   * A comment opens the post as soon as it is written, whatever its status. Replies do not count.
   */
  private mayReadAll(post: Post, reader: Member | undefined): boolean {
    return (
      post.isCommentShow === 0 ||
      post.author === reader ||
      this.comments.some((comment) => comment.post === post && comment.author === reader)
    );
  }

  read(id: unknown, reader: Member | undefined): ForumPostDetail {
    const post = this.find(id, reader);
    // Counted before row() is called, so the number returned includes this reading.
    post.views += 1;
    const lottery = findLottery(post.lotteryCode);
    const showContent = this.mayReadAll(post, reader);
    return {
      ...this.row(post),
      ...authorOf(post.author),
      content: showContent ? post.content : plainText(post.content).slice(0, shownBefore),
      showContent,
      lotteryName: lottery?.lotteryName,
      lotteryTypeCode: lottery?.lotteryTypeCode,
      like: reader !== undefined && post.likedBy.has(reader),
      fans: this.isFollowed(post.author, reader),
      isTip: this.tips.some((tip) => tip.post === post && tip.from === reader) ? 1 : 0,
    };
  }

  commentsOf(post: Post): Comment[] {
    return this.comments
      .filter((comment) => comment.post === post && comment.status === 1)
      .sort(newestFirst);
  }

  /**
   * Oldest first, unlike comments, so that a conversation reads downwards. An unknown id gives an
   * empty list.
   */
  repliesTo(commentId: unknown): Reply[] {
    return this.replies
      .filter(({ comment, status }) => status === 1 && text(comment.id) === text(commentId))
      .sort((a, b) => a.at - b.at);
  }

  commentRow(comment: Comment, reader: Member | undefined): ForumComment {
    return {
      commentId: comment.id,
      ...authorOf(comment.author),
      content: comment.content,
      creationTime: wallClock(comment.at),
      like: reader !== undefined && comment.likedBy.has(reader),
      likeCount: comment.likedBy.size,
      replyCount: this.repliesTo(comment.id).length,
    };
  }

  replyRow(reply: Reply, reader: Member | undefined): ForumReply {
    const author = authorOf(reply.author);
    return {
      replayId: reply.id,
      formMemberNickname: author.memberNickname,
      formMemberHeadIcon: author.memberHeadIcon,
      formMemberLevelId: author.memberLevelId,
      formMemberLevelName: author.memberLevelName,
      content: reply.content,
      creationTime: wallClock(reply.at),
      like: reader !== undefined && reply.likedBy.has(reader),
      likeCount: reply.likedBy.size,
    };
  }

  /**
   * find() gets the author as reader, so members may comment on their own post while it waits.
   * With `follows` false an existing follow stays as it is.
   */
  comment(author: Member, postId: unknown, content: string, follows: boolean): void {
    const post = this.find(postId, author);
    this.comments.push({ ...this.written(author, content), post });
    if (follows && post.author !== author) this.follow(author, post.author.memberId, true);
  }

  reply(author: Member, commentId: unknown, content: string): void {
    // A comment that waits or was refused cannot be answered; it counts as missing.
    const comment = this.comments.find(
      ({ id, status }) => status === 1 && text(id) === text(commentId),
    );
    if (!comment) throw new Refusal(60405, "评论不存在");
    this.replies.push({ ...this.written(author, content), comment });
  }

  like(reader: Member, kind: unknown, id: unknown, likes: boolean): void {
    // The order is part of the request format: 0 for posts, 1 for comments, 2 for replies. Any
    // other kind finds no list and ends in the refusal below.
    const all: Written[] | undefined = [this.posts, this.comments, this.replies][Number(kind)];
    const one = all?.find((written) => text(written.id) === text(id) && written.status === 1);
    if (!one) throw new Refusal(60406, "内容不存在");
    // Refuses when the like already stands as asked, so a second like or a second withdrawal is an
    // error and not a silent success.
    if (one.likedBy.has(reader) === likes)
      throw new Refusal(60407, likes ? "您已经点过赞了" : "您还没有点赞");
    if (likes) one.likedBy.add(reader);
    else one.likedBy.delete(reader);
  }

  /**
   * Can be repeated without harm, unlike like(): an unknown author, oneself, or a follow that
   * already stands as asked changes nothing and raises no error.
   */
  follow(fan: Member, authorId: unknown, follows: boolean): void {
    const author = this.world.members
      .all()
      .find(({ memberId }) => text(memberId) === text(authorId));
    if (!author || author === fan) return;
    const place = this.follows.findIndex((one) => one.fan === fan && one.author === author);
    if (follows && place < 0) this.follows.push({ fan, author });
    if (!follows && place >= 0) this.follows.splice(place, 1);
  }

  private memberRow = ({ memberId, headIcon, profile }: Member): ForumMember => ({
    memberId,
    headIcon,
    nickName: profile.nickName,
  });

  followedBy(fan: Member): ForumMember[] {
    return this.follows
      .filter((one) => one.fan === fan)
      .map(({ author }) => this.memberRow(author));
  }

  fansOf(author: Member): ForumMember[] {
    return this.follows
      .filter((one) => one.author === author)
      .map(({ fan }) => this.memberRow(fan));
  }

  /**
   * All refusals come before the first booking, so a refused tip leaves both balances and the list
   * of tips untouched.
   */
  tip(from: Member, postId: unknown, amount: unknown): void {
    const post = this.find(postId, from);
    const { forum_post_is_tip, forum_post_tip_money } = systemParameters(this.world);
    // The setting is a list with commas: "5, 10" allows "5" and "10". Amounts are compared as
    // text, so "10.00" would not match.
    const amounts = text(forum_post_tip_money)
      .split(",")
      .map((one) => one.trim());
    if (text(forum_post_is_tip) !== "1" || !amounts.includes(text(amount))) {
      throw new Refusal(60201, "打赏金额不正确");
    }
    if (post.author === from) throw new Refusal(60202, "您不能打赏自己的帖子");
    if (!this.mayReadAll(post, from)) throw new Refusal(60203, "请评论后打赏该帖子");
    // One tip for each member and post; read() reports the same condition as `isTip`.
    if (this.tips.some((tip) => tip.post === post && tip.from === from)) {
      throw new Refusal(60204, "您已打赏过该帖子");
    }
    const cents = centsOf(amount);
    if (cents > from.cents) throw new Refusal(40201, "余额不足");
    const ledger = this.world.part(Ledger);
    // The two bookings are equal and opposite, so the sum of both wallets stays the same. They
    // must stay together.
    ledger.move(from, "tipGiven", -cents, { remarks: post.title });
    ledger.move(post.author, "tipReceived", cents, { remarks: post.title });
    this.lastId += 1;
    this.tips.push({ id: this.lastId, from, post, cents, at: this.world.now() });
  }

  /** `kind` 1: tips that the member gave, 2: received; both without it. */
  tipsOf(member: Member, kind: unknown): TipRecord[] {
    // Tips are appended as they happen, so reversing the result puts the newest first.
    return this.tips
      .filter(
        ({ from, post }) =>
          (text(kind) !== "2" && from === member) || (text(kind) !== "1" && post.author === member),
      )
      .map(({ id, from, post, cents, at }) => ({
        id,
        tipUserAccount: from.memberAccount,
        tipUserIcon: from.headIcon,
        tipAmount: yuan(cents),
        creationTime: wallClock(at),
        postId: post.id,
        postTitle: post.title,
        postUserAccount: post.author.memberAccount,
        postUserIcon: post.author.headIcon,
      }))
      .reverse();
  }
}
