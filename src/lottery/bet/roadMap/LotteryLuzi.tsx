/*
 * Shows the road map of one lottery, with a line of plays, a line of that play's items and the
 * table for the chosen pair. The records come from a first load and from a poll that fetches
 * periods drawn since; both are joined in each render and narrowed to the chosen play and item.
 * The page state decides between spinner, retry and content, while the close button stays in reach
 * throughout.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useState } from "react";
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { delay } from "@/common/logic/timing";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { usePage } from "@/common/ui/usePage";
import { usePoll } from "@/common/ui/usePoll";
import { ApigetLotteryLuzi, type RoadMapRecord } from "@/net/catalogue";
import { dataOf, isSuccess } from "@/net/reply";
import { RetryView } from "@/shell/ui/RetryView";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { BetCore } from "../core/useBetCore";
import { RoadMapTable } from "./RoadMapTable";
import { joinRecords, missingPeriods, resultsOf } from "./roadMap";

interface LotteryLuziProps {
  core: BetCore;
  close: () => void;
}

/**
 * In milliseconds.
 */
const updateEvery = 4500;
/** Where more periods are missing, as after a long time in another app, all are loaded anew. */
const askedSingly = 5;

/** The results of recent periods for one prize item: every column is one unbroken run. */
export function LotteryLuzi({ core, close }: LotteryLuziProps) {
  // A new draw brings a new column.
  const { roadMaps, draws } = core;
  const { lotteryCode } = core.lottery;
  const { themeColor } = useTheme();
  // The || turns a limit of 0 into 50 as well as a missing one.
  const limit = useConfig("lottery_config").luziLimit || 50;
  // The choices are kept as codes, not objects, so they outlast a new roadMaps array.
  const [chosenPlay, setPlay] = useState<string>();
  const [chosenItem, setItem] = useState<string>();
  // Records fetched one by one after the first load. They are kept apart because the page owns its
  // own data.
  const [added, setAdded] = useState<readonly RoadMapRecord[]>([]);

  const page = usePage({
    load: async () => {
      // The two waits run side by side, so the spinner shows at least as long as the delay, and a
      // reply slower than that is not held up further.
      const [reply] = await Promise.all([ApigetLotteryLuzi({ lotteryCode, limit }), delay(300)]);
      return dataOf(reply) ?? [];
    },
  });
  // Joining drops periods held twice and, beyond the limit, the oldest: 9 and 10 joined with 11
  // and 10 at a limit of 2 leave 10 and 11.
  const records = joinRecords(page.data ?? [], added, limit);

  const update = useOnce(async () => {
    // Draws still without numbers do not count as missing. While no records are held nothing is
    // missing either, so polling asks for nothing before the first load has brought some.
    const missing = missingPeriods(records, draws);
    // Five missing periods are still asked for singly; six cause one reload instead.
    if (missing.length > askedSingly) {
      await page.reload();
      return;
    }
    // Each request catches its own failure, so one lost reply does not spoil the others. Its
    // period stays missing and is asked for again in a later round.
    const replies = await Promise.all(
      missing.map((periodsNumber) =>
        ApigetLotteryLuzi({ lotteryCode, periodsNumber }).catch(() => undefined),
      ),
    );
    // At most one record is taken per reply, since each request named one period. Failed or empty
    // replies add nothing.
    const found = replies.flatMap((reply) =>
      isSuccess(reply) ? (reply.data ?? []).slice(0, 1) : [],
    );
    // The updater form joins onto the newest state, not the one seen when the requests began.
    if (found.length) setAdded((before) => joinRecords(before, found, limit));
  });
  usePoll(update, updateEvery);

  // Falls back to the first play when none is chosen or the chosen one is gone; the item below
  // does likewise.
  const play = roadMaps.find((one) => one.playwayCode === chosenPlay) ?? roadMaps[0];
  const items = play?.detailList ?? [];
  const item = items.find((one) => one.rewardCode === chosenItem) ?? items[0];
  // The two codes also form the table's key, so another choice mounts a new table that opens at
  // its newest column.
  const playwayCode = play?.playwayCode ?? "";
  const rewardCode = item?.rewardCode ?? "";

  return (
    <View testID="road-map-panel">
      {page.pageState === 1 && (
        <View style={styles.loading}>
          <ActivityIndicator color="#aaaaaa" size="large" />
        </View>
      )}
      {page.pageState === 3 && (
        <View style={styles.loading}>
          <RetryView tryTips="加载失败, 请点击重试" tips="" onPress={page.retry} />
        </View>
      )}
      {page.pageState === 2 && (
        <>
          <Line>
            {roadMaps.length === 0 && <Text style={styles.play}>暂无数据...</Text>}
            {roadMaps.map((one) => {
              // Comparing objects works because play was taken from this same array, and it marks
              // the fallback too.
              const isChosen = one === play;
              return (
                <Pressable
                  key={one.playwayCode}
                  testID={`luzi-play-${one.playwayCode}`}
                  onPress={() => {
                    setPlay(one.playwayCode);
                    // Items belong to their play, so the old choice is dropped and the new play
                    // starts at its first item.
                    setItem(undefined);
                  }}
                >
                  <Text
                    style={[styles.play, isChosen && [styles.chosenPlay, { color: themeColor }]]}
                  >
                    {one.playwayName}
                  </Text>
                </Pressable>
              );
            })}
          </Line>
          <Line>
            {items.map((one) => {
              const isChosen = one === item;
              return (
                <Pressable
                  key={one.rewardCode}
                  testID={`luzi-item-${one.rewardCode}`}
                  onPress={() => setItem(one.rewardCode)}
                >
                  <LinearGradient
                    colors={isChosen ? [themeColor, themeColor] : ["#f9f5f4", "#ebebea"]}
                    style={styles.item}
                  >
                    <Text style={[styles.itemText, isChosen && styles.light]}>
                      {one.rewardName}
                    </Text>
                  </LinearGradient>
                </Pressable>
              );
            })}
          </Line>
          <RoadMapTable
            key={`${playwayCode} ${rewardCode}`}
            results={resultsOf(records, playwayCode, rewardCode)}
          />
        </>
      )}
      <Pressable testID="close-road-map" onPress={() => close()}>
        <LinearGradient colors={["#f9f5f4", "#ebebea"]} style={styles.close}>
          <Text style={styles.itemText}>关闭</Text>
        </LinearGradient>
      </Pressable>
    </View>
  );
}

const Line = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.line}>
    {children}
  </ScrollView>
);

/**
 * loading has a fixed height, so spinner and retry view take the same room.
 */
const styles = StyleSheet.create({
  loading: { height: Screen.width(450), alignItems: "center", justifyContent: "center" },
  line: {
    alignItems: "center",
    gap: Screen.width(16),
    height: Screen.width(84),
    paddingHorizontal: Screen.width(24),
  },
  play: { paddingHorizontal: Screen.width(8), color: "#999", fontSize: Screen.size(30) },
  chosenPlay: { fontWeight: "bold" },
  item: {
    height: Screen.width(56),
    minWidth: Screen.width(120),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  itemText: { color: "#333", fontSize: Screen.size(28) },
  light: { color: "#fff" },
  close: { height: Screen.width(88), alignItems: "center", justifyContent: "center" },
});
