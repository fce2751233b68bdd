/*
 * Makes candles and a day's overview for a lottery out of the closing indexes of its periods. Both
 * turn clock times into period numbers, end at the last drawn period at the latest, and let `span`
 * read the prices in between. Nothing is stored here; the result is worked out anew from the
 * lottery and `now`.
 */
import type { Candle, IndexOverview } from "@/net/catalogue";
import { closingIndex } from "./draws";
import type { Lottery } from "./lotteries";
import { DAY, drawInstant, drawnIndex, runningIndex, wallClock, ZONE } from "./periods";

const value = (lottery: Lottery, index: number): number => Number(closingIndex(lottery, index));

/** What the index did from one period to another: the closing indexes of at most 60 periods between. */
function span(lottery: Lottery, first: number, last: number) {
  // For 1440 periods the step is 24. Highs and lows are those of the samples; the last period is
  // put in separately, as the loop stops before it.
  const step = Math.max(1, Math.ceil((last - first) / 60));
  const values = [value(lottery, last)];
  for (let index = first; index < last; index += step) values.push(value(lottery, index));
  return {
    openPrice: value(lottery, first),
    closePrice: value(lottery, last),
    lowPrice: Math.min(...values),
    highPrice: Math.max(...values),
  };
}

/** The last candles of so many minutes each, newest first. 240 minutes of trading make a day. */
export function candles(lottery: Lottery, minutes: number, limit: number, now: number): Candle[] {
  const length = minutes === 240 ? DAY : minutes * 60_000;
  const latest = Math.floor((now + ZONE) / length);
  return Array.from({ length: limit }, (_, back) => {
    const start = (latest - back) * length - ZONE;
    const last = Math.min(drawnIndex(lottery, now), runningIndex(lottery, start + length) - 1);
    // One period before the candle begins, so that it opens where the older one closed. `Math.min`
    // keeps a candle flat while it has no draw.
    const first = Math.min(last, runningIndex(lottery, start) - 1);
    return { ...span(lottery, first, last), closeTime: wallClock(Math.min(now, start + length)) };
  });
}

export function overview(lottery: Lottery, now: number): IndexOverview {
  const midnight = Math.floor((now + ZONE) / DAY) * DAY - ZONE;
  const yesterday = runningIndex(lottery, midnight) - 1;
  const latest = drawnIndex(lottery, now);
  // Until the first draw after midnight, the latest period stands for the whole day.
  const today = span(lottery, Math.min(yesterday + 1, latest), latest);
  // The turnover below is this count of periods times fixed amounts, not a sum of stakes.
  const traded = latest - yesterday;
  return {
    gupiaoName: lottery.lotteryName,
    gupiaoCode: lottery.lotteryCode,
    currentPrice: today.closePrice,
    yesClosePrice: value(lottery, yesterday),
    todayOpenPrice: today.openPrice,
    todayHighPrice: today.highPrice,
    todayLowPrice: today.lowPrice,
    turnoverMoney: traded * 186_000_000,
    turnoverShou: traded * 1_240_000,
    overviewTime: wallClock(drawInstant(lottery, latest)),
  };
}
