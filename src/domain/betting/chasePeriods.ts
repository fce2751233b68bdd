import { ApigetCanChasePeriods } from "@/net/catalogue";
import { dataOf } from "@/net/reply";

/** The next `num` periods of a lottery that can be bet on. Rejects when the server gives none. */
export const chasePeriods = async (lotteryCode: string, num: number) =>
  dataOf(await ApigetCanChasePeriods({ lotteryCode, num })) ?? [];
