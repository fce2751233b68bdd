/*
 * Draws one resolved recommendation as a pressable cell and opens what it points to. The look
 * decides the size of the picture, where the words stand and which extras appear, while the
 * recommendation's kind decides which image component is used and where a press leads. A picture
 * may fill the whole cell, but only if the recommendation has one; without it the cell falls back
 * to a small icon with words beside it.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LotteryImage } from "@/domain/lotteries/LotteryImage";
import { _lotteryJump } from "@/shell/lotteryJump";
import { _navigateTo } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { Recommendation } from "./recommend";
import { dsfStartGame } from "./startGame";

/**
 * What is neither a link nor a lottery counts as a platform's game. Without a platform record a
 * press does nothing.
 */
function open(shown: Recommendation): void {
  if (shown.kind === "link") _navigateTo<string>(shown.route, shown.query);
  else if (shown.kind === "lottery") _lotteryJump({ item: shown.lottery });
  else if (shown.platform) dsfStartGame({ ...shown, platform: shown.platform });
}

/** How a recommendation looks. Sizes are design units. */
export interface RecommendLook {
  /** Side of the picture. "fills": there is nothing but the picture. */
  picture?: number | "fills";
  /**
   * Colour of the name; the theme's text colour without one.
   */
  label?: string;
  /** Of the second line, where the operator writes one. */
  note?: string;
  /** The words stand beside the picture, not under it. */
  beside?: boolean;
  /**
   * Leaves the mark out even where the recommendation is flagged hot.
   */
  hidesHotMark?: boolean;
  /**
   * Applied after the cell's own styles, so it can override them, the pressed opacity included.
   */
  cell?: StyleProp<ViewStyle>;
}

/** One recommendation of the operator: its picture and its name. */
export function RecommendCell({
  shown,
  look = {},
}: {
  shown: Recommendation;
  look?: RecommendLook;
}) {
  const { cdn } = useConfig("site_config");
  const { text333 } = useTheme();
  const { picture, label, note } = shown;
  // A lottery has no more than its icon, where the operator gives no picture.
  const fills = look.picture === "fills" && Boolean(picture);
  // "fills" without a picture gives an icon of 92 units, a number is taken as it is, and no
  // setting gives 120.
  const size = look.picture === "fills" ? 92 : (look.picture ?? 120);
  // For "fills" this matters only in the fallback, as a picture that really fills has no words to
  // place.
  const beside = look.beside || look.picture === "fills";
  // A filling picture takes its size from the cell, so the cell needs a height of its own for
  // "100%" to work.
  const side = fills ? "100%" : Screen.width(size);
  const style = [styles.picture, { width: side, height: side } as const];
  return (
    <Pressable
      testID={`recommend-${label}`}
      style={({ pressed }) => [
        styles.cell,
        beside && styles.beside,
        pressed && styles.pressed,
        look.cell,
      ]}
      onPress={() => open(shown)}
    >
      {shown.kind === "lottery" ? (
        <LotteryImage
          lottery={picture ? undefined : shown.lottery}
          source={{ uri: picture }}
          style={style}
          placeholderColor="#cfd8dc"
        />
      ) : (
        <PlaceholderImage source={{ uri: picture }} style={style} placeholderColor="#cfd8dc" />
      )}
      {fills ? null : (
        <View style={beside ? styles.words : styles.below}>
          <Text numberOfLines={1} style={[styles.label, { color: look.label ?? text333 }]}>
            {label}
          </Text>
          {note && look.note ? (
            <Text numberOfLines={1} style={[styles.label, { color: look.note }]}>
              {note}
            </Text>
          ) : null}
        </View>
      )}
      {isOn(shown.isHot) && !look.hidesHotMark ? (
        <PlaceholderImage
          source={{ uri: `${cdn}/app/template/misapa01/images/hot.png` }}
          style={styles.hot}
        />
      ) : null}
    </Pressable>
  );
}

/**
 * `words` takes what the row leaves beside the picture, and `below` stops at the width of the
 * cell, so that a long name is cut to one line. The hot mark lies over the top right corner and
 * takes no room.
 */
const styles = StyleSheet.create({
  cell: { alignItems: "center", overflow: "hidden" },
  beside: { flexDirection: "row", columnGap: Screen.width(16) },
  pressed: { opacity: 0.6 },
  picture: { borderRadius: Screen.width(24) },
  below: { maxWidth: "100%", alignItems: "center" },
  words: { flex: 1 },
  label: { fontSize: Screen.size(24), marginTop: Screen.width(6) },
  hot: {
    position: "absolute",
    top: 0,
    right: 0,
    width: Screen.width(43),
    height: Screen.width(43),
  },
});
