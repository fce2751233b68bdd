import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { useWindowDimensions } from "react-native";
import { RT } from "../overlay/RT";
import { getExternalHttpLink, isRefusedAddress } from "./addresses";
import { getAutoHeightScript, reportedHeight, STOP_AUTO_HEIGHT_SCRIPT } from "./autoHeight";
import { type LinkTarget, webPageParts } from "./connection";
import {
  H5_ROUTE_MESSAGE_PREFIX,
  HEIGHT_MESSAGE_PREFIX,
  WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX,
} from "./pageMessages";
import { scriptValue } from "./pageText";
import { addH5RouteBridgeToHtml } from "./routeBridge";
import { WebPage } from "./WebPage";
import type { PageRequest, WebPageHandle, WebPageProps } from "./WebPage.types";

export interface AutoHeightWebViewProps extends WebPageProps {
  /** The view grows with the page, which then doesn't scroll by itself. */
  autoHeight?: boolean;
  /**
   * Links open the app's screens, and outside pages in the browser, when the member taps on them.
   * Only for pages given as text.
   */
  enableH5Route?: boolean;
  /** Until the page reports its height. */
  defaultHeight?: number;
  /** Selector of the element whose height counts; the whole page without one. */
  forDom?: string;
  width?: number;
  /** Just before a link opens a screen: a popup closes itself here. */
  onH5Route?: (route: LinkTarget) => void;
}

/** Text of the operator within a screen that scrolls by itself. */
export function AutoHeightWebView({
  ref,
  source,
  autoHeight = false,
  enableH5Route = false,
  defaultHeight = 100,
  forDom = "",
  width,
  style,
  scrollEnabled = !autoHeight,
  injectedJavaScript,
  onH5Route,
  onMessage,
  onOpenWindow,
  allowsRequest,
  ...rest
}: AutoHeightWebViewProps) {
  const page = useRef<WebPageHandle>(null);
  useImperativeHandle(ref, () => page.current as WebPageHandle);
  const window = useWindowDimensions();

  // A height counts for the page that it was measured on.
  const text = "html" in source ? source.html : undefined;
  const content = JSON.stringify([autoHeight, forDom, text ?? ("uri" in source && source.uri)]);
  const [measured, setMeasured] = useState({ content, height: 0 });
  const height = (measured.content === content && measured.height) || defaultHeight;

  const script = autoHeight ? getAutoHeightScript(forDom) : "";
  useScriptChanges(script, (change) => page.current?.injectJavaScript(change));

  const bridged = enableH5Route && text !== undefined;
  // A page's own script could send the member anywhere.
  const isAsked = () => page.current?.wasTapped() === true;

  /** Whether the link was one for the app, be it opened or refused with a message. */
  const openRoute = (link: string): boolean => {
    const route = bridged ? webPageParts().resolveRoute(link) : null;
    if (!route) return false;
    if ("error" in route) {
      RT.toast(route.error);
    } else {
      onH5Route?.(route);
      webPageParts().openRoute(route.page, route.params);
    }
    return true;
  };

  const openOutside = (link: string): boolean => {
    const address = bridged && getExternalHttpLink(link);
    if (!address) return false;
    webPageParts().openLink(address);
    return true;
  };

  const receive = (message: string) => {
    if (bridged && message.startsWith(WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX)) {
      if (isAsked()) openOutside(message.slice(WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX.length));
    } else if (bridged && message.startsWith(H5_ROUTE_MESSAGE_PREFIX)) {
      if (isAsked()) openRoute(message.slice(H5_ROUTE_MESSAGE_PREFIX.length));
    } else if (autoHeight && message.startsWith(HEIGHT_MESSAGE_PREFIX)) {
      const reported = reportedHeight(message);
      if (reported) setMeasured({ content, height: reported });
    } else {
      onMessage?.(message);
    }
  };

  const mayLoad = (request: PageRequest): boolean => {
    const isFrame = request.isTopFrame === false;
    // A frame within the page may load, but not open other apps.
    const stays = isFrame ? /^(about|https?):/i : /^about:/i;
    if (bridged && !stays.test(request.url) && !isAsked()) return false;
    if (!isFrame && (openRoute(request.url) || openOutside(request.url))) return false;
    return allowsRequest?.(request) ?? true;
  };

  const openWindow = (url: string) => {
    if (isRefusedAddress(url) || (bridged && !isAsked())) return;
    if (openRoute(url) || openOutside(url)) return;
    if (onOpenWindow) onOpenWindow(url);
    else if (/^(about:|(?![a-z][a-z\d+.-]*:|\/\/).)/i.test(url)) {
      page.current?.injectJavaScript(`window.location.href = ${scriptValue(url)};\ntrue;`);
    } else webPageParts().openLink(url);
  };

  return (
    <WebPage
      {...rest}
      ref={page}
      source={bridged ? { ...source, html: addH5RouteBridgeToHtml(text) } : source}
      scrollEnabled={scrollEnabled}
      style={[
        (autoHeight || width !== undefined) && { width: width ?? window.width },
        style ?? (!autoHeight && { flex: 1 }),
        autoHeight && { height },
      ]}
      injectedJavaScript={
        autoHeight ? `${script}\n;\n${injectedJavaScript ?? ""}\ntrue;` : injectedJavaScript
      }
      onMessage={autoHeight || bridged || onMessage ? receive : undefined}
      allowsRequest={bridged || allowsRequest ? mayLoad : undefined}
      onOpenWindow={bridged || onOpenWindow ? openWindow : undefined}
    />
  );
}

/** A page that is already there gets a changed script at once; a new one gets it when it loads. */
function useScriptChanges(script: string, inject: (script: string) => void): void {
  const running = useRef(script);
  const change = useEffectEvent(inject);
  useEffect(() => {
    if (running.current === script) return;
    running.current = script;
    change(script || STOP_AUTO_HEIGHT_SCRIPT);
  }, [script]);
}
