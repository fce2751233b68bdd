import { getExternalHttpLink, isRefusedAddress } from "./addresses";
import { splitH5Link } from "./h5Links";
import { pageCall, scriptElement } from "./pageText";

export const H5_ROUTE_MESSAGE_PREFIX = "__APP_H5_ROUTE__:";
export const WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX = "__APP_EXTERNAL_LINK__:";

type BridgedWindow = Window & {
  ReactNativeWebView?: { postMessage(text: string): void };
  __APP_H5_ROUTE_CLEANUP__?: () => void;
};

/** Runs in the page: hands links to the app instead of following them. */
function bridgeRoutes(
  splitLink: typeof splitH5Link,
  externalLink: typeof getExternalHttpLink,
  isRefused: typeof isRefusedAddress,
  routePrefix: string,
  externalPrefix: string,
): void {
  "show source";
  const page = window as BridgedWindow;
  page.__APP_H5_ROUTE_CLEANUP__?.();

  const take = (link: unknown) => {
    const channel = page.ReactNativeWebView;
    const outside = externalLink(link);
    if (!channel || (!outside && !splitLink(link))) return false;
    channel.postMessage(outside ? externalPrefix + outside : routePrefix + link);
    return true;
  };

  const onClick = (event: MouseEvent) => {
    if (event.defaultPrevented || event.button !== 0) return;
    if (event.ctrlKey || event.metaKey || event.shiftKey || event.altKey) return;
    let node = event.target as Node | null;
    while (node && node.nodeName.toLowerCase() !== "a") node = node.parentNode;
    const anchor = node as Element | null;
    const link = anchor?.getAttribute("href");
    if (!anchor || anchor.hasAttribute("download")) return;
    if (isRefused(link)) {
      event.preventDefault();
    } else if (take(link)) {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
  };
  document.addEventListener("click", onClick, true);

  const openWindow = page.open;
  const open: typeof openWindow = (address, target, features) =>
    isRefused(address) || take(address) ? null : openWindow.call(page, address, target, features);
  page.open = open;

  page.__APP_H5_ROUTE_CLEANUP__ = () => {
    document.removeEventListener("click", onClick, true);
    if (page.open === open) page.open = openWindow;
    delete page.__APP_H5_ROUTE_CLEANUP__;
  };
}

export const getH5RouteBridgeScript = (): string =>
  pageCall(
    bridgeRoutes,
    splitH5Link,
    getExternalHttpLink,
    isRefusedAddress,
    H5_ROUTE_MESSAGE_PREFIX,
    WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX,
  );

/** In a page with a head the bridge comes before any script of the page's own. */
export const addH5RouteBridgeToHtml = (html: string): string => {
  const bridge = scriptElement(getH5RouteBridgeScript());
  const head = /<head(\s[^>]*)?>/i.exec(html);
  if (!head) return `${html}\n${bridge}`;
  const start = head.index + head[0].length;
  return html.slice(0, start) + bridge + html.slice(start);
};
