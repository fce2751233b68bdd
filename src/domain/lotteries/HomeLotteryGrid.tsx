import { useConfig } from "@/store/config/read";
import type { LotteryItem } from "@/store/lottery/types";
import { FlatLotteryGrid, type FlatLotteryGridProps } from "./FlatLotteryGrid";
import type { GridSection } from "./gridRules";
import { LotteryCards } from "./LotteryCards";
import { LotteryTabGrid } from "./LotteryTabGrid";
import { LotteryTypeGrid } from "./LotteryTypeGrid";

interface HomeLotteryGridProps extends Omit<FlatLotteryGridProps, "gridStyle"> {
  /** The first lottery of each type: of all types, and of those with either play kind. */
  lotteryTypeSort: readonly LotteryItem[];
  lotteryOfficialType: readonly LotteryItem[];
  lotteryCreditType: readonly LotteryItem[];
}

/** A home section's lotteries in the look that the operator chose with `homeLotteryStyle`. */
export function HomeLotteryGrid({
  lotteryTypeSort,
  lotteryOfficialType,
  lotteryCreditType,
  ...flat
}: HomeLotteryGridProps) {
  const style = useConfig("app_config").homeLotteryStyle;
  const { section, lotteryList } = flat;
  const typesOf: Record<GridSection, readonly LotteryItem[]> = {
    hotLottery: lotteryTypeSort,
    LotteryPurchase: lotteryOfficialType,
    LotteryCredit: lotteryCreditType,
    allLottery: lotteryCreditType,
  };
  const byType = { section, lotteryList, lotteryTypes: typesOf[section] };
  switch (style) {
    case "hot":
    case "hotlotterydf":
    case "allLottery":
      return <FlatLotteryGrid {...flat} gridStyle={style} />;
    case "default2":
    case "default3":
      return <LotteryTabGrid {...byType} skin={style} />;
    case "default4":
      return <LotteryCards {...byType} />;
    default:
      return <LotteryTypeGrid section={section} />;
  }
}
