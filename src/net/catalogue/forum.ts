import type { Num, PageQuery } from "./common";
import { get, post } from "./operation";

export interface ForumArea {
  areaId: Num;
  areaName: string;
}

export interface ForumQuery extends PageQuery {
  /** 1 headlines, 0 ordinary posts. */
  type?: Num;
  areaId?: Num;
  memberId?: Num;
  lotteryCode?: string;
  /** Only this post. */
  postId?: Num;
}

export interface ForumPost {
  postId: Num;
  title: string;
  isTop?: Num;
  isHot?: Num;
  isEssence?: Num;
  /** An own post: 0 waits for review, 2 rejected. */
  status?: Num;
  memberHeadIcon?: string;
  memberNickname?: string;
  previewContent?: string;
  viewCount?: Num;
  likeCount?: Num;
  commentCount?: Num;
  /** 1: to be read only after commenting. */
  isCommentShow?: Num;
  postCreationTime?: string;
  type?: Num;
  lotteryCode?: string;
}

export interface ForumPostDetail extends ForumPost {
  memberId: Num;
  content?: string;
  /** Whether the reader may see all of it. */
  showContent?: boolean;
  lotteryName?: string;
  lotteryTypeCode?: string;
  like?: boolean;
  fans?: boolean;
  isTip?: Num;
  memberLevelId?: Num;
  memberLevelName?: string;
}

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

export interface ForumComment {
  commentId: Num;
  memberId: Num;
  memberNickname?: string;
  memberHeadIcon?: string;
  memberLevelId?: Num;
  memberLevelName?: string;
  content: string;
  creationTime: string;
  like?: boolean;
  likeCount?: number;
  replyCount?: number;
}

export interface ForumReply {
  replayId: Num;
  formMemberNickname?: string;
  formMemberHeadIcon?: string;
  formMemberLevelId?: Num;
  formMemberLevelName?: string;
  content: string;
  creationTime: string;
  like?: boolean;
  likeCount?: number;
}

/** `type`: 0 post, 1 comment, 2 reply. */
export interface ForumLikeParams {
  relatedId: Num;
  type: Num;
}

export interface ForumMember {
  memberId: Num;
  headIcon?: string;
  nickName?: string;
}

export interface ForumCounts {
  postCount?: Num;
  likeFansPostCount?: Num;
  likeCount?: Num;
  likeFansCount?: Num;
  fansCount?: Num;
  [counter: string]: Num | undefined;
}

export interface TipQuery {
  page?: number;
  pageSize?: number;
  /** 1 tips given, 2 tips received. */
  queryType?: Num;
}

export interface TipRecord {
  id: Num;
  tipUserAccount?: string;
  tipUserIcon?: string;
  tipAmount: Num;
  creationTime: string;
  postId?: Num;
  postTitle?: string;
  postUserAccount?: string;
  postUserIcon?: string;
}

export interface TipPage {
  list?: TipRecord[];
  totalCount?: Num;
  total?: Num;
  count?: Num;
}

export interface Recommendation {
  recommendId: Num;
  label: string;
  content: string;
  isBingo?: Num;
}

export interface PictureQuery {
  lotteryCode: string;
  color?: string;
  pictureName?: string;
}

export interface Picture {
  id: Num;
  lottery_type?: Num;
  color: string;
  code: string;
  picture_name: string;
  picture_url: string;
  prePictureUrl?: string;
  width?: number;
  height?: number;
  year?: Num;
}

export interface PicturePeriodQuery {
  lotteryCode: string;
  color: string;
  code: string;
}

export interface PictureYear {
  year: Num;
  period: Num[];
}

export const ApiForumAreaAll = post.list<ForumArea>("forum/area/all");
export const ApiForumCommentList = post.page<ForumComment, ForumCommentQuery>("forum/comment/list");
export const ApiForumCommentsave = post<unknown, { postId: Num; content: string; isFocus?: Num }>(
  "forum/comment/save",
);
export const ApiForumFansLike = post<unknown, { toMemberId: Num }>("forum/fans/like");
export const ApiForumFansLikeList = post.page<ForumMember, PageQuery>("forum/fans/likeList");
export const ApiForumFansList = post.page<ForumMember, PageQuery>("forum/fans/list");
export const ApiForumFansUnlike = post<unknown, { toMemberId: Num }>("forum/fans/unlike");
export const ApiForumFooterInfo = post<{ content?: string }, { lotteryCode: string }>(
  "forum/footer/info",
);
export const ApiForumLikeAdd = post<unknown, ForumLikeParams>("forum/like/add");
export const ApiForumLikeRemove = post<unknown, ForumLikeParams>("forum/like/remove");
export const ApiForumMyCountInfo = post<ForumCounts>("forum/post/countInfo");
export const ApiForumInfoById = post<ForumPostDetail, { postId: Num }>(
  "forum/post/info",
  "queryEcho",
);
export const ApiForumLikeList = post.page<ForumPost, ForumQuery>("forum/post/likeList");
export const ApiForumList = post.page<ForumPost, ForumQuery>("forum/post/list");
export const ApiForumPostTipList = post.page<ForumPost, ForumQuery>("forum/post/list");
export const ApiForumMeList = post.page<ForumPost, ForumQuery>("forum/post/meList");
export const ApiForumPostSave = post<unknown, ForumPostParams>("forum/post/save");
export const ApiForumPostTip = post<unknown, { postId: Num; tipAmount: string }>("forum/post/tip");
export const ApiForumPostTipUserList = post<TipPage, TipQuery>("forum/post/tipList");
export const ApiRecommendList = post.page<
  Recommendation,
  PageQuery & { lotteryCode: string; periodsNumber?: string }
>("forum/recommend/list");
export const ApiForumReplyList = post.page<ForumReply, PageQuery & { commentId: Num }>(
  "forum/replay/list",
);
export const ApiForumReplysave = post<
  unknown,
  { commentId: Num; content: string; toMemberId: Num }
>("forum/replay/save");
export const ApiqueryDetail = get<
  { picture_url?: string },
  PicturePeriodQuery & { year: Num; period: Num }
>("pic/detail");
export const ApiqueryPic = get<{ pictures?: Picture[] }, PictureQuery>("pic/list");
export const ApiqueryPeriodc = get<{ data?: PictureYear[] }, PicturePeriodQuery>("pic/period");
