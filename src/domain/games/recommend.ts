import { same } from "@/common/logic/isOn";
import { hostedPicture } from "@/shell/imageUrls";
import type { RecommendItem } from "@/store/config/types";
import type { Platform } from "@/store/dsf/state";
import type { LotteryItem } from "@/store/lottery/types";

/** One that hasn't come yet is absent. */
export interface RecommendLists {
  lotteryList?: readonly LotteryItem[];
  platformList?: readonly Platform[];
}

export type Recommendation = { label: string; note?: string; picture?: string; isHot: unknown } & (
  | { kind: "link"; route: string; query?: Record<string, unknown> }
  | { kind: "lottery"; lottery: LotteryItem }
  | { kind: "dsf"; platform?: Platform; dsfType?: string; gameCode?: string }
);

/** What a recommendation shows and opens; nothing when its lottery or platform is not on offer. */
export function recommendation(
  item: RecommendItem,
  { lotteryList, platformList }: RecommendLists,
  contentHost: string,
): Recommendation | undefined {
  const { label = "", img, isHot, dsfType, gameCode } = item;
  const shown = {
    label,
    note: item.title || item.subLabel,
    picture: img ? hostedPicture(contentHost, img) : undefined,
    isHot,
  };
  switch (item.type) {
    case "link":
      return { ...shown, kind: "link", route: item.navigate ?? "", query: item.query };
    case "lottery": {
      const lottery = lotteryList?.find((one) => same(one.lotteryCode, item.lotteryCode));
      return lottery && { ...shown, kind: "lottery", lottery, label: label || lottery.lotteryName };
    }
    case "dsf": {
      const platform = platformList?.find((one) => same(one.platformCode, item.platformCode));
      // One that names no platform stands there for its picture.
      return platform || !item.platformCode
        ? { ...shown, kind: "dsf", platform, dsfType, gameCode }
        : undefined;
    }
    default:
      return undefined;
  }
}

/** A recommendation, or what stands in its place. */
export type RecommendPlace = Recommendation | "waiting" | "gap";

/** What recommendations leave whose game is gone. "dead": they stand, and do nothing. */
export interface GoneRule {
  lottery: "gap" | "nothing";
  dsf: "gap" | "nothing" | "dead";
}

/**
 * The recommendations in their places. One stays free where nothing is left to open; "waiting":
 * nobody knows yet, because its list has not come. There are none where all would be free.
 */
export function recommendPlaces(
  items: readonly RecommendItem[],
  lists: RecommendLists,
  contentHost: string,
  gone: GoneRule,
): RecommendPlace[] {
  const arrived: Partial<Record<string, boolean>> = {
    lottery: lists.lotteryList !== undefined,
    dsf: lists.platformList !== undefined,
  };
  const places = items.flatMap((item): RecommendPlace[] => {
    const shown = recommendation(item, lists, contentHost);
    if (shown) return [shown];
    const kind = item.type ?? "";
    if (arrived[kind] === false) return ["waiting"];
    const left = kind === "lottery" || kind === "dsf" ? gone[kind] : "gap";
    if (left !== "dead") return left === "gap" ? [left] : [];
    const dead = recommendation({ ...item, platformCode: undefined }, lists, contentHost);
    return dead ? [dead] : [];
  });
  return places.every((place) => place === "gap") ? [] : places;
}
