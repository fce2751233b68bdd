import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { LotteryItem } from "@/store/lottery/types";
import { type GridSection, typeSections } from "./gridRules";
import { LotteryCard } from "./LotteryCard";
import { LotteryTypeIcon } from "./LotteryTypeIcon";
import { openFromGrid } from "./openLottery";

interface TabColours {
  text: string;
  fill: [string, string];
  border: string;
}

/** Tabs at rest and chosen. */
const skins = {
  default2: {
    rest: { text: "#a7a7a7", fill: ["#3c3d47", "#2c2d36"], border: "#4a4b56" },
    chosen: { text: "#d19881", fill: ["#4d3d38", "#2f2727"], border: "#d19881" },
  },
  default3: {
    rest: { text: "#b6b6be", fill: ["#ffffff", "#f3f3f7"], border: "#e6e6ec" },
    chosen: { text: "#774117", fill: ["#fbe3bd", "#ecbd7e"], border: "#ecbd7e" },
  },
} satisfies Record<string, { rest: TabColours; chosen: TabColours }>;

/** Lottery types as tabs on the left, the chosen type's lotteries as pictures on the right. */
export function LotteryTabGrid({
  skin,
  section,
  lotteryList,
  lotteryTypes,
}: {
  skin: keyof typeof skins;
  section: GridSection;
  lotteryList: readonly LotteryItem[];
  /** The section's types, in tab order. */
  lotteryTypes: readonly LotteryItem[];
}) {
  const [chosen, setChosen] = useState<string>();
  const tabs = typeSections(lotteryList, lotteryTypes, section);
  const current = tabs.find(({ key }) => key === chosen) ?? tabs[0];
  return (
    <View style={styles.box}>
      <ScrollView style={styles.tabs} nestedScrollEnabled showsVerticalScrollIndicator={false}>
        {tabs.map(({ key, title }) => {
          const look = key === current?.key ? skins[skin].chosen : skins[skin].rest;
          return (
            <Pressable key={key} testID={`lottery-type-${key}`} onPress={() => setChosen(key)}>
              <LinearGradient
                colors={look.fill as [string, string]}
                style={[styles.tab, { borderColor: look.border }]}
              >
                <LotteryTypeIcon type={key} size={Screen.width(40)} color={look.text} />
                <Text numberOfLines={1} style={[styles.tabText, { color: look.text }]}>
                  {title}
                </Text>
              </LinearGradient>
            </Pressable>
          );
        })}
      </ScrollView>
      <ScrollView key={current?.key} style={styles.lotteries} nestedScrollEnabled>
        <View style={styles.tiles}>
          {current?.lotteries.map((lottery) => (
            <LotteryCard
              key={lottery.lotteryCode}
              lottery={lottery}
              pictures="vesaqu"
              style={styles.tile}
              onPress={() => openFromGrid(lottery, section)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    height: Screen.width(724),
    paddingTop: Screen.width(24),
    paddingHorizontal: Screen.width(16),
  },
  tabs: { flexGrow: 0, width: Screen.width(204) },
  tab: {
    width: Screen.width(188),
    height: Screen.width(66),
    marginBottom: Screen.width(16),
    paddingHorizontal: Screen.width(14),
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: Screen.width(12),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(10),
  },
  tabText: { flex: 1, fontSize: Screen.size(26) },
  lotteries: { flex: 1 },
  tiles: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  tile: { width: "48.5%", marginBottom: Screen.width(16) },
});
