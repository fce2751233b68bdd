import { createAction, createReducer } from "@reduxjs/toolkit";
import { same } from "@/common/logic/isOn";
import { fieldSetter } from "../setField";
import { firstOfEachType, sortByTypeOrder } from "./order";
import type { BetRecord, LatelyPeriods, LotteryGroup, LotteryItem } from "./types";

export interface LotteryState {
  /** Whether the list has come. It may be empty. */
  isListed: boolean;
  /** Every lottery, by `orderNum`. */
  lotteryList: LotteryItem[];
  /** The first lottery of each type, in type order: of all, and of those with either play kind. */
  lotteryTypeSet: LotteryItem[];
  lotteryOfficialType: LotteryItem[];
  lotteryCreditType: LotteryItem[];
  /** The operator's groups; loaded only where lotteries are grouped by them. */
  lotteryGroupRes: LotteryGroup[];
  lotteryLatelyLpVo: LatelyPeriods[];
  /** The basket of official play. */
  lotteryOrderList: readonly BetRecord[];
}

export const initialLotteryState: LotteryState = {
  isListed: false,
  lotteryList: [],
  lotteryTypeSet: [],
  lotteryOfficialType: [],
  lotteryCreditType: [],
  lotteryGroupRes: [],
  lotteryLatelyLpVo: [],
  lotteryOrderList: [],
};

/** Publishes the catalogue: the lists by type follow from it. */
export const setLotteryList = createAction<LotteryItem[]>("SET_LOTTERY_LIST");
export const setLotteryGroupRes = createAction<LotteryGroup[]>("SET_LOTTERY_GROUP");
export const setLotteryLatelyLpVo = createAction<LatelyPeriods[]>("SET_LOTTERYLATELYLPVO");
export const setLotteryOrderList = createAction<readonly BetRecord[]>("SET_LOTTERYORDER_LIST");

const firstOfTypes = (lotteries: readonly LotteryItem[]) => {
  const byType = sortByTypeOrder(lotteries);
  const offering = (lackedBy: number) =>
    firstOfEachType(byType.filter(({ supportPlayway }) => !same(supportPlayway, lackedBy)));
  return {
    lotteryTypeSet: firstOfEachType(byType),
    lotteryOfficialType: offering(2),
    lotteryCreditType: offering(1),
  };
};

export const lotteryReducer = createReducer(initialLotteryState, (builder) => {
  const set = fieldSetter<LotteryState>();

  builder
    .addCase(setLotteryList, (state, { payload }) => {
      Object.assign(state, { isListed: true, lotteryList: payload, ...firstOfTypes(payload) });
    })
    .addCase(setLotteryGroupRes, set("lotteryGroupRes"))
    .addCase(setLotteryLatelyLpVo, set("lotteryLatelyLpVo"))
    .addCase(setLotteryOrderList, set("lotteryOrderList"));
});
