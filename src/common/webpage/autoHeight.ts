import type { reportHeight } from "./page/reportHeight.page";
import bundle from "./page/reportHeight.page.json";
import { HEIGHT_MESSAGE_PREFIX } from "./pageMessages";
import { pageCall } from "./pageText";

/** An empty selector measures the body. */
export const getAutoHeightScript = (selector: string): string =>
  pageCall<typeof reportHeight>(bundle, selector);

export const STOP_AUTO_HEIGHT_SCRIPT =
  "if (window.__APP_AUTO_HEIGHT_CLEANUP__) window.__APP_AUTO_HEIGHT_CLEANUP__();\ntrue;";

/** The height that a message reports; nothing when its number is of no use. */
export const reportedHeight = (message: string): number | undefined => {
  const height = Math.ceil(Number(message.slice(HEIGHT_MESSAGE_PREFIX.length)));
  return Number.isFinite(height) && height > 0 ? height : undefined;
};
