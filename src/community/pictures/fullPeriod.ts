import type { Num } from "@/net/catalogue";

/** The number of a period as the draws know it: its year, then at least three digits. */
export const fullPeriod = (year: Num, period: Num): string =>
  `${year}${String(period).padStart(3, "0")}`;
