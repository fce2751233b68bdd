import type { ComponentProps, ComponentType } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { drawLook } from "@/domain/draws/looks";
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import type { DrawnPeriod } from "@/net/catalogue";
import { useTranslateText } from "@/store/config/read";
import type { BetCore, Lottery } from "../core/useBetCore";
import { DrawNumbers, DrawSum } from "./DrawCells";

/** A column beside the periods, which have the room that is left. */
export interface DrawColumn {
  title: string;
  /** In design units. */
  width: number;
  Cell: ComponentType<ComponentProps<typeof DrawNumbers>>;
}

interface Shape {
  height: number;
  /** How wide the numbers are, and what they add up to; 0 leaves that column out. */
  widths: readonly [number, number];
}

const usual: Shape = { height: 98, widths: [520, 0] };
const threeNumbers: Shape = { height: 112, widths: [260, 250] };
const markSix: Shape = { height: 136, widths: [430, 100] };
/** Ten cars, and balls with badges, are made smaller to fit their column. */
const symbolSize = ({ lotteryTypeCode, lotteryCode }: Lottery): number | undefined =>
  lotteryTypeCode === "PK10" ? 42 : lotteryCode === "CQSSC" ? 46 : undefined;

const shapes: Partial<Record<string, Shape>> = {
  SSC: { height: 112, widths: [310, 225] },
  PCDD: threeNumbers,
  PL3: threeNumbers,
  "3D": threeNumbers,
  K3: { ...threeNumbers, height: 116 },
  "11X5": { ...usual, height: 112 },
  SSQ: { ...usual, height: 112 },
  DLT: { ...usual, height: 112 },
  LHC: markSix,
  LSC: markSix,
  PK10: usual,
  ZHISHU: usual,
} satisfies Record<LotteryTypeCode, Shape>;

const shapeOf = ({ lotteryTypeCode }: Lottery): Shape => shapes[lotteryTypeCode] ?? usual;

function usualColumns(lottery: Lottery): readonly DrawColumn[] {
  const { lotteryTypeCode } = lottery;
  const [numbers, sum] = shapeOf(lottery).widths;
  const isTotal = drawLook(lotteryTypeCode)?.summary === "total";
  return [
    { title: "开奖号码", width: numbers, Cell: DrawNumbers },
    { title: isTotal ? "和值" : "大小单双", width: sum, Cell: DrawSum },
  ].filter(({ width }) => width > 0);
}

/** The draws to list: some of the server's rows name no numbers at all. */
export const listedDraws = ({ draws }: Pick<BetCore, "draws">): DrawnPeriod[] =>
  draws.filter(({ drawingNumber }) => drawingNumber !== undefined);

/** The colours of a table; it is light on dark sites, too. */
export interface DrawTone {
  head: string;
  /** Of every other row. */
  rows: readonly [string, string];
  /** Titles and period numbers; sums and words. */
  label: string;
  text: string;
}

const light: DrawTone = {
  head: "#fff",
  rows: ["#fafafa", "#f1f1f1"],
  label: "#666",
  text: "#333",
};

/** What a skin has in the column of the periods. */
interface PeriodColumn {
  title?: string;
  /** Of a period's number; as the server sends it without this. */
  shorten?: (periodsNumber: string) => string;
}

interface DrawTableProps {
  lottery: Lottery;
  /** Newest first. */
  rows: readonly DrawnPeriod[];
  /** How many rows are in view at a time; the table fills its place without it. */
  count?: number;
  periods?: PeriodColumn;
  columns?: readonly DrawColumn[];
  tone?: DrawTone;
}

/** Recent draws under the titles of their columns. */
export function DrawTable({
  lottery,
  rows,
  count,
  periods = {},
  columns = usualColumns(lottery),
  tone = light,
}: DrawTableProps) {
  const texts = useTranslateText();
  const { height } = shapeOf(lottery);
  const label = { color: tone.label };
  return (
    <>
      <View style={[styles.head, { backgroundColor: tone.head }]}>
        <Text numberOfLines={1} style={[styles.title, styles.rest, label]}>
          {periods.title ?? `${texts.allotedName.name}次`}
        </Text>
        {columns.map(({ title, width }) => (
          <Text
            key={title}
            numberOfLines={1}
            style={[styles.title, label, { width: Screen.width(width) }]}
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
        renderItem={({ item, index }) => (
          <DrawLine
            lottery={lottery}
            draw={item}
            index={index}
            shorten={periods.shorten}
            columns={columns}
            tone={tone}
          />
        )}
      />
    </>
  );
}

interface DrawLineProps extends Pick<PeriodColumn, "shorten"> {
  lottery: Lottery;
  draw: DrawnPeriod;
  /** Its place in the table, from the newest on. */
  index: number;
  columns?: readonly DrawColumn[];
  tone?: DrawTone;
}

/** One draw of the table. */
export function DrawLine({
  lottery,
  draw,
  index,
  shorten = (periodsNumber) => periodsNumber,
  columns = usualColumns(lottery),
  tone = light,
}: DrawLineProps) {
  const texts = useTranslateText();
  const cell = { lottery, draw, size: symbolSize(lottery), textColor: tone.text };
  return (
    <View
      testID="draw-line"
      style={[
        styles.line,
        {
          height: Screen.width(shapeOf(lottery).height),
          backgroundColor: tone.rows[index % 2 ? 1 : 0],
        },
      ]}
    >
      <Text style={[styles.period, styles.rest, { color: tone.label }]} numberOfLines={1}>
        {shorten(draw.periodsNumber)}
        {texts.allotedName.name}
      </Text>
      {columns.map(({ title, width, Cell }) => (
        <View key={title} style={[styles.numbers, { width: Screen.width(width) }]}>
          <Cell {...cell} isNewest={index === 0} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  rest: { flex: 1 },
  head: { flexDirection: "row", height: Screen.width(56) },
  title: {
    fontSize: Screen.size(26),
    lineHeight: Screen.width(56),
    textAlign: "center",
  },
  line: { flexDirection: "row", alignItems: "center" },
  period: {
    fontSize: Screen.size(24),
    textAlign: "center",
  },
  numbers: { alignItems: "center", justifyContent: "center" },
});
