import { strToDate, translateZone } from "@/common/logic/dates";
import { useClock } from "@/domain/periods/serverClock";

/**
 * A time of an activity, to be compared with the server's clock: a text of its wall clock, or
 * milliseconds since 1970. Not a number where there is none.
 */
export const activityTime = (time: string | number | null | undefined): number =>
  typeof time === "number" ? translateZone(time) : strToDate(time ?? "").getTime();

/** What the server's clock says to the caller; until it has answered, the phone's. */
export const useActivityClock = <T extends string | number | boolean | undefined>(
  read: (now: number) => T,
): T => useClock((now) => read(now || translateZone(Date.now())));
