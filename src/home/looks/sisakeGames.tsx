import { StyleSheet } from "react-native";
import { outsideTabs, titledTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { useTheme } from "@/store/config/theme";
import { CategoryTabs } from "../sections/CategoryTabs";
import { TypedLotteries } from "../sections/TypedLotteries";

function Tabs({ tabs, ...row }: GameTabRowProps) {
  const { bg1, text333 } = useTheme();
  return (
    <CategoryTabs
      {...row}
      tabs={tabs}
      look={{
        width: 144,
        height: 100,
        icon: 40,
        pictures: "app/home/sisake75/tabs",
        ground: bg1,
        rest: { text: text333, icon: text333 },
        chosen: { text: "#3a81e5", icon: "#3a81e5", ground: ["#ccc", "#ccc"] },
      }}
    />
  );
}

const styles = StyleSheet.create({
  tile: { borderWidth: StyleSheet.hairlineWidth, borderColor: "rgba(128,128,128,0.3)" },
});

/** Categories in a row that scrolls, over lists in three columns. */
export const sisakeGames: GamesLook = {
  TabRow: Tabs,
  Lotteries: TypedLotteries,
  alwaysTabs: true,
  leavesOut: ["hotLottery"],
  tabs: [...titledTabs("lottery", "credit"), ...outsideTabs],
  platforms: {
    columns: 3,
    height: 220,
    icon: { size: 120, isRound: true },
    folder: "app/home/sisake75/dsf_game",
    caption: "under",
    tile: styles.tile,
  },
};
