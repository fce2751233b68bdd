import type { Params } from "../types";
import type { DateQuery, Num, PageQuery } from "./common";
import type { RegisterColumn } from "./member";
import { post, postChat, unshaped } from "./operation";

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
export const ApiRetgistercolumn = post("retgistercolumn/list").list(unshaped<RegisterColumn>());
export const Apiservice = post("sysparam/list").gives(unshaped<Params>());
export const ApigetPageconfigList = post<{ isEncrypt?: number; configName?: string }>(
  "pageconfig/list",
  "queryEcho",
).gives(unshaped<string>());
/** The body is the list of configuration keys itself. */
export const ApigetPageconfig = (keys: readonly string[], configName = "") =>
  post<readonly string[]>(
    `pageconfig/listByKeys${configName && `?configName=${encodeURIComponent(configName)}`}`,
  ).list(unshaped<PageConfigEntry>())(keys);
export const ApigetWebsiteinfo = post("websiteinfo/list").gives(
  unshaped<Record<string, WebsiteInfoEntry[]>>(),
);
export const ApigetNoticeList = post<PageQuery>("notice/getByPage").page(unshaped<Notice>());
export const getByPage = post<PageQuery>("notice/getByPage").page(unshaped<Notice>());
export const ApigetNoticePopup = post("notice/getByPop").list(unshaped<Notice>());
export const ApigetByscroll = post("notice/getByScroll").list(unshaped<Notice>());
export const ApigetLoopimgList = post("loopimg/list").list(unshaped<Banner>());
export const ApigetAdminlooprewardList = post<PageQuery>("adminloopreward/getByPage").page(
  unshaped<Winner>(),
);
export const ApiMessagedelByIds = post<readonly Num[]>("websiteMessage/delByIds");
export const ApigetNoReadAndIsPopMsg = post("websiteMessage/getNoReadAndIsPopMsg").page(
  unshaped<SiteMessage>(),
);
export const ApigetNoReadMsgCount = post("websiteMessage/getNoReadMsgCount").gives(
  unshaped<UnreadMessages>(),
);
export const ApigetReceiveMessage = post<PageQuery>("websiteMessage/getReceiveMessage").page(
  unshaped<SiteMessage>(),
);
export const ApiMessagereadById = post<{ messageId?: Num }>("websiteMessage/readById", "queryEcho");
export const ApiMessagereadByIds = post<readonly Num[]>("websiteMessage/readByIds");
export const DeleteById = post<{ adminFeedbackId: Num }>("adminfeedback/deleteById", {
  named: "adminFeedbackId",
});
export const Apifeedback = post<FeedbackParams>("adminfeedback/feedback");
export const ApifeedbackList = post<FeedbackQuery>("adminfeedback/queryPage").page(
  unshaped<FeedbackThread>(),
);
export const Apireply = post<{ rootFeedbackId: Num; content: string }>("adminfeedback/reply");
export const ApiUpload = post("oss/upload");
export const ApiwxNotReadCount = postChat("wxChat/notReadCount").list(unshaped<ChatCount>());
export const ApiwxChatRecent = postChat("wxChat/recent");
export const ApiqueryPageFriendApplyLog = postChat<PageQuery>(
  "wxP2PChat/queryPageFriendApplyLog",
).page(unshaped<FriendApplication>());
