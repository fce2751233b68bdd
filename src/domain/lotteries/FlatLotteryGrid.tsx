import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { _navigateTo } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { LotteryItem } from "@/store/lottery/types";
import { type FlatStyle, flatLotteries, type GridSection, tileLimit } from "./gridRules";
import { LotteryGrid, type TileLook, type TileStyles } from "./LotteryGrid";
import { jumpFromSection, openFromGrid } from "./openLottery";

/** What a home lays over the looks "hot" and "allLottery". */
export interface LotteryLook extends TileStyles {
  /** Before the title. Sizes are design units. */
  flame?: { color: string; size?: number };
  /** Of the words in the bar over the tiles. */
  barColor?: string;
  /** The look "hotlotterydfall" has larger tiles here, and shows every lottery. */
  large?: { iconSize: number; tiles: TileStyles };
}

export interface FlatLotteryGridProps {
  gridStyle: FlatStyle;
  section: GridSection;
  lotteryList: readonly LotteryItem[];
  /** Whether the page shows its category tabs. */
  isShowgameTabBtn?: boolean;
  look?: LotteryLook;
}

const looks: Record<FlatStyle, TileLook> = {
  hot: { columns: 2, iconSize: 114, beside: true, height: 154, periods: true, hotMark: true },
  hotlotterydf: {
    columns: 3,
    iconSize: 75,
    height: 220,
    periods: true,
    hotMark: true,
    lines: true,
  },
  hotlotterydfall: { columns: 3, iconSize: 75, height: 220, periods: true, lines: true },
  allLottery: { columns: 2, iconSize: 114, beside: true, height: 154, periods: true },
};

const openHall = () => _navigateTo("LotteryHall");

/** A home section's lotteries in one grid, with the way to all others. */
export function FlatLotteryGrid({
  gridStyle,
  section,
  lotteryList,
  isShowgameTabBtn = true,
  look: { flame, barColor, large, ...tiles } = {},
}: FlatLotteryGridProps) {
  const theme = useTheme();
  const { homeTabLotteryNum, home_lottery_periods_interval: interval } = useConfig("app_config");
  const limit = tileLimit(gridStyle, isShowgameTabBtn, homeTabLotteryNum);
  const tileStyles: Record<FlatStyle, TileStyles | undefined> = {
    hot: tiles,
    // Its lines already frame the tiles.
    hotlotterydf: undefined,
    hotlotterydfall: large?.tiles,
    allLottery: {
      ...tiles,
      titleStyle: [styles.boxed, tiles.titleStyle],
      desStyle: [styles.boxed, tiles.desStyle],
    },
  };
  const isAll = gridStyle === "hotlotterydfall";
  const open = isAll && large ? jumpFromSection : openFromGrid;
  const tileLook = {
    ...looks[gridStyle],
    ...(isAll && { periods: interval !== "0" }),
    ...(isAll && large && { iconSize: large.iconSize, lines: false }),
  };
  return (
    <View style={{ backgroundColor: theme.bg1 }}>
      {gridStyle === "hot" ? (
        <View style={styles.bar}>
          <View style={styles.title}>
            <Icon
              name="vesaqu-hot"
              size={Screen.width(flame?.size ?? 32)}
              color={flame?.color ?? "#f3a789"}
            />
            <Text style={[styles.titleText, { color: barColor ?? theme.text333 }]}>热门游戏</Text>
          </View>
          <Pressable onPress={openHall}>
            <Text style={[styles.more, { color: barColor ?? theme.text757575 }]}>
              {"查看更多 >"}
            </Text>
          </Pressable>
        </View>
      ) : null}
      {gridStyle === "hotlotterydf" ? (
        <View style={styles.bar}>
          <Text style={[styles.titleText, styles.bold, { color: theme.text333 }]}>热门彩种</Text>
          <Pressable onPress={openHall} style={styles.title}>
            <Text style={styles.all}>全部</Text>
            <Icon name="jiantou-right" size={Screen.width(28)} color="#f73131" />
          </Pressable>
        </View>
      ) : null}
      <LotteryGrid
        lotteries={flatLotteries(
          lotteryList,
          gridStyle,
          section,
          limit,
          isAll && large ? true : undefined,
        )}
        look={tileLook}
        tileColor={theme.bg2}
        tileStyles={tileStyles[gridStyle]}
        onPress={(lottery) => open(lottery, section)}
      />
      {gridStyle === "allLottery" ? (
        <Pressable onPress={openHall} style={styles.footer}>
          <Text style={[styles.more, { color: theme.text757575 }]}>{"查看更多>"}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: Screen.width(80),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  title: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(10) },
  titleText: { fontSize: Screen.size(30) },
  bold: { fontWeight: "bold" },
  more: { fontSize: Screen.size(26) },
  all: { fontSize: Screen.size(26), color: "#f73131" },
  boxed: { width: Screen.width(180), textAlign: "center" },
  footer: { height: Screen.width(80), alignItems: "center", justifyContent: "center" },
});
