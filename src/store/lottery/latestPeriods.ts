import { useEffect } from "react";
import { keepEqual } from "@/common/logic/keepEqual";
import { liveState } from "@/common/logic/liveState";
import { sharedPoll } from "@/common/logic/sharedPoll";
import { useLiveState } from "@/common/ui/useLiveState";
import { ApigetAllLotteryList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { type AppThunk, dispatch } from "../index";
import { setLotteryLatelyLpVo } from "./state";
import type { LatelyPeriods, LatelyPeriodsReply, PeriodStatus } from "./types";

export const periodStatus = ({ current, next, last }: LatelyPeriodsReply): PeriodStatus =>
  current ? "current" : next ? "next" : last ? "last" : "";

let asked = 0;
let stored = 0;

/** 1 asked for, 2 there, 3 failed: what a page shows that has none yet. */
const firstLoad = liveState<{ pageState: 1 | 2 | 3 }>({ pageState: 1 });

export const usePeriodsState = () => useLiveState(firstLoad).pageState;

/** Fetches the latest periods of every lottery. An answer older than the stored one is dropped. */
export const getAllLotteryList =
  (params?: { lotteryCode?: string }): AppThunk<Promise<LatelyPeriods[]>> =>
  async (dispatch, getState) => {
    const turn = ++asked;
    const show = (pageState: 1 | 3) => {
      if (turn === asked && firstLoad.get().pageState !== 2) firstLoad.set({ pageState });
    };
    show(1);
    let data: LatelyPeriodsReply[];
    try {
      data = dataOf(await ApigetAllLotteryList(params)) ?? [];
    } catch (reason) {
      show(3);
      throw reason;
    }
    const list = data.map((entry) => ({ ...entry, status: periodStatus(entry) }));
    if (turn > stored) {
      stored = turn;
      // What has not changed stays the same record, so that its row is not drawn again.
      const held = getState().Lottery.lotteryLatelyLpVo;
      dispatch(setLotteryLatelyLpVo(keepEqual(held, list)));
    }
    firstLoad.set({ pageState: 2 });
    return list;
  };

const poll = sharedPoll({ interval: 15_000, ask: () => dispatch(getAllLotteryList()) });

/**
 * Keeps the latest periods fresh for a screen that shows countdowns: fetches them now and every 15
 * seconds, until every holder has called what it got back. A second call does nothing.
 */
export function holdLatestPeriods(): () => void {
  const hold = poll.hold();
  hold.start().catch(() => undefined);
  return hold.release;
}

/** Holds the latest periods while the screen is `active`, that is mounted and in focus. */
export function useLatestPeriods(active: boolean): void {
  useEffect(() => (active ? holdLatestPeriods() : undefined), [active]);
}
