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
