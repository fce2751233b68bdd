import { kindOnOffer } from "@/shell/betRoute";
import { _lotteryJumpTo } from "@/shell/lotteryJump";
import type { LotteryItem } from "@/store/lottery/types";
import type { BetType } from "../frame/playKinds";

/** Puts a lottery in the place of the one on screen. Its kind of play stays, if it has it. */
export function switchLottery(item: LotteryItem, shown: BetType): void {
  const kind = shown === "credit" ? "credit" : "lottery";
  _lotteryJumpTo({
    item,
    replace: true,
    jumpType: kindOnOffer(item, kind),
  });
}
