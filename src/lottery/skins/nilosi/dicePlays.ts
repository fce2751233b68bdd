/*
 * Narrows the official and credit play trees to the few plays the dice screens offer.
 */
import { creditPlays } from "@/lottery/credit/slip/plays";
import { officialPlays } from "@/lottery/official/picker/officialPlays";
import type { PlaywayNode } from "@/net/catalogue";

/** Of a dice lottery this skin offers bets on big, small, odd and even alone. */
export const officialDicePlays = (tree: readonly PlaywayNode[]): PlaywayNode[] =>
  officialPlays(tree).filter(({ playwayTypeCode }) => playwayTypeCode === "DXDS");

/**
 * Groups are copied before their plays are cut down, which leaves the given tree unchanged. A
 * group without `subNodes` counts as empty and is dropped.
 */
export const creditDicePlays = (
  tree: readonly PlaywayNode[],
  lotteryTypeCode: string,
): PlaywayNode[] =>
  creditPlays(tree, lotteryTypeCode)
    .filter(({ playwayTypeCode }) => playwayTypeCode === "DXZB")
    .map((group) => ({
      ...group,
      subNodes: group.subNodes?.filter(({ playwayCode }) => playwayCode === "DXDS2") ?? [],
    }))
    .filter(({ subNodes }) => subNodes.length > 0);
