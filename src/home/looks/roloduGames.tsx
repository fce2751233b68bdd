import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { gameCategory, outsideTabs, titledTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { darkSkin } from "./colours";

const gold = "#c49963";

export const roloduSkin = darkSkin({
  themeColor: gold,
  headerBgColor: "#1f1f1f",
  headerColor: "#fff",
  bg1: "#181a1f",
  bg2: "#242831",
  bg3: "#181a1f",
  text333: "#c5c9d3",
});

/** The chosen category has room for a drawing beside its word; the others share what is left. */
const Tabs = ({ tabs, selected, onSelect }: GameTabRowProps) => (
  <View style={styles.tabs}>
    {tabs.map((tab) => {
      const isChosen = tab === selected;
      return (
        <Pressable
          key={`${tab.key} ${tab.title}`}
          testID={`game-tab-${tab.key}`}
          style={({ pressed }) => [
            styles.tab,
            isChosen && styles.chosen,
            pressed && styles.pressed,
          ]}
          onPress={() => onSelect(tab)}
        >
          {isChosen ? (
            <Icon name={gameCategory(tab.key).icon} size={Screen.width(30)} color={gold} />
          ) : null}
          <Text numberOfLines={1} style={[styles.title, isChosen && styles.chosenTitle]}>
            {tab.title}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: {
    height: Screen.width(80),
    marginHorizontal: Screen.width(24),
    paddingHorizontal: Screen.width(6),
    flexDirection: "row",
    alignItems: "center",
    borderRadius: Screen.width(12),
    backgroundColor: roloduSkin.bg2,
  },
  tab: {
    flexGrow: 1,
    flexBasis: 0,
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
  chosen: {
    flexGrow: 0,
    flexBasis: Screen.width(140),
    height: Screen.width(60),
    flexDirection: "row",
    columnGap: Screen.width(4),
    borderRadius: Screen.width(12),
    backgroundColor: "#3a3630",
  },
  pressed: { opacity: 0.6 },
  title: { fontSize: Screen.size(28), color: roloduSkin.text333 },
  chosenTitle: { color: gold, fontWeight: "bold" },
});

export const roloduGames: GamesLook = {
  TabRow: Tabs,
  alwaysTabs: true,
  scrollsToTabs: true,
  ground: roloduSkin.bg1,
  keepsGround: true,
  tabs: [...titledTabs("lottery", "credit", "hotLottery"), ...outsideTabs, ...titledTabs("fish")],
  platforms: { pictures: "rolodu", columns: 3, height: 260, fillsRow: true },
  platformsOf: {
    realman: { fillsRow: false, resizeMode: "contain" },
    fish: { fillsRow: false },
  },
};
