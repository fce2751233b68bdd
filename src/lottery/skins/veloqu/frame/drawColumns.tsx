import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { Format, strToDate } from "@/common/logic/dates";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { DrawNumbers } from "@/lottery/bet/draws/DrawCells";
import type { DrawColumn } from "@/lottery/bet/draws/DrawTable";
import { isMarkSix } from "../look";

type CellProps = ComponentProps<DrawColumn["Cell"]>;

const DrawTime = ({ lottery, draw, textColor }: CellProps) => (
  <Text style={[styles.time, { color: textColor }]} testID="draw-time">
    {Format(
      strToDate(draw.actualDrawingDate),
      isMarkSix(lottery.lotteryTypeCode) ? "yy.MM.dd" : "hh:mm:ss",
    )}
  </Text>
);

/** These tell what their numbers add up to, or have room for the numbers alone. */
const untimed = ["SSC", "K3", "PK10"];

/** The columns of recent draws: the usual ones, or the numbers and when they were drawn. */
export const drawColumns = (lotteryTypeCode: string): readonly DrawColumn[] | undefined =>
  untimed.includes(lotteryTypeCode)
    ? undefined
    : [
        { title: "开奖号码", width: 430, Cell: DrawNumbers },
        { title: "开奖时间", width: 140, Cell: DrawTime },
      ];

const styles = StyleSheet.create({
  time: { fontSize: Screen.size(24), fontVariant: ["tabular-nums"] },
});
