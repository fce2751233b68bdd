import { wallText } from "@/common/logic/dates";
import type { DayRange } from "@/domain/days/dayRange";

/** By the platform's clock, which may be a day ahead of the phone's. */
const dayOf = (time: number) => wallText(time).slice(0, 10);

/** The days as the records of the savings wallet are asked for. */
export const daysSent = (range: DayRange | undefined): { startDate?: string; endDate?: string } =>
  range ? { startDate: dayOf(range.start), endDate: dayOf(range.end) } : {};
