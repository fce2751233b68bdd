import { createAction, createReducer } from "@reduxjs/toolkit";
import type { PlaywayNode } from "@/net/catalogue";
import type { LatelyPeriods, LotteryItem, OrderDetail, PeriodRecord } from "../lottery/types";

/** The bet in progress on the bet screens of one skin family. */
export interface BetState {
  lotteryInfo: Pick<LotteryItem, "lotteryCode" | "lotteryName" | "lotteryTypeCode">;
  latelyDrawedPeriods: PeriodRecord[];
  lotteryLatelyLpVo: LatelyPeriods | null;
  /** The period being bet on. */
  lotteryLatelyPeriodsNumber: string;
  playwayTree: PlaywayNode[];
  playwayGroupCurr: PlaywayNode & { subNodes: PlaywayNode[] };
  playwayCurr: PlaywayNode;
  /** Picker and positions of the chosen play. */
  config: Record<string, unknown> | null;
  selectArr: unknown[];
  selectArrGroup: unknown[];
  position: unknown[];
  /** Numbers typed in by hand. */
  simplexValue: string;
  amount: string;
  multiple: string;
  /** The stake is divided by it: 1 yuan, 10 jiao, 100 fen. */
  mode: number;
  /** Orders collected and not yet placed. */
  orderDetailFormList: OrderDetail[];
  /** Odds and rewards, keyed as the server sends them. */
  playwayrewards: Record<string, unknown>;
  selectShow: boolean;
}

export const defaultState: BetState = {
  lotteryInfo: { lotteryCode: "", lotteryName: "", lotteryTypeCode: "" },
  latelyDrawedPeriods: [],
  lotteryLatelyLpVo: null,
  lotteryLatelyPeriodsNumber: "",
  playwayTree: [],
  playwayGroupCurr: { subNodes: [] },
  playwayCurr: {},
  config: null,
  selectArr: [],
  selectArrGroup: [],
  position: [],
  simplexValue: "",
  amount: "",
  multiple: "1",
  mode: 1,
  orderDetailFormList: [],
  playwayrewards: {},
  selectShow: false,
};

export const setBet = createAction<Partial<BetState>>("SET_BET");
export const setBetPlaywayrewards =
  createAction<Pick<BetState, "playwayrewards">>("SET_BET_playwayrewards");
export const clearBet = createAction<Partial<BetState> | undefined>("CLEAR_BET");

export const betReducer = createReducer(defaultState, (builder) => {
  builder
    .addCase(setBet, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(setBetPlaywayrewards, (state, { payload }) => {
      Object.assign(state.playwayrewards, payload.playwayrewards);
    })
    .addCase(clearBet, (_state, { payload }) => ({ ...defaultState, ...payload }));
});
