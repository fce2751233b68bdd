import { same } from "@/common/logic/isOn";
import { json, list, loose, name, record, text, type Value } from "@/common/logic/shape";
import type { LotteryItem } from "@/store/lottery/types";

const forumLottery = record({
  lotteryCode: name.needed,
  lotteryTypeCode: text.or(""),
  lotteryName: text.or(""),
  lotteryThemeColor: text,
  lotterySecondaryColor: text,
  isEnable: loose,
});
type ForumLottery = Value<typeof forumLottery>;

const offered = json(list(forumLottery)).or([]);

const usual: ForumLottery[] = [
  { lotteryTypeCode: "LHC", lotteryCode: "HKLHC", lotteryName: "香港六合彩" },
  { lotteryTypeCode: "LHC", lotteryCode: "AMLHC", lotteryName: "澳门六合彩" },
];

/**
 * The lotteries that the forum has posts about, never none. What the site's own list says about one
 * of them goes before the operator's entry.
 */
export function getForumLotteryList(
  setting: string | undefined,
  lotteries: readonly LotteryItem[],
): (ForumLottery & Partial<LotteryItem>)[] {
  const enabled = offered.read(setting).filter(({ isEnable }) => !same(isEnable, 0));
  return (enabled.length > 0 ? enabled : usual).map((entry) => ({
    ...entry,
    ...lotteries.find(({ lotteryCode }) => lotteryCode === entry.lotteryCode),
  }));
}
