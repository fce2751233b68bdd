/** A node of the play tree as the server sends it. */
export interface PlayTreeNode {
  playwayTypeCode?: string;
  playwayTypeName?: string;
  playwayCode?: string;
  playwayName?: string;
  model?: number | string;
  /** Lottery codes, joined by commas, on which the node is hidden. */
  playwayTag?: string | null;
  subNodes?: PlayTreeNode[] | null;
}

/** The tree without the nodes hidden on this lottery, and without groups that are empty then. */
export function filterPlaywayByLotteryCode<T extends PlayTreeNode>({
  playwayTree,
  lotteryCode,
}: {
  playwayTree: readonly T[];
  lotteryCode: string;
}): T[] {
  if (!Array.isArray(playwayTree)) throw new Error("输入必须是一个数组");
  return (playwayTree as readonly T[]).flatMap((node) => {
    if (node.playwayTag?.split(",").includes(lotteryCode)) return [];
    if (!Array.isArray(node.subNodes)) return [node];
    const subNodes = filterPlaywayByLotteryCode({ playwayTree: node.subNodes, lotteryCode });
    return subNodes.length ? [{ ...node, subNodes }] : [];
  });
}

export interface OddsEntry<R extends { maxMemOdds?: number | string }> {
  playwayTypeCode?: string;
  rewardSeek?: R;
}

/** The odds of a combination: for zodiac combinations those of the weakest zodiac, else the first. */
export function filterRewardSeek<R extends { maxMemOdds?: number | string }>(
  list: readonly OddsEntry<R>[],
): R | undefined {
  const [first] = list;
  if (first?.playwayTypeCode !== "LIANXIAO@XY" && first?.playwayTypeCode !== "LX") {
    return first?.rewardSeek;
  }
  let lowest: R | undefined;
  for (const { rewardSeek } of list) {
    if (rewardSeek?.maxMemOdds == null) continue;
    if (!lowest || Number(rewardSeek.maxMemOdds) < Number(lowest.maxMemOdds)) lowest = rewardSeek;
  }
  return lowest ?? first.rewardSeek;
}

const drawLengths: Record<string, number> = {
  PK10: 10,
  LHC: 7,
  LSC: 7,
  SSQ: 7,
  DLT: 7,
  PCDD: 3,
  PL3: 3,
  "3D": 3,
  K3: 3,
};

/** How many numbers one draw of the lottery type shows. */
export const getLotteryOpenNumbLen = (lotteryTypeCode: string): number =>
  drawLengths[lotteryTypeCode] ?? 5;
