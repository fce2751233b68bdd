// Which links are opened, and by whom. The scripts of web pages ask the same functions as the app.

/** Addresses that carry script or reach into the phone are never opened. */
export const isRefusedAddress = (address: unknown): boolean => {
  // Browsers skip blanks and control characters in a scheme, so they hide nothing here.
  const link = typeof address === "string" ? address.replace(/[^!-~]+/g, "") : "";
  return /^(javascript|vbscript|data|file|content|blob|filesystem):/i.test(link);
};

/** What another app opens: a payment app, the telephone. */
export const isOtherAppsAddress = (address: string): boolean =>
  /^(?!https?:|about:)[a-z][\w+.-]*:/i.test(address) && !isRefusedAddress(address);

/** The address without blanks around it when it is one of the web, else nothing. */
export const getExternalHttpLink = (address: unknown): string | null => {
  const link = typeof address === "string" ? address.trim() : "";
  return /^https?:\/\//i.test(link) ? link : null;
};

interface SplitLink {
  /** Lower case, with a leading and no trailing slash. */
  path: string;
  /** As written. */
  query: string;
}

/** Whether a link holds a backslash, or a sign up to this one of the control characters. */
export const holdsAny = (text: string, lastControl: number): boolean =>
  [...text].some((sign) => sign === "\\" || sign.charCodeAt(0) <= lastControl);

/** A link within the mobile web site; nothing for any other, in-page anchors included. */
export const splitH5Link = (link: unknown): SplitLink | null => {
  if (typeof link !== "string") return null;
  let rest = link.trim();
  if (!rest || /^([a-z][a-z\d+.-]*:|\/\/)/i.test(rest) || holdsAny(rest, 31)) return null;

  // The site's own routes may stand behind a "#".
  if (rest.startsWith("/#/")) rest = rest.slice(2);
  else if (rest.startsWith("#/")) rest = rest.slice(1);
  else if (rest.startsWith("#")) return null;
  if (rest.startsWith("./")) rest = rest.slice(2);
  rest = rest.split("#")[0] ?? "";

  const mark = rest.indexOf("?");
  let path = mark < 0 ? rest : rest.slice(0, mark);
  try {
    path = decodeURIComponent(path);
  } catch {
    return null;
  }
  if (!path || path.startsWith("//") || holdsAny(path, 32)) return null;
  if (!path.startsWith("/")) path = `/${path}`;
  return {
    path: path.replace(/\/$/, "").toLowerCase(),
    query: mark < 0 ? "" : rest.slice(mark + 1),
  };
};

/** Who opens a link that stands in a page: the browser, a screen of the app, nobody, or the page. */
export const openerOf = (link: unknown): "browser" | "app" | "nobody" | "page" => {
  if (getExternalHttpLink(link)) return "browser";
  if (isRefusedAddress(link)) return "nobody";
  return splitH5Link(link) ? "app" : "page";
};
