import { dispatch, store, useAppSelector } from "@/store";
import { setLotteryOrderList } from "@/store/lottery/state";
import type { BetRecord } from "@/store/lottery/types";

/** The basket of official bets. */
export const basketRecords = (): readonly BetRecord[] => store.getState().Lottery.lotteryOrderList;

export const useBasket = (): readonly BetRecord[] =>
  useAppSelector((state) => state.Lottery.lotteryOrderList);

export const setBasket = (records: readonly BetRecord[]): void => {
  dispatch(setLotteryOrderList(records));
};

/** Takes out what has been bet. What came in since then stays. */
export const takeFromBasket = (booked: readonly BetRecord[]): void =>
  setBasket(basketRecords().filter((record) => !booked.includes(record)));
