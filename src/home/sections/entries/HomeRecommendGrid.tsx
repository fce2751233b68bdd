import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { RecommendCell } from "@/domain/games/RecommendCell";
import { recommendation } from "@/domain/games/recommend";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";

/** The operator's shortcuts, four to a row. One whose game is gone leaves its place empty. */
export function HomeRecommendGrid({ containerStyles }: { containerStyles?: StyleProp<ViewStyle> }) {
  const items = useConfig("app_config").recommend.value ?? [];
  const { cdn } = useConfig("site_config");
  const lotteryList = useAppSelector((state) => state.Lottery.lotteryList);
  const platformList = useAppSelector((state) => state.Dsf.platformList);
  if (items.length === 0) return null;
  // A place is held for a game only until its list has come.
  const arrived: Record<string, boolean> = {
    lottery: lotteryList.length > 0,
    dsf: platformList.length > 0,
  };
  return (
    <View testID="recommended" style={[styles.grid, containerStyles]}>
      {items.map((item, place) => {
        // Platforms open at their entrance here, not in one of their games.
        const shown = recommendation(
          { ...item, gameCode: undefined },
          { lotteryList, platformList },
          cdn,
        );
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a shortcut is known by its place
          <View key={place} style={styles.cell}>
            {shown ? <RecommendCell shown={shown} isHot={item.isHot} style={styles.box} /> : null}
            {!shown && arrived[item.type ?? ""] === false ? (
              <View style={[styles.box, styles.fill]} />
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  cell: { width: "25%", minHeight: Screen.width(196), padding: Screen.width(4) },
  box: {
    paddingVertical: Screen.width(14),
    borderRadius: Screen.width(12),
    backgroundColor: "#f7f7fa",
  },
});
