import { same } from "@/common/logic/isOn";
import { creditPlays } from "@/lottery/credit/slip/plays";
import { officialPlays } from "@/lottery/official/picker/officialPlays";
import type { PlaywayNode } from "@/net/catalogue";
import type { LotteryItem } from "@/store/lottery/types";

/** What decides between official and credit play, for the picks, the bar and the order alike. */
export const isCredit = (group: Pick<PlaywayNode, "model"> | undefined): boolean =>
  same(group?.model, 1);

/** The play groups of both kinds that the lottery offers; none of one that is off sale. */
export function offeredGroups(
  tree: readonly PlaywayNode[],
  lotteryTypeCode: string,
  item: Pick<LotteryItem, "supportPlayway"> | undefined,
): PlaywayNode[] {
  if (!item) return [];
  const { supportPlayway } = item;
  return [
    ...(same(supportPlayway, 2) ? [] : officialPlays(tree)),
    ...(same(supportPlayway, 1) ? [] : creditPlays(tree, lotteryTypeCode)),
  ];
}

/** K3's play on big, small, odd and even: its options stand above the sums, not on a card. */
const sizes = "DXDS";
const sums = "HZ";

export const isSizes = (play: PlaywayNode | undefined): boolean => play?.playwayCode === sizes;

export const sizesGroup = (groups: readonly PlaywayNode[]): PlaywayNode | undefined =>
  groups.find(({ playwayTypeCode, model }) => playwayTypeCode === sizes && !isCredit({ model }));

export const hasSizes = (lotteryTypeCode: string, play: PlaywayNode | undefined): boolean =>
  lotteryTypeCode === "K3" && play?.playwayCode === sums;

/** The group that stands for the one asked for: that of the sums, for big and small. */
export const groupAskedFor = (
  lotteryTypeCode: string,
  asked: PlaywayNode | undefined,
): PlaywayNode | undefined =>
  lotteryTypeCode === "K3" && asked?.playwayTypeCode === sizes ? { playwayTypeCode: sums } : asked;

/** The groups to choose from. */
export const chosenFrom = (
  groups: readonly PlaywayNode[],
  lotteryTypeCode: string,
): readonly PlaywayNode[] =>
  lotteryTypeCode === "K3" ? groups.filter((group) => group !== sizesGroup(groups)) : groups;

export const isSameGroup = (one: PlaywayNode, other: PlaywayNode | undefined): boolean =>
  one.playwayTypeCode === other?.playwayTypeCode && isCredit(one) === isCredit(other);
