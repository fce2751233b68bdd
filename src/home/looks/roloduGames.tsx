/*
 * Draws a tab row in which the chosen category gets a fixed width for an icon and its word, while
 * the others split the rest evenly. `measures` works out that width and one letter size for all
 * titles before anything is drawn. The skin's colours go into both the styles and the look, so it
 * has to be made before them.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { sharedSize } from "@/common/ui/fittingSize";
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

/** In design units: the row between its ends, and a drawing with the space behind it. */
const row = 690;
/**
 * The icon's 30 plus the `columnGap` of 4 in `styles.chosen`; these have to change together.
 */
const drawing = 34;

/** How wide the chosen one is, and the letters of all. */
function measures(tabs: GameTabRowProps["tabs"]) {
  const letters = Screen.size(28);
  const lettersBeside = (chosen: number) => {
    // The narrower of two rooms counts: that of an unchosen tab, and that beside the drawing. With
    // six tabs and 140 chosen these are 110 and 106, so 96 is left after the 10 for air.
    const room = Math.min((row - chosen) / (tabs.length - 1), chosen - drawing) - 10;
    return sharedSize(
      tabs.map(({ title }) => title),
      letters,
      Screen.width(room),
    );
  };
  const usual = 140;
  // Long titles share the row evenly.
  const chosen = lettersBeside(usual) < letters ? (row - drawing) / tabs.length + drawing : usual;
  // The letters are measured again, as the width may have changed. With eight long titles the
  // chosen tab gets 656 / 8 + 34 = 116, and each other (690 - 116) / 7 = 82, just what the chosen
  // word has beside its drawing.
  return { flexBasis: Screen.width(chosen), fontSize: lettersBeside(chosen) };
}

/** The chosen category has room for a drawing beside its word; the others share what is left. */
function Tabs({ tabs, selected, onSelect }: GameTabRowProps) {
  // Depends on the titles and not on the choice, so the letters keep their size when another tab
  // is chosen.
  const { flexBasis, fontSize } = measures(tabs);
  return (
    <View style={styles.tabs}>
      {tabs.map((tab) => {
        // Compares objects, so `selected` has to be an entry of `tabs` itself; an equal copy would
        // leave no tab chosen.
        const isChosen = tab === selected;
        // Later styles win: the chosen tab stops growing and takes the measured basis.
        return (
          <Pressable
            key={`${tab.key} ${tab.title}`}
            testID={`game-tab-${tab.key}`}
            style={({ pressed }) => [
              styles.tab,
              isChosen && [styles.chosen, { flexBasis }],
              pressed && styles.pressed,
            ]}
            onPress={() => onSelect(tab)}
          >
            {isChosen ? (
              <Icon name={gameCategory(tab.key).icon} size={Screen.width(30)} color={gold} />
            ) : null}
            <Text
              numberOfLines={1}
              style={[styles.title, isChosen && styles.chosenTitle, { fontSize }]}
            >
              {tab.title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The side margins and paddings take 60 design units together; changing them calls for another
 * `row` as well.
 */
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
    height: Screen.width(60),
    flexDirection: "row",
    columnGap: Screen.width(4),
    borderRadius: Screen.width(12),
    backgroundColor: "#3a3630",
  },
  pressed: { opacity: 0.6 },
  title: { color: roloduSkin.text333 },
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
