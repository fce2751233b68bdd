import { same } from "@/common/logic/isOn";
import type { PlaywayNode } from "@/net/catalogue";
import type { PlayInView } from "../settings/types";
import { playsOf } from "./picks";

/** The groups of official plays, out of the whole tree of a lottery type. */
export const officialPlays = (tree: readonly PlaywayNode[]): PlaywayNode[] =>
  tree.filter(({ model, subNodes }) => same(model, 0) && subNodes?.[0]?.subNodes?.length);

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
