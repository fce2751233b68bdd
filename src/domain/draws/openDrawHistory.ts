import { NavigationUtil } from "@/shell/navigation";
import type { LotteryParams } from "@/shell/routes";

/** All earlier draws of a lottery. */
export const openDrawHistory = ({ lotteryCode, lotteryTypeCode, lotteryName }: LotteryParams) =>
  NavigationUtil.goPage("OpenRecords", { back: true, lotteryCode, lotteryTypeCode, lotteryName });
