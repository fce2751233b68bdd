import { same } from "@/common/logic/isOn";
import { filterPlaywayByLotteryCode, type PlayTreeNode } from "@/domain/plays/playTree";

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
