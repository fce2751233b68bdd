import { same } from "@/common/logic/isOn";
import { platformsOfKind } from "@/domain/games/categories";
import type { GameAccess } from "@/store/config/types";
import type { Platform } from "@/store/dsf/state";

export interface PlatformTab {
  key: string;
  title: string;
}

const all: PlatformTab = { key: "all", title: "全部" };

/** What the operator's kinds of game are called here. Some have a second one beside them. */
const tabsOfKind: Partial<Record<string, readonly PlatformTab[]>> = {
  realman: [{ key: "realman", title: "真人" }],
  chess: [{ key: "chess", title: "棋牌" }],
  elegame: [
    { key: "elegame", title: "电子" },
    { key: "fish", title: "捕鱼" },
  ],
  sports: [
    { key: "sports", title: "体育" },
    { key: "dianjing", title: "电竞" },
  ],
};

export const platformTabs = (kinds: readonly GameAccess[]): PlatformTab[] => [
  all,
  ...kinds.flatMap(({ code, isEnable }) => (isEnable === 1 ? (tabsOfKind[code] ?? []) : [])),
];

/** Platforms of one tab. Those without games of their own stand under "all" alone. */
export const platformsOfTab = (key: string, platforms: readonly Platform[]): Platform[] =>
  key === all.key
    ? [...platforms]
    : platformsOfKind(
        platforms.filter(({ isShowGame }) => same(isShowGame, 1)),
        key,
      );

export const platformsNamed = (typed: string, platforms: readonly Platform[]): Platform[] =>
  typed.trim() === ""
    ? [...platforms]
    : platforms.filter(({ platformName }) =>
        platformName.toLowerCase().includes(typed.toLowerCase()),
      );
