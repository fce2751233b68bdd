import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PlaceholderImage, type ResizeMode } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { templatePictures } from "@/shell/siteImages";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { Platform } from "@/store/dsf/state";
import { platformsOfKind } from "./categories";
import { PlatformPicture } from "./PlatformPicture";
import { dsfStartGame } from "./startGame";

/** How the platforms of a kind lie on a page. Sizes are design units. */
export interface PlatformLook {
  columns?: number;
  height?: number;
  /** A template's folder with pictures of its own, one folder for each kind; otherwise the usual ones. */
  pictures?: string;
  /** Those fill their place whatever their shape, where a template doesn't say otherwise. */
  resizeMode?: ResizeMode;
  /** Where the usual ones lie that the app doesn't bring itself. */
  folder?: string;
  /** Where the platform's name stands, if the picture doesn't hold it. */
  caption?: "over" | "under";
  captionColor?: string;
  /** A picture of this size over the name, not one that fills the tile. */
  icon?: { size: number; isRound?: boolean };
  tile?: StyleProp<ViewStyle>;
  /** A picture follows an odd number of platforms. */
  fillsRow?: boolean;
}

/** The platforms with games of a kind, as tiles. */
export function PlatformTiles({ kind, look = {} }: { kind: string; look?: PlatformLook }) {
  const platformList = useAppSelector((state) => state.Dsf.platfromisShowGameList);
  const platforms = platformsOfKind(platformList, kind);
  const { columns = 2, height = 230, pictures } = look;
  const place = [
    styles.place,
    { width: `${100 / columns}%`, height: Screen.width(height) } as const,
  ];
  return (
    <View style={styles.tiles}>
      {platforms.map((platform) => (
        <View key={platform.platformCode} style={place}>
          <PlatformTile kind={kind} platform={platform} look={look} />
        </View>
      ))}
      {look.fillsRow && pictures && platforms.length % 2 ? (
        <View style={place}>
          <TemplatePicture path={`${pictures}/${kind}/developing`} style={styles.picture} />
        </View>
      ) : null}
    </View>
  );
}

interface PlatformTileProps {
  kind: string;
  platform: Platform;
  look: PlatformLook;
}

/** Fills its place. A press opens the platform's games of this kind. */
export function PlatformTile({ kind, platform, look }: PlatformTileProps) {
  const { text333 } = useTheme();
  const { pictures, caption, icon, tile } = look;
  const size = icon && Screen.width(icon.size);
  const picture = size
    ? { width: size, height: size, borderRadius: icon.isRound ? size / 2 : undefined }
    : styles.picture;
  return (
    <Pressable
      testID={`platform-${kind}-${platform.platformCode}`}
      style={({ pressed }) => [
        styles.tile,
        icon && styles.centred,
        tile,
        pressed && styles.pressed,
      ]}
      onPress={() => dsfStartGame({ platform, dsfType: kind })}
    >
      {pictures ? (
        <TemplatePicture
          path={`${pictures}/${kind}/${platform.platformCode}`}
          resizeMode={look.resizeMode}
          style={picture}
        />
      ) : (
        <PlatformPicture
          kind={kind}
          platform={platform}
          folder={look.folder}
          isSmall={icon !== undefined}
          style={picture}
        />
      )}
      {caption ? (
        <Text
          numberOfLines={1}
          style={[
            styles.caption,
            { color: look.captionColor ?? text333 },
            caption === "over" && styles.over,
          ]}
        >
          {platform.platformName}
        </Text>
      ) : null}
    </Pressable>
  );
}

interface TemplatePictureProps {
  path: string;
  resizeMode?: ResizeMode;
  style: Parameters<typeof PlaceholderImage>[0]["style"];
}

function TemplatePicture({ path, resizeMode = "stretch", style }: TemplatePictureProps) {
  const { cdn } = useConfig("site_config");
  return (
    <PlaceholderImage
      source={{ uri: `${templatePictures(cdn)}/${path}.png` }}
      resizeMode={resizeMode}
      placeholderColor="#cfd8dc"
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingVertical: Screen.width(16),
    paddingHorizontal: Screen.width(12),
  },
  place: { paddingHorizontal: Screen.width(12), marginBottom: Screen.width(24) },
  pressed: { opacity: 0.7 },
  tile: { flex: 1, borderRadius: Screen.width(16), overflow: "hidden" },
  centred: { alignItems: "center", justifyContent: "center" },
  picture: { flex: 1, borderRadius: Screen.width(16) },
  caption: { marginTop: Screen.width(10), fontSize: Screen.size(28), textAlign: "center" },
  over: {
    position: "absolute",
    left: Screen.width(24),
    right: Screen.width(24),
    top: Screen.width(14),
    textAlign: "left",
  },
});
