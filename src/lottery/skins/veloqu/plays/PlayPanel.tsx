/*
 * Draws an overlay with two scrolling columns: on the left the lotteries of the same type as the
 * current one, on the right the plays handed in as children. It holds no state itself, since the
 * list comes from the store and the highlight follows from the `lottery` prop. A press on a
 * lottery first closes the overlay and then hands the item to the caller, who does the actual
 * switch. The back handling gets the same `close`.
 */
import type { ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Lottery } from "@/lottery/bet/core/useBetCore";
import { useClosedByBack } from "@/lottery/bet/frame/useClosedByBack";
import { useAppSelector } from "@/store";
import type { LotteryItem } from "@/store/lottery/types";
import { isDice, type SkinLook } from "../look";

interface PlayPanelProps {
  lottery: Lottery;
  look: SkinLook;
  close: () => void;
  /** Called with another lottery than the one on screen. */
  switchLottery: (item: LotteryItem) => void;
  /** The plays to choose from. */
  children: ReactNode;
}

/** Over the whole screen below the header: other lotteries of the type, and the plays of this one. */
export function PlayPanel({ lottery, look, close, switchLottery, children }: PlayPanelProps) {
  // Takes the stored list as it is and filters while rendering: a filter inside the selector would
  // give a new array on each run, which counts as a change and renders again.
  const lotteries = useAppSelector((state) => state.Lottery.lotteryList);
  useClosedByBack(close);
  // Dice lotteries take their ground and name colours from `look`; the others get white and grey.
  const onCloth = isDice(lottery.lotteryTypeCode);
  return (
    <View
      testID="play-panel"
      style={[styles.panel, { backgroundColor: onCloth ? look.ground : "#fff" }]}
    >
      <ScrollView
        testID="lotteries"
        style={[styles.column, { backgroundColor: look.column }]}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {lotteries
          .filter(
            ({ isEnable, lotteryTypeCode }) =>
              !same(isEnable, 0) && lotteryTypeCode === lottery.lotteryTypeCode,
          )
          .map((item) => {
            // Compared by code, so the highlight does not depend on both being the same object.
            const isShown = item.lotteryCode === lottery.lotteryCode;
            return (
              <Pressable
                key={item.lotteryCode}
                testID={`lottery-${item.lotteryCode}`}
                style={[styles.lottery, isShown && { backgroundColor: look.faint }]}
                onPress={() => {
                  // Closing comes before the check, so a press on the lottery already shown just
                  // dismisses the panel and switches nothing.
                  close();
                  if (!isShown) switchLottery(item);
                }}
              >
                <View style={[styles.edge, isShown && { backgroundColor: look.accent }]} />
                <Text
                  numberOfLines={2}
                  style={[
                    styles.name,
                    { color: onCloth ? look.quiet : "#666" },
                    isShown && { color: look.accent, fontWeight: "bold" },
                  ]}
                >
                  {item.lotteryName}
                </Text>
              </Pressable>
            );
          })}
      </ScrollView>
      <ScrollView style={styles.plays} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow: 0` holds the left column to its width, as a ScrollView would otherwise grow and share
 * the free room with `plays`.
 */
const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, zIndex: 20, flexDirection: "row" },
  column: { flexGrow: 0, width: Screen.width(200) },
  lottery: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(96),
    paddingVertical: Screen.width(12),
  },
  edge: {
    width: Screen.width(6),
    height: Screen.width(44),
    borderTopRightRadius: Screen.width(3),
    borderBottomRightRadius: Screen.width(3),
  },
  name: { flex: 1, paddingHorizontal: Screen.width(12), fontSize: Screen.size(26) },
  plays: { flex: 1 },
});
