import { same } from "@/common/logic/isOn";
import { filterPlaywayByLotteryCode, type PlayTreeNode } from "@/domain/plays/playTree";
import type { PlaywayNode } from "@/net/catalogue";
import { playsOf } from "../picker/picks";
import type { PlayInView } from "../settings/types";

/** The groups of official plays that a lottery offers, out of its type's whole tree. */
export const officialPlays = <T extends PlayTreeNode>(
  tree: readonly T[] | null | undefined,
  lotteryCode: string,
): T[] =>
  filterPlaywayByLotteryCode({
    playwayTree: (tree ?? []).filter(
      ({ model, subNodes }) => same(model, 0) && subNodes?.[0]?.subNodes?.length,
    ),
    lotteryCode,
  });

/**
 * The group and the play that the screen opens with: those asked for, else the first. Whoever asks
 * for a play may know no more than the codes; the tree knows the group's other plays.
 */
export function openingPlay(
  tree: readonly PlaywayNode[],
  asked: PlayInView,
): { group?: PlaywayNode; play?: PlaywayNode } {
  const groupCode = asked.playwayGroupCurr?.playwayTypeCode;
  const group = tree.find(({ playwayTypeCode }) => playwayTypeCode === groupCode) ?? tree[0];
  const plays = playsOf(group);
  const playCode = asked.playwayCurr?.playwayCode;
  return { group, play: plays.find(({ playwayCode }) => playwayCode === playCode) ?? plays[0] };
}
