import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { templatePictures } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";
import type { LotteryItem } from "@/store/lottery/types";
import { periodsText } from "./gridRules";
import { lotteryIconUrl } from "./lotteryIcon";

interface LotteryCardProps {
  lottery: LotteryItem;
  /** The template whose pictures these are. */
  pictures: string;
  /** Over the picture, where that doesn't hold it. */
  showsName?: boolean;
  wholeMinutes?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A lottery as a picture, with how often it is drawn. */
export function LotteryCard({
  lottery,
  pictures,
  showsName = false,
  wholeMinutes,
  style,
  onPress,
}: LotteryCardProps) {
  const { cdn } = useConfig("site_config");
  const periods = periodsText(lottery, wholeMinutes);
  return (
    <Pressable
      testID={`lottery-${lottery.lotteryCode}`}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, style]}
      onPress={onPress}
    >
      <PlaceholderImage
        source={{ uri: lotteryIconUrl(`${templatePictures(cdn)}/${pictures}/lottery`, lottery) }}
        style={StyleSheet.absoluteFill}
        resizeMode="stretch"
        placeholderColor="#cfd8dc"
      />
      {showsName || periods ? (
        <View style={styles.words}>
          {showsName ? (
            <Text numberOfLines={1} style={styles.name}>
              {lottery.lotteryName}
            </Text>
          ) : null}
          {periods ? (
            <Text numberOfLines={1} style={styles.periods}>
              {periods}
            </Text>
          ) : null}
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    height: Screen.width(170),
    borderRadius: Screen.width(16),
    overflow: "hidden",
    justifyContent: "flex-end",
    backgroundColor: "#cfd8dc",
  },
  pressed: { opacity: 0.7 },
  // Legible on any picture.
  words: { paddingVertical: Screen.width(4), backgroundColor: "rgba(0,0,0,0.38)" },
  name: { textAlign: "center", color: "#fff", fontSize: Screen.size(28) },
  periods: { textAlign: "center", color: "#fff", fontSize: Screen.size(22) },
});
