import { RT } from "@/common/overlay/RT";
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

/** For whatever empties the basket without being asked to: who had bets in it is told. */
export function loseBasket(isTold = true): void {
  if (basketRecords().length === 0) return;
  setBasket([]);
  if (isTold) RT.toast("购彩篮已清空");
}

/** Takes out what has been bet. What came in since then stays. */
export const takeFromBasket = (booked: readonly BetRecord[]): void =>
  setBasket(basketRecords().filter((record) => !booked.includes(record)));
