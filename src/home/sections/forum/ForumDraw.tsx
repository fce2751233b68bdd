import { useIsFocused } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { LotteryDrawCountdown } from "@/domain/draws/LotteryDrawCountdown";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { useForumLottery } from "./forumState";

/** The latest draw of the chosen lottery, and the time until the next one. */
export function ForumDraw(look: Omit<ComponentProps<typeof LotteryDrawCountdown>, "lottery">) {
  const { lottery } = useForumLottery();
  useLivePeriods(useIsFocused());
  return (
    <LotteryDrawCountdown
      lottery={lottery}
      backgroundColor={lottery.lotterySecondaryColor || undefined}
      {...look}
    />
  );
}
