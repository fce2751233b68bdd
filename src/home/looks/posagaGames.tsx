/*
 * Gives the games part of a home tab cards in gold on dark, and leaves drawing and choosing to
 * `CategoryTabs`.
 */
import { outsideTabs, titledTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { CategoryTabs } from "../sections/CategoryTabs";

const gold = "#e3c08a";

/**
 * The colours are constants, so light and dark sites get the same cards. Gold colours the letters
 * at rest but the border once a card is chosen.
 */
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
  tabs: [...titledTabs("lottery", "credit", "hotLottery"), ...outsideTabs, ...titledTabs("fish")],
  platforms: { pictures: "posaga", height: 280 },
};
