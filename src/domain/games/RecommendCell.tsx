import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LotteryImage } from "@/domain/lotteries/LotteryImage";
import { _lotteryJump } from "@/shell/lotteryJump";
import { _navigateTo } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import type { RecommendItem } from "@/store/config/types";
import type { Recommendation } from "./recommend";
import { dsfStartGame } from "./startGame";

function open(shown: Recommendation): void {
  if (shown.kind === "link") _navigateTo<string>(shown.route, shown.query);
  else if (shown.kind === "lottery") _lotteryJump({ item: shown.lottery });
  else dsfStartGame(shown);
}

/** One shortcut of the operator: its picture over its name. */
export function RecommendCell({
  shown,
  isHot,
  style,
}: {
  shown: Recommendation;
  isHot?: RecommendItem["isHot"];
  style?: StyleProp<ViewStyle>;
}) {
  const { cdn } = useConfig("site_config");
  const { picture, label } = shown;
  return (
    <Pressable
      testID={`recommend-${label}`}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed, style]}
      onPress={() => open(shown)}
    >
      {shown.kind === "lottery" ? (
        <LotteryImage
          lottery={picture ? undefined : shown.lottery}
          source={{ uri: picture }}
          style={styles.picture}
          placeholderColor="#cfd8dc"
        />
      ) : (
        <PlaceholderImage
          source={{ uri: picture }}
          style={styles.picture}
          placeholderColor="#cfd8dc"
        />
      )}
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {isOn(isHot) ? (
        <PlaceholderImage
          source={{ uri: `${cdn}/app/template/misapa01/images/hot.png` }}
          style={styles.hot}
        />
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: "center", overflow: "hidden" },
  pressed: { opacity: 0.6 },
  picture: {
    width: Screen.width(120),
    height: Screen.width(120),
    borderRadius: Screen.width(24),
  },
  label: { fontSize: Screen.size(24), color: "#333", marginTop: Screen.width(6) },
  hot: {
    position: "absolute",
    top: 0,
    right: 0,
    width: Screen.width(43),
    height: Screen.width(43),
  },
});
