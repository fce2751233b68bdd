import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { getLotteryGroup, type LotteryFilter, type LotterySection } from "@/store/lottery/lists";
import type { GridSection } from "./gridRules";

const filters: Record<GridSection, LotteryFilter> = {
  hotLottery: "isHot",
  LotteryPurchase: 2,
  LotteryCredit: 1,
  allLottery: "",
};

/** The groups are made of what the store holds; `_sources` say when to make them anew. */
const lotteryGroups = (section: GridSection, ..._sources: unknown[]) =>
  getLotteryGroup(filters[section], 1);

/** A section's lotteries, in the operator's groups or by type. */
export const useLotteryGroups = (section: GridSection): LotterySection[] =>
  lotteryGroups(
    section,
    useAppSelector((state) => state.Lottery.lotteryList),
    useAppSelector((state) => state.Lottery.lotteryTypeSet),
    useAppSelector((state) => state.Lottery.lotteryGroupRes),
    useConfig("lotteryHall"),
  );
