import type { PageFailure } from "@/common/webpage/WebPage.types";
import { withoutPlace } from "./pageHistory";

/** Why a page could not be shown. */
export interface PageTrouble {
  url: string;
  reason: string;
}

export const reasonOf = ({ kind, code, description }: PageFailure): string =>
  kind === "http"
    ? `HTTP 错误：${code}`
    : `${description || "页面加载失败"}${code ? `（${code}）` : ""}`;

/**
 * What is left of a trouble when a page starts. Android tells of a start only once the page has been
 * answered, and so after its error: that one stays.
 */
export const troubleAtStart = (
  trouble: PageTrouble | undefined,
  url: string,
): PageTrouble | undefined =>
  trouble && withoutPlace(trouble.url) === withoutPlace(url) ? trouble : undefined;
