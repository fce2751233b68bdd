import { same } from "@/common/logic/isOn";
import type { LotteryItem } from "@/store/lottery/types";
import type { BetType } from "../frame/playKinds";

/** Whether the member may take a rebate on this kind of bets; `highest` is the end of its slider. */
export const hasRebateBar = (
  lottery: Pick<LotteryItem, "supportRpbarPlayway"> | undefined,
  highest: number,
  betType: BetType,
): boolean => {
  if (highest === 0) return false;
  const support = lottery?.supportRpbarPlayway;
  return lottery === undefined || same(support, betType === "credit" ? 2 : 1) || same(support, 3);
};
