import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { WebView } from "react-native-webview";
import type { WebViewErrorEvent } from "react-native-webview/lib/WebViewTypes";
import { onForegroundChange, whenForeground } from "@/platform/appState";
import { isOtherAppsAddress, isRefusedAddress } from "./addresses";
import { webPageParts } from "./connection";
import { useRefusedSource } from "./useRefusedSource";
import type { PageRequest, WebPageProps } from "./WebPage.types";

/** A tap counts for so many milliseconds, and a finger that moves so far scrolls. */
const tap = { lasts: 1000, strays: 10 };

/** A web page inside a screen. It exchanges texts with the app, and nothing else. */
export function WebPage({
  ref,
  source,
  own: _own,
  style = styles.fill,
  cover,
  onMessage,
  onStart,
  onLoad,
  onError,
  onNavigate,
  onProgress,
  onOpenWindow,
  onCrash,
  allowsRequest,
  ...settings
}: WebPageProps) {
  const refused = useRefusedSource(source, onError);
  const view = useRef<WebView>(null);
  const touch = useRef({ x: 0, y: 0, tapped: 0 });
  const hasLoaded = useRef(false);
  // A view whose process has ended stays blank for good, so it makes room for a new one.
  const [isGone, setIsGone] = useState(false);

  const order = (give: (page: WebView) => void) => {
    if (isGone) setIsGone(false);
    else if (view.current) give(view.current);
  };
  useImperativeHandle(ref, () => ({
    postMessage: (text) => order((page) => page.postMessage(text)),
    injectJavaScript: (script) => order((page) => page.injectJavaScript(script)),
    reload: () => order((page) => page.reload()),
    goBack: () => order((page) => page.goBack()),
    wasTapped: () => Date.now() - touch.current.tapped < tap.lasts,
  }));

  const touchStart = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    touch.current = { x, y, tapped: 0 };
  };
  const touchEnd = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const { x, y } = touch.current;
    if (Math.hypot(pageX - x, pageY - y) < tap.strays) touch.current.tapped = Date.now();
  };

  const mayLoad = (request: PageRequest): boolean => {
    if (isRefusedAddress(request.url)) return false;
    if (allowsRequest?.(request) === false) return false;
    if (!isOtherAppsAddress(request.url)) return true;
    webPageParts().openLink(request.url);
    return false;
  };

  // Android waits a quarter of a second for the answer above, then it tries to load even an address
  // of another app. Screens hear nothing of that, and the page that led there comes back.
  const isPage = (url: string) => !isOtherAppsAddress(url);
  const fail = (event: WebViewErrorEvent) => {
    const { url, code, description, domain } = event.nativeEvent;
    if (isPage(url)) {
      return onError?.({ kind: "load", url, code, description: description || domain || "" });
    }
    event.preventDefault();
    view.current?.goBack();
  };

  const crash = () => {
    setIsGone(true);
    if (onCrash) return onCrash();
    const url = "uri" in source ? source.uri : "";
    onError?.({ kind: "load", url, code: 0, description: "网页已被系统关闭" });
  };
  const comesBack = isGone && !onCrash && !onError;
  useEffect(() => {
    if (!comesBack) return;
    const begin = () => setIsGone(false);
    // One that can't even load would end its process again and again.
    if (!hasLoaded.current) return onForegroundChange((isFront) => isFront && begin());
    hasLoaded.current = false;
    return whenForeground(begin);
  }, [comesBack]);

  return (
    <View style={style} onTouchStart={touchStart} onTouchEnd={touchEnd}>
      {!refused && !isGone && (
        <WebView
          {...settings}
          ref={view}
          source={source}
          style={styles.page}
          originWhitelist={["*"]}
          setSupportMultipleWindows={onOpenWindow !== undefined}
          startInLoadingState={cover !== undefined}
          renderLoading={() => <View style={StyleSheet.absoluteFill}>{cover}</View>}
          // Screens tell of a failure in their own words.
          renderError={() => <View />}
          onShouldStartLoadWithRequest={mayLoad}
          onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
          onLoadStart={({ nativeEvent: { url } }) => isPage(url) && onStart?.(url)}
          onLoad={({ nativeEvent: { url } }) => {
            hasLoaded.current = true;
            if (isPage(url)) onLoad?.(url);
          }}
          onError={fail}
          onHttpError={({ nativeEvent: { url, statusCode, description } }) =>
            onError?.({ kind: "http", url, code: statusCode, description })
          }
          onNavigationStateChange={(state) => isPage(state.url) && onNavigate?.(state)}
          onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.progress)}
          onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
          onRenderProcessGone={crash}
          onContentProcessDidTerminate={crash}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { backgroundColor: "transparent" },
});
