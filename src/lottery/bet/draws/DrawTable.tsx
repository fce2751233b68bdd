import { FlatList, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { DrawnPeriod } from "@/net/catalogue";
import { useTranslateText } from "@/store/config/read";
import type { BetCore, Lottery } from "../core/useBetCore";
import { DrawNumbers, DrawSum } from "./DrawCells";

interface Columns {
  height: number;
  /** Period, numbers, and what they add up to; 0 leaves that column out. */
  widths: readonly [number, number, number];
}

const usual: Columns = { height: 98, widths: [230, 520, 0] };
const threeNumbers: Columns = { height: 112, widths: [240, 260, 250] };
const markSix: Columns = { height: 136, widths: [220, 430, 100] };
/** Ten cars, and balls with badges, are made smaller to fit their column. */
const symbolSize = ({ lotteryTypeCode, lotteryCode }: Lottery): number | undefined =>
  lotteryTypeCode === "PK10" ? 42 : lotteryCode === "CQSSC" ? 46 : undefined;

const columns: Record<string, Columns | undefined> = {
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

const columnsOf = ({ lotteryTypeCode }: Lottery): Columns => columns[lotteryTypeCode] ?? usual;

/** The draws to list: some of the server's rows name no numbers at all. */
export const listedDraws = ({ draws }: Pick<BetCore, "draws">): DrawnPeriod[] =>
  draws.filter(({ drawingNumber }) => drawingNumber !== undefined);

interface DrawTableProps {
  lottery: Lottery;
  /** Newest first. */
  rows: readonly DrawnPeriod[];
  /** How many rows are in view at a time; the table fills its place without it. */
  count?: number;
}

/** Recent draws under the titles of their columns. */
export function DrawTable({ lottery, rows, count }: DrawTableProps) {
  const texts = useTranslateText();
  const { height, widths } = columnsOf(lottery);
  const { lotteryTypeCode } = lottery;
  return (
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
        style={count ? { height: Screen.width(height * count) } : styles.fill}
        data={rows}
        initialNumToRender={count ? count + 1 : 10}
        keyExtractor={({ periodsNumber }) => periodsNumber}
        getItemLayout={(_, index) => ({
          length: Screen.width(height),
          offset: Screen.width(height) * index,
          index,
        })}
        renderItem={({ item, index }) => <DrawLine lottery={lottery} draw={item} index={index} />}
      />
    </>
  );
}

interface DrawLineProps {
  lottery: Lottery;
  draw: DrawnPeriod;
  /** Its place in the table, from the newest on. */
  index: number;
}

/** One draw of the table. It is light on dark sites, too. */
export function DrawLine({ lottery, draw, index }: DrawLineProps) {
  const texts = useTranslateText();
  const { height, widths } = columnsOf(lottery);
  const [first, second, third] = widths.map((width) => ({ width: Screen.width(width) }));
  const cell = { lottery, draw, size: symbolSize(lottery), textColor: "#333" };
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
        <DrawNumbers {...cell} isNewest={index === 0} />
      </View>
      {widths[2] > 0 && (
        <View style={[styles.numbers, third]}>
          <DrawSum {...cell} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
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
});
