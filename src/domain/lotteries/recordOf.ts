import { same } from "@/common/logic/isOn";

/** The entry of one lottery in a list of lotteries or of their latest periods. */
export const recordOf = <R extends { lotteryCode?: string }>(
  list: readonly R[],
  lotteryCode: string | undefined,
): R | undefined => list.find((record) => same(record.lotteryCode, lotteryCode));
