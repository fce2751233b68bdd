/*
 * Supplies a games look whose tab row and lottery list are components of its own. Both read the
 * site's theme when they draw, so they follow a change between light and dark, while the look
 * itself stays one constant object.
 */
import { gameTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { GroupedLotteries } from "@/domain/lotteries/GroupedLotteries";
import type { GridSection } from "@/domain/lotteries/gridRules";
import type { SideTabLook } from "@/domain/lotteries/SideTab";
import { useTheme } from "@/store/config/theme";
import { CategoryTabs } from "../sections/CategoryTabs";
import { restInDark, sideRestInDark } from "./colours";

const blue = "#4a64d8";

/**
 * Only the colours at rest depend on the theme; the chosen card is blue with white letters on
 * light and dark sites alike.
 */
function Tabs(row: GameTabRowProps) {
  const theme = useTheme();
  return (
    <CategoryTabs
      {...row}
      look={{
        columns: 3,
        height: 76,
        icon: 38,
        gap: 16,
        radius: 12,
        beside: true,
        hasEnTitle: true,
        rest: theme.isDark
          ? restInDark(theme)
          : { text: "#6d7796", icon: "#8fa0d8", ground: ["#fff", "#eef1fb"] },
        chosen: { text: "#fff", icon: "#fff", ground: ["#6f8bf5", blue] },
      }}
    />
  );
}

function Lotteries({ section }: { section: GridSection }) {
  const theme = useTheme();
  // The group tabs repeat the blues of the category cards, so the two rows have to be changed
  // together to go on matching.
  const look: SideTabLook = {
    rest: theme.isDark
      ? sideRestInDark(theme)
      : { text: "#6d7796", fill: ["#fff", "#eef1fb"], border: "#dfe4f5" },
    chosen: { text: "#fff", fill: ["#6f8bf5", blue], border: blue },
  };
  return <GroupedLotteries section={section} pictures="nesama" look={look} />;
}

/**
 * `as const` keeps "over" a literal type; without it the caption would widen to any string.
 */
const named = { caption: "over", captionColor: "#fff" } as const;
/** Cards for the categories, and lotteries behind tabs for their groups. */
export const nesamaGames: GamesLook = {
  TabRow: Tabs,
  Lotteries,
  keepsEmpty: true,
  alwaysTabs: true,
  tabs: gameTabs({
    lottery: "彩票",
    credit: "彩票",
    hotLottery: "热门",
    realman: "真人",
    sports: "体育",
    fish: "捕鱼",
    elegameSports: "电竞",
  }),
  platforms: { pictures: "nesama", height: 260 },
  platformsOf: { realman: named, sports: named },
};
