import { serverNow } from "@/store/app/clock";
import { periodTime } from "../periods/period";
import { type ZodiacSign, zodiacAt } from "./zodiac";

/** Signs of a draw by its date; without a readable date those of the server's present day. */
export const getCurrYearAnimal = (
  date?: string | number | null,
  lotteryTypeCode?: string,
): ZodiacSign[] => zodiacAt(periodTime(date) || serverNow(), lotteryTypeCode);
