import { useEffect, useState } from "react";
import { ApirefreshServerTime } from "@/net/catalogue";
import { dispatch } from "@/store";
import { serverMoment } from "@/store/app/clock";
import { getServerTime } from "@/store/app/operations";
import { type DayRange, lastDays } from "./dayRange";

export interface ChosenDays {
  /** The server's time when the days were last chosen. No range goes beyond its day. */
  now: number;
  /** Absent while the member has set no limits. */
  range: DayRange | undefined;
  /** What a request carries: milliseconds, never later than `now`. */
  sent: { startDate?: number; endDate?: number };
  choose: (range: DayRange) => void;
}

/**
 * The days that a list of records or a report shows, by the server's clock:
 *
 *     const days = useDayRange();
 *     const report = usePage({ question: days.sent, load: … });
 *     <DayPresetBar days={days} />
 *     <DayRangeBar days={days} />
 *
 * A list that reaches up to now ends where `useListMoment` says.
 *
 * Opens on so many days up to today, or with "all" without limits. What opens on days asks for the
 * server's time first, since the phone's clock may have been moved; the others need it once a day is
 * chosen.
 */
export function useDayRange(opensOn: number | "all" = 1): ChosenDays {
  const open = () => {
    const now = serverMoment();
    return { now, range: opensOn === "all" ? undefined : lastDays(now, opensOn) };
  };
  const [{ now, range }, set] = useState<Pick<ChosenDays, "now" | "range">>(open);
  useEffect(() => {
    if (opensOn === "all") dispatch(getServerTime(ApirefreshServerTime)).catch(() => undefined);
  }, [opensOn]);
  return {
    now,
    range,
    sent: range ? { startDate: range.start, endDate: Math.min(range.end, now) } : {},
    choose: (chosen) => set({ now: serverMoment(), range: chosen }),
  };
}
