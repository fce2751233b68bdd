import { useEffect, useSyncExternalStore } from "react";
import { ApigetServerTime } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { store } from "@/store";
import { serverNow } from "@/store/app/clock";
import { takeServerTime } from "@/store/app/operations";
import type { LatelyPeriods } from "@/store/lottery/types";
import { createClock } from "./clock";
import { countdownOf, isOpen, type PeriodCountdown, periodOnSale, periodTime } from "./period";

/** The clock that every countdown of the app runs on; the store keeps the offset it stands on. */
export const serverClock = createClock({
  ask: async () => {
    const reply = await ApigetServerTime();
    return isSuccess(reply) ? Number(reply.data) : undefined;
  },
  set: (serverTime, trip) => {
    store.dispatch(takeServerTime(serverTime, trip));
  },
  read: () => (store.getState().App.serviceTime ? serverNow() : 0),
});

/** Keeps the clock running while the caller is mounted, or only while it has the focus. */
export function useRunningClock(active = true): void {
  useEffect(() => (active ? serverClock.hold() : undefined), [active]);
}

/**
 * What the clock says to the caller: it is drawn again only when that changes. `now` is the server's
 * wall clock in milliseconds, read as a local time, and 0 until the server has answered.
 */
export function useClock<T extends string | number | boolean | undefined>(
  read: (now: number) => T,
): T {
  const value = () => read(serverClock.now());
  return useSyncExternalStore(serverClock.subscribe, value, value);
}

/**
 * What a lottery's row counts down to; nothing when it is not on sale. The row is drawn again when
 * its period opens, not with every second.
 */
export function useRowCountdown(record: LatelyPeriods | undefined): PeriodCountdown | undefined {
  const period = record && periodOnSale(record);
  const opens = periodTime(period?.autoOpenDate);
  const closing = useClock((now) => isOpen(opens, now));
  return period && countdownOf(period, closing);
}
