import { same } from "@/common/logic/isOn";
import type { GameTab } from "@/store/config/types";
import type { LotteryItem } from "@/store/lottery/types";

const defaultTabs: readonly GameTab[] = [
  { title: "热门", key: "hotLottery" },
  { title: "官方", key: "lottery" },
  { title: "信用", key: "credit" },
  { title: "真人", key: "realman" },
  { title: "电游", key: "elegame" },
  { title: "棋牌", key: "chess" },
  { title: "体育", key: "sports" },
  { title: "电竞", key: "elegameSports" },
  { title: "捕鱼", key: "fish" },
];

/** Which lotteries a tab needs at least one of; without any, the first tab of that key goes. */
const needs: Record<string, (lottery: LotteryItem) => boolean> = {
  lottery: ({ supportPlayway }) => !same(supportPlayway, 2),
  credit: ({ supportPlayway }) => !same(supportPlayway, 1),
  hotLottery: ({ isHot }) => same(isHot, 1),
};

/** The operator's categories, or the usual ones, without those that no lottery belongs to. */
export function listGameTabs(
  configured: readonly GameTab[] | undefined,
  lotteries: readonly LotteryItem[],
): GameTab[] {
  const tabs = configured ?? defaultTabs;
  const empty = Object.keys(needs)
    .filter((key) => !lotteries.some((lottery) => needs[key]?.(lottery)))
    .map((key) => tabs.find((tab) => tab.key === key));
  return tabs.filter((tab) => !empty.includes(tab));
}
