/*
 * Decides whether notices are due on an occasion and opens their popup. The check compares the
 * stored time with the configuration; opening fetches the notices, hides an earlier popup and
 * queues the new one. The two steps are separate so that a caller can put conditions of its own
 * between them.
 */
import { openInTurn } from "@/common/overlay/openInTurn";
import { PopView } from "@/common/overlay/PopView";
import { isOverlayOpen, type OverlayKey, ROVirivir } from "@/common/overlay/stack";
import { ApigetNoticePopup } from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { dataOf } from "@/net/reply";
import { storage } from "@/platform/storage";
import { configValue } from "@/store/config/read";
import { isDue, type NoticeTrigger } from "./noticeRules";

/**
 * Renaming this key would lose the stored time, and the notices would count as never shown.
 */
const lastShown = "lastNoticePopupTime";

/**
 * Keeps its value after the popup is closed, which is why openNotices asks whether it is still
 * open.
 */
let popup: OverlayKey | undefined;

export type NoticeOccasion = "onInit" | "onLogin";

export const noticeTrigger = (occasion: NoticeOccasion): NoticeTrigger | undefined =>
  configValue("notice_config")[occasion];

export async function mayShowNotices(occasion: NoticeOccasion): Promise<boolean> {
  // A failed load counts as never shown, and so does a stored value that isn't a number.
  const last = await storage.load<number>({ key: lastShown }).catch(() => 0);
  const { interval } = configValue("notice_config");
  return isDue(noticeTrigger(occasion), { now: Date.now(), last: Number(last) || 0, interval });
}

/**
 * Opens the popup with the platform's notices, if there are any, and if they are still wanted when
 * their turn comes. Never rejects.
 */
export async function openNotices(
  occasion: NoticeOccasion,
  areWanted: () => boolean = () => true,
): Promise<void> {
  try {
    const [notices, { NoticePopup }] = await Promise.all([
      ApigetNoticePopup().then(dataOf),
      import("./NoticePopup"),
    ]);
    if (!notices?.length) return;
    if (popup !== undefined && isOverlayOpen(popup)) ROVirivir.hide(popup);
    // Compared again when the turn comes: if the login has changed while waiting, nothing opens.
    const login = currentLogin();
    // Reads the key only when called, as it isn't known until the popup is shown.
    const close = () => ROVirivir.hide(popup);
    // Nothing waits for the queue here, so openNotices may resolve before the popup appears.
    openInTurn("notices", () => {
      if (login !== currentLogin() || !areWanted()) return undefined;
      popup = ROVirivir.show(
        <PopView testID="notice-popup" onTouchOutside={close}>
          <NoticePopup notices={notices} close={close} />
        </PopView>,
      );
      // The time is saved only once the popup is really shown, so notices that were dropped while
      // waiting don't start the interval.
      if (noticeTrigger(occasion)?.updateInterval === 1) {
        storage.save({ key: lastShown, data: Date.now() }).catch(() => undefined);
      }
      return popup;
    });
  } catch {
    // The next run of the app tries again.
  }
}

/** Opens the notices of an occasion when they are due. */
export async function showNotices(occasion: NoticeOccasion): Promise<void> {
  if (await mayShowNotices(occasion)) await openNotices(occasion);
}
