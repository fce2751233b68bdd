import { HEIGHT_MESSAGE_PREFIX } from "../pageMessages";
import { tellApp } from "./host";

declare global {
  interface Window {
    __APP_AUTO_HEIGHT_CLEANUP__?: () => void;
  }
}

/** One pixel of the page must be one layout unit of the app. */
function fixScale(): void {
  let viewport = document.querySelector<HTMLMetaElement>('meta[name="viewport"]');
  if (!viewport) {
    viewport = document.createElement("meta");
    viewport.name = "viewport";
    (document.head || document.documentElement).appendChild(viewport);
  }
  viewport.content = "initial-scale=1, maximum-scale=1, user-scalable=0";
}

function find(selector: string): HTMLElement {
  try {
    return (selector && document.querySelector<HTMLElement>(selector)) || document.body;
  } catch {
    // A selector that cannot be read measures the whole page.
    return document.body;
  }
}

/** Reports how high the content of a page is, now and whenever that changes. */
export function reportHeight(selector: string): void {
  window.__APP_AUTO_HEIGHT_CLEANUP__?.();
  if (!document.body) return;
  fixScale();
  const target = find(selector);

  let stopped = false;
  let pending = false;
  let sent = 0;
  const measure = () => {
    pending = false;
    if (stopped || !window.ReactNativeWebView) return;
    const { scrollHeight, offsetHeight, clientHeight } = target;
    const height = Math.ceil(Math.max(scrollHeight || 0, offsetHeight || 0, clientHeight || 0));
    if (height <= 0 || height === sent) return;
    sent = height;
    tellApp(HEIGHT_MESSAGE_PREFIX + height);
  };
  const schedule = () => {
    if (pending || stopped) return;
    pending = true;
    requestAnimationFrame(measure);
  };

  const changes = new MutationObserver(schedule);
  changes.observe(document.body, {
    childList: true,
    attributes: true,
    characterData: true,
    subtree: true,
  });
  // Older web views have none: the timers below stand in.
  const size = window.ResizeObserver && new ResizeObserver(schedule);
  size?.observe(target);
  // In the capture phase, so that pictures count.
  const events: [EventTarget, string][] = [
    [document, "load"],
    [document, "error"],
    [window, "load"],
    [window, "resize"],
  ];
  for (const [place, name] of events) place.addEventListener(name, schedule, true);
  document.fonts.ready.then(schedule);
  const timers = [100, 500, 3000].map((wait) => setTimeout(schedule, wait));
  schedule();

  window.__APP_AUTO_HEIGHT_CLEANUP__ = () => {
    stopped = true;
    changes.disconnect();
    size?.disconnect();
    for (const timer of timers) clearTimeout(timer);
    for (const [place, name] of events) place.removeEventListener(name, schedule, true);
    delete window.__APP_AUTO_HEIGHT_CLEANUP__;
  };
}
