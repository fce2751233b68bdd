/*
 * Puts one of three things in the result area of a draw header: nothing for a lottery type whose
 * traits do not fill it, a text that the draw is under way, or the balls of the latest period.
 */
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import type { PeriodRecord } from "@/store/lottery/types";
import { lotteryTraits } from "../lotteries/lotteryTraits";
import { drawnNumbers } from "../periods/period";
import { DrawBallsView } from "./DrawBallsView";

interface HeaderBallsProps extends Omit<ComponentProps<typeof DrawBallsView>, "record"> {
  latest: PeriodRecord | undefined;
}

/** The numbers of the latest draw, or that it is under way. */
export function HeaderBalls({ latest, textColor, ...props }: HeaderBallsProps) {
  const saysDrawing = same(useConfig("lotteryHall").lotteryOpenAnimationMode, 1);
  // The config hook stays above this return, since React needs the same hooks on each render.
  if (!lotteryTraits(props.lotteryTypeCode).fillsHeader) return null;
  // Under any other mode a period without numbers goes to `DrawBallsView` as well.
  return saysDrawing && drawnNumbers(latest).length === 0 ? (
    <Text style={[styles.drawing, { color: textColor }]}>正在开奖中...</Text>
  ) : (
    <DrawBallsView {...props} record={latest} textColor={textColor} />
  );
}

const styles = StyleSheet.create({
  drawing: { fontSize: Screen.size(28), textAlign: "center" },
});
