import { useImperativeHandle } from "react";
import type { ImWebViewProps } from "@/shell/chat/ImWebView.types";
import { PendingNotice } from "./PendingScreen";

/** Stands in the chat panel until the chat room is built. */
export function ImWebView({ ref }: ImWebViewProps) {
  useImperativeHandle(ref, () => ({
    init: () => {},
    goBack: () => false,
    WebviewRef: null,
    openRoute: () => {},
    getData: () => ({}),
  }));
  return <PendingNotice testID="pending-chat" />;
}
