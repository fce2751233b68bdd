/*
 * Shows the platforms as a scrolling grid and hands the pressed one's code to choose. It keeps no
 * state and does not close itself: what follows a pick or a close is up to the caller. The code
 * also serves as the React key, so it has to be unique within the list.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { PlatformLogo } from "@/domain/games/PlatformLogo";
import type { Platform } from "@/store/dsf/state";

/** Every platform that money can be moved to. */
export const PlatformChooser = ({
  platforms,
  choose,
}: {
  platforms: readonly Platform[];
  /** Without a code: the member closes it. */
  choose: (platformCode?: string) => void;
}) => (
  <View style={styles.panel}>
    <PanelHeader title="选择转账平台" onClose={choose} />
    <ScrollView contentContainerStyle={styles.grid}>
      {platforms.map(({ platformCode, platformName }) => (
        <TouchableOpacity
          key={platformCode}
          testID={`platform-${platformCode}`}
          style={styles.cell}
          onPress={() => choose(platformCode)}
        >
          <PlatformLogo platformCode={platformCode} style={styles.logo} />
          <Text numberOfLines={1} style={styles.name}>
            {platformName}
          </Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  </View>
);

/**
 * Three cells of 33.333% come to 99.999%, which keeps the third on the same line; rounding up to
 * 33.34% would make 100.02% and wrap it.
 */
const styles = StyleSheet.create({
  panel: { height: Screen.width(720) },
  grid: { flexDirection: "row", flexWrap: "wrap", paddingVertical: Screen.width(16) },
  cell: { width: "33.333%", alignItems: "center", paddingVertical: Screen.width(20) },
  logo: { width: Screen.width(100), height: Screen.width(100), borderRadius: Screen.width(50) },
  name: {
    maxWidth: "90%",
    marginTop: Screen.width(12),
    color: "#333",
    fontSize: Screen.size(26),
  },
});
