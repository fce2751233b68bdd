/*
 * Describes the games part of a home as data: a transparent ground with half-white tiles for
 * platforms, recommended games and lotteries. Sizes in the style sheet go through `Screen`, while
 * numbers in the look, such as 204 or 110, are handed on unconverted.
 */
import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { outsideTabs, titledTabs } from "@/domain/games/gameTabs";
import type { GamesLook } from "@/domain/games/HomeGameTabs";

/**
 * Works only over a transparent ground: a solid one would hide the picture that should shine
 * through.
 */
const glass = "rgba(255,255,255,0.5)";
const red = "#f00";

/**
 * Stands above the look, which reads these styles while the module loads. A recommended cell fills
 * what holds it, so its 212 is given as `rowHeight`; a large tile carries the same 212 itself.
 */
const styles = StyleSheet.create({
  content: { backgroundColor: "transparent" },
  tile: { backgroundColor: glass, borderRadius: Screen.width(16) },
  recommended: {
    height: "100%",
    justifyContent: "center",
    backgroundColor: glass,
    borderRadius: Screen.width(16),
  },
  word: { color: "#666" },
  name: { color: "#222", fontSize: Screen.size(30), fontWeight: "bold" },
  periods: { color: red, fontSize: Screen.size(26), fontWeight: "bold" },
  large: {
    height: Screen.width(212),
    margin: Screen.width(6),
    backgroundColor: glass,
    borderRadius: Screen.width(16),
  },
});

/** Tiles of glass over the page's picture, three to a row. */
export const baloveGames: GamesLook = {
  ground: "transparent",
  keepsGround: true,
  content: styles.content,
  tabs: [...titledTabs("hot", "lottery", "credit"), ...outsideTabs, ...titledTabs("fish")],
  platforms: {
    pictures: "balove",
    columns: 3,
    height: 204,
    icon: { size: 110 },
    caption: "under",
    tile: styles.tile,
  },
  recommended: {
    columns: 3,
    rowHeight: 212,
    picture: 110,
    label: "#222",
    note: red,
    hidesHotMark: true,
    cell: styles.recommended,
    gone: { lottery: "nothing", dsf: "nothing" },
  },
  lotteries: {
    flame: { size: 42, color: "#dc3c41" },
    barColor: "#757575",
    gameItemStyle: styles.tile,
    titleStyle: styles.word,
    desStyle: styles.word,
    large: {
      iconSize: 110,
      tiles: { gameItemStyle: styles.large, titleStyle: styles.name, desStyle: styles.periods },
    },
  },
};
