import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { openInTurn } from "@/common/overlay/openInTurn";
import { ROVirivir } from "@/common/overlay/stack";
import { parts } from "@/net/parts";
import { setImLoadFinish, setServiceConfig } from "../app/state";
import { connectStore } from "../connect";
import { dispatch, store } from "../index";
import { setForeground, storage } from "../testing/phone";
import { answer, later, ok, sentTo, startPlatform } from "../testing/platform";
import { clearAll } from "./operations";
import { closeUserNoMessage, setToken, setUserInfo } from "./state";
import { clearNoReadMsgTimer, getImUnreadMessageTimer, getNoReadMsgCount } from "./unread";

// Vitest lifts these calls above the imports, so the store already loads with the doubles. All of
// them lead to one module: `setForeground` and `storage` imported above therefore act on the same
// state that the polls read.
vi.mock("@/platform/storage", () => import("../testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("../testing/phone"));
vi.mock("@/platform/appState", () => import("../testing/phone"));
vi.mock("@/platform/push", () => import("../testing/phone"));
vi.mock("@/common/overlay/RT", () => import("../testing/phone"));

const counting = "websiteMessage/getNoReadMsgCount";
const popping = "websiteMessage/getNoReadAndIsPopMsg";
const user = () => store.getState().User;
/**
 * One entry for each popup opened, holding its messages: the length tells how often, the content
 * tells which.
 */
const shown: unknown[][] = [];

beforeEach(async () => {
  // Must come before the first count, or the poll would set its interval on the real clock.
  vi.useFakeTimers();
  startPlatform();
  shown.length = 0;
  // The popup is a real overlay with a real key, because `whenOverlayGone` and the closing by key
  // work on the overlay stack.
  connectStore({
    openHome: () => undefined,
    replaceWelcomeByHome: () => undefined,
    showMessagePopup: (messages) => {
      shown.push(messages);
      return ROVirivir.show("popup" as never);
    },
  });
  // Clearing goes first: it empties the token, so the other way round every test would run as a
  // guest.
  dispatch(clearAll());
  dispatch(setToken("anna"));
  // `isPop` is what makes a count go on to the second request; `count` alone only sets
  // `messageCount`.
  answer(counting, ok({ count: 2, isPop: 1 }));
  answer(popping, ok({ list: [{ messageId: 1, messageTitle: "t", content: "c" }] }));
});
afterEach(() => {
  dispatch(clearAll());
  // `CLEAR_USER` leaves `messagePopElement` as it is. Hiding the overlay resets it to null through
  // `whenOverlayGone`; a key left behind would keep the next test's popup from opening.
  ROVirivir.hideAll();
  vi.useRealTimers();
});

describe("unread site messages", () => {
  it("are counted every 20 seconds until the member leaves", async () => {
    await dispatch(getNoReadMsgCount());
    await dispatch(getNoReadMsgCount());
    await vi.advanceTimersByTimeAsync(20_000);
    // Two calls ask at once, which makes 2, and the 20 seconds add 1. A timer for each call would
    // have made 4.
    expect(sentTo(counting)).toHaveLength(3);
    expect(user().messageCount).toBe(2);
    dispatch(clearNoReadMsgTimer());
    await vi.advanceTimersByTimeAsync(60_000);
    expect(sentTo(counting)).toHaveLength(3);
  });

  it("are not asked for by a guest", async () => {
    dispatch(clearAll());
    // `isLoggedIn` looks in the store first and in the storage second, so a guest must have no
    // token in either place.
    await storage.save({ key: "TOKEN", data: "" });
    expect(await dispatch(getNoReadMsgCount())).toBeUndefined();
    await vi.advanceTimersByTimeAsync(40_000);
    expect(sentTo(counting)).toHaveLength(0);
  });

  it("pop up once, and again after the popup has gone by whatever road", async () => {
    await dispatch(getNoReadMsgCount());
    // Already set here, since `getNoReadMsgCount` also waits for `popupStep`.
    const key = user().messagePopElement;
    expect(key).not.toBeNull();
    await dispatch(getNoReadMsgCount());
    expect(shown).toHaveLength(1);
    expect(user().messagePopElement).toBe(key);

    // The key still stands in the store when the overlay goes, so the callback only resets it to
    // null. The messages don't count as closed by the member and may come back.
    ROVirivir.hideAll();
    expect(user().messagePopElement).toBeNull();
    await dispatch(getNoReadMsgCount());
    expect(shown).toHaveLength(2);
  });

  it("stay away once the member has closed them, and only new ones pop up", async () => {
    const letters = [1, 2].map((messageId) => ({ messageId, messageTitle: "t", content: "c" }));
    answer(popping, ok({ list: letters }));
    await dispatch(getNoReadMsgCount());
    // The reducer sets the key to null before the overlay goes. The callback then finds another
    // value than its own key and puts messages 1 and 2 into `closed`.
    dispatch(closeUserNoMessage());
    answer(popping, ok({ list: letters.slice(1) }));
    await dispatch(getNoReadMsgCount());
    expect(shown).toEqual([letters]);
    const added = { messageId: 3, messageTitle: "n", content: "c" };
    // Of 3 and 2 only 3 is left after the filter, so the second popup holds just the new message.
    answer(popping, ok({ list: [added, ...letters.slice(1)] }));
    await dispatch(getNoReadMsgCount());
    expect(shown).toEqual([letters, [added]]);
  });

  it("wait for another popup that opened by itself, and for the same member", async () => {
    const open = (name: string) => openInTurn("notices", () => ROVirivir.show(name as never));
    open("notices");
    await dispatch(getNoReadMsgCount());
    // Both counts ask for a turn under the name "messages"; a single popup may come of it once the
    // notices are gone.
    await dispatch(getNoReadMsgCount());
    expect(shown).toHaveLength(0);
    ROVirivir.hide();
    expect(shown).toHaveLength(1);

    ROVirivir.hide();
    open("notices");
    await dispatch(getNoReadMsgCount());
    // The opener is still waiting for its turn. It compares the login again when the turn comes,
    // and so opens nothing for the member who left.
    dispatch(clearAll());
    ROVirivir.hideAll();
    expect(shown).toHaveLength(1);
  });

  it("wait until a game or a payment is left", async () => {
    const outside = vi.spyOn(parts(), "isAtOutsidePage").mockReturnValue(true);
    await dispatch(getNoReadMsgCount());
    expect(shown).toHaveLength(0);
    // The opener gave up without setting a key, so nothing blocks the next round: the poll asks
    // again after 20 seconds and shows the messages then.
    outside.mockReturnValue(false);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(shown).toHaveLength(1);
  });

  it("close their own popup and nothing above it", async () => {
    await dispatch(getNoReadMsgCount());
    const popup = user().messagePopElement ?? undefined;
    // Lies on top of the message popup, so closing simply the topmost overlay would take the wrong
    // one.
    const above = ROVirivir.show("other" as never);
    const { isOverlayOpen } = await import("@/common/overlay/stack");
    dispatch(closeUserNoMessage());
    expect([popup, above].map((key) => isOverlayOpen(key as number))).toEqual([false, true]);
    expect(user().messagePopElement).toBeNull();
  });

  it("open nothing when there are none, or when they are another member's", async () => {
    answer(popping, ok({ list: [] }));
    await dispatch(getNoReadMsgCount());
    const give = later(popping);
    const counted = dispatch(getNoReadMsgCount());
    // The empty list above was request 1. Waiting for request 2 makes sure that the member leaves
    // after it was sent and before it is answered.
    await vi.waitFor(() => expect(sentTo(popping)).toHaveLength(2));
    dispatch(clearAll());
    give(ok({ list: [{ messageId: 1, messageTitle: "t", content: "c" }] }));
    await counted;
    expect(shown).toEqual([]);
    expect(user().messageCount).toBe(0);
  });
});

describe("unread chat", () => {
  const chat = "wxChat/notReadCount";

  beforeEach(() => {
    // The sum is 3 + 0 + 2 = 5: an entry without a count adds nothing.
    answer(chat, ok([{ notreadcount: 3 }, {}, { notreadcount: 2 }]));
    // Two of the three are unread, as the number 0 and the text "0" both count.
    answer(
      "wxP2PChat/queryPageFriendApplyLog",
      ok({ list: [{ isRead: 0 }, { isRead: 1 }, { isRead: "0" }] }),
    );
    answer("memberuser/getMemberPermission2", ok({ isIm: 0 }));
  });

  it("is summed up every 90 seconds, as long as the member may chat", async () => {
    dispatch(getImUnreadMessageTimer());
    // The start returns no promise; moving the clock by 0 lets the first round finish.
    await vi.advanceTimersByTimeAsync(0);
    expect(user()).toMatchObject({ unreadMessageCount: 5, unreadContactCount: 2 });

    // This code makes `countChat` fetch the permissions again. They bring `isIm: 0`, so
    // `mayCountChat` stops the two later rounds before their request, and the total stays at 2.
    answer(chat, { code: "4000210" });
    await vi.advanceTimersByTimeAsync(90_000);
    expect(user().userInfo.isIm).toBe(0);
    await vi.advanceTimersByTimeAsync(180_000);
    expect(sentTo(chat)).toHaveLength(2);
  });

  // Each row sets one condition that `mayCountChat` looks at. They are functions so that they run
  // inside the test, after the hooks have logged the member in.
  it.each([
    ["a guest", () => dispatch(clearAll())],
    ["a member who may not chat", () => dispatch(setUserInfo({ isIm: "" }))],
    ["an operator without chat", () => dispatch(setServiceConfig({ is_open_im: "0" }))],
    ["an open chat room", () => dispatch(setImLoadFinish(true))],
    ["an app in the background", () => setForeground(false)],
  ])("is not counted for %s", async (_who, set) => {
    set();
    dispatch(getImUnreadMessageTimer());
    await vi.advanceTimersByTimeAsync(0);
    expect(sentTo(chat)).toHaveLength(0);
    // Foreground and service settings lie outside the `User` state, so they are put back by hand
    // for the tests that follow.
    setForeground(true);
    dispatch(setServiceConfig({}));
  });
});
