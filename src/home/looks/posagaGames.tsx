import { gameTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { CategoryTabs } from "../sections/CategoryTabs";

const gold = "#e3c08a";

const Tabs = (row: GameTabRowProps) => (
  <CategoryTabs
    {...row}
    look={{
      columns: 4,
      height: 78,
      icon: 28,
      gap: 10,
      radius: 10,
      beside: true,
      hasEnTitle: true,
      enSize: 13,
      rest: { text: gold, icon: "#8f8672", ground: ["#45434b", "#2f2d34"], border: "#6d6250" },
      chosen: { text: "#fff3d9", icon: "#ffe2a8", ground: ["#b98a4c", "#7d5526"], border: gold },
    }}
  />
);

/** Categories as small cards, four to a row, over large pictures of platforms. */
export const posagaGames: GamesLook = {
  TabRow: Tabs,
  keepsEmpty: true,
  alwaysTabs: true,
  tabs: gameTabs({
    lottery: "官方",
    credit: "信用",
    hotLottery: "热门",
    realman: "真人",
    elegame: "电游",
    chess: "棋牌",
    sports: "体育",
    elegameSports: "电竞",
    fish: "捕鱼",
  }),
  platforms: { pictures: "posaga", height: 304 },
};
