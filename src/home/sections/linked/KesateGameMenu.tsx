import { useState } from "react";
import { isOn } from "@/common/logic/isOn";
import { TabPages } from "@/common/ui/TabPages";
import { gameCategory, gameTabs } from "@/domain/games/gameTabs";
import type { GridSection } from "@/domain/lotteries/gridRules";
import type { SideTabLook } from "@/domain/lotteries/SideTab";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { sideRestInDark } from "../../looks/colours";
import { LinkedLists } from "./LinkedLists";
import { useGameSections, useLotterySections } from "./useLinkedSections";

const usualTabs = gameTabs({ hotLottery: "热门", lottery: "官方", credit: "信用", games: "游戏" });

function useMenuLook(): SideTabLook {
  const theme = useTheme();
  return {
    rest: theme.isDark
      ? sideRestInDark(theme)
      : { text: "#494595", fill: ["#f4f4ff", "#e6e6fb"], border: "#dcdcf5" },
    chosen: { text: "#fff", fill: ["#7d7af0", "#4f4bc4"], border: "#4f4bc4" },
    height: 90,
  };
}

/** Lotteries and outside games, each in a list that a menu leads through. */
export function KesateGameMenu() {
  const theme = useTheme();
  const { isShowgameTabBtn, gameTabRoutes, qusaroTabRoutes } = useConfig("app_config");
  // A category's icon is the name of a glyph; the bar of tabs would take it for a picture's address.
  const tabs = ((gameTabRoutes.value && qusaroTabRoutes.value) || usualTabs).map(
    ({ key, title }) => ({ key, title }),
  );
  const [selected, setSelected] = useState(0);
  return (
    <TabPages
      tabs={tabs}
      selected={selected}
      onSelect={setSelected}
      look={
        isOn(isShowgameTabBtn)
          ? {
              height: 74,
              background: theme.bg1,
              color: theme.text333,
              selectedColor: theme.themeColor,
              mark: { color: theme.themeColor, height: 6 },
              shareBar: true,
            }
          : undefined
      }
      // Only the list in view exists: each begins at its top when one comes back to it.
      renderPage={(tab) => <Page tabKey={tab.key} isInView={tab === tabs[selected]} />}
    />
  );
}

function Page({ tabKey, isInView }: { tabKey: string; isInView: boolean }) {
  const { section } = gameCategory(tabKey);
  if (!isInView) return null;
  if (section) return <Lotteries section={section} />;
  return tabKey === "games" ? <Games /> : null;
}

const Lotteries = ({ section }: { section: GridSection }) => (
  <LinkedLists sections={useLotterySections(section)} look={useMenuLook()} />
);

const Games = () => <LinkedLists sections={useGameSections()} look={useMenuLook()} />;
