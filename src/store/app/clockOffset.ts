/** How far a date's local fields must move to read as the server's wall clock (UTC+8). */
const zoneShift = (at: number): number => (new Date(at).getTimezoneOffset() + 480) * 60_000;

/** An instant whose local calendar fields read as the server's wall clock at `time`. */
export const translateZone = (time: number): number => time + zoneShift(time);

export const clockOffset = (serverTime: number, now = Date.now()): number =>
  translateZone(serverTime) - now;
