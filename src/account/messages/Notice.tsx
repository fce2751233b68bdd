/*
 * Shows one notice, its head above its HTML text, from what the route's parameters carry. The
 * operator's configuration can hide the time.
 */
import { isOff } from "@/common/logic/isOn";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdUEditorWeb } from "@/common/webpage/pageBuilders";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useConfig } from "@/store/config/read";
import { LetterHead, letterStyles } from "./LetterHead";

export function Notice({ route }: ScreenProps<"Notice">) {
  const { noticeTitle, noticeFuText, creationTime } = route.params ?? {};
  // A setting that is missing keeps the time visible; only a value that `isOff` accepts hides it,
  // by passing no time to the head.
  const { showNoticePopupCreatTime: showsTime } = useConfig("notice_config");
  return (
    <PageView title="公告" content="normal" appBackgroundColor="#fff">
      <LetterHead
        kind="notice"
        title={noticeTitle}
        time={showsTime != null && isOff(showsTime) ? undefined : creationTime}
      />
      <AutoHeightWebView
        source={{ html: createdUEditorWeb(noticeFuText, letterStyles) }}
        enableH5Route
      />
    </PageView>
  );
}
