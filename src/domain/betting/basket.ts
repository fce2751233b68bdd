import type { BetRecord } from "@/domain/plays/official/betRecord";
import { dispatch, store, useAppSelector } from "@/store";
import { setLotteryOrderList } from "@/store/lottery/state";
import type { OrderDetail } from "@/store/lottery/types";

/** The basket of official bets: the store's `lotteryOrderList`, which knows no plays. */
const asRecords = (list: readonly OrderDetail[]) => list as unknown as readonly BetRecord[];

export const basketRecords = (): readonly BetRecord[] =>
  asRecords(store.getState().Lottery.lotteryOrderList);

export const useBasket = (): readonly BetRecord[] =>
  asRecords(useAppSelector((state) => state.Lottery.lotteryOrderList));

export const setBasket = (records: readonly BetRecord[]): void => {
  dispatch(setLotteryOrderList(records.map((record) => record as unknown as OrderDetail)));
};

/** Takes out what has been bet. What came in since then stays. */
export const takeFromBasket = (booked: readonly BetRecord[]): void =>
  setBasket(basketRecords().filter((record) => !booked.includes(record)));
