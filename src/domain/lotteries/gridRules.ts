import { same } from "@/common/logic/isOn";
import { getLotteryDefaultPlayway } from "@/shell/betRoute";
import type { LotteryItem } from "@/store/lottery/types";

/** Which lotteries a home section lists; two of them are also the bet screen they open. */
export type GridSection = "hotLottery" | "LotteryPurchase" | "LotteryCredit" | "allLottery";

/** The hot ones; those with official play; those with credit play. */
export const inSection = (lottery: LotteryItem, section: GridSection): boolean =>
  section === "hotLottery"
    ? same(lottery.isHot, 1)
    : !same(lottery.supportPlayway, section === "LotteryPurchase" ? 2 : 1);

/** The bet screen that a lottery of a section opens: always one of those that it offers. */
export function gridRoute(
  lottery: LotteryItem,
  section: GridSection,
): "LotteryPurchase" | "LotteryCredit" {
  const isScreen = section === "LotteryPurchase" || section === "LotteryCredit";
  if (isScreen && inSection(lottery, section)) return section;
  return getLotteryDefaultPlayway({ item: lottery }) === 2 ? "LotteryCredit" : "LotteryPurchase";
}

/** How often a lottery is drawn: the operator's own words, or its interval. */
export function periodsText(
  { periodsInterval, periodsIntervalDesc }: LotteryItem,
  wholeMinutes = false,
): string {
  if (periodsIntervalDesc) return periodsIntervalDesc;
  const seconds = Number(periodsInterval);
  if (!seconds) return "";
  if (seconds < 60) return `${seconds}秒一期`;
  const minutes = seconds / 60;
  return `${wholeMinutes ? Math.floor(minutes) : Number(minutes.toFixed(2))}分钟一期`;
}

/** Looks of a section that lists its lotteries without grouping them. */
export type FlatStyle = "hot" | "hotlotterydf" | "hotlotterydfall" | "allLottery";

/** How many lotteries a flat grid shows. Where the tabs are hidden, the operator's limit is too. */
export function tileLimit(style: FlatStyle, tabsShown: boolean, configured: number): number {
  if (tabsShown) return configured;
  return style.startsWith("hotlotterydf") ? Number.POSITIVE_INFINITY : 10;
}

/** The lotteries of a flat grid, in list order; in most looks the hot ones alone. */
export const flatLotteries = (
  list: readonly LotteryItem[],
  style: FlatStyle,
  section: GridSection,
  limit: number,
  showsAll = style === "allLottery",
): LotteryItem[] =>
  list
    .filter((lottery) => inSection(lottery, section) && (showsAll || same(lottery.isHot, 1)))
    .slice(0, limit);

export interface TypeSection {
  key: string;
  title: string;
  lotteries: LotteryItem[];
}

/** The section's lotteries by type, in the order of `types`; types without any are left out. */
export const typeSections = (
  list: readonly LotteryItem[],
  types: readonly LotteryItem[],
  section: GridSection,
): TypeSection[] =>
  types
    .map((type) => ({
      key: type.lotteryTypeCode,
      title: type.lotteryTypeName ?? "",
      lotteries: list.filter(
        (lottery) =>
          lottery.lotteryTypeCode === type.lotteryTypeCode && inSection(lottery, section),
      ),
    }))
    .filter(({ lotteries }) => lotteries.length > 0);

/** The mark on hot lotteries shows unless the operator switched it off. */
export const showsHotMark = (setting: unknown): boolean =>
  setting === undefined || Boolean(setting && !same(setting, 0));
