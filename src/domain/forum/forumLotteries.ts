import { same } from "@/common/logic/isOn";
import type { ForumLottery } from "@/store/config/sections/forum";
import type { LotteryItem } from "@/store/lottery/types";

const usual: ForumLottery[] = [
  { lotteryTypeCode: "LHC", lotteryCode: "HKLHC", lotteryName: "香港六合彩" },
  { lotteryTypeCode: "LHC", lotteryCode: "AMLHC", lotteryName: "澳门六合彩" },
];

/**
 * The lotteries that the forum has posts about, never none. What the site's own list says about one
 * of them goes before the operator's entry.
 */
export function getForumLotteryList(
  offered: readonly ForumLottery[] | undefined,
  lotteries: readonly LotteryItem[],
): (ForumLottery & Partial<LotteryItem>)[] {
  const enabled = offered?.filter(({ isEnable }) => !same(isEnable, 0)) ?? [];
  return (enabled.length > 0 ? enabled : usual).map((entry) => ({
    ...entry,
    ...lotteries.find(({ lotteryCode }) => lotteryCode === entry.lotteryCode),
  }));
}
