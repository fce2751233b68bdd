import type { bridgeLinks } from "./page/bridgeLinks.page";
import bundle from "./page/bridgeLinks.page.json";
import { pageCall, scriptElement } from "./pageText";

export const getH5RouteBridgeScript = (): string => pageCall<typeof bridgeLinks>(bundle);

/** In a page with a head the bridge comes before any script of the page's own. */
export const addH5RouteBridgeToHtml = (html: string): string => {
  const element = scriptElement(getH5RouteBridgeScript());
  const head = /<head(\s[^>]*)?>/i.exec(html);
  if (!head) return `${html}\n${element}`;
  const start = head.index + head[0].length;
  return html.slice(0, start) + element + html.slice(start);
};
