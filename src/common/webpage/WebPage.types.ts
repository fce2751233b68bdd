import type { ReactNode, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { WebViewProps } from "react-native-webview";

/** A page as text, with the address that its relative links start from, or the address of a page. */
export type WebPageSource =
  { html: string; baseUrl?: string } | { uri: string; headers?: Record<string, string> };

export interface WebPageHandle {
  /** The page gets the text as a "message" event: of its document on the phone, else of its window. */
  postMessage(text: string): void;
  injectJavaScript(script: string): void;
  reload(): void;
  goBack(): void;
  /** The member has tapped on the page just now, so what it asks for is the member's wish. */
  wasTapped(): boolean;
}

export interface PageRequest {
  url: string;
  /** Left out by Android, which doesn't ask about the web pages in frames. */
  isTopFrame?: boolean;
}

export interface PageFailure {
  kind: "load" | "http";
  url: string;
  /** The system's error number, or the HTTP status. */
  code: number;
  description: string;
}

/** Settings that only the phone's web view has; a browser decides these itself. */
type PhoneSettings = Pick<
  WebViewProps,
  | "allowsInlineMediaPlayback"
  | "cacheEnabled"
  | "dataDetectorTypes"
  | "mediaPlaybackRequiresUserAction"
  | "mixedContentMode"
  | "scalesPageToFit"
  | "sharedCookiesEnabled"
  | "textZoom"
  | "thirdPartyCookiesEnabled"
  | "userAgent"
>;

export interface WebPageProps extends PhoneSettings {
  ref?: Ref<WebPageHandle>;
  source: WebPageSource;
  /**
   * Only for pages that this app builds from its own scripts: in a browser they share the app's
   * origin. Whatever the operator, a payment service or anybody else writes must do without.
   */
  own?: boolean;
  /** Fills its parent unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  /** Lies over the page until it has loaded. */
  cover?: ReactNode;
  /** Runs in the page after every load. In a browser only in pages given as text. */
  injectedJavaScript?: string;
  /** What the page passes to `window.ReactNativeWebView.postMessage`, on both platforms. */
  onMessage?: (text: string) => void;
  onLoad?: (url: string) => void;

  // A browser keeps what happens inside a frame to itself: the rest is heard of on the phone only.
  /** A load begins. */
  onStart?: (url: string) => void;
  onError?: (failure: PageFailure) => void;
  onNavigate?: (state: { url: string; canGoBack: boolean; loading: boolean }) => void;
  /** From 0 to 1. */
  onProgress?: (progress: number) => void;
  /** The page asks for a new window. Without a handler the address opens in the same view. */
  onOpenWindow?: (url: string) => void;
  /**
   * The system has ended the page's process, as it does for a payment app that needs the memory.
   * Without a handler `onError` hears of it. The next order, such as `reload`, begins the page anew;
   * one whose screen hears of neither comes back by itself.
   */
  onCrash?: () => void;
  /** Asked before the page goes elsewhere. */
  allowsRequest?: (request: PageRequest) => boolean;
}
