import { useEffect } from "react";
import { useLiveState } from "@/common/ui/useLiveState";
import { usePoll } from "@/common/ui/usePoll";
import { useClock } from "@/domain/periods/serverClock";
import {
  ApigetLatelyDrawedPeriods,
  ApilotteryperiodsQueryDrawNumber,
  type DrawnPeriod,
} from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { getCommonConfig } from "@/store/config/read";
import type { LatelyPeriods } from "@/store/lottery/types";
import { createRecentDraws, dueNumber, type RecentDraws, shownDraws } from "./recentDraws";

/** The draws of one lottery: as many as the operator lists, or as the skin has room for. */
export const phoneDraws = (lotteryCode: string, drawLimit?: number): RecentDraws =>
  createRecentDraws({
    askRows: async () => {
      const limit = drawLimit ?? getCommonConfig("lotteryDrawResultsLimit");
      const reply = await ApigetLatelyDrawedPeriods({ limit, lotteryCode });
      return isSuccess(reply) ? (reply.data?.list ?? []) : undefined;
    },
    askNumber: async (periodsNumber) => {
      const reply = await ApilotteryperiodsQueryDrawNumber({ lotteryCode, periodsNumber });
      return isSuccess(reply) ? reply.data : undefined;
    },
  });

/** Before a lottery is loaded. */
export const noDraws = createRecentDraws({
  askRows: async () => undefined,
  askNumber: async () => undefined,
});

const reloadEvery = 10_000;

/**
 * A lottery's recent draws as they come in, also while other screens lie above. The bet screen
 * loads them first (`recent.load`) and then lets them run by `active`.
 */
export function useRecentDraws(
  recent: RecentDraws,
  lotteryTypeCode: string,
  record: LatelyPeriods | undefined,
  active: boolean,
): readonly DrawnPeriod[] {
  const state = useLiveState(recent);
  const draws = shownDraws(state, record, lotteryTypeCode);

  usePoll(() => recent.load().catch(() => undefined), active ? reloadEvery : 0);

  // While a draw is overdue, every tick of the clock asks for it.
  const due = useClock((now) => (active && dueNumber(draws, record, now) ? now : 0));
  useEffect(() => {
    const periodsNumber = due ? dueNumber(draws, record, due) : undefined;
    if (periodsNumber) recent.askNumber(periodsNumber).catch(console.log);
  }, [due, draws, record, recent]);

  return draws;
}
