/*
 * Shows a column of tabs beside the lottery cards of the chosen tab, both scrolling on their own
 * inside a box of fixed height. The component keeps only the key of the tapped tab and looks the
 * tab up anew on each render, so fresh `tabs` from the parent show at once. The card list is keyed
 * by that tab too: a change of tab mounts it anew, and it starts at the top rather than at the old
 * scroll position.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import type { LotteryItem } from "@/store/lottery/types";
import { LotteryCard } from "./LotteryCard";
import { SideTab, type SideTabLook } from "./SideTab";

export interface LotteryTab {
  /**
   * Has to be unique among the tabs: it marks the choice, and it is also the type whose drawing is
   * shown when there is no picture.
   */
  key: string;
  title: string;
  lotteries: readonly LotteryItem[];
  /** Address of the tab's picture, at rest and chosen; without it the type's own drawing stands. */
  pictures?: { rest: string; chosen: string };
}

interface LotteryTabGridProps {
  tabs: readonly LotteryTab[];
  look: SideTabLook;
  /** The template whose pictures the lotteries have. */
  pictures: string;
  open: (lottery: LotteryItem) => void;
}

/** Lottery types or groups as tabs on the left, the chosen one's lotteries as pictures on the right. */
export function LotteryTabGrid({ tabs, look, pictures, open }: LotteryTabGridProps) {
  const [chosen, setChosen] = useState<string>();
  // Before the first tap, or when the chosen key has left `tabs`, the first tab stands in. With no
  // tabs at all this is undefined, hence the `?.` below.
  const current = tabs.find(({ key }) => key === chosen) ?? tabs[0];
  return (
    <View style={styles.box}>
      <ScrollView style={styles.tabs} nestedScrollEnabled showsVerticalScrollIndicator={false}>
        {tabs.map((tab) => {
          // Compared with `current`, not `chosen`, so that the first tab is lit before anything
          // was tapped.
          const isChosen = tab.key === current?.key;
          const picture = tab.pictures?.[isChosen ? "chosen" : "rest"];
          return (
            <SideTab
              key={tab.key}
              testID={`lottery-type-${tab.key}`}
              title={tab.title}
              mark={picture ? { picture } : { type: tab.key }}
              isChosen={isChosen}
              look={look}
              onPress={() => setChosen(tab.key)}
            />
          );
        })}
      </ScrollView>
      <ScrollView key={current?.key} style={styles.lotteries} nestedScrollEnabled>
        <View style={styles.tiles}>
          {current?.lotteries.map((lottery) => (
            <LotteryCard
              key={lottery.lotteryCode}
              lottery={lottery}
              pictures={pictures}
              style={styles.tile}
              onPress={() => open(lottery)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Two tiles of 48.5% take 97% of a line and `space-between` puts the other 3% between them; a
 * third no longer fits and wraps.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    height: Screen.width(724),
    paddingTop: Screen.width(24),
    paddingHorizontal: Screen.width(16),
  },
  tabs: { flexGrow: 0, width: Screen.width(204) },
  lotteries: { flex: 1 },
  tiles: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  tile: { width: "48.5%", marginBottom: Screen.width(16) },
});
