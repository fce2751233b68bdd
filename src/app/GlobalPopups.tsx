/*
 * Mounts the chat panel and the host of the notices once the store says that the app is ready, and
 * draws nothing before.
 */
import type { ComponentType } from "react";
import { NoticePopHost } from "@/community/notices/NoticePopHost";
import type { ImPopProps } from "@/shell/chat/ImPop";
import type { ImWebViewProps } from "@/shell/chat/ImWebView.types";
import { useAppSelector } from "@/store";
import { lazyScreen } from "./lazyScreen";

/**
 * The loader is called here and not while drawing: a new component type at each drawing would
 * mount the panel anew.
 */
const ImPop = lazyScreen(
  () => import("@/shell/chat/ImPop"),
  "ImPop",
)() as ComponentType<ImPopProps>;

const ImWebView = lazyScreen(
  () => import("@/community/chat/ImWebView"),
  "ImWebView",
)() as ComponentType<ImWebViewProps>;

/** What stands above every screen and follows the store. */
export function GlobalPopups() {
  const appIsReady = useAppSelector((state) => state.App.appIsReady);
  if (!appIsReady) return null;
  return (
    <>
      <ImPop ImWebView={ImWebView} />
      <NoticePopHost />
    </>
  );
}
