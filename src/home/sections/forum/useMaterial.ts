/*
 * Holds the state behind the recommendations: which periods a lottery has, which one is shown, and
 * the lines for it. Drawn periods are paged in from newest to oldest and merged with the latest
 * ones from the store. Joined numbers, choices and the paging date are kept by lottery code, so
 * switching lotteries loses none of them.
 */
import { useEffect, useRef, useState } from "react";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import { freshFor } from "@/domain/forum/freshFor";
import { ApigetLatelyDrawedPeriods, ApiRecommendList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { dispatch, useAppSelector } from "@/store";
import { getAllLotteryList } from "@/store/lottery/operations";
import {
  choosePeriod,
  latestNumbers,
  materialPeriods,
  type PeriodChoice,
  periodPlace,
  periodsAtATime,
} from "./materialPeriods";

type ByLottery<Value> = Partial<Record<string, Value>>;

/** The periods of a lottery that the member goes through, and which one is shown. */
export function useMaterialPeriods(lotteryCode: string) {
  const most = useAppSelector((state) => state.App.serviceConfig.recommend_periods_limit);
  const limit = periodsAtATime(most);
  const latest = useAppSelector((state) =>
    state.Lottery.lotteryLatelyLpVo.find((one) => one.lotteryCode === lotteryCode),
  );

  const oldest = useRef<ByLottery<string>>({});
  const drawn = usePagedList({
    filter: lotteryCode,
    load: async (page, lotteryCode) => {
      // Paging goes by date: page 1 asks without one, and later pages pass the oldest date that
      // the page before left here.
      const actualDrawingDate = page > 1 ? oldest.current[lotteryCode] : undefined;
      const query = { lotteryCode, isNoDrawing: 1, limit, actualDrawingDate };
      const list = dataOf(await ApigetLatelyDrawedPeriods(query))?.list ?? [];
      const [first] = list.flatMap((period) => period.actualDrawingDate || []).sort();
      oldest.current[lotteryCode] = first;
      // No page count is read from the reply, so one more page is claimed while pages come back
      // full. With a limit of 20, 20 periods on page 1 give 2, while 7 give 1 and end the list.
      return { list, totalPage: first && list.length >= limit ? page + 1 : page };
    },
    keepsFresh: freshFor,
  });

  // Newer ones join from the latest periods.
  const [joined, setJoined] = useState<ByLottery<readonly string[]>>({});
  const before = joined[lotteryCode] ?? [];
  const known = [...new Set([...before, ...latestNumbers(latest)])];
  // Setting state while rendering ends by itself: known only ever adds to before, and once stored
  // the lengths are equal.
  if (known.length > before.length) setJoined({ ...joined, [lotteryCode]: known });
  const periods = materialPeriods(drawn.items, known, most);

  const [choices, setChoices] = useState<ByLottery<PeriodChoice>>({});
  const choice = choices[lotteryCode];
  const place = periodPlace(periods, choice);
  const stay = (at: number) =>
    setChoices((all) => ({ ...all, [lotteryCode]: choosePeriod(periods, at) }));
  // Pins the newest period once the first load is over; otherwise the place would slide along
  // whenever a newer one joined.
  if (!choice && known.length > 0 && drawn.pageState !== 1) stay(place);

  const hasAll = most > 0 && periods.length >= most;
  // With a limit of 30, the list counts as complete at 30 periods even if the server has more.
  const older = drawn.footer === 0 && hasAll ? 2 : drawn.footer;
  // Runs after every render, so that reaching the oldest period fetches more; a state other than 0
  // holds it back.
  useEffect(() => {
    if (place === 0 && older === 0) drawn.loadMore();
  });

  useReturn(async () => {
    // Either request may fail without stopping the step below, which forgets the choices at the
    // newest period so that the newest is picked afresh. A reader at an older period stays there.
    await Promise.allSettled([dispatch(getAllLotteryList()), drawn.renew()]);
    setChoices((all) =>
      Object.fromEntries(Object.entries(all).filter(([, choice]) => !choice?.isNewest)),
    );
  });

  return {
    periods,
    place,
    choose: stay,
    /** 0 there may be older ones, 1 loading, 2 these are all, 3 failed. */
    older,
    retry: drawn.retry,
  };
}

/** What the staff recommends for a period. */
export function useMaterial(lotteryCode: string, periodsNumber: string | undefined) {
  const material = usePagedList({
    filter: { lotteryCode, periodsNumber },
    load: async (page, query) => dataOf(await ApiRecommendList({ ...query, limit: 10, page })),
    end: "totalCount",
    keyOf: ({ recommendId }) => recommendId,
    enabled: periodsNumber !== undefined,
    keepsFresh: freshFor,
  });
  useReturn(material.renew);
  return material;
}
