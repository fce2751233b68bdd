import { pageCall } from "./pageText";

export const HEIGHT_MESSAGE_PREFIX = "__APP_WEBVIEW_HEIGHT__:";

type MeasuredWindow = Window &
  typeof globalThis & {
    ReactNativeWebView?: { postMessage(text: string): void };
    __APP_AUTO_HEIGHT_CLEANUP__?: () => void;
  };

/** Runs in the page: reports how high its content is, now and whenever that changes. */
function reportHeight(selector: string, prefix: string): void {
  "show source";
  const page = window as MeasuredWindow;
  page.__APP_AUTO_HEIGHT_CLEANUP__?.();
  const body = document.body;
  if (!body) return;

  // One pixel of the page must be one layout unit of the app.
  let viewport = document.querySelector('meta[name="viewport"]');
  if (!viewport) {
    viewport = document.createElement("meta");
    viewport.setAttribute("name", "viewport");
    (document.head || document.documentElement).appendChild(viewport);
  }
  viewport.setAttribute("content", "initial-scale=1, maximum-scale=1, user-scalable=0");

  let target: HTMLElement = body;
  try {
    target = (selector && document.querySelector<HTMLElement>(selector)) || body;
  } catch {
    // A selector that cannot be read measures the whole page.
  }

  let stopped = false;
  let pending = false;
  let sent = 0;
  const measure = () => {
    pending = false;
    if (stopped) return;
    const { scrollHeight, offsetHeight, clientHeight } = target;
    const height = Math.ceil(Math.max(scrollHeight, offsetHeight || 0, clientHeight));
    if (height <= 0 || height === sent || !page.ReactNativeWebView) return;
    sent = height;
    page.ReactNativeWebView.postMessage(prefix + height);
  };
  const schedule = () => {
    if (pending || stopped) return;
    pending = true;
    if (page.requestAnimationFrame) page.requestAnimationFrame(measure);
    else setTimeout(measure, 0);
  };

  const changes = page.MutationObserver && new page.MutationObserver(schedule);
  changes?.observe(body, {
    childList: true,
    attributes: true,
    characterData: true,
    subtree: true,
  });
  const sizes = page.ResizeObserver && new page.ResizeObserver(schedule);
  sizes?.observe(target);
  document.addEventListener("load", schedule, true);
  document.addEventListener("error", schedule, true);
  page.addEventListener("load", schedule);
  page.addEventListener("resize", schedule);
  document.fonts?.ready.then(schedule);
  const timers = [100, 500, 3000].map((wait) => setTimeout(schedule, wait));
  schedule();

  page.__APP_AUTO_HEIGHT_CLEANUP__ = () => {
    stopped = true;
    changes?.disconnect();
    sizes?.disconnect();
    timers.forEach(clearTimeout);
    document.removeEventListener("load", schedule, true);
    document.removeEventListener("error", schedule, true);
    page.removeEventListener("load", schedule);
    page.removeEventListener("resize", schedule);
    delete page.__APP_AUTO_HEIGHT_CLEANUP__;
  };
}

/** An empty selector measures the body. */
export const getAutoHeightScript = (selector: string): string =>
  pageCall(reportHeight, selector, HEIGHT_MESSAGE_PREFIX);

export const STOP_AUTO_HEIGHT_SCRIPT =
  "window.__APP_AUTO_HEIGHT_CLEANUP__ && window.__APP_AUTO_HEIGHT_CLEANUP__();\ntrue;";

/** The height that a message reports; nothing when its number is of no use. */
export const reportedHeight = (message: string): number | undefined => {
  const height = Math.ceil(Number(message.slice(HEIGHT_MESSAGE_PREFIX.length)));
  return Number.isFinite(height) && height > 0 ? height : undefined;
};
