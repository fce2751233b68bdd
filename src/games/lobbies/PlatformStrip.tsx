/*
 * Shows the platform logos in a row that scrolls sideways and reports the code of a pressed one.
 * Each logo hands its layout to useCentred, which works with the scroll view to bring the selected
 * one to the middle.
 */
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useCentred } from "@/common/ui/useCentred";
import { PlatformLogo } from "@/domain/games/PlatformLogo";
import { useTheme } from "@/store/config/theme";
import type { Platform } from "@/store/dsf/state";

/** The platforms in a row, the others paler than the selected one. */
export function PlatformStrip({
  platforms,
  selected,
  onSelect,
}: {
  platforms: readonly Platform[];
  /**
   * Without a code all the logos are pale.
   */
  selected: string | undefined;
  /**
   * Called for the selected platform as well; the lobby then reloads its games and balance.
   */
  onSelect: (platformCode: string) => void;
}) {
  const { bg2 } = useTheme();
  // The two parts belong together: row goes onto the scroll view, item onto each logo under the
  // same code that was passed in as selected.
  const { row, item } = useCentred(selected);
  return (
    <ScrollView
      {...row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ backgroundColor: bg2 }}
      contentContainerStyle={styles.row}
    >
      {platforms.map(({ platformCode }) => (
        <Pressable
          key={platformCode}
          testID={`lobby-platform-${platformCode}`}
          style={[styles.platform, platformCode !== selected && styles.pale]}
          onLayout={item(platformCode)}
          onPress={() => onSelect(platformCode)}
        >
          <PlatformLogo platformCode={platformCode} style={styles.logo} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * A logo of 116 in a cell of 144 leaves 14 on either side, so the row needs no gap of its own.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: Screen.width(18) },
  platform: { width: Screen.width(144), alignItems: "center" },
  pale: { opacity: 0.5 },
  logo: { width: Screen.width(116), height: Screen.width(116), borderRadius: Screen.width(22) },
});
