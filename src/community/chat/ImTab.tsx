/*
 * Hosts the chat web view in a tab and steers it through a ref: start, open a route, go back. The
 * web view reports its depth through onDepth, and that together with focus decides whether the tab
 * bar is shown.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { onBackKey } from "@/platform/backKey";
import type { ImWebViewHandle } from "@/shell/chat/ImWebView.types";
import { InsetFrame } from "@/shell/InsetFrame";
import { dispatch } from "@/store";
import { setShowTab } from "@/store/app/state";
import { getLotteryList } from "@/store/lottery/operations";
import { isGuest } from "@/store/member";
import { getUserPermission } from "@/store/user/operations";
import { ImWebView } from "./ImWebView";

const edge = "#ededed";

/** The chat room as a tab of the home. Its pages stand above the tab bar, or take its place. */
export function ImTab({ route }: { route?: { params?: { routeName?: string } } }) {
  const room = useRef<ImWebViewHandle>(null);
  const wanted = route?.params?.routeName;
  const isFocused = useIsFocused();
  const [isInner, setIsInner] = useState(false);

  // Effects run in the order written, so on mounting init comes before openRoute below.
  useEffect(() => {
    dispatch(getLotteryList()).catch(() => undefined);
    room.current?.init();
  }, []);
  // Runs again only when the name changes; the same name given twice opens nothing anew.
  useEffect(() => {
    if (wanted) room.current?.openRoute(wanted);
  }, [wanted]);
  useEffect(() => {
    if (!isFocused) return;
    if (!isGuest()) dispatch(getUserPermission()).catch(() => undefined);
    // The returned value is the effect's cleanup, so the handler is tied to focus. Without a web
    // view it answers false.
    return onBackKey(() => room.current?.goBack() ?? false);
  }, [isFocused]);
  // Members must never be left in a broken chat without a way out.
  useEffect(() => {
    if (!isFocused || !isInner) return;
    dispatch(setShowTab(false));
    // Brings the bar back on leaving the inner page, losing focus or unmounting.
    return () => {
      dispatch(setShowTab(true));
    };
  }, [isFocused, isInner]);

  return (
    <InsetFrame
      topInsetBackgroundColor={edge}
      bottomColor={edge}
      barStyle={isFocused ? "dark-content" : undefined}
    >
      <ImWebView
        ref={room}
        isShowImNav="hidden"
        contactsShowBack="hidden"
        messageShowBack="hidden"
        onDepth={setIsInner}
      />
    </InsetFrame>
  );
}
