/*
 * Loads one activity from either of two requests into a common shape with an `html` field, and the
 * member's application counts beside it. The counts are asked for only when the caller needs them
 * and a member account is known. A failure of either ends in a toast, and the page can ask again
 * through `retry` and `recount`.
 */
import { useEffect } from "react";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { usePage } from "@/common/ui/usePage";
import { pictureHosts } from "@/domain/activities/pictureHosts";
import {
  ApiActiveCenterGetStsSum,
  ApiActiveCentergetById,
  ApigetById,
  type MemberActivityDetail,
  type OfferDetail,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { isGuest } from "@/store/member";

/** What of an activity is read, whichever kind it is. */
type Loaded = Partial<MemberActivityDetail> & { html: string };

/**
 * The mobile text is used only when its flag equals 1, and a missing text becomes an empty one.
 */
const offerText = ({ content, contentMobile, isEnableContentMobile }: OfferDetail): string =>
  (same(isEnableContentMobile, 1) ? contentMobile : content) ?? "";

async function loadActivity(activityId: string, isOffer: boolean): Promise<Loaded> {
  const loaded = isOffer
    ? dataOf(await ApigetById({ activityId }))
    : dataOf(await ApiActiveCentergetById({ activityId }));
  if (!loaded) throw new Error("No activity");
  const html = isOffer
    ? offerText(loaded as OfferDetail)
    : (loaded as MemberActivityDetail).contentH5 || String(loaded.content ?? "");
  // Has to come before the return: the page calls `pictureHosts.moveHtml` and `fallbacks` while
  // rendering and can't wait there.
  await pictureHosts.ready([html]);
  return { ...loaded, html };
}

/** One activity, and how often the member has applied for it in its current period. */
export function useActivity(activityId: string, isOffer: boolean, needsCounts: boolean) {
  const isLoggedIn = useIsLoggedIn();
  const { memberAccount } = useMember();
  const activity = usePage({
    question: { activityId, isOffer },
    load: () => loadActivity(activityId, isOffer),
    enabled: activityId !== "",
  });
  const asksCounts = activityId !== "" && isLoggedIn && needsCounts && Boolean(memberAccount);
  const counts = usePage({
    question: { activityId, memberAccount },
    // An answer without the sum becomes an empty object, which the page takes as loaded, unlike
    // undefined.
    load: async ({ memberAccount: ma }) =>
      dataOf(await ApiActiveCenterGetStsSum({ activityId, ma }))?.cycleApplyStsSum ?? {},
    enabled: asksCounts,
  });

  const failed = activity.error ?? counts.error;
  // Depends on the error itself, so further renders with the same error don't repeat the toast.
  useEffect(() => {
    // The client has said why a login ends. A guest reads it on the page itself.
    if (failed && !isGuest()) RT.toast("活动加载失败，请稍后重试");
  }, [failed]);

  const retry = () => {
    // The activity is always retried, the counts only after a failure of their own.
    activity.retry();
    if (counts.error) counts.retry();
  };
  const recount = () => {
    if (asksCounts) counts.reload();
  };
  return { activity, counts, recount, retry, isLoggedIn };
}
