/*
 * Shows the operator's recommended games under a title bar, two to a row, and hands the drawing of
 * the tiles to RecommendGrid. One decision, whether the games stand on pages, steers both the hint
 * in the bar and the size of a page, so the two always agree.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { RecommendGrid } from "@/domain/games/RecommendGrid";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/**
 * Four rows of two.
 */
const perPage = 8;

/** The operator's main games as wide tiles, on pages or all at once; nothing without any. */
export function GameStrip() {
  const { recommendMain, recommendMainShowAll } = useConfig("app_config");
  const { bg1, bg2, themeColor, text333, text757575 } = useTheme();
  // A missing value counts as an empty list, and then the title bar is left out as well.
  const items = recommendMain.value ?? [];
  if (items.length === 0) return null;
  // Eight games fit on one page and need no turning: 8 > 8 is false. With nine the pages and the
  // hint appear, unless the operator wants all at once.
  const turns = !recommendMainShowAll && items.length > perPage;
  return (
    <View testID="game-strip" style={{ backgroundColor: bg1 }}>
      <View style={styles.bar}>
        <Icon name="flame" size={Screen.width(36)} color={themeColor} />
        <Text style={[styles.title, { color: text333 }]}>热门游戏</Text>
        {turns ? <Text style={[styles.hint, { color: text757575 }]}>右滑更多</Text> : null}
      </View>
      <RecommendGrid
        items={items}
        columns={2}
        rowHeight={170}
        perPage={turns ? perPage : undefined}
        pageMark={themeColor}
        picture={114}
        beside
        hidesHotMark
        label={text333}
        note={text757575}
        cell={[styles.tile, { backgroundColor: bg2 }]}
        gone={{ lottery: "nothing", dsf: "nothing" }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: Screen.width(80),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(10),
  },
  title: { flex: 1, fontSize: Screen.size(32), fontWeight: "bold" },
  hint: { fontSize: Screen.size(24) },
  tile: {
    height: "100%",
    marginHorizontal: Screen.width(4),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(16),
  },
});
