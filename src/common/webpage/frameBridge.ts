import type { connectFrame } from "./page/connectFrame.page";
import bundle from "./page/connectFrame.page.json";
import { escapeHtml, pageCall, scriptElement } from "./pageText";

/** A page given as text, made ready for a frame. */
export const framedHtml = (html: string, baseUrl?: string): string => {
  const base = baseUrl ? `<base href="${escapeHtml(baseUrl)}">` : "";
  const addition = base + scriptElement(pageCall<typeof connectFrame>(bundle));
  // Before everything else, but a document type must stay in front.
  const start = /^(\s*<!doctype[^>]*>)?(\s*<html(\s[^>]*)?>)?(\s*<head(\s[^>]*)?>)?/i.exec(html);
  const end = start?.[0].length ?? 0;
  return html.slice(0, end) + addition + html.slice(end);
};
