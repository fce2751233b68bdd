/** As much of the operator's `template` record as decides about headers. */
export type HeaderTemplate = { header?: string; indexApp?: string; index?: string };

export type HeaderStyle = "default" | "plain" | "account" | "sideMenu" | "indexDrawer" | "none";

const styles: Record<string, HeaderStyle> = {
  kesate: "plain",
  Misapa01: "account",
  basave3: "sideMenu",
};

/**
 * One key names the header of the whole app; one home template brings its own for its home page.
 * A key that names no header leaves the page without one.
 */
export const chooseHeader = (
  template: HeaderTemplate | undefined,
  isIndexPage = false,
): HeaderStyle => {
  const home = template?.indexApp || template?.index;
  if (isIndexPage && home === "Rosadu") return "indexDrawer";
  const header = template?.header;
  if (header === undefined || header === null) return "default";
  return styles[header] ?? "none";
};
