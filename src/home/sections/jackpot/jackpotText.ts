import type { Num } from "@/net/catalogue";

/**
 * The jackpot as a text with decimals. Commas group the whole part alone; without them those that the
 * server writes go, too.
 */
export function jackpotText(amount: Num | undefined, commas: boolean): string {
  const [whole = "0", decimals = "00"] = String(amount || 0)
    .replaceAll(",", "")
    .split(".");
  const grouped = commas ? whole.replace(/\B(?=(\d{3})+$)/g, ",") : whole;
  return `${grouped}.${decimals.length === 1 ? `${decimals}0` : decimals}`;
}
