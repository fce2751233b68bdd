import type { ComponentType } from "react";
import type { ImPopProps } from "@/shell/chat/ImPop";
import { useAppSelector } from "@/store";
import { lazyScreen } from "./lazyScreen";
import { ImWebView } from "./PendingImWebView";

const ImPop = lazyScreen(
  () => import("@/shell/chat/ImPop"),
  "ImPop",
)() as ComponentType<ImPopProps>;

/** What stands above every screen and follows the store. */
export function GlobalPopups() {
  const appIsReady = useAppSelector((state) => state.App.appIsReady);
  return appIsReady ? <ImPop ImWebView={ImWebView} /> : null;
}
