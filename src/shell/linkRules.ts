/** Addresses that carry script or reach into the phone. Nothing the operator sends may open them. */
export const isDangerousLink = (link: string): boolean =>
  /^(javascript|vbscript|data|file|content|blob|filesystem):/i.test(link);

/** What to copy, as text; empty when there is nothing worth copying. */
export const copyableText = (value: unknown): string => {
  const text = value === undefined || value === null ? "" : String(value).trim();
  return text === "undefined" || text === "null" ? "" : text;
};
