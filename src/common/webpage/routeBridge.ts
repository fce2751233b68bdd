import { pageCall, scriptElement } from "./pageText";

export const H5_ROUTE_MESSAGE_PREFIX = "__APP_H5_ROUTE__:";
export const WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX = "__APP_EXTERNAL_LINK__:";

/**
 * Which links a page hands over: the same that `getExternalHttpLink` and `splitH5Link` accept and
 * `isRefusedAddress` refuses. Answers the message for the app, "refused", or nothing.
 */
export const linkJudge = String.raw`function (routePrefix, externalPrefix) {
  return function (link) {
    if (typeof link !== "string") return "";
    const address = link.trim();
    if (/^https?:\/\//i.test(address)) return externalPrefix + address;
    const scheme = link.replace(/[^!-~]+/g, "");
    if (/^(javascript|vbscript|data|file|content|blob|filesystem):/i.test(scheme)) return "refused";
    if (/^([a-z][a-z\d+.-]*:|\/\/|#(?!\/))|[\\\x00-\x1f]/i.test(address)) return "";
    try {
      const path = decodeURIComponent(address.replace(/^\/?#(?=\/)/, "").replace(/^\.\//, "").split(/[?#]/)[0]);
      return path && !/^\/\/|[\\\x00-\x20]/.test(path) ? routePrefix + link : "";
    } catch (error) {
      return "";
    }
  };
}`;

/** Hands the links of a page to the app instead of following them. */
const bridge = `function (routePrefix, externalPrefix) {
  if (window.__APP_H5_ROUTE_CLEANUP__) window.__APP_H5_ROUTE_CLEANUP__();
  const judge = (${linkJudge})(routePrefix, externalPrefix);

  // Whether the page itself must leave the link alone.
  const take = (link) => {
    const message = judge(link);
    if (message === "refused") return true;
    if (!message || !window.ReactNativeWebView) return false;
    window.ReactNativeWebView.postMessage(message);
    return true;
  };

  const onClick = (event) => {
    if (event.defaultPrevented || event.button !== 0) return;
    if (event.ctrlKey || event.metaKey || event.shiftKey || event.altKey) return;
    let node = event.target;
    while (node && node.nodeName.toLowerCase() !== "a") node = node.parentNode;
    if (!node || node.hasAttribute("download") || !take(node.getAttribute("href"))) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  document.addEventListener("click", onClick, true);

  const openWindow = window.open;
  const open = function (address) {
    return take(address) ? null : openWindow.apply(window, arguments);
  };
  window.open = open;

  window.__APP_H5_ROUTE_CLEANUP__ = () => {
    document.removeEventListener("click", onClick, true);
    if (window.open === open) window.open = openWindow;
    delete window.__APP_H5_ROUTE_CLEANUP__;
  };
}`;

export const getH5RouteBridgeScript = (): string =>
  pageCall(bridge, H5_ROUTE_MESSAGE_PREFIX, WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX);

/** In a page with a head the bridge comes before any script of the page's own. */
export const addH5RouteBridgeToHtml = (html: string): string => {
  const element = scriptElement(getH5RouteBridgeScript());
  const head = /<head(\s[^>]*)?>/i.exec(html);
  if (!head) return `${html}\n${element}`;
  const start = head.index + head[0].length;
  return html.slice(0, start) + element + html.slice(start);
};
