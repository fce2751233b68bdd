/*
 * Declares the operations for site settings, notices, banners, messages, feedback and chat, each
 * tying a path to its parameters and mostly to a shape for the answer. A shape works twice: the
 * operation reads the answer with it, and the exported type is derived from it through `Value`, so
 * changing a field changes both. Chat operations are built with `postChat`, the others with
 * `post`.
 */
import {
  amount,
  anything,
  code,
  list,
  loose,
  name,
  record,
  table,
  text,
  type Value,
  whole,
} from "@/common/logic/shape";
import type { DateQuery, Num, PageQuery } from "./common";
import { post, postChat } from "./operation";

const registerColumn = record({
  attributeValue: name.needed,
  attributeName: text.or(""),
  sortNum: amount,
  isMust: loose,
  isShow: loose,
  message: text,
  redTip: text,
  ruleType: code,
  isAllowUpdate: loose,
});
export type RegisterColumn = Value<typeof registerColumn>;

/** `configValue` is JSON text. */
const pageConfigEntry = record({ configKey: name.needed, configValue: anything });

/** Bodies are HTML. */
const websiteInfo = table(list(record({ menuName: text.or(""), content: text.or("") }))).or({});

/**
 * Shared by the paged, popup and scrolling notices, so a field changed here changes for all of
 * them. Unlike the id of a site message, `id` is not marked as needed.
 */
const notice = record({
  id: code,
  noticeTitle: text.or(""),
  noticeText: text,
  noticeFuText: text,
  noticeFuTextMobile: text,
  isEnableFuTextMobile: loose,
  creationTime: text,
});
export type Notice = Value<typeof notice>;

const banner = record({ imgUrl: name.needed, jumpUrl: text });
export type Banner = Value<typeof banner>;

/** The amount is shown as the platform writes it. */
const winner = record({ memberAccount: text.needed, amount: code.needed, rewardName: text });
export type Winner = Value<typeof winner>;

/**
 * The id is needed because marking a message as read refers to it by `messageId`.
 */
const siteMessage = record({
  messageId: code.needed,
  messageTitle: text.or(""),
  content: text.or(""),
  creationTime: text,
  isRead: loose,
});
export type SiteMessage = Value<typeof siteMessage>;

const unreadMessages = record({
  count: whole(),
  /** Set when a message must pop up. */
  isPop: loose,
});
export type UnreadMessages = Value<typeof unreadMessages>;

/**
 * Threads and the replies to one of them come from the same operation and are both read as
 * `feedbackThread`.
 */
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
const feedbackThread = record({
  adminFeedbackId: code.needed,
  title: text,
  content: text,
  creationTime: text,
  /** Among what followed: 2 from the staff. */
  feedbackType: code,
  questionType: code,
});
export type FeedbackThread = Value<typeof feedbackThread>;

/**
 * The key is all lower case in the answer too; written in camel case it would no longer match.
 */
const chatCount = record({ notreadcount: whole() });
export type ChatCount = Value<typeof chatCount>;

const friendApplication = record({
  /** 0 while unread. */
  isRead: loose,
});
export type FriendApplication = Value<typeof friendApplication>;

/**
 * Operations that end without `gives`, `list` or `page`, like this one, declare no shape, so their
 * data has no type from here.
 */
export const ApiSysdomainQuery = post("sysdomain/query", "quiet");
export const ApiRetgistercolumn = post("retgistercolumn/list").list(registerColumn);
export const Apiservice = post("sysparam/list").gives(anything);
export const ApigetPageconfigList = post<{ isEncrypt?: number; configName?: string }>(
  "pageconfig/list",
  "queryEcho",
).gives(name);
/** The body is the list of configuration keys itself. */
export const ApigetPageconfig = (keys: readonly string[], configName = "") =>
  post<readonly string[]>(
    `pageconfig/listByKeys${configName && `?configName=${encodeURIComponent(configName)}`}`,
  ).list(pageConfigEntry)(keys);
export const ApigetWebsiteinfo = post("websiteinfo/list").gives(websiteInfo);
export const ApigetNoticeList = post<PageQuery>("notice/getByPage").page(notice);
/**
 * Same path and shape as `ApigetNoticeList` under a second name; change both together.
 */
export const getByPage = post<PageQuery>("notice/getByPage").page(notice);
export const ApigetNoticePopup = post("notice/getByPop").list(notice);
export const ApigetByscroll = post("notice/getByScroll").list(notice);
export const ApigetLoopimgList = post("loopimg/list").list(banner);
export const ApigetAdminlooprewardList = post<PageQuery>("adminloopreward/getByPage").page(winner);
/**
 * The body is the bare list of ids, not an object holding one.
 */
export const ApiMessagedelByIds = post<readonly Num[]>("websiteMessage/delByIds");
export const ApigetNoReadAndIsPopMsg = post("websiteMessage/getNoReadAndIsPopMsg").page(
  siteMessage,
);
/**
 * Brings only the count and the popup flag; the messages themselves come through
 * `ApigetNoReadAndIsPopMsg`.
 */
export const ApigetNoReadMsgCount = post("websiteMessage/getNoReadMsgCount").gives(unreadMessages);
export const ApigetReceiveMessage = post<PageQuery>("websiteMessage/getReceiveMessage").page(
  siteMessage,
);
/**
 * Takes a single message, as an object with its id; for several at once `ApiMessagereadByIds`
 * takes a bare list.
 */
export const ApiMessagereadById = post<{ messageId?: Num }>("websiteMessage/readById", "queryEcho");
export const ApiMessagereadByIds = post<readonly Num[]>("websiteMessage/readByIds");
/**
 * `named` repeats the key of the parameter, so the two have to be renamed together.
 */
export const DeleteById = post<{ adminFeedbackId: Num }>("adminfeedback/deleteById", {
  named: "adminFeedbackId",
});
export const Apifeedback = post<FeedbackParams>("adminfeedback/feedback");
export const ApifeedbackList = post<FeedbackQuery>("adminfeedback/queryPage").page(feedbackThread);
/**
 * `rootFeedbackId` names the feedback being answered, the same key by which `FeedbackQuery` asks
 * for its replies.
 */
export const Apireply = post<{ rootFeedbackId: Num; content: string }>("adminfeedback/reply");
export const ApiUpload = post("oss/upload");
/**
 * The answer is a list of counts, not one number. The practice server has no entries for it, so
 * the catalogue's tests compare none of its fields; a mistake in this shape would not show there.
 */
export const ApiwxNotReadCount = postChat("wxChat/notReadCount").list(chatCount);
export const ApiwxChatRecent = postChat("wxChat/recent");
/**
 * Only `isRead` is in the shape, so callers can count unread applications but learn nothing typed
 * about who applied.
 */
export const ApiqueryPageFriendApplyLog = postChat<PageQuery>(
  "wxP2PChat/queryPageFriendApplyLog",
).page(friendApplication);
