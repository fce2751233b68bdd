/*
 * Draws the header button that names the lottery in view and the panel of lotteries that lies over
 * the page. Neither component holds state: the parent owns the open flag and the selected code,
 * passes them down and hears of taps through callbacks. A tap on a tile calls `select` alone and a
 * tap on the dark area calls `close` alone, so a parent that wants the panel gone after a choice
 * has to close it in its own `select`.
 */
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { useTapCover } from "@/common/overlay/hastyTap";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import type { LotteryItem } from "@/store/lottery/types";

interface LotteryPickerProps {
  lotteries: readonly Pick<LotteryItem, "lotteryCode" | "lotteryName">[];
  selected: string;
  select: (lotteryCode: string) => void;
  close: () => void;
}

/** In a page's header: the lottery in view. Opens and closes the picker below it. */
export function LotteryTitle({
  name,
  open,
  onPress,
}: {
  name: string;
  /**
   * Only turns the caret; showing or removing the picker is left to the parent.
   */
  open: boolean;
  onPress: () => void;
}) {
  const { headerColor } = useTheme();
  return (
    <TouchableOpacity testID="choose-lottery" style={styles.title} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.titleText, { color: headerColor }]}>
        {name}
      </Text>
      <Icon name={open ? "caret-up" : "caret-down"} size={Screen.width(26)} color={headerColor} />
    </TouchableOpacity>
  );
}

/** Lies over the page, below the header that opens it. */
export function LotteryPicker({ lotteries, selected, select, close }: LotteryPickerProps) {
  const { themeColor } = useTheme();
  useTapCover();
  return (
    <View style={StyleSheet.absoluteFill} testID="lottery-picker">
      <Pressable style={styles.veil} onPress={close} />
      <ScrollView style={styles.panel} contentContainerStyle={styles.grid}>
        {lotteries.map(({ lotteryCode, lotteryName }) => {
          // An exact match of codes. A `selected` that is not in the list leaves every tile in its
          // resting colours.
          const isSelected = lotteryCode === selected;
          return (
            <TouchableOpacity
              key={lotteryCode}
              style={[styles.item, isSelected && { borderColor: themeColor }]}
              onPress={() => select(lotteryCode)}
            >
              <Text numberOfLines={2} style={[styles.name, isSelected && { color: themeColor }]}>
                {lotteryName}
              </Text>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the panel as low as its tiles, up to 70% of the height, so part of the veil
 * stays free to tap. Across, three tiles need 3 × 222 + 2 × 18 + 2 × 24 = 750 units.
 */
const styles = StyleSheet.create({
  title: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  titleText: { marginRight: Screen.width(8), fontSize: Screen.size(36) },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.5)" },
  panel: { flexGrow: 0, maxHeight: "70%", backgroundColor: "#fff" },
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Screen.width(18),
    padding: Screen.width(24),
  },
  item: {
    width: Screen.width(222),
    minHeight: Screen.width(80),
    padding: Screen.width(10),
    borderWidth: 1,
    borderColor: "#e6e6e6",
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
  },
  name: { color: "#333", fontSize: Screen.size(27), textAlign: "center" },
});
