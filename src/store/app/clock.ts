import { store } from "../index";

/**
 * The server's time now, as an instant whose local calendar fields read as its wall clock (UTC+8).
 * Periods and other dates of the server, read as local dates, are compared with it.
 */
export const serverNow = (): number => Date.now() + store.getState().App.serviceTimeDiff;
