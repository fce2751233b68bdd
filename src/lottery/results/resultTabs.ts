import { same } from "@/common/logic/isOn";
import { lotteryTypeRoutes } from "@/domain/lotteries/lotteryTypes";
import type { LotteryItem, NewestDraw } from "@/net/catalogue";

export interface ResultTab {
  key: string;
  title: string;
  /** Whether a lottery's result stands under the tab. */
  holds: (draw: NewestDraw) => boolean;
}

interface Division {
  /** The service setting `lottery_type_show_style`: 0 divides by lottery type, others by tag. */
  style: number | string;
  /** The first lottery of each type. */
  types: readonly LotteryItem[];
  lotteries: readonly LotteryItem[];
  /** Operators rename types by their titles. */
  renames?: readonly { title: string; change_name: string }[];
}

const [{ title: allTitle }] = lotteryTypeRoutes;

/** A tab for everything, then one for each lottery type or tag on sale. */
export const resultTabs = (division: Division): ResultTab[] =>
  same(division.style, 0) ? typeTabs(division) : tagTabs(division);

function typeTabs({ types, renames = [] }: Division): ResultTab[] {
  const tabs = types.flatMap(({ lotteryTypeCode }) =>
    lotteryTypeRoutes
      .filter(({ key }) => key === lotteryTypeCode)
      .map(({ key, title }) => ({
        key,
        title,
        holds: (draw: NewestDraw) => draw.lotteryTypeCode === key,
      })),
  );
  return [{ key: "all", title: allTitle, holds: () => true }, ...tabs].map((tab) => ({
    ...tab,
    title: renames.find(({ title }) => title === tab.title)?.change_name || tab.title,
  }));
}

function tagTabs({ types, lotteries }: Division): ResultTab[] {
  const onSale = new Set(lotteries.map(({ lotteryCode }) => lotteryCode));
  const tags = new Map(types.map(({ tagCode, tagName }) => [tagCode, tagName]));
  return [
    { key: "all", title: allTitle, holds: ({ lotteryCode }) => onSale.has(lotteryCode) },
    // The platform doesn't tell which lotteries bear a tag, so nothing stands under it.
    ...[...tags].flatMap(([key, title]) =>
      key && title ? [{ key, title, holds: () => false }] : [],
    ),
  ];
}
