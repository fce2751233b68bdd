/*
 * Stacks a header, a row of tabs and the rest of a bet screen, with a drop-down box over that
 * rest. One box state is made here and passed to the header, the tabs and IndexBox, so they agree
 * on what is open. Pressing the tab in view of an open box closes it, while another tab switches
 * the box without closing it.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetCore } from "../core/useBetCore";
import { IndexBox } from "./IndexBox";
import { type IndexTone, LotteryHeaderGz } from "./LotteryHeaderGz";
import { indexTabs, useIndexBox } from "./useIndexBox";

interface ZhishuPanelProps {
  core: BetCore;
  /** For skins with another ground than white. */
  tone?: IndexTone;
  /** The rest of the screen: the drop-down lies over it. */
  children: ReactNode;
}

/** What a bet screen shows of an index lottery in place of its recent draws. */
export function ZhishuPanel({
  core,
  tone = {
    ground: "#fff",
    line: "#eee",
    text: "#666",
    title: "#333",
    figure: core.look.accent,
  },
  children,
}: ZhishuPanelProps) {
  // Called once for the whole panel: a second call would keep its own open flag and tab, apart
  // from these.
  const box = useIndexBox(core);
  const bar = { backgroundColor: tone.ground, borderBottomColor: tone.line };
  return (
    <View style={styles.fill}>
      {core.record && <LotteryHeaderGz core={core} record={core.record} box={box} tone={tone} />}
      <View style={[styles.tabs, bar]}>
        {indexTabs.map((name, tab) => (
          <Pressable
            key={name}
            testID={`index-tab-${tab}`}
            style={styles.tab}
            onPress={() => box.press(tab)}
          >
            <Text style={[styles.tabText, { color: tone.title }]}>{name}</Text>
            {box.isOpen && tab === box.shown && <View style={styles.mark} />}
          </Pressable>
        ))}
      </View>
      <View style={styles.fill}>
        {children}
        <IndexBox core={core} box={box} />
      </View>
    </View>
  );
}

/**
 * The mark is placed absolutely, so showing it takes no room and does not push the tab's text up.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: {
    flexDirection: "row",
    height: Screen.height(88),
    borderBottomWidth: 1,
  },
  tab: { flex: 1, alignItems: "center", justifyContent: "center" },
  tabText: { fontSize: Screen.size(28) },
  mark: {
    position: "absolute",
    bottom: 0,
    width: "50%",
    height: Screen.width(4),
    backgroundColor: "#dc3b40",
  },
});
