/*
 * Describes a games look with a scrolling tab row of its own and lotteries drawn by
 * `TypedLotteries`. The row takes its grounds and resting colours from the site's theme, while
 * blue marks the chosen tab on every site.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { outsideTabs, titledTabs } from "@/domain/games/gameTabs";
import type { GamesLook, GameTabRowProps } from "@/domain/games/HomeGameTabs";
import { useTheme } from "@/store/config/theme";
import { CategoryTabs } from "../sections/CategoryTabs";
import { TypedLotteries } from "../sections/TypedLotteries";

const blue = "#3a81e5";

function Tabs(row: GameTabRowProps) {
  const { isDark, bg1, bg4, text333 } = useTheme();
  const chosen = isDark ? bg4 : "#ccc";
  // The tabs take the width that the arrow leaves. Four tabs of 144 need 576 design units and a
  // fifth makes it 720, so the arrow comes with the fifth. It is only a sign and handles no press.
  return (
    <View style={[styles.row, { backgroundColor: bg1 }]}>
      <View style={styles.tabs}>
        <CategoryTabs
          {...row}
          look={{
            width: 144,
            height: 100,
            icon: 40,
            pictures: "app/home/sisake75/tabs",
            rest: { text: text333, icon: text333 },
            chosen: { text: blue, icon: blue, ground: [chosen, chosen] },
          }}
        />
      </View>
      {/* There are more than fit. */}
      {row.tabs.length > 4 ? (
        <Icon name="jiantou-right" size={Screen.width(36)} color="#e5342f" />
      ) : null}
    </View>
  );
}

/**
 * Has to stand above the look, which reads `styles.tile` while the module loads. The border's grey
 * is partly transparent, so it shows on light and dark grounds.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  tabs: { flex: 1 },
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
