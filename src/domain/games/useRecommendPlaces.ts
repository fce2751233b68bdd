import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import type { RecommendItem } from "@/store/config/types";
import { type GoneRule, type RecommendPlace, recommendPlaces } from "./recommend";

/** Tells what stands in the places of recommendations, by what is on offer now. */
export function useRecommendPlaces(
  gone: GoneRule,
): (items: readonly RecommendItem[]) => RecommendPlace[] {
  const { cdn } = useConfig("site_config");
  const lotteryList = useAppSelector(({ Lottery }) =>
    Lottery.isListed ? Lottery.lotteryList : undefined,
  );
  const platformList = useAppSelector(({ Dsf }) => {
    if (!Dsf.isListed) return undefined;
    return gone.dsf === "nothing" ? Dsf.platfromisShowGameList : Dsf.platformList;
  });
  return (items) => recommendPlaces(items, { lotteryList, platformList }, cdn, gone);
}
