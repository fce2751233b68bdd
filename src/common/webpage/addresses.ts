/**
 * These rules run in the app and, as their own source text, inside web pages. So each function
 * stands by itself, and "show source" makes the phone's engine keep its text.
 */

/** Addresses that carry script or reach into the phone are never opened. */
export function isRefusedAddress(address: unknown): boolean {
  "show source";
  // Browsers skip blanks and control characters in a scheme, so they hide nothing here.
  const link = typeof address === "string" ? address.replace(/[^!-~]+/g, "") : "";
  return /^(javascript|vbscript|data|file|content|blob|filesystem):/i.test(link);
}

/** The address without blanks around it when it is one of the web, else nothing. */
export function getExternalHttpLink(address: unknown): string | null {
  "show source";
  const link = typeof address === "string" ? address.trim() : "";
  return /^https?:\/\//i.test(link) ? link : null;
}
