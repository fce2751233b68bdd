/*
 * Draws a side panel with the lottery on screen at the top and a flat, scrolling list of lotteries
 * below. The list comes from the store, so the panel follows changes to it while it stands. A tap
 * closes the panel and, for a lottery other than the one on screen, goes on to switchLottery with
 * the kind of play.
 */
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LotteryImage } from "@/domain/lotteries/LotteryImage";
import { recordOf } from "@/domain/lotteries/recordOf";
import { useAppSelector } from "@/store";
import type { BetCore } from "../core/useBetCore";
import type { BetType } from "../frame/playKinds";
import { switchLottery } from "./switchLottery";

/**
 * Shared with LotteryDrawer, so a change here reaches both panels.
 */
export interface LotteryPanelProps {
  core: BetCore;
  /** The kind of play on screen. */
  betType: BetType;
  /**
   * Shuts the panel alone; the bet screen stays. Called before a switch.
   */
  close: () => void;
  /** Closes the bet screen. */
  leave: () => void;
}

/** Every lottery, to put in the place of the one on screen. */
export function LotteryListLeftPop({ core, betType, close }: LotteryPanelProps) {
  const { look } = core;
  const { lotteryCode, lotteryName } = core.lottery;
  // Also serves the head: its picture uses the full record from this list, or the bare code when
  // the lottery is not in it.
  const lotteries = useAppSelector((state) => state.Lottery.lotteryList);
  return (
    <View style={styles.panel} testID="lotteries">
      <View style={styles.head}>
        <LotteryImage
          lottery={recordOf(lotteries, lotteryCode) ?? { lotteryCode }}
          style={styles.picture}
          placeholderColor="#cfd8dc"
        />
        <Text style={styles.title}>{lotteryName}</Text>
      </View>
      <FlatList
        data={lotteries}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(lottery) => lottery.lotteryCode}
        renderItem={({ item }) => (
          <Pressable
            testID={`lottery-${item.lotteryCode}`}
            style={[
              styles.row,
              item.lotteryCode === lotteryCode && { backgroundColor: look.faint },
            ]}
            onPress={() => {
              // Tapping the lottery on screen just dismisses the panel, as a switch would replace
              // the screen for nothing.
              close();
              if (item.lotteryCode !== lotteryCode) switchLottery(item, betType);
            }}
          >
            <LotteryImage lottery={item} style={styles.icon} placeholderColor="#cfd8dc" />
            <Text numberOfLines={1} style={styles.name}>
              {item.lotteryName}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
}

/**
 * The pictures are round because the radius is half the side: 140 and 70 in the head, 56 and 28 in
 * the rows.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, width: Screen.width(350), backgroundColor: "#fff" },
  head: {
    height: Screen.width(300),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
    alignItems: "center",
    justifyContent: "center",
  },
  picture: {
    width: Screen.width(140),
    height: Screen.width(140),
    borderRadius: Screen.width(70),
  },
  title: { marginTop: Screen.width(20), color: "#333", fontSize: Screen.size(32) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(88),
    paddingHorizontal: Screen.width(24),
  },
  icon: { width: Screen.width(56), height: Screen.width(56), borderRadius: Screen.width(28) },
  name: { flex: 1, marginLeft: Screen.width(16), color: "#333", fontSize: Screen.size(28) },
});
