import { templatePictures } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";
import type { GridSection } from "./gridRules";
import { LotteryTabGrid } from "./LotteryTabGrid";
import { jumpFromSection } from "./openLottery";
import type { SideTabLook } from "./SideTab";
import { useLotteryGroups } from "./useLotteryGroups";

interface GroupedLotteriesProps {
  section: GridSection;
  /** The template whose pictures groups and lotteries have. */
  pictures: string;
  look: SideTabLook;
}

/** The lotteries of a section behind tabs for the operator's groups, whatever style homes have. */
export function GroupedLotteries({ section, pictures, look }: GroupedLotteriesProps) {
  const { cdn } = useConfig("site_config");
  const icons = `${templatePictures(cdn)}/${pictures}/lotteryIcon`;
  const tabs = useLotteryGroups(section).map(
    ({ key, title, lotteryList, lotteryGroupIcon, lotteryTypeCode = key }) => {
      const icon = `${icons}/${lotteryGroupIcon || lotteryTypeCode}`;
      const drawn = { rest: `${icon}.png`, chosen: `${icon}-act.png` };
      return { key, title, lotteries: lotteryList, pictures: drawn };
    },
  );
  return (
    <LotteryTabGrid
      tabs={tabs}
      look={look}
      pictures={pictures}
      open={(lottery) => jumpFromSection(lottery, section)}
    />
  );
}
