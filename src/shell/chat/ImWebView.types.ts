import type { Ref } from "react";
import type { WebPageHandle } from "@/common/webpage/WebPage.types";

/** What the panel and the chat tab ask of the chat room. */
export interface ImWebViewHandle {
  /** Looks for a line, or takes the last one that worked, and loads the chat page. */
  init(forceGetImUrl?: boolean): void;
  /** One page back within the chat; false when there is none to go back to. */
  goBack(): boolean;
  /** The chat page, for messages to it. Empty until it is shown. */
  WebviewRef: WebPageHandle | null;
  /** Asks the chat page to show one of its own pages. */
  openRoute(page: string): void;
  getData(): object;
}

export interface ImWebViewProps {
  ref?: Ref<ImWebViewHandle>;
  /** The chat page has loaded its document. */
  onDocLoad?: () => void;
}
