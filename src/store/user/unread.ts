import { same } from "@/common/logic/isOn";
import { sharedPoll } from "@/common/logic/sharedPoll";
import { openInTurn } from "@/common/overlay/openInTurn";
import { whenOverlayGone } from "@/common/overlay/stack";
import {
  ApigetNoReadAndIsPopMsg,
  ApigetNoReadMsgCount,
  ApiqueryPageFriendApplyLog,
  ApiwxNotReadCount,
  type ChatCount,
  type FriendApplication,
  type Page,
  type SiteMessage,
  type UnreadMessages,
} from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { parts } from "@/net/parts";
import { hasCode, isSuccess } from "@/net/reply";
import type { Answer, Params } from "@/net/types";
import { isForeground } from "@/platform/appState";
import { storage } from "@/platform/storage";
import { storeParts } from "../connect";
import { type AppThunk, dispatch, store } from "../index";
import { getUserPermission } from "./memberData";
import { setUnreadContactCount, setUnreadMessageCount, setUserNoMessage } from "./state";

const isLoggedIn = async (): Promise<boolean> => {
  if (store.getState().User.token) return true;
  try {
    return Boolean(await storage.load<string>({ key: "TOKEN" }));
  } catch {
    return false;
  }
};

const openPopup = () => store.getState().User.messagePopElement;

/** Popups that the member has closed, by login and message: they stay unread, and don't come back. */
const closed = new Set<string>();

const showUnreadMessages = async (login: number) => {
  const nameOf = ({ messageId }: SiteMessage) => `${login}/${messageId}`;
  const answer = await ApigetNoReadAndIsPopMsg();
  if (!isSuccess(answer) || login !== currentLogin()) return;
  const messages = (answer.data?.list ?? []).filter((message) => !closed.has(nameOf(message)));
  if (messages.length === 0 || openPopup() !== null) return;
  openInTurn("messages", () => {
    // Over a game or a payment they would be in the way: a later count shows them.
    if (login !== currentLogin() || parts().isAtOutsidePage()) return undefined;
    const messagePopElement = storeParts().showMessagePopup(messages);
    dispatch(setUserNoMessage({ messagePopElement }));
    // However it disappears, the store must hear of it: otherwise it never opens again.
    whenOverlayGone(messagePopElement, () => {
      if (openPopup() === messagePopElement) {
        dispatch(setUserNoMessage({ messagePopElement: null }));
      } else {
        for (const message of messages) closed.add(nameOf(message));
      }
    });
    return messagePopElement;
  });
};

let popupStep: Promise<void> = Promise.resolve();

const siteMessages = sharedPoll({
  interval: 20_000,
  ask: async () => ({
    login: currentLogin(),
    answer: await ApigetNoReadMsgCount(),
  }),
  onAnswer: ({ login, answer }) => {
    if (!isSuccess(answer) || login !== currentLogin()) return;
    dispatch(setUserNoMessage({ messageCount: Number(answer.data?.count) || 0 }));
    if (answer.data?.isPop) popupStep = showUnreadMessages(login).catch(() => undefined);
  },
}).hold();

/**
 * Counts the unread site messages now and every 20 seconds from then on, and shows those that must
 * pop up. Without a login it does nothing.
 */
export const getNoReadMsgCount = (): AppThunk<Promise<Answer<UnreadMessages>>> => async () => {
  const login = currentLogin();
  if (!(await isLoggedIn()) || login !== currentLogin()) return undefined;
  const { answer } = await siteMessages.start();
  await popupStep;
  return answer;
};

export const clearNoReadMsgTimer = (): AppThunk => () => siteMessages.release();

export const getImRecentMessage =
  (params?: Params): AppThunk<Promise<Answer<ChatCount[]>>> =>
  async (dispatch) => {
    const login = currentLogin();
    const answer = await ApiwxNotReadCount(params);
    if (isSuccess(answer) && login === currentLogin()) {
      const counts = (answer.data ?? []).map(({ notreadcount }) => Number(notreadcount) || 0);
      dispatch(setUnreadMessageCount(counts.reduce((sum, count) => sum + count, 0)));
    }
    return answer;
  };

export const queryPageFriendApplyLog =
  (): AppThunk<Promise<Answer<Page<FriendApplication>>>> => async (dispatch) => {
    const login = currentLogin();
    const answer = await ApiqueryPageFriendApplyLog({ limit: 50 });
    if (isSuccess(answer) && login === currentLogin()) {
      const unread = (answer.data?.list ?? []).filter(({ isRead }) => same(isRead, 0));
      dispatch(setUnreadContactCount(unread.length));
    }
    return answer;
  };

const mayCountChat = async (): Promise<boolean> => {
  if (!(await isLoggedIn())) return false;
  const { App, User } = store.getState();
  const { isIm } = User.userInfo;
  return (
    !same(isIm, 0) &&
    isIm !== "" &&
    !same(App.serviceConfig.is_open_im, 0) &&
    // The open chat room counts by itself.
    !App.imLoadFinish &&
    isForeground()
  );
};

const countChat = async () => {
  const answer = await dispatch(getImRecentMessage());
  // The chat service no longer knows the member's rights as the store does.
  if (hasCode(answer, 4000210)) await dispatch(getUserPermission());
};

const chat = sharedPoll({
  interval: 90_000,
  ask: async () => {
    if (!(await mayCountChat())) return;
    await Promise.allSettled([countChat(), dispatch(queryPageFriendApplyLog())]);
  },
}).hold();

/** Counts the unread chat messages and friend applications now and every 90 seconds. */
export const getImUnreadMessageTimer = (): AppThunk => () => {
  chat.start().catch(() => undefined);
};
