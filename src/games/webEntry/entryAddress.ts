import { normalizeUrl } from "@/common/logic/text";

/** An entry's address with a time stamp, so that no cache answers. */
export function addCacheBuster(href: unknown, now: number): string {
  const [, base = "", place = ""] = /^([^#]*)(.*)$/s.exec(normalizeUrl(href)) ?? [];
  if (!base) return place;
  const joint = !base.includes("?") ? "?" : /[?&]$/.test(base) ? "" : "&";
  return `${base}${joint}_t=${now}${place}`;
}

/** Where the picture of a button lies; empty without one. */
export const buttonIcon = (icon: string, cdn: string): string =>
  !icon || /^(https?:|\/\/|data:)/i.test(icon)
    ? icon
    : `${cdn.replace(/\/$/, "")}/${icon.replace(/^\/+/, "")}`;

/** The route that a button names, in whatever case, as one of the navigators writes it. */
export function routeNamed(target: string, navigators: readonly (readonly string[])[]): string {
  const name = (target.split("?")[0] ?? "").replace(/^\/+|\/+$/g, "");
  const written = navigators.flat().find((route) => route.toLowerCase() === name.toLowerCase());
  return written ?? name;
}
