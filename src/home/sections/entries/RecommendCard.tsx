/*
 * Puts a title over a card with the operator's recommended games, eight to a page. The card's own
 * look comes from the parent, and the grid reads the recommendations itself; they are read here
 * only to decide whether to show anything.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useRecommendPlaces } from "@/domain/games/useRecommendPlaces";
import { useConfig } from "@/store/config/read";
import { HomeRecommendGrid } from "./HomeRecommendGrid";

/** What the operator recommends on pages of a card, under a title. */
export function RecommendCard({ style }: { style: StyleProp<ViewStyle> }) {
  const items = useConfig("app_config").recommend.value ?? [];
  // Uses the same rule for missing games as the grid, so the title doesn't stand over a grid that
  // has no places.
  const places = useRecommendPlaces(gone)(items);
  if (places.length === 0) return null;
  return (
    <>
      <Text style={styles.title}>热门游戏推荐</Text>
      <View style={style}>
        <HomeRecommendGrid
          gone={gone}
          picture={110}
          perPage={8}
          rowHeight={190}
          containerStyles={styles.pages}
        />
      </View>
    </>
  );
}

/**
 * Kept outside the component, so it is the same object on every render.
 */
const gone = { lottery: "gap", dsf: "nothing" } as const;

const styles = StyleSheet.create({
  title: {
    marginTop: Screen.width(24),
    marginHorizontal: Screen.width(30),
    color: "#333",
    fontSize: Screen.size(32),
    fontWeight: "bold",
  },
  pages: { width: Screen.width(690) },
});
