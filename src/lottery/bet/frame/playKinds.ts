import { same } from "@/common/logic/isOn";
import { NavigationUtil } from "@/shell/navigation";
import type { BetCore } from "../core/useBetCore";

export type BetType = "official" | "credit";

export interface PlayKind {
  betType: BetType;
  name: string;
  isShown: boolean;
  /** Puts the screen of this kind in the place of the one in view. */
  open: () => void;
}

/** Each kind of play with the `supportPlayway` of lotteries that lack it. */
const kinds = [
  { betType: "official", name: "官方", lackedBy: 2, route: "LotteryPurchase" },
  { betType: "credit", name: "信用", lackedBy: 1, route: "LotteryCredit" },
] as const;

/** The kinds of play that the lottery offers. */
export const playKinds = ({ lottery, item }: BetCore, shown: BetType): PlayKind[] =>
  kinds
    .filter(({ lackedBy }) => !same(item?.supportPlayway, lackedBy))
    .map(({ betType, name, route }) => ({
      betType,
      name,
      isShown: betType === shown,
      open: () => {
        if (betType !== shown) NavigationUtil.replace(route, lottery);
      },
    }));
