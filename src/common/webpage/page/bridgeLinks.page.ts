/*
 * Catches clicks on links and calls of `window.open`, and sends the addresses that the app should
 * open to it as messages with a prefix for their kind. Both ways ask the same function, which also
 * decides whether the page may go on by itself. A cleanup kept on the window takes both hooks out
 * again.
 */
import { getExternalHttpLink, openerOf } from "../addresses";
import { H5_ROUTE_MESSAGE_PREFIX, WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX } from "../pageMessages";
import { tellApp } from "./host";

declare global {
  interface Window {
    __APP_H5_ROUTE_CLEANUP__?: () => void;
  }
}

/** Whether the page itself must leave the link alone, since the app has got it or nobody may. */
function take(link: unknown): boolean {
  const opener = openerOf(link);
  if (opener === "nobody") return true;
  // Without the app around it, a page follows its links itself; refused ones were already stopped
  // above.
  if (opener === "page" || !window.ReactNativeWebView) return false;
  tellApp(
    opener === "browser"
      ? `${WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX}${getExternalHttpLink(link)}`
      : `${H5_ROUTE_MESSAGE_PREFIX}${link}`,
  );
  return true;
}

const anchorAround = (target: EventTarget | null): Element | null => {
  let node = target as Node | null;
  // The press may land on something within the link, such as bold text. Names are lowered because
  // HTML elements report theirs in capitals.
  while (node && node.nodeName.toLowerCase() !== "a") node = node.parentNode;
  return node as Element | null;
};

/** Hands the links of a page to the app instead of following them. */
export function bridgeLinks(): void {
  // Must come before `window.open` is read below, or a second run would wrap the first run's
  // wrapper.
  window.__APP_H5_ROUTE_CLEANUP__?.();

  const onClick = (event: MouseEvent) => {
    if (event.defaultPrevented || event.button !== 0) return;
    if (event.ctrlKey || event.metaKey || event.shiftKey || event.altKey) return;
    const anchor = anchorAround(event.target);
    if (!anchor || anchor.hasAttribute("download") || !take(anchor.getAttribute("href"))) return;
    event.preventDefault();
    // In the capture phase this also keeps the click from handlers further down in the page.
    event.stopImmediatePropagation();
  };
  document.addEventListener("click", onClick, true);

  const openWindow = window.open;
  const open: typeof window.open = (address, ...rest) =>
    take(address) ? null : openWindow.call(window, address, ...rest);
  window.open = open;

  window.__APP_H5_ROUTE_CLEANUP__ = () => {
    document.removeEventListener("click", onClick, true);
    // If someone has replaced the function since, theirs stays.
    if (window.open === open) window.open = openWindow;
    delete window.__APP_H5_ROUTE_CLEANUP__;
  };
}
