import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { HomeRecommendGrid } from "./HomeRecommendGrid";

/** What the operator recommends on pages of a card, under a title. */
export const RecommendCard = ({ style }: { style: StyleProp<ViewStyle> }) =>
  useConfig("app_config").recommend.value?.length ? (
    <>
      <Text style={styles.title}>热门游戏推荐</Text>
      <View style={style}>
        <HomeRecommendGrid
          gone={{ lottery: "gap", dsf: "nothing" }}
          picture={110}
          label="#333"
          perPage={8}
          rowHeight={190}
          containerStyles={styles.pages}
        />
      </View>
    </>
  ) : null;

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
