import { useState } from "react";
import { FlatList, LayoutAnimation, Pressable, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { DrawResult } from "@/domain/draws/DrawResult";
import { drawnNumbers } from "@/domain/periods/period";
import type { DrawnPeriod } from "@/net/catalogue";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { BetCore, Lottery } from "../core/useBetCore";

interface Columns {
  height: number;
  /** Period, numbers, and what they add up to; 0 leaves that column out. */
  widths: readonly [number, number, number];
}

const usual: Columns = { height: 98, widths: [230, 520, 0] };
const threeNumbers: Columns = { height: 112, widths: [240, 260, 250] };
const markSix: Columns = { height: 136, widths: [220, 430, 100] };
/** Ten cars, and balls with badges, are made smaller to fit their column. */
const symbolSize = (lotteryTypeCode: string, lotteryCode: string): number | undefined =>
  lotteryTypeCode === "PK10" ? 42 : lotteryCode === "CQSSC" ? 46 : undefined;

const columnsOf: Record<string, Columns | undefined> = {
  SSC: { height: 112, widths: [215, 310, 225] },
  PCDD: threeNumbers,
  PL3: threeNumbers,
  "3D": threeNumbers,
  K3: { ...threeNumbers, height: 116 },
  "11X5": { ...usual, height: 112 },
  SSQ: { ...usual, height: 112 },
  DLT: { ...usual, height: 112 },
  LHC: markSix,
  LSC: markSix,
};

/** The latest draw of a lottery, and the ones before it when the member unfolds the list. */
export function LotteryPeriodsList({ core }: { core: BetCore }) {
  const { lottery, look, draws } = core;
  const { lotteryTypeCode } = lottery;
  const [isMore, setMore] = useState(false);
  const texts = useTranslateText();
  const count = useConfig("lotteryHall").lotteryPeriodsListCount;
  const { height, widths } = columnsOf[lotteryTypeCode] ?? usual;
  const rows = draws.filter(({ drawingNumber }) => drawingNumber !== undefined);
  const [newest] = rows;
  if (!newest) return null;

  const showMore = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    setMore(!isMore);
  };
  return (
    <View style={styles.list} testID="recent-draws">
      {isMore ? (
        <>
          <View style={styles.head}>
            {[
              `${texts.allotedName.name}次`,
              "开奖号码",
              same(lotteryTypeCode, "LHC") || same(lotteryTypeCode, "LSC") ? "和值" : "大小单双",
            ].map((title, column) => (
              <Text
                key={title}
                numberOfLines={1}
                style={[styles.title, { width: Screen.width(widths[column] ?? 0) }]}
              >
                {title}
              </Text>
            ))}
          </View>
          <FlatList
            style={{ height: Screen.width(height * count) }}
            data={rows}
            initialNumToRender={count + 1}
            keyExtractor={({ periodsNumber }) => periodsNumber}
            getItemLayout={(_, index) => ({
              length: Screen.width(height),
              offset: Screen.width(height) * index,
              index,
            })}
            renderItem={({ item, index }) => (
              <DrawLine lottery={lottery} draw={item} index={index} />
            )}
          />
        </>
      ) : (
        <DrawLine lottery={lottery} draw={newest} index={0} />
      )}
      <Pressable testID="more-draws" accessible={false} style={styles.fold} onPress={showMore}>
        <Icon
          name={isMore ? "chevron-up" : "chevron-down"}
          size={Screen.width(28)}
          color={look.accent}
        />
      </Pressable>
    </View>
  );
}

function DrawLine({
  lottery: { lotteryCode, lotteryTypeCode },
  draw,
  index,
}: {
  lottery: Lottery;
  draw: DrawnPeriod;
  index: number;
}) {
  const texts = useTranslateText();
  const { textColor = "#666" } = useTheme() as { textColor?: string };
  const saysDrawing = same(useConfig("lotteryHall").lotteryOpenAnimationMode, 1);
  const { height, widths } = columnsOf[lotteryTypeCode] ?? usual;
  const [first, second, third] = widths.map((width) => ({ width: Screen.width(width) }));
  const isAwaited = index === 0 && drawnNumbers(draw).length <= 1;
  const size = symbolSize(lotteryTypeCode, lotteryCode);
  // The lines are light on dark sites, too.
  const look = { lotteryCode, lotteryTypeCode, record: draw, size, textColor: "#333" };
  return (
    <View
      testID="draw-line"
      style={[
        styles.line,
        { height: Screen.width(height), backgroundColor: index % 2 ? "#f1f1f1" : "#fafafa" },
      ]}
    >
      <Text style={[styles.period, first]} numberOfLines={1}>
        {draw.periodsNumber}
        {texts.allotedName.name}
      </Text>
      <View style={[styles.numbers, second]}>
        {isAwaited && saysDrawing ? (
          <Text style={[styles.drawing, { color: textColor }]}>正在开奖中...</Text>
        ) : (
          <DrawResult {...look} renderPlus={false} showTickerAnimate={index === 0} />
        )}
      </View>
      {widths[2] > 0 && (
        <View style={[styles.numbers, third]}>
          {!isAwaited && <DrawResult {...look} renderBall={false} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The fold button stands half over what follows.
  list: { zIndex: 1 },
  head: { flexDirection: "row", height: Screen.width(56), backgroundColor: "#fff" },
  title: {
    color: "#666",
    fontSize: Screen.size(26),
    lineHeight: Screen.width(56),
    textAlign: "center",
  },
  line: { flexDirection: "row", alignItems: "center" },
  period: {
    color: "#666",
    fontSize: Screen.size(24),
    textAlign: "center",
  },
  numbers: { alignItems: "center", justifyContent: "center" },
  drawing: { fontSize: Screen.size(28) },
  fold: {
    position: "absolute",
    bottom: -Screen.width(18),
    alignSelf: "center",
    zIndex: 2,
    width: Screen.width(80),
    height: Screen.width(36),
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: Screen.width(18),
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
});
