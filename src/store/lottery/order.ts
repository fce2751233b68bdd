/*
 * Sorts lotteries by positions that may come as numbers, text or nothing, and picks the first
 * lottery of each type.
 */
import type { LotteryItem } from "./types";

/** What has no usable position stands last, in the order given. */
const position = (value: unknown): number => {
  // `Number` turns null and the empty text into 0, which would put them first.
  const number = value === null || value === "" ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : Number.POSITIVE_INFINITY;
};

const sortBy = <T>(list: readonly T[], field: keyof T): T[] =>
  [...list].sort((a, b) => {
    const [first, second] = [position(a[field]), position(b[field])];
    // Two missing positions are both Infinity, and their difference would be NaN. With 0 the
    // stable sort keeps their order: "2", null, 1 becomes 1, "2", null.
    return first === second ? 0 : first - second;
  });

export const sortByOrderNum = <T extends { orderNum?: unknown }>(list: readonly T[]): T[] =>
  sortBy(list, "orderNum");

export const sortByTypeOrder = <T extends { lotteryTypeOrderNum?: unknown }>(
  list: readonly T[],
): T[] => sortBy(list, "lotteryTypeOrderNum");

export const firstOfEachType = (list: readonly LotteryItem[]): LotteryItem[] => {
  const seen = new Set<string>();
  return list.filter(({ lotteryTypeCode }) => {
    if (seen.has(lotteryTypeCode)) return false;
    seen.add(lotteryTypeCode);
    return true;
  });
};
