import { Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useAppSelector } from "@/store";
import { platformsOfKind } from "./categories";
import { PlatformPicture } from "./PlatformPicture";
import { dsfStartGame } from "./startGame";

/** The platforms with games of a kind, two to a row. */
export function PlatformTiles({ kind }: { kind: string }) {
  const platformList = useAppSelector((state) => state.Dsf.platfromisShowGameList);
  return (
    <View style={styles.tiles}>
      {platformsOfKind(platformList, kind).map((platform) => (
        <Pressable
          key={platform.platformCode}
          testID={`platform-${kind}-${platform.platformCode}`}
          style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          onPress={() => dsfStartGame({ platform, dsfType: kind })}
        >
          <PlatformPicture kind={kind} platform={platform} style={styles.picture} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingVertical: Screen.width(16),
    paddingHorizontal: Screen.width(12),
  },
  tile: {
    width: "50%",
    height: Screen.width(230),
    paddingHorizontal: Screen.width(12),
    marginBottom: Screen.width(24),
  },
  pressed: { opacity: 0.7 },
  picture: { flex: 1, borderRadius: Screen.width(16) },
});
