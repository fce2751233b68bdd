import { strToDate, translateZone } from "@/common/logic/dates";

/**
 * A time of an activity, to be compared with the server's clock: a text of its wall clock, or
 * milliseconds since 1970. Not a number where there is none.
 */
export const activityTime = (time: string | number | undefined): number =>
  Number(time) > 0 ? translateZone(Number(time)) : strToDate(String(time)).getTime();
