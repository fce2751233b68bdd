/*
 * Shows the operator's pictures as a column of cards between choosing a lottery and betting on it.
 * The lottery and jump type come in as route parameters and are handed on unchanged when a card is
 * pressed. The cards differ in picture and caption only: each leads to the same place.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { _lotteryJumpTo } from "@/shell/lotteryJump";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useConfig } from "@/store/config/read";

/** The operator's pictures on the way to a lottery's bet screen. */
export function LotteryMiddlePage({ route }: ScreenProps<"LotteryMiddlePage">) {
  // Without parameters both are undefined, and the page then has no title.
  const { lottery, jumpType } = route.params ?? {};
  // An empty list gives a page without cards. A card without tips is drawn without its tag.
  const cards = useConfig("app_config").lotteryJumpToTransitionList;
  return (
    <PageView title={lottery?.lotteryName}>
      <View style={styles.cards}>
        {cards.map(({ imgUrl, tips }, place) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may stand there twice
            key={place}
            testID="lottery-card"
            activeOpacity={0.8}
            style={styles.card}
            onPress={() => _lotteryJumpTo({ item: lottery, jumpType })}
          >
            <PlaceholderImage source={imgUrl} style={StyleSheet.absoluteFill} />
            {tips ? (
              <View style={styles.tag}>
                <Text style={styles.tagText}>{tips}</Text>
              </View>
            ) : null}
          </TouchableOpacity>
        ))}
      </View>
    </PageView>
  );
}

/**
 * The picture fills its card absolutely, so the card needs its own height, and overflow clips the
 * picture to the rounded corners. The card's colour shows wherever no picture covers it.
 */
const styles = StyleSheet.create({
  cards: { padding: Screen.width(24), rowGap: Screen.width(24) },
  card: {
    height: Screen.width(320),
    borderRadius: Screen.width(12),
    overflow: "hidden",
    backgroundColor: "#c9302c",
  },
  tag: {
    alignSelf: "flex-start",
    margin: Screen.width(20),
    paddingHorizontal: Screen.width(20),
    paddingVertical: Screen.width(8),
    borderRadius: Screen.width(30),
    backgroundColor: "rgba(0,0,0,0.2)",
  },
  tagText: { color: "#fff", fontSize: Screen.size(24) },
});
