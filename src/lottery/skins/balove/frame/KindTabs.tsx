/*
 * Shows a bar of tabs to move between the kinds of play of a lottery. The list, the mark for the
 * open kind and the action of each tab come from one helper, so the bar keeps no state and a press
 * just runs that action.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { type BetType, playKinds } from "@/lottery/bet/frame/playKinds";
import { onCloth } from "../look";

/** The kinds of play that the lottery offers share the whole width. */
export const KindTabs = ({ core, betType }: { core: BetCore; betType: BetType }) => (
  <View style={styles.tabs}>
    {playKinds(core, betType).map((kind) => (
      <Pressable
        key={kind.betType}
        testID={`bet-type-${kind.betType}`}
        style={[styles.tab, kind.isShown && styles.shown]}
        onPress={kind.open}
      >
        <Text style={[styles.text, kind.isShown && styles.shownText]}>{kind.name}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * Every tab has flex 1: two kinds take half the bar each, three a third. Tab and bar have the same
 * radius, so the gold ground fits the rounded ends.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: "row",
    height: Screen.width(64),
    marginHorizontal: Screen.width(20),
    borderRadius: Screen.width(32),
    backgroundColor: onCloth.veil,
    overflow: "hidden",
  },
  tab: {
    flex: 1,
    borderRadius: Screen.width(32),
    alignItems: "center",
    justifyContent: "center",
  },
  shown: { backgroundColor: onCloth.gold },
  text: { color: onCloth.text, fontSize: Screen.size(28) },
  shownText: { color: "#5a3d00", fontWeight: "bold" },
});
