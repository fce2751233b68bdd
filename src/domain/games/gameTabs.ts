import { same } from "@/common/logic/isOn";
import type { GameTab } from "@/store/config/types";
import type { LotteryItem } from "@/store/lottery/types";
import type { GridSection } from "../lotteries/gridRules";

/** What a category of games shows, and how homes picture it. */
interface Category {
  /** Lotteries: which of them. */
  section?: GridSection;
  /** Outside platforms: whose games. It also names the folder of their pictures. */
  kind?: string;
  icon: string;
  /** Under the title, on homes that have room for it. */
  enTitle?: string;
}

const categories: Record<string, Category | undefined> = {
  lottery: { section: "LotteryPurchase", icon: "ticket", enTitle: "LOTTERY GAMES" },
  credit: { section: "LotteryCredit", icon: "pricetags", enTitle: "LOTTERY GAMES" },
  hotLottery: { section: "hotLottery", icon: "flame", enTitle: "HOT" },
  allLottery: { section: "allLottery", icon: "apps" },
  realman: { kind: "realman", icon: "videocam", enTitle: "LIVE CASINO" },
  elegame: { kind: "elegame", icon: "game-controller", enTitle: "SLOT MACHINNES" },
  chess: { kind: "chess", icon: "dice", enTitle: "BOARD GAMES" },
  sports: { kind: "sports", icon: "football", enTitle: "SPORTS EVENTS" },
  elegameSports: { kind: "elegameSports", icon: "headset", enTitle: "ELECTRONIC" },
  dianjing: { kind: "dianjing", icon: "headset" },
  fish: { kind: "fish", icon: "fish", enTitle: "FISHING GAME" },
};

/** A category by the key of its tab. One that nobody knows shows no games. */
export const gameCategory = (key: string): Category => categories[key] ?? { icon: "star" };

/** Categories as a home lists them: their titles by their keys. */
export const gameTabs = (titles: Record<string, string>): GameTab[] =>
  Object.entries(titles).map(([key, title]) => ({ key, title }));

const usualTitles = {
  hot: "热门",
  hotLottery: "热门",
  lottery: "官方",
  credit: "信用",
  realman: "真人",
  elegame: "电游",
  chess: "棋牌",
  sports: "体育",
  elegameSports: "电竞",
  fish: "捕鱼",
};

/** The same under their usual titles. */
export const titledTabs = (...keys: (keyof typeof usualTitles)[]): GameTab[] =>
  keys.map((key) => ({ key, title: usualTitles[key] }));

/** The kinds of outside games, as most homes list them. */
export const outsideTabs = titledTabs("realman", "elegame", "chess", "sports", "elegameSports");

const usualTabs = [
  ...titledTabs("hotLottery", "lottery", "credit"),
  ...outsideTabs,
  ...titledTabs("fish"),
];

/** Which lotteries a tab needs at least one of; without any, the first tab of that key goes. */
const needs: Record<string, (lottery: LotteryItem) => boolean> = {
  lottery: ({ supportPlayway }) => !same(supportPlayway, 2),
  credit: ({ supportPlayway }) => !same(supportPlayway, 1),
  hotLottery: ({ isHot }) => same(isHot, 1),
};

/** The operator's categories, or the home's own, without those that no lottery belongs to. */
export function listGameTabs(
  configured: readonly GameTab[] | undefined,
  lotteries: readonly LotteryItem[],
  own: readonly GameTab[] = usualTabs,
): GameTab[] {
  const tabs = configured ?? own;
  const empty = Object.keys(needs)
    .filter((key) => !lotteries.some((lottery) => needs[key]?.(lottery)))
    .map((key) => tabs.find((tab) => tab.key === key));
  return tabs.filter((tab) => !empty.includes(tab));
}
