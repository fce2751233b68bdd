import { ActivityIndicator } from "react-native";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdUEditorWeb } from "@/common/webpage/pageBuilders";
import type { Notice } from "@/net/catalogue";
import { noticeBody } from "./noticeRules";

const fitting = `
.content { padding: 0; width: 100%; }
.content * { max-width: 100%; box-sizing: border-box; }
`;

interface NoticeBodyProps {
  notice: Notice;
  close: () => void;
  /** Grows with the text to this width; without it, the text scrolls within its place. */
  width?: number;
}

/** What a notice says, as the operator has written it. */
export const NoticeBody = ({ notice, close, width }: NoticeBodyProps) => (
  <AutoHeightWebView
    source={{ html: createdUEditorWeb(noticeBody(notice), fitting) }}
    autoHeight={width !== undefined}
    width={width}
    enableH5Route
    onH5Route={close}
    cover={<ActivityIndicator color="#aaa" />}
  />
);
