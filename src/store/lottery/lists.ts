import { same } from "@/common/logic/isOn";
import { configValue } from "../config/read";
import { store } from "../index";
import { sortByOrderNum, sortByTypeOrder } from "./order";
import type { LotteryGroup, LotteryItem } from "./types";

/** "isHot" keeps the hot lotteries; 1 or 2 removes those that offer only that play kind. */
export type LotteryFilter = "isHot" | "" | number | null;

/** A lottery type, an operator's group, or a tab with a `key` of its own. */
export interface LotterySectionKey {
  key?: string | number;
  lotteryTypeCode?: string;
  id?: string | number;
}

export type LotterySection = Partial<LotteryItem> &
  Partial<LotteryGroup> & { title: string; key: string; lotteryList: LotteryItem[] };

const byType = (): boolean => same(configValue("lotteryHall").lotteryGroupMode, 0);

const passes = (lottery: LotteryItem, filter: LotteryFilter | undefined): boolean => {
  if (filter === undefined || filter === null) return true;
  return filter === "isHot" ? same(lottery.isHot, 1) : !same(lottery.supportPlayway, filter);
};

/** The lotteries of one section; "all" means every one, whatever the filter. */
export function getLotteryListByGroupName<Lottery extends LotteryItem = LotteryItem>(
  section: LotterySectionKey | undefined,
  list?: readonly Lottery[],
  filter?: LotteryFilter,
): Lottery[] {
  const lotteries = list ?? (store.getState().Lottery.lotteryLatelyLpVo as unknown as Lottery[]);
  const types = byType();
  const key = types ? (section?.key ?? section?.lotteryTypeCode) : (section?.id ?? section?.key);
  if (key === "all") return sortByOrderNum(lotteries);

  const belongs = (lottery: Lottery) =>
    types
      ? lottery.lotteryTypeCode === key
      : (lottery.groupTag ?? "").split(",").filter(Boolean).includes(String(key));
  return sortByOrderNum(lotteries.filter((lottery) => belongs(lottery) && passes(lottery, filter)));
}

/** All lotteries in sections: by type, or by the operator's groups. Empty groups stay. */
export function getLotteryGroup(filter?: LotteryFilter, sortMode?: number): LotterySection[] {
  const { lotteryTypeSet, lotteryGroupRes, lotteryList } = store.getState().Lottery;
  const sections: LotterySection[] = byType()
    ? lotteryTypeSet
        .map((type) => ({
          ...type,
          title: type.lotteryTypeName ?? "",
          key: type.lotteryTypeCode,
          lotteryList: getLotteryListByGroupName(
            { lotteryTypeCode: type.lotteryTypeCode },
            lotteryList,
            filter,
          ),
        }))
        .filter((section) => section.lotteryList.length > 0)
    : lotteryGroupRes.map((group) => ({
        ...group,
        title: group.lotteryGroupName,
        key: `${group.lotteryGroupName}${group.id}`,
        lotteryList: getLotteryListByGroupName({ id: group.id }, lotteryList, filter),
      }));
  return sortMode === 1 ? sortByTypeOrder(sections) : sortByOrderNum(sections);
}
