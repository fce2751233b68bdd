const grouped = /^\s*[+-]?\d{1,3}(,\d{3})+(\.\d*)?\s*$/;

/** "1,026.00" without the comma between its thousands. Any other text stays as it is. */
export const ungrouped = (amount: string): string =>
  grouped.test(amount) ? amount.replaceAll(",", "") : amount;

/** An amount as a number, to compare it; what is none is 0. */
export const amountNumber = (amount: number | string | null | undefined): number =>
  Number(ungrouped(String(amount ?? 0))) || 0;

/**
 * What a field keeps of an amount that is being typed: digits, one point, and no more decimals than
 * allowed. Where there are to be none, the point stays: without it "50.25" would be 5025.
 */
export function typedMoney(typed: string, decimals = 2): string {
  const [whole = "", ...rest] = typed
    .normalize("NFKC")
    .replace(/。/g, ".")
    .replace(/[^\d.]/g, "")
    .split(".");
  return rest.length === 0 ? whole : `${whole}.${rest.join("").slice(0, decimals)}`;
}

/**
 * The amount that has been typed, without a point that no decimals follow. It stays text, so that
 * what was typed is what is sent.
 */
export function cleanMoney(typed: string, decimals = 2): string {
  const [whole = "", rest] = typedMoney(typed, decimals).split(".");
  const amount = whole.replace(/^0+(?=\d)/, "");
  if (rest === undefined || decimals === 0) return amount;
  return (amount || "0") + (rest && `.${rest}`);
}

/** The same for what moves in whole units, where 0 is no amount. */
export function wholeMoney(typed: string): string {
  const amount = cleanMoney(typed, 0);
  return amount === "0" ? "" : amount;
}
