import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { _navigateTo } from "@/shell/navigation";
import type { LotteryItem } from "@/store/lottery/types";
import { type GridSection, typeSections } from "./gridRules";
import { LotteryGrid } from "./LotteryGrid";
import { openFromGrid } from "./openLottery";

const perCard = 8;
const look = { columns: 4, iconSize: 104, placeholderColor: "#cfd8dc" };

/** One dark card for each lottery type, with its first lotteries. */
export function LotteryCards({
  section,
  lotteryList,
  lotteryTypes,
}: {
  section: GridSection;
  lotteryList: readonly LotteryItem[];
  /** The section's types, in card order. */
  lotteryTypes: readonly LotteryItem[];
}) {
  const cards = typeSections(lotteryList, lotteryTypes, section);
  return (
    <View style={styles.cards}>
      {cards.map(({ key, title, lotteries }) => (
        <View key={key} style={styles.card}>
          <Pressable
            style={styles.head}
            onPress={() => _navigateTo<string>("LotteryHall", { lotteryTypeCode: key })}
          >
            <Text style={styles.title}>{title}</Text>
            <Icon name="jiantou-right" size={Screen.width(32)} color="#a7a7b3" />
          </Pressable>
          <LotteryGrid
            lotteries={lotteries.slice(0, perCard)}
            look={look}
            textColor="#e4e4ea"
            onPress={(lottery) => openFromGrid(lottery, section)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { rowGap: Screen.width(20) },
  card: {
    backgroundColor: "#30303b",
    borderRadius: Screen.width(16),
    paddingBottom: Screen.width(12),
  },
  head: {
    height: Screen.width(80),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  title: { color: "#fff", fontSize: Screen.size(30) },
});
