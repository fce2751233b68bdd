import { createAction, createReducer } from "@reduxjs/toolkit";
import { fieldSetter } from "../setField";
import type { LatelyPeriods, LotteryGroup, LotteryItem, OrderDetail } from "./types";

export interface LotteryState {
  /** Every lottery, by `orderNum`. */
  lotteryList: LotteryItem[];
  /** The first lottery of each type, in type order: of all, and of those with either play kind. */
  lotteryTypeSet: LotteryItem[];
  lotteryOfficialType: LotteryItem[];
  lotteryCreditType: LotteryItem[];
  /** The operator's groups; loaded only where lotteries are grouped by them. */
  lotteryGroupRes: LotteryGroup[];
  lotteryListOfType: LotteryItem[];
  lotteryLatelyLpVo: LatelyPeriods[];
  /** The basket of official play. */
  lotteryOrderList: OrderDetail[];
}

export const initialLotteryState: LotteryState = {
  lotteryList: [],
  lotteryTypeSet: [],
  lotteryOfficialType: [],
  lotteryCreditType: [],
  lotteryGroupRes: [],
  lotteryListOfType: [],
  lotteryLatelyLpVo: [],
  lotteryOrderList: [],
};

export const setLotteryList = createAction<LotteryItem[]>("SET_LOTTERY_LIST");
export const setLotteryTypeSet = createAction<LotteryItem[]>("SET_LOTTERY_TYPESET");
export const setlotteryOfficialType = createAction<LotteryItem[]>("SET_LOTTERY_OFFICIAL");
export const setlotteryCreditType = createAction<LotteryItem[]>("SET_LOTTERY_CREDIT");
export const setLotteryGroupRes = createAction<LotteryGroup[]>("SET_LOTTERY_GROUP");
export const setLotteryListOfType = createAction<LotteryItem[]>("SET_LOTTERY_LIST_OF_TYPE");
export const setLotteryLatelyLpVo = createAction<LatelyPeriods[]>("SET_LOTTERYLATELYLPVO");
export const setLotteryOrderList = createAction<OrderDetail[]>("SET_LOTTERYORDER_LIST");

export const lotteryReducer = createReducer(initialLotteryState, (builder) => {
  const set = fieldSetter<LotteryState>();

  builder
    .addCase(setLotteryList, set("lotteryList"))
    .addCase(setLotteryTypeSet, set("lotteryTypeSet"))
    .addCase(setlotteryOfficialType, set("lotteryOfficialType"))
    .addCase(setlotteryCreditType, set("lotteryCreditType"))
    .addCase(setLotteryGroupRes, set("lotteryGroupRes"))
    .addCase(setLotteryListOfType, set("lotteryListOfType"))
    .addCase(setLotteryLatelyLpVo, set("lotteryLatelyLpVo"))
    .addCase(setLotteryOrderList, set("lotteryOrderList"));
});
