/*
 * Draws the row of tabs over the picker: one for each kind that `playKinds` gives, then one for
 * the road map where `useHasRoadMap` allows it. Each kind brings its own `open` and `isShown`, so
 * the row keeps no record of the current one. The road map opens as a popup instead and therefore
 * never looks selected.
 */
import { LinearGradient } from "expo-linear-gradient";
import { Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { type BetType, playKinds } from "@/lottery/bet/frame/playKinds";
import type { BetPopups } from "@/lottery/bet/frame/useBetPopups";
import { useHasRoadMap } from "@/lottery/bet/roadMap/useHasRoadMap";
import type { SkinLook } from "../look";

interface KindTabsProps {
  core: BetCore;
  look: SkinLook;
  betType: BetType;
  popups: BetPopups;
}

/** Both kinds of play, and the road maps. */
export function KindTabs({ core, look, betType, popups }: KindTabsProps) {
  const hasRoadMap = useHasRoadMap(core);
  // Each tab wears this frame and ground. The shown kind gets a gradient over the ground, and its
  // text changes from `accent` to `onAccent` to stand out against it.
  const plain = { borderColor: look.frame, backgroundColor: look.faint };
  return (
    <View style={styles.row}>
      {playKinds(core, betType).map((kind) => (
        <Pressable
          key={kind.betType}
          testID={`bet-type-${kind.betType}`}
          style={[styles.tab, plain]}
          onPress={kind.open}
        >
          {kind.isShown && (
            <LinearGradient colors={[...look.button]} style={StyleSheet.absoluteFill} />
          )}
          <Text style={[styles.text, { color: kind.isShown ? look.onAccent : look.accent }]}>
            {kind.name}
          </Text>
        </Pressable>
      ))}
      {hasRoadMap && (
        <Pressable
          testID="road-map"
          hitSlop={{ top: 6, bottom: 6 }}
          style={[styles.tab, plain]}
          onPress={() => popups.open("roadMap")}
        >
          <Text style={[styles.text, { color: look.accent }]}>路子图</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * `overflow: "hidden"` on `tab` cuts the gradient to the rounded corners; without it the fill
 * would show square ones.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(20),
    height: Screen.width(96),
    paddingHorizontal: Screen.width(20),
    borderBottomWidth: 1,
    borderBottomColor: "#eef0f7",
    backgroundColor: "#fff",
  },
  tab: {
    width: Screen.width(160),
    height: Screen.width(68),
    borderWidth: 1,
    borderRadius: Screen.width(16),
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  text: { fontSize: Screen.size(28) },
});
