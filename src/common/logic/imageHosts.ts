/**
 * The addresses at which a stored picture may be found: its path on each host in turn. The host of
 * a full address gives way to them too.
 */
export function candidateAddresses(
  source: string | null | undefined,
  domains: readonly string[] = [],
): string[] {
  const path = (source ?? "")
    .trim()
    .replace(/^\/+/, "")
    .replace(/^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i, "")
    .replace(/^\/+/, "");
  const origins = domains
    .map((domain) => /^\s*(https?:\/\/[^/?#\s]+)/i.exec(domain)?.[1])
    .filter((origin) => origin !== undefined);
  return path === "" || origins.length === 0 ? [""] : origins.map((origin) => `${origin}/${path}`);
}
