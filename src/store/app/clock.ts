import { zoneShift } from "@/common/logic/dates";
import { store } from "../index";

/**
 * The server's time now, as an instant whose local calendar fields read as its wall clock (UTC+8).
 * Periods and other dates of the server, read as local dates, are compared with it.
 */
export const serverNow = (): number => Date.now() + store.getState().App.serviceTimeDiff;

/**
 * The server's time now in plain milliseconds since 1970, as requests carry it. Right also on a phone
 * whose clock is wrong.
 */
export const serverMoment = (): number => {
  const { serviceTime } = store.getState().App;
  // By the shift that the offset was made with: the phone's own date may lie in another season.
  return serviceTime ? serverNow() - zoneShift(serviceTime) : Date.now();
};
