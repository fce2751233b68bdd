import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { Format, strToDate } from "@/common/logic/dates";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { DrawNumbers } from "@/lottery/bet/draws/DrawCells";
import type { DrawColumn } from "@/lottery/bet/draws/DrawTable";

type CellProps = ComponentProps<DrawColumn["Cell"]>;

const byTime = "hh:mm:ss";
const byDay = "yy.MM.dd";

/** How a draw's moment is told. SSC and K3 tell their sums instead, and ten cars leave no room. */
const moments: Partial<Record<string, string>> = {
  SSC: "",
  K3: "",
  PK10: "",
  LHC: byDay,
  LSC: byDay,
  "11X5": byTime,
  PCDD: byTime,
  PL3: byTime,
  "3D": byTime,
  ZHISHU: byTime,
  SSQ: byTime,
  DLT: byTime,
} satisfies Record<LotteryTypeCode, string>;

const momentOf = (lotteryTypeCode: string): string => moments[lotteryTypeCode] ?? byTime;

const DrawTime = ({ lottery, draw, textColor }: CellProps) => (
  <Text style={[styles.time, { color: textColor }]} testID="draw-time">
    {Format(strToDate(draw.actualDrawingDate), momentOf(lottery.lotteryTypeCode))}
  </Text>
);

const timed: readonly DrawColumn[] = [
  { title: "开奖号码", width: 430, Cell: DrawNumbers },
  { title: "开奖时间", width: 140, Cell: DrawTime },
];

/** The columns of recent draws: the numbers and when they were drawn, or the usual ones. */
export const drawColumns = (lotteryTypeCode: string): readonly DrawColumn[] | undefined =>
  momentOf(lotteryTypeCode) ? timed : undefined;

const styles = StyleSheet.create({
  time: { fontSize: Screen.size(24), fontVariant: ["tabular-nums"] },
});
