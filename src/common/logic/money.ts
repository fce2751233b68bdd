/**
 * Cleans an amount that is being typed: digits, one point, and no more decimals than allowed.
 * It stays text, so that what was typed is what is sent.
 */
export function cleanMoney(typed: string, decimals = 2): string {
  const [whole = "", ...rest] = typed
    .normalize("NFKC")
    .replace(/。/g, ".")
    .replace(/[^\d.]/g, "")
    .split(".");
  const amount = whole.replace(/^0+(?=\d)/, "");
  if (rest.length === 0 || decimals === 0) return amount;
  return `${amount || "0"}.${rest.join("").slice(0, decimals)}`;
}
