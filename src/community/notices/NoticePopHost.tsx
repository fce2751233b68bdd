import { useEffect } from "react";
import { navigationRef } from "@/shell/navigation";
import { store, useAppSelector } from "@/store";
import { mayOpenOn, pageInFront } from "./noticeRules";
import { mayShowNotices, noticeTrigger, openNotices } from "./showNotices";

/** Notices open by themselves once in a run of the app. */
let wereShown = false;

/** Whether the operator wants them on the page in front. */
function belongHere(): boolean {
  const trigger = noticeTrigger("onInit");
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!trigger || !state) return false;
  const page = pageInFront(state, store.getState().App.homeTab);
  return page !== "Welcome" && mayOpenOn(page, trigger);
}

async function checkPage() {
  if (wereShown || !belongHere()) return;
  if (!(await mayShowNotices("onInit")) || wereShown) return;
  wereShown = true;
  await openNotices("onInit", () => {
    // Whoever has gone elsewhere meanwhile finds them on the way back.
    wereShown = belongHere();
    return wereShown;
  });
}

/** Waits for a page on which the operator wants the notices to open. */
export function NoticePopHost() {
  const config = useAppSelector(({ App }) => App.appConfig);
  const homeTab = useAppSelector(({ App }) => App.homeTab);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change may be what was waited for
  useEffect(() => {
    checkPage();
    return navigationRef.addListener("state", checkPage);
  }, [config, homeTab]);
  return null;
}
