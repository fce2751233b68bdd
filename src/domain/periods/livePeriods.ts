import { useEffect } from "react";
import { dispatch, store } from "@/store";
import { getAllLotteryList, useLatestPeriods } from "@/store/lottery/operations";
import { setLotteryLatelyLpVo } from "@/store/lottery/state";
import { createPeriodKeeper } from "./periodKeeper";
import { serverClock } from "./serverClock";

const look = createPeriodKeeper({
  now: serverClock.now,
  list: () => store.getState().Lottery.lotteryLatelyLpVo,
  store: (list) => {
    dispatch(setLotteryLatelyLpVo(list));
  },
  refresh: () => {
    dispatch(getAllLotteryList()).catch(() => undefined);
  },
});

let holders = 0;
let stopLooking: (() => void)[] = [];

function keepPeriods(): () => void {
  holders += 1;
  if (holders === 1) stopLooking = [serverClock.subscribe(look), store.subscribe(look)];
  return () => {
    holders -= 1;
    if (holders === 0) for (const stop of stopLooking) stop();
  };
}

/**
 * For a screen with periods that count down, while it is in front: runs the clock, keeps the latest
 * periods in the store fresh, and moves each lottery on when its period ends.
 */
export function useLivePeriods(active = true): void {
  useLatestPeriods(active);
  useEffect(() => {
    if (!active) return;
    const release = [keepPeriods(), serverClock.hold()];
    return () => {
      for (const end of release) end();
    };
  }, [active]);
}
