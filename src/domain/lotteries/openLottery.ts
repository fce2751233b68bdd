import { _lotteryJump } from "@/shell/appProps";
import { NavigationUtil } from "@/shell/navigation";
import type { LotteryItem } from "@/store/lottery/types";
import { type GridSection, gridRoute } from "./gridRules";

/** Opens the bet screen that a lottery of a home section leads to. */
export function openFromGrid(lottery: LotteryItem, section: GridSection): void {
  const { lotteryCode, lotteryTypeCode, lotteryName } = lottery;
  NavigationUtil.goPage(gridRoute(lottery, section), {
    lotteryCode,
    lotteryTypeCode,
    lotteryName,
  });
}

/** As above, but a section without a play kind of its own takes the lottery's usual way in. */
export function openFromGroup(lottery: LotteryItem, section: GridSection): void {
  if (section === "LotteryPurchase" || section === "LotteryCredit") {
    NavigationUtil.goPage(section, { ...lottery });
  } else {
    _lotteryJump({ item: lottery, tagCode: lottery.lotteryTypeCode });
  }
}
