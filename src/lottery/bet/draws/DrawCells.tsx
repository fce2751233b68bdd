import { StyleSheet } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { DrawResult, type DrawResultProps } from "@/domain/draws/DrawResult";
import type { SumParts } from "@/domain/draws/DrawSummary";
import { drawnNumbers } from "@/domain/periods/period";
import type { DrawnPeriod } from "@/net/catalogue";
import { useConfig } from "@/store/config/read";
import type { Lottery } from "../core/useBetCore";

interface DrawCellProps
  extends Pick<
    DrawResultProps,
    "ballColours" | "ring" | "textColor" | "size" | "groupStyle" | "itemStyle"
  > {
  lottery: Lottery;
  draw: DrawnPeriod;
}

/** Whether the numbers of the period are still to come. */
export const isAwaited = (draw: DrawnPeriod): boolean => drawnNumbers(draw).length <= 1;

/** The numbers of a period. `isNewest` are those that may still come, and roll into their places. */
export function DrawNumbers({
  lottery: { lotteryCode, lotteryTypeCode },
  draw,
  isNewest = false,
  ...look
}: DrawCellProps & { isNewest?: boolean }) {
  const saysDrawing = same(useConfig("lotteryHall").lotteryOpenAnimationMode, 1);
  if (isNewest && saysDrawing && isAwaited(draw)) {
    return <Text style={[styles.drawing, { color: look.textColor }]}>正在开奖中...</Text>;
  }
  return (
    <DrawResult
      {...look}
      lotteryCode={lotteryCode}
      lotteryTypeCode={lotteryTypeCode}
      record={draw}
      renderPlus={false}
      showTickerAnimate={isNewest}
    />
  );
}

/** What the numbers add up to, or a part of that; nothing while they are awaited. */
export const DrawSum = ({
  lottery: { lotteryCode, lotteryTypeCode },
  draw,
  ...look
}: DrawCellProps & SumParts) =>
  isAwaited(draw) ? null : (
    <DrawResult
      {...look}
      lotteryCode={lotteryCode}
      lotteryTypeCode={lotteryTypeCode}
      record={draw}
      renderBall={false}
    />
  );

const styles = StyleSheet.create({
  drawing: { fontSize: Screen.size(28) },
});
