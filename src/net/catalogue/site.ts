import type { Params } from "../types";
import type { DateQuery, Num, PageQuery } from "./common";
import type { RegisterColumn } from "./member";
import { post, postChat } from "./operation";

/** `configValue` is JSON text. */
export interface PageConfigEntry {
  configKey: string;
  configValue: string;
}

/** Bodies are HTML. */
export interface WebsiteInfoEntry {
  menuName: string;
  content: string;
}

export interface Notice {
  id?: Num;
  noticeTitle: string;
  noticeText?: string;
  noticeFuText?: string;
  noticeFuTextMobile?: string;
  isEnableFuTextMobile?: Num;
  creationTime?: string;
  [field: string]: unknown;
}

export interface Banner {
  imgUrl: string;
  jumpUrl?: string;
}

export interface Winner {
  memberAccount: string;
  amount: Num;
  rewardName?: string;
}

export interface SiteMessage {
  messageId: Num;
  messageTitle: string;
  content: string;
  creationTime?: string;
  isRead?: Num;
  [field: string]: unknown;
}

export interface UnreadMessages {
  count?: number;
  /** Set when a message must pop up. */
  isPop?: Num | boolean;
}

export interface FeedbackQuery extends PageQuery, DateQuery {
  /** Asks for the replies of one feedback. */
  rootFeedbackId?: Num;
}

export interface FeedbackParams {
  feedbackType: Num;
  title: string;
  content: string;
}

/** What a member wrote to the staff, or what followed it. */
export interface FeedbackThread {
  adminFeedbackId: Num;
  title?: string;
  content?: string;
  creationTime?: string;
  /** Among what followed: 2 from the staff. */
  feedbackType?: Num;
  questionType?: Num;
}

export interface ChatCount {
  notreadcount?: number;
}

export interface FriendApplication {
  /** 0 while unread. */
  isRead?: Num;
}

export const ApiSysdomainQuery = post("sysdomain/query", "quiet");
export const ApiRetgistercolumn = post.list<RegisterColumn>("retgistercolumn/list");
export const Apiservice = post<Params>("sysparam/list");
export const ApigetPageconfigList = post<string, { isEncrypt?: number; configName?: string }>(
  "pageconfig/list",
  "queryEcho",
);
/** The body is the list of configuration keys itself. */
export const ApigetPageconfig = (keys: readonly string[], configName = "") =>
  post.list<PageConfigEntry, readonly string[]>(
    `pageconfig/listByKeys${configName && `?configName=${encodeURIComponent(configName)}`}`,
  )(keys);
export const ApigetWebsiteinfo = post<Record<string, WebsiteInfoEntry[]>>("websiteinfo/list");
export const ApigetNoticeList = post.page<Notice, PageQuery>("notice/getByPage");
export const getByPage = post.page<Notice, PageQuery>("notice/getByPage");
export const ApigetNoticePopup = post.list<Notice>("notice/getByPop");
export const ApigetByscroll = post.list<Notice>("notice/getByScroll");
export const ApigetLoopimgList = post.list<Banner>("loopimg/list");
export const ApigetAdminlooprewardList = post.page<Winner, PageQuery>("adminloopreward/getByPage");
export const ApiMessagedelByIds = post<unknown, readonly Num[]>("websiteMessage/delByIds");
export const ApigetNoReadAndIsPopMsg = post.page<SiteMessage>(
  "websiteMessage/getNoReadAndIsPopMsg",
);
export const ApigetNoReadMsgCount = post<UnreadMessages>("websiteMessage/getNoReadMsgCount");
export const ApigetReceiveMessage = post.page<SiteMessage, PageQuery>(
  "websiteMessage/getReceiveMessage",
);
export const ApiMessagereadById = post<unknown, { messageId?: Num }>(
  "websiteMessage/readById",
  "queryEcho",
);
export const ApiMessagereadByIds = post<unknown, readonly Num[]>("websiteMessage/readByIds");
export const DeleteById = post<unknown, { adminFeedbackId: Num }>("adminfeedback/deleteById", {
  named: "adminFeedbackId",
});
export const Apifeedback = post<unknown, FeedbackParams>("adminfeedback/feedback");
export const ApifeedbackList = post.page<FeedbackThread, FeedbackQuery>("adminfeedback/queryPage");
export const Apireply = post<unknown, { rootFeedbackId: Num; content: string }>(
  "adminfeedback/reply",
);
export const ApiUpload = post("oss/upload");
export const ApiwxNotReadCount = postChat.list<ChatCount>("wxChat/notReadCount");
export const ApiwxChatRecent = postChat("wxChat/recent");
export const ApiqueryPageFriendApplyLog = postChat.page<FriendApplication, PageQuery>(
  "wxP2PChat/queryPageFriendApplyLog",
);
