import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { type GridSection, inSection } from "./gridRules";
import { LotteryGrid, type TileLook, type TileStyles } from "./LotteryGrid";
import { openFromGrid } from "./openLottery";

interface SectionLotteriesProps {
  section: GridSection;
  look: TileLook;
  tileStyles?: TileStyles;
}

/** As many lotteries of a section as the operator has homes show, in a home's own look. */
export function SectionLotteries({ section, ...looks }: SectionLotteriesProps) {
  const list = useAppSelector((state) => state.Lottery.lotteryList);
  const { homeTabLotteryNum } = useConfig("app_config");
  return (
    <LotteryGrid
      {...looks}
      lotteries={list.filter((one) => inSection(one, section)).slice(0, homeTabLotteryNum)}
      onPress={(lottery) => openFromGrid(lottery, section)}
    />
  );
}
