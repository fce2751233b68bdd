import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { RecommendGrid, type RecommendGridLook } from "@/domain/games/RecommendGrid";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

interface HomeRecommendGridProps extends RecommendGridLook {
  /** Lotteries have their own icons, whatever picture the operator gives a recommendation. */
  lotteryIcons?: boolean;
}

/** What the operator recommends, four to a row where the home doesn't say otherwise. */
export function HomeRecommendGrid({ lotteryIcons = false, ...look }: HomeRecommendGridProps) {
  const { isDark, bg4 } = useTheme();
  const ground = { backgroundColor: isDark ? bg4 : "#f7f7fa" };
  const items = useConfig("app_config").recommend.value ?? [];
  // Platforms open at their entrance here, not in one of their games.
  const entrances = items.map((item) => ({
    ...item,
    gameCode: undefined,
    img: lotteryIcons && item.type === "lottery" ? undefined : item.img,
  }));
  return <RecommendGrid items={entrances} cell={[styles.box, ground]} {...look} />;
}

const styles = StyleSheet.create({
  box: {
    paddingVertical: Screen.width(14),
    borderRadius: Screen.width(12),
  },
});
