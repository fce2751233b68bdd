import { translateZone } from "@/common/logic/dates";

/** What turns the phone's clock into the server's wall clock (UTC+8), read as a local time. */
export const clockOffset = (serverTime: number, now = Date.now()): number =>
  translateZone(serverTime) - now;
