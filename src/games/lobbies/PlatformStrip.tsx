import { useEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { delay } from "@/common/logic/timing";
import { Screen } from "@/common/ui/Screen";
import { useOnce } from "@/common/ui/useOnce";
import { PlatformLogo } from "@/domain/games/PlatformLogo";
import { useTheme } from "@/store/config/theme";
import type { Platform } from "@/store/dsf/state";

const step = Screen.width(144);

/** The platforms in a row, the others paler than the selected one. */
export function PlatformStrip({
  platforms,
  selected,
  onSelect,
}: {
  platforms: readonly Platform[];
  selected: string | undefined;
  onSelect: (platformCode: string) => void;
}) {
  const { bg2 } = useTheme();
  const strip = useRef<ScrollView>(null);
  const place = platforms.findIndex(({ platformCode }) => platformCode === selected);

  // In the middle, as far as the row reaches.
  useEffect(() => {
    strip.current?.scrollTo({ x: Math.max(0, (place + 0.5) * step - Screen.width(375)) });
  }, [place]);

  // Another one slides under the finger, and a hasty second tap must not choose that.
  const select = useOnce(async (platformCode: string) => {
    onSelect(platformCode);
    await delay(500);
  });

  return (
    <ScrollView
      ref={strip}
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
          onPress={() => select(platformCode)}
        >
          <PlatformLogo platformCode={platformCode} style={styles.logo} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Screen.width(18) },
  platform: { width: step, alignItems: "center" },
  pale: { opacity: 0.5 },
  logo: { width: Screen.width(116), height: Screen.width(116), borderRadius: Screen.width(22) },
});
