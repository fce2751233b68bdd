import type { writeMembersText } from "./page/writeMembersText.page";
import bundle from "./page/writeMembersText.page.json";
import { escapeHtml, pageCall, scriptElement } from "./pageText";

/** No post needs more; a reader's phone would work on them for minutes. */
const mostTags = 10_000;

/** The text up to its last tag that counts. */
function withinTags(html: string): string {
  const tag = /<[a-z/!?]/gi;
  for (let count = 0; count < mostTags; count++) if (!tag.test(html)) return html;
  const next = tag.exec(html);
  return next ? html.slice(0, next.index) : html;
}

/** Stored pictures bear no address that a page could load. What is found is judged in the page. */
const withPictures = (html: string, addressOf: (stored: string) => string): string =>
  html.replace(
    /(<img\s(?:[^<>]*?\s)?src\s*=\s*)(?:"([^"<>]*)"|'([^'<>]*)')/gi,
    (_, start: string, double?: string, single?: string) =>
      `${start}"${escapeHtml(addressOf((double ?? single ?? "").replace(/&amp;/g, "&")))}"`,
  );

/**
 * What one member wrote, as it may stand in a page that others read: only what belongs into a text is
 * left of it. No text of a member goes into a page without this. `pictureAddress` finds the stored
 * pictures.
 */
export const membersText = (
  html: string | null | undefined,
  pictureAddress: (stored: string) => string,
): string =>
  scriptElement(
    pageCall<typeof writeMembersText>(bundle, withPictures(withinTags(html ?? ""), pictureAddress)),
  );
