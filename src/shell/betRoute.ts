import { same } from "@/common/logic/isOn";
import type { LotteryItem } from "@/store/lottery/types";

/** How lists tag a lottery: 1 official play ("官"), 2 credit play ("信"). */
export const getLotteryDefaultPlayway = ({ item }: { item: Partial<LotteryItem> }): 1 | 2 => {
  if (same(item.supportPlayway, 3)) return same(item.defaultPlayway, 2) ? 2 : 1;
  return same(item.supportPlayway, 2) ? 2 : 1;
};

/**
 * The bet screen that a lottery opens on. It differs from the tag for a lottery with both plays and
 * no default: that one is tagged official and opens on credit play.
 */
export const betRoute = (
  item: Partial<LotteryItem>,
  jumpType?: string,
): "LotteryPurchase" | "LotteryCredit" => {
  if (jumpType === "credit") return "LotteryCredit";
  if (jumpType === "lottery") return "LotteryPurchase";
  const credit = same(item.supportPlayway, 3)
    ? !same(item.defaultPlayway, 1)
    : same(item.supportPlayway, 2);
  return credit ? "LotteryCredit" : "LotteryPurchase";
};

/** A wanted kind of play, where the lottery leaves a choice: the operator may have ended the other. */
export const kindOnOffer = <Kind>(
  item: Partial<LotteryItem> | undefined,
  wanted: Kind,
): Kind | undefined => (same(item?.supportPlayway, 3) ? wanted : undefined);
