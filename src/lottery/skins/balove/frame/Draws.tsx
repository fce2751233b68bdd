/*
 * Lists recent draws in a window one row high, which a button opens to three rows. Each row gives
 * the period, the drawn numbers and, for lottery types that are summed up, boxes with the sum and
 * its size and parity. Rows have a fixed height by lottery type, and the window, the snapping and
 * the list's layout are all worked out from it.
 */
import { useRef, useState } from "react";
import { FlatList, LayoutAnimation, Platform, Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { drawLook } from "@/domain/draws/looks";
import { readSum } from "@/domain/draws/summary";
import { useDxdsText } from "@/domain/draws/useDxdsText";
import { drawnNumbers } from "@/domain/periods/period";
import type { BetCore, Lottery } from "@/lottery/bet/core/useBetCore";
import { DrawNumbers } from "@/lottery/bet/draws/DrawCells";
import { listedDraws } from "@/lottery/bet/draws/DrawTable";
import type { DrawnPeriod } from "@/net/catalogue";
import { useTranslateText } from "@/store/config/read";
import { greyBall, onCloth } from "../look";

/** Design units of a row, by lottery type. */
const heights: Partial<Record<string, number>> = { PK10: 98, K3: 116, LHC: 126, LSC: 136 };

/** One recent draw in view, or three: the others scroll into their place. */
export function Draws({ core }: { core: BetCore }) {
  const { lottery } = core;
  // Needed only to scroll back to the top when the window closes.
  const list = useRef<FlatList>(null);
  const [isMore, setMore] = useState(false);
  const rows = listedDraws(core);
  // Stands below the hooks, so that their number stays the same when draws arrive later.
  if (rows.length === 0) return null;
  // The list computes offsets from this instead of measuring, so a row must be exactly this high.
  // PK10 has 98 units, so its third row starts at 196; types not named above get 112.
  const height = Screen.width(heights[lottery.lotteryTypeCode] ?? 112);
  const showMore = () => {
    // Must come before the state change, as it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    // On closing, back to the first row at once; otherwise the single row left in view could be an
    // older draw.
    if (isMore) list.current?.scrollToOffset({ offset: 0, animated: false });
    setMore(!isMore);
  };
  return (
    <View testID="recent-draws" style={styles.draws}>
      <FlatList
        ref={list}
        style={[styles.list, { height: height * (isMore ? 3 : 1) }]}
        data={rows}
        initialNumToRender={1}
        windowSize={3}
        showsVerticalScrollIndicator={false}
        // Rests on a whole draw.
        snapToInterval={Platform.OS === "web" ? undefined : height}
        keyExtractor={({ periodsNumber }) => periodsNumber}
        getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
        renderItem={({ item, index }) => (
          <DrawRow lottery={lottery} draw={item} isNewest={index === 0} height={height} />
        )}
      />
      <Pressable testID="more-draws" hitSlop={{ left: 10 }} style={styles.more} onPress={showMore}>
        <Icon
          name={isMore ? "chevron-up" : "chevron-down"}
          size={Screen.width(30)}
          color={onCloth.gold}
        />
      </Pressable>
    </View>
  );
}

/**
 * What a row and its sum boxes both need.
 */
interface DrawProps {
  lottery: Lottery;
  draw: DrawnPeriod;
}

/**
 * The first row counts as the newest draw, so the list has to come newest first. The height is
 * passed in rather than read from the content, to match the offsets of the list.
 */
function DrawRow({
  lottery,
  draw,
  isNewest,
  height,
}: DrawProps & { isNewest: boolean; height: number }) {
  const texts = useTranslateText();
  const { lotteryTypeCode } = lottery;
  return (
    <View testID="draw-line" style={[styles.row, { height }]}>
      <Text numberOfLines={1} style={styles.period}>
        {draw.periodsNumber}
        {texts.allotedName.name}
      </Text>
      <View style={styles.result}>
        <DrawNumbers
          lottery={lottery}
          draw={draw}
          isNewest={isNewest}
          size={lotteryTypeCode === "PK10" ? 42 : 50}
          ring
          ballColours={lotteryTypeCode === "SSQ" ? undefined : greyBall}
          textColor={onCloth.text}
        />
        <SumBoxes lottery={lottery} draw={draw} />
      </View>
    </View>
  );
}

/** What the numbers add up to: the sum, big or small, odd or even. */
function SumBoxes({ lottery: { lotteryTypeCode, lotteryCode }, draw }: DrawProps) {
  // Called before any return, as hooks must be, even for lotteries without a sum.
  const { parseDXDSText } = useDxdsText();
  const look = drawLook(lotteryTypeCode, lotteryCode);
  // False when the type has no look or isn't summed up, and the boxes are then left out. Where the
  // look sets no bound for big, 0 is passed.
  const read = look?.summary === "sum" && readSum(drawnNumbers(draw), look.bigFrom ?? 0);
  if (!read) return null;
  // Size and parity are put into display words only for looks with badges; others show them as
  // read. The sum comes first in either case.
  const words = [read.size, read.parity];
  return (
    <View style={styles.sums}>
      {[read.sum, ...(look.badges ? words.map(parseDXDSText) : words)].map((text, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
        <Text key={place} style={styles.sum}>
          {text}
        </Text>
      ))}
    </View>
  );
}

/**
 * The button lies over the list and takes no room of its own, so rows keep 56 units free at the
 * right. Its top offset equals the list's margin, which lines it up with the first row.
 */
const styles = StyleSheet.create({
  // An open keyboard leaves little room for them.
  draws: { flexShrink: 1 },
  list: { flexGrow: 0, marginTop: Screen.width(10) },
  row: { flexDirection: "row", alignItems: "center", paddingRight: Screen.width(56) },
  period: {
    width: Screen.width(206),
    color: onCloth.soft,
    fontSize: Screen.size(24),
    textAlign: "center",
  },
  result: { flex: 1, alignItems: "center", gap: Screen.width(8) },
  more: {
    position: "absolute",
    top: Screen.width(10),
    right: 0,
    width: Screen.width(72),
    height: Screen.width(98),
    alignItems: "center",
    justifyContent: "center",
  },
  sums: { flexDirection: "row", gap: Screen.width(12) },
  sum: {
    minWidth: Screen.width(72),
    paddingHorizontal: Screen.width(8),
    borderRadius: Screen.width(6),
    backgroundColor: onCloth.veil,
    color: onCloth.text,
    fontSize: Screen.size(24),
    lineHeight: Screen.size(38),
    textAlign: "center",
    overflow: "hidden",
  },
});
