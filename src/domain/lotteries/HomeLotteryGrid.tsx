import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { FlatLotteryGrid, type FlatLotteryGridProps } from "./FlatLotteryGrid";
import { typeSections } from "./gridRules";
import { LotteryCards } from "./LotteryCards";
import { LotteryTabGrid } from "./LotteryTabGrid";
import { LotteryTypeGrid } from "./LotteryTypeGrid";
import { openFromGrid } from "./openLottery";
import type { SideTabLook } from "./SideTab";

interface HomeLotteryGridProps extends Omit<FlatLotteryGridProps, "gridStyle" | "lotteryList"> {}

const tabLooks: Record<"default2" | "default3", SideTabLook> = {
  default2: {
    rest: { text: "#a7a7a7", fill: ["#3c3d47", "#2c2d36"], border: "#4a4b56" },
    chosen: { text: "#d19881", fill: ["#4d3d38", "#2f2727"], border: "#d19881" },
  },
  default3: {
    rest: { text: "#b6b6be", fill: ["#50515f", "#3c3d48"], border: "#5c5d6b" },
    chosen: { text: "#774117", fill: ["#fbe3bd", "#ecbd7e"], border: "#ecbd7e" },
  },
};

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
  switch (style) {
    case "hot":
    case "hotlotterydf":
    case "hotlotterydfall":
    case "allLottery":
      return (
        <FlatLotteryGrid {...flat} section={section} lotteryList={lotteryList} gridStyle={style} />
      );
    case "default2":
    case "default3":
      return (
        <LotteryTabGrid
          tabs={typeSections(lotteryList, lotteryTypes, section)}
          look={tabLooks[style]}
          pictures="vesaqu"
          open={(lottery) => openFromGrid(lottery, section)}
        />
      );
    case "default4":
      return <LotteryCards {...{ section, lotteryList, lotteryTypes }} />;
    default:
      return <LotteryTypeGrid section={section} />;
  }
}
