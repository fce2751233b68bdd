import { same } from "@/common/logic/isOn";
import { normalizeUrl } from "@/common/logic/text";

/** One contact of the customer service; the operator may add fields of its own. */
export type KefuLink = { link: string; title: string; tips: string };

export type KefuOpenAction =
  | { type: "legacy" }
  | { type: "empty"; links: [] }
  | { type: "direct"; link: KefuLink }
  | { type: "popup"; links: KefuLink[] };

const trimmed = (value: unknown): string => (typeof value === "string" ? value.trim() : "");

export const normalizeKefuLinks = (links: unknown): KefuLink[] =>
  (Array.isArray(links) ? links : []).flatMap((entry) => {
    const link = trimmed(entry?.link);
    return link
      ? [{ ...entry, link, title: trimmed(entry.title) || link, tips: trimmed(entry.tips) }]
      : [];
  });

/** What a tap on customer service does. Sites without the newer setting have one plain link. */
export const getKefuOpenAction = (
  config: { [field: string]: unknown } | null | undefined,
): KefuOpenAction => {
  if (!config || !Object.hasOwn(config, "CSConfig")) return { type: "legacy" };
  const { links, isShowPopupWhenSingle } = (config.CSConfig ?? {}) as Record<string, unknown>;
  const [first, ...others] = normalizeKefuLinks(links);
  if (!first) return { type: "empty", links: [] };
  return others.length === 0 && !same(isShowPopupWhenSingle, 1)
    ? { type: "direct", link: first }
    : { type: "popup", links: [first, ...others] };
};

/** Whether a link says by itself where it leads; otherwise it is a page of the operator's site. */
export const hasOrigin = (link: string): boolean => /^([a-z][a-z\d+.-]*:|\/\/)/i.test(link);

/** Puts the site's origin before a link without one. Without a host the link stays as it is. */
export const completeLink = (link: string, host: unknown): string => {
  const site = typeof host === "string" ? host.trim() : "";
  if (!site || hasOrigin(link)) return link;
  const address = hasOrigin(site) ? normalizeUrl(site) : `https://${site}`;
  const origin = /^[a-z][a-z\d+.-]*:\/\/[^/?#]+/i.exec(address)?.[0];
  return origin ? `${origin}${link.startsWith("/") ? "" : "/"}${link}` : link;
};
