/*
 * Shows one platform for one kind of game, and picks between three forms. If the list of drawn
 * platforms doesn't name the code under this kind, the picture comes from the CDN by folder, kind
 * and code. Otherwise a gradient in the platform's own colours is drawn: with the icon alone where
 * isSmall is set, else with icon, name and caption. The caller's style comes last in each form, so
 * it sets the size and may override the rest.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import type { Platform } from "@/store/dsf/state";
import { isPlatformDrawn, platformColours } from "./drawnPlatforms";
import { gameCategory } from "./gameTabs";

/**
 * Keyed by kind. A drawn kind without an entry here shows an empty caption line.
 */
const captions: Record<string, string | undefined> = {
  realman: "真人视讯",
  elegame: "电子游艺",
  chess: "棋牌游戏",
  sports: "体育赛事",
  elegameSports: "电子竞技",
};

/** A platform as it stands for one kind of its games: drawn here, or the operator's picture. */
export function PlatformPicture({
  kind,
  platform,
  folder = "app/dsf_game",
  isSmall = false,
  style,
}: {
  kind: string;
  platform: Platform;
  /** Of the operator's pictures. */
  folder?: string;
  /** There is room for a drawing alone. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  const { cdn } = useConfig("site_config");
  const { platformCode, platformName } = platform;
  // Kind and code decide together. "KY" is drawn for chess, but for elegame it loads
  // `app/dsf_game/elegame/KY.png` from the CDN. Kinds without a drawn list, such as fish, take
  // this branch for every platform.
  if (!isPlatformDrawn(kind, platformCode)) {
    return (
      <PlaceholderImage
        source={{ uri: `${cdn}/${folder}/${kind}/${platformCode}.png` }}
        placeholderColor="#cfd8dc"
        style={style as StyleProp<ImageStyle>}
      />
    );
  }
  // The name is left out here, so a caller that needs it has to write it beside the drawing.
  if (isSmall) {
    return (
      <LinearGradient colors={platformColours(platformCode)} style={[styles.small, style]}>
        <Icon name={gameCategory(kind).icon} size={Screen.width(60)} color="#fff" />
      </LinearGradient>
    );
  }
  return (
    <LinearGradient
      colors={platformColours(platformCode)}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.picture, style]}
    >
      <View style={styles.disc}>
        <Icon
          name={gameCategory(kind).icon}
          size={Screen.width(96)}
          color="rgba(255,255,255,0.55)"
        />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {platformName}
      </Text>
      <Text style={styles.caption}>{captions[kind]}</Text>
    </LinearGradient>
  );
}

/**
 * The disc hangs 24 units over the right edge and 36 over the bottom; the picture's hidden
 * overflow cuts it there. Its radius of 92 is half of its 184, which keeps it round.
 */
const styles = StyleSheet.create({
  picture: { overflow: "hidden", padding: Screen.width(28) },
  small: { alignItems: "center", justifyContent: "center" },
  disc: {
    position: "absolute",
    right: -Screen.width(24),
    bottom: -Screen.width(36),
    width: Screen.width(184),
    height: Screen.width(184),
    borderRadius: Screen.width(92),
    backgroundColor: "rgba(255,255,255,0.1)",
    alignItems: "center",
    justifyContent: "center",
  },
  name: { color: "#fff", fontSize: Screen.size(42), fontWeight: "bold" },
  caption: { color: "rgba(255,255,255,0.85)", fontSize: Screen.size(24), marginTop: 2 },
});
