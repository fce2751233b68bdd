/*
 * Gives a home the look where the categories of games stand in a single column beside the games.
 * The exported object holds plain settings and two components, which draw the tabs and the lottery
 * cards. Both ask the theme at each render, while the sizes in the style sheet are worked out
 * once, when the module loads. The width of the column is one constant, used for the box around
 * the tabs and for fitting their words, so the two can't drift apart.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { gameTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import type { GridSection } from "@/domain/lotteries/gridRules";
import { SectionLotteries } from "@/domain/lotteries/SectionLotteries";
import { useTheme } from "@/store/config/theme";
import { CategoryTabs } from "../sections/CategoryTabs";
import { restInDark } from "./colours";

/** Width of the categories. */
const column = 152;

const styles = StyleSheet.create({
  // The red bag floats over the page's lower left corner.
  tabs: { width: Screen.width(column), paddingBottom: Screen.width(240) },
  card: {
    flexDirection: "row-reverse",
    height: Screen.width(158),
    margin: Screen.width(6),
    borderRadius: Screen.width(16),
  },
  recommended: { height: "100%", borderRadius: Screen.width(16) },
  cardWords: { marginLeft: 0 },
  cardName: { fontWeight: "bold" },
});

/**
 * Hands the row's props on as they come and adds only the look. With one column, CategoryTabs
 * reckons the room for a title as 152 - 12 - 6 = 134 design units. The chosen colours are the same
 * in light and dark; only those at rest change.
 */
function Tabs(row: GameTabRowProps) {
  const theme = useTheme();
  return (
    <View style={styles.tabs}>
      <CategoryTabs
        {...row}
        look={{
          columns: 1,
          place: column,
          height: 128,
          icon: 52,
          gap: 12,
          radius: 16,
          rest: theme.isDark
            ? restInDark(theme)
            : { text: "#7b8395", icon: "#9aa3b5", ground: ["#f5f7fb", "#e6eaf2"] },
          chosen: { text: "#fff", icon: "#fff", ground: ["#ff9d5c", "#f2603c"] },
        }}
      />
    </View>
  );
}

/**
 * The ground is added here and not in the style sheet, because it depends on the theme of the
 * current render.
 */
function Lotteries({ section }: { section: GridSection }) {
  const { isDark, bg4 } = useTheme();
  return (
    <SectionLotteries
      section={section}
      look={{ columns: 2, iconSize: 84, beside: true, periods: "wholeMinutes" }}
      tileStyles={{
        gameItemStyle: [styles.card, { backgroundColor: isDark ? bg4 : "#f5f7fb" }],
        textBox: styles.cardWords,
        titleStyle: styles.cardName,
      }}
    />
  );
}

/**
 * One picture to a row, 286 high where the general setting is 170. Three categories share this
 * object, so a change here reaches them all.
 */
const wide = { columns: 1, height: 286 };
/** Categories as pictures one under the other, beside cards. */
export const tusamiGames: GamesLook = {
  TabRow: Tabs,
  Lotteries,
  isBeside: true,
  keepsEmpty: true,
  alwaysTabs: true,
  tabs: gameTabs({
    lottery: "彩票",
    credit: "彩票",
    hotLottery: "热门",
    realman: "真人",
    elegame: "电游",
    chess: "棋牌",
    sports: "体育",
    elegameSports: "电竞",
    fish: "捕鱼",
  }),
  platforms: { pictures: "tusami01", height: 170 },
  platformsOf: { sports: wide, elegameSports: wide, fish: wide },
  recommended: {
    columns: 2,
    rowHeight: 170,
    picture: "fills",
    cell: styles.recommended,
    hidesHotMark: true,
    gone: { lottery: "gap", dsf: "nothing" },
  },
};
