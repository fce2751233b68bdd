import { same } from "@/common/logic/isOn";
import type { RecommendItem } from "@/store/config/types";
import type { Platform } from "@/store/dsf/state";
import type { LotteryItem } from "@/store/lottery/types";

export interface RecommendLists {
  lotteryList: readonly LotteryItem[];
  platformList: readonly Platform[];
}

export type Recommendation = { label: string; picture?: string } & (
  | { kind: "link"; route: string; query?: Record<string, unknown> }
  | { kind: "lottery"; lottery: LotteryItem }
  | { kind: "dsf"; platform: Platform; dsfType?: string; gameCode?: string }
);

/** What a shortcut shows and opens; nothing when its lottery or platform is not on offer. */
export function recommendation(
  item: RecommendItem,
  { lotteryList, platformList }: RecommendLists,
  contentHost: string,
): Recommendation | undefined {
  const { label = "", img, dsfType, gameCode } = item;
  switch (item.type) {
    case "link":
      return {
        kind: "link",
        label,
        picture: `${contentHost}/${img}`,
        route: item.navigate ?? "",
        query: item.query,
      };
    case "lottery": {
      const lottery = lotteryList.find((one) => same(one.lotteryCode, item.lotteryCode));
      return (
        lottery && {
          kind: "lottery",
          lottery,
          label: label || lottery.lotteryName,
          // These paths come with their slash. Without one the lottery's own icon stands.
          picture: img ? `${contentHost}${img}` : undefined,
        }
      );
    }
    case "dsf": {
      const platform = platformList.find((one) => same(one.platformCode, item.platformCode));
      return (
        platform && {
          kind: "dsf",
          platform,
          label,
          picture: `${contentHost}/${img}`,
          dsfType,
          gameCode,
        }
      );
    }
    default:
      return undefined;
  }
}
