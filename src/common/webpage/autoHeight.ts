import { pageCall } from "./pageText";

export const HEIGHT_MESSAGE_PREFIX = "__APP_WEBVIEW_HEIGHT__:";

/** Reports how high the content of a page is, now and whenever that changes. */
const reportHeight = `function (selector, prefix) {
  if (window.__APP_AUTO_HEIGHT_CLEANUP__) window.__APP_AUTO_HEIGHT_CLEANUP__();
  const body = document.body;
  if (!body) return;

  // One pixel of the page must be one layout unit of the app.
  let viewport = document.querySelector('meta[name="viewport"]');
  if (!viewport) {
    viewport = document.createElement("meta");
    viewport.name = "viewport";
    (document.head || document.documentElement).appendChild(viewport);
  }
  viewport.content = "initial-scale=1, maximum-scale=1, user-scalable=0";

  let target = body;
  try {
    target = (selector && document.querySelector(selector)) || body;
  } catch (error) {
    // A selector that cannot be read measures the whole page.
  }

  let stopped = false;
  let pending = false;
  let sent = 0;
  const measure = () => {
    pending = false;
    if (stopped || !window.ReactNativeWebView) return;
    const sizes = [target.scrollHeight, target.offsetHeight, target.clientHeight];
    const height = Math.ceil(Math.max.apply(null, sizes.map((size) => size || 0)));
    if (height <= 0 || height === sent) return;
    sent = height;
    window.ReactNativeWebView.postMessage(prefix + height);
  };
  const schedule = () => {
    if (pending || stopped) return;
    pending = true;
    if (window.requestAnimationFrame) window.requestAnimationFrame(measure);
    else setTimeout(measure, 0);
  };

  const observers = [];
  if (window.MutationObserver) {
    const changes = new MutationObserver(schedule);
    changes.observe(body, { childList: true, attributes: true, characterData: true, subtree: true });
    observers.push(changes);
  }
  if (window.ResizeObserver) {
    const size = new ResizeObserver(schedule);
    size.observe(target);
    observers.push(size);
  }
  // In the capture phase, so that pictures count.
  const events = [[document, "load"], [document, "error"], [window, "load"], [window, "resize"]];
  events.forEach(([place, name]) => place.addEventListener(name, schedule, true));
  if (document.fonts && document.fonts.ready) document.fonts.ready.then(schedule);
  const timers = [100, 500, 3000].map((wait) => setTimeout(schedule, wait));
  schedule();

  window.__APP_AUTO_HEIGHT_CLEANUP__ = () => {
    stopped = true;
    observers.forEach((observer) => observer.disconnect());
    timers.forEach((timer) => clearTimeout(timer));
    events.forEach(([place, name]) => place.removeEventListener(name, schedule, true));
    delete window.__APP_AUTO_HEIGHT_CLEANUP__;
  };
}`;

/** An empty selector measures the body. */
export const getAutoHeightScript = (selector: string): string =>
  pageCall(reportHeight, selector, HEIGHT_MESSAGE_PREFIX);

export const STOP_AUTO_HEIGHT_SCRIPT =
  "if (window.__APP_AUTO_HEIGHT_CLEANUP__) window.__APP_AUTO_HEIGHT_CLEANUP__();\ntrue;";

/** The height that a message reports; nothing when its number is of no use. */
export const reportedHeight = (message: string): number | undefined => {
  const height = Math.ceil(Number(message.slice(HEIGHT_MESSAGE_PREFIX.length)));
  return Number.isFinite(height) && height > 0 ? height : undefined;
};
