import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { FlatLotteryGrid, type FlatLotteryGridProps } from "./FlatLotteryGrid";
import { LotteryCards } from "./LotteryCards";
import { LotteryTabGrid } from "./LotteryTabGrid";
import { LotteryTypeGrid } from "./LotteryTypeGrid";

interface HomeLotteryGridProps extends Omit<FlatLotteryGridProps, "gridStyle" | "lotteryList"> {}

/** A home section's lotteries in the look that the operator chose with `homeLotteryStyle`. */
export function HomeLotteryGrid({ section, ...flat }: HomeLotteryGridProps) {
  const style = useConfig("app_config").homeLotteryStyle;
  const lotteryList = useAppSelector((state) => state.Lottery.lotteryList);
  // The first lottery of each type that the section has.
  const lotteryTypes = useAppSelector(({ Lottery }) =>
    section === "hotLottery"
      ? Lottery.lotteryTypeSet
      : section === "LotteryPurchase"
        ? Lottery.lotteryOfficialType
        : Lottery.lotteryCreditType,
  );
  const byType = { section, lotteryList, lotteryTypes };
  switch (style) {
    case "hot":
    case "hotlotterydf":
    case "allLottery":
      return (
        <FlatLotteryGrid {...flat} section={section} lotteryList={lotteryList} gridStyle={style} />
      );
    case "default2":
    case "default3":
      return <LotteryTabGrid {...byType} skin={style} />;
    case "default4":
      return <LotteryCards {...byType} />;
    default:
      return <LotteryTypeGrid section={section} />;
  }
}
