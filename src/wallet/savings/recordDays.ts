import { Format } from "@/common/logic/dates";
import type { DayRange } from "@/domain/days/dayRange";

const dayOf = (time: number) => Format(new Date(time), "yyyy-MM-dd");

/** The days as the records of the savings wallet are asked for. */
export const daysSent = (range: DayRange | undefined): { startDate?: string; endDate?: string } =>
  range ? { startDate: dayOf(range.start), endDate: dayOf(range.end) } : {};
