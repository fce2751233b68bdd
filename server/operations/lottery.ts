/*
 * Answers what members ask about lotteries and their draws. A lottery is named by its code, and a
 * period by a number that is turned into an index; the period itself is then built from the
 * lottery, that index and a moment in time. History requests may set that moment back, which
 * changes what counts as drawn.
 */
import { type Fields, type Operations, pageOf, Refusal, text } from "../call";
import { findLottery, type Lottery, lotteries, lotteryGroups, Offer } from "../world/lotteries";
import {
  drawnIndex,
  drawnRange,
  indexOfNumber,
  latestPeriods,
  period,
  runningIndex,
} from "../world/periods";

/** The lottery that a request names. */
export function askedLottery(params: Fields): Lottery {
  // Other operations rely on this refusal and use the result without testing it again.
  const lottery = findLottery(text(params.lotteryCode));
  if (!lottery) throw new Refusal(33301, "彩种不存在");
  return lottery;
}

/**
 * The fields are copied by name, so a new field of Lottery doesn't reach the answer until it is
 * added here. What latestPeriods returns comes last and would win over a field of the same name.
 */
const withPeriods = (lottery: Lottery, now: number) => ({
  lotteryCode: lottery.lotteryCode,
  lotteryName: lottery.lotteryName,
  lotteryTypeCode: lottery.lotteryTypeCode,
  lotteryTypeName: lottery.lotteryTypeName,
  lotteryTypeOrderNum: lottery.lotteryTypeOrderNum,
  orderNum: lottery.orderNum,
  isHot: lottery.isHot,
  supportPlayway: lottery.supportPlayway,
  defaultPlayway: lottery.defaultPlayway,
  groupTag: lottery.groupTag,
  ...latestPeriods(lottery, now),
});

export const lotteryOperations: Operations = {
  "lottery/currentTime": ({ world }) => world.now(),
  "lottery/list": ({ world }) => world.part(Offer).lotteries,
  "lottery/listHot": () => lotteries.filter(({ isHot }) => isHot === 1),
  "lottery/getAllGroup": () => lotteryGroups,

  "lottery/getLotteryLatelyLpVo": ({ world, params }) =>
    (params.lotteryCode ? [askedLottery(params)] : world.part(Offer).lotteries).map((lottery) =>
      withPeriods(lottery, world.now()),
    ),

  "lottery/getNewestDrawedPeriods": ({ world }) =>
    lotteries.map((lottery) => {
      const now = world.now();
      // One before the running period. With a running index of 51, period 50 is asked for.
      const latest = period(lottery, runningIndex(lottery, now) - 1, now);
      const { lotteryName, lotteryTypeCode } = lottery;
      // The empty drawingNumber stands before the spread, so it remains only where the period
      // brings no such field of its own.
      return { drawingNumber: "", ...latest, lotteryName, lotteryTypeCode };
    }),

  "lotteryperiods/queryHisPeriodsPage": ({ world, params }) => {
    const lottery = askedLottery(params);
    // With the time of a draw, only what was drawn before it is asked for.
    const before = Date.parse(`${text(params.actualDrawingDate).replace(" ", "T")}+08:00`) - 1;
    // A missing or unreadable time parses to NaN, which becomes infinity here and leaves the
    // present as the limit. The time 2024-05-01 12:00:00 is read as UTC+8 and gives 03:59:59.999
    // UTC, one millisecond before the draw. A time in the future is cut down to the present.
    const now = Math.min(world.now(), Number.isNaN(before) ? Number.POSITIVE_INFINITY : before);
    const number = text(params.periodsNumber).trim();
    if (number) {
      const index = indexOfNumber(lottery, number);
      // A period after the last one drawn by that moment counts as not found, and the page stays
      // empty.
      const found = index !== undefined && index <= drawnIndex(lottery, now) ? [index] : [];
      return pageOf(found.length, params, (at) => period(lottery, found[at] ?? 0, now));
    }
    const [newest, oldest] = drawnRange(lottery, now, text(params.ownDate));
    // Rows run from newest to oldest and are made by position. With newest 120 and oldest 101
    // there are 20 rows: position 0 is 120 and position 19 is 101. Where oldest lies past newest,
    // the count is held at 0.
    return pageOf(Math.max(0, newest - oldest + 1), params, (at) =>
      period(lottery, newest - at, now),
    );
  },

  "lotteryperiods/queryDrawNumber": ({ world, params }) => {
    const lottery = askedLottery(params);
    const index = indexOfNumber(lottery, text(params.periodsNumber));
    if (index === undefined) throw new Refusal(33302, "期号不存在");
    return period(lottery, index, world.now());
  },
};
