import { isOn } from "@/common/logic/isOn";
import {
  amount,
  code,
  list,
  loose,
  number,
  record,
  Shape,
  table,
  text,
  type Value,
} from "@/common/logic/shape";
import type { Num, PageQuery } from "./common";
import { get, post } from "./operation";

const id = code.needed;
/** Staff and members who have gone may write without one. */
const writer = id.optional;
const flag = new Shape((value) => (value == null ? undefined : isOn(value)), undefined);

const area = record({ areaId: id, areaName: text.or("") });
export type ForumArea = Value<typeof area>;

export interface ForumQuery extends PageQuery {
  /** 1 headlines, 0 ordinary posts. */
  type?: Num;
  areaId?: Num;
  memberId?: Num;
  lotteryCode?: string;
  /** Only this post. */
  postId?: Num;
}

const author = {
  memberHeadIcon: text,
  memberNickname: text,
  memberLevelId: code,
  memberLevelName: text,
};

const postFields = {
  postId: id,
  title: text.or(""),
  isTop: amount,
  isHot: amount,
  isEssence: amount,
  /** An own post: 0 waits for review, 2 rejected. */
  status: amount,
  memberHeadIcon: text,
  memberNickname: text,
  previewContent: text,
  viewCount: code,
  likeCount: code,
  commentCount: code,
  /** 1: to be read only after commenting. */
  isCommentShow: amount,
  postCreationTime: text,
  type: amount,
  lotteryCode: text,
};

const forumPost = record(postFields);
export type ForumPost = Value<typeof forumPost>;

const postDetail = record({
  ...postFields,
  ...author,
  memberId: writer,
  content: text,
  /** Whether the reader may see all of it. */
  showContent: flag,
  lotteryName: text,
  lotteryTypeCode: text,
  like: flag,
  fans: flag,
  isTip: amount,
});
export type ForumPostDetail = Value<typeof postDetail>;

export interface ForumPostParams {
  title: string;
  content: string;
  textContent: string;
  areaId: Num;
  lotteryCode: string;
  isReplyShow?: Num;
}

export interface ForumCommentQuery extends PageQuery {
  postId: Num;
  /** 0 newest, 1 hot. */
  orderType?: Num;
}

const said = { content: text.or(""), creationTime: text, like: flag, likeCount: code };

const comment = record({ commentId: id, memberId: writer, ...author, ...said, replyCount: code });
export type ForumComment = Value<typeof comment>;

const reply = record({
  replayId: id,
  formMemberNickname: text,
  formMemberHeadIcon: text,
  formMemberLevelId: code,
  formMemberLevelName: text,
  ...said,
});
export type ForumReply = Value<typeof reply>;

/** `type`: 0 post, 1 comment, 2 reply. */
export interface ForumLikeParams {
  relatedId: Num;
  type: Num;
}

const member = record({ memberId: id, headIcon: text, nickName: text });
export type ForumMember = Value<typeof member>;

/** What a member has in the forum, under the names by which operators choose what is shown. */
const counts = table(code).or({});
export type ForumCounts = Value<typeof counts>;

export interface TipQuery {
  page?: number;
  pageSize?: number;
  /** 1 tips given, 2 tips received. */
  queryType?: Num;
}

const tip = record({
  id: id.optional,
  tipUserAccount: text,
  tipUserIcon: text,
  tipAmount: code,
  creationTime: text,
  postId: code,
  postTitle: text,
  postUserAccount: text,
  postUserIcon: text,
});
export type TipRecord = Value<typeof tip>;

const tipPage = record({ list: list(tip), totalCount: amount, total: amount, count: amount });
export type TipPage = Value<typeof tipPage>;

const recommendation = record({
  recommendId: id,
  label: text.or(""),
  content: text.or(""),
  isBingo: loose,
});

export interface PictureQuery {
  lotteryCode: string;
  color?: string;
  pictureName?: string;
}

const picture = record({
  id,
  lottery_type: text,
  color: text.or(""),
  code: text.or(""),
  picture_name: text.or(""),
  picture_url: text.or(""),
  prePictureUrl: text,
  width: number,
  height: number,
  year: amount,
});
export type Picture = Value<typeof picture>;

export interface PicturePeriodQuery {
  lotteryCode: string;
  color: string;
  code: string;
}

const pictureYear = record({ year: amount.needed, period: list(amount).or([]) });
export type PictureYear = Value<typeof pictureYear>;

export const ApiForumAreaAll = post("forum/area/all").list(area);
export const ApiForumCommentList = post<ForumCommentQuery>("forum/comment/list").page(comment);
export const ApiForumCommentsave = post<{ postId: Num; content: string; isFocus?: Num }>(
  "forum/comment/save",
);
export const ApiForumFansLike = post<{ toMemberId: Num }>("forum/fans/like");
export const ApiForumFansLikeList = post<PageQuery>("forum/fans/likeList").page(member);
export const ApiForumFansList = post<PageQuery>("forum/fans/list").page(member);
export const ApiForumFansUnlike = post<{ toMemberId: Num }>("forum/fans/unlike");
export const ApiForumFooterInfo = post<{ lotteryCode: string }>("forum/footer/info").gives(
  record({ content: text }),
);
export const ApiForumLikeAdd = post<ForumLikeParams>("forum/like/add");
export const ApiForumLikeRemove = post<ForumLikeParams>("forum/like/remove");
export const ApiForumMyCountInfo = post("forum/post/countInfo").gives(counts);
export const ApiForumInfoById = post<{ postId: Num }>("forum/post/info", "queryEcho").gives(
  postDetail,
);
export const ApiForumLikeList = post<ForumQuery>("forum/post/likeList").page(forumPost);
export const ApiForumList = post<ForumQuery>("forum/post/list").page(forumPost);
export const ApirefreshForumList = post<ForumQuery>("forum/post/list", "quiet").page(forumPost);
export const ApiForumPostTipList = post<ForumQuery>("forum/post/list").page(forumPost);
export const ApiForumMeList = post<ForumQuery>("forum/post/meList").page(forumPost);
export const ApiForumPostSave = post<ForumPostParams>("forum/post/save");
export const ApiForumPostTip = post<{ postId: Num; tipAmount: string }>("forum/post/tip");
export const ApiForumPostTipUserList = post<TipQuery>("forum/post/tipList").gives(tipPage);
export const ApiRecommendList = post<PageQuery & { lotteryCode: string; periodsNumber?: string }>(
  "forum/recommend/list",
).page(recommendation);
export const ApiForumReplyList = post<PageQuery & { commentId: Num }>("forum/replay/list").page(
  reply,
);
export const ApiForumReplysave = post<{ commentId: Num; content: string; toMemberId?: Num }>(
  "forum/replay/save",
);
export const ApiqueryDetail = get<PicturePeriodQuery & { year: Num; period: Num }>(
  "pic/detail",
).gives(record({ picture_url: text }));
export const ApiqueryPic = get<PictureQuery>("pic/list").gives(record({ pictures: list(picture) }));
export const ApiqueryPeriodc = get<PicturePeriodQuery>("pic/period").gives(
  record({ data: list(pictureYear) }),
);
