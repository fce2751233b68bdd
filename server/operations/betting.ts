/*
 * Serves play tables and odds, takes single and chase bets, and derives road maps, long dragons
 * and quotes from the draws. A bet goes through three stages: `pricedBet` recomputes each line
 * from its content, the handler checks periods and balance, and only then does the BetBook book
 * it. A refusal at any earlier stage leaves nothing booked. Periods are handled as indexes that
 * follow from the lottery and the world's clock, and are turned into period numbers for the
 * answer.
 */
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { findPlay, playTable } from "@/domain/plays/official/tables";
import type { PlaywayNode } from "@/net/catalogue";
import { count, type Fields, type Operations, page, Refusal, text } from "../call";
import { amountOf, checkBet } from "../readBet";
import { type Bet, BetBook } from "../world/betBook";
import { creditOdds, creditTree, findCreditPlay, isCreditBet } from "../world/creditPlays";
import { creditSides, longDragons, officialSides } from "../world/longDragons";
import type { Lottery } from "../world/lotteries";
import { oddsOf } from "../world/odds";
import { highestRebate } from "../world/oddsRecord";
import { drawnIndex, indexOfNumber, period, saleIndex } from "../world/periods";
import { candles, overview } from "../world/quotes";
import { parity, size, twoSides } from "../world/twoSides";
import { askedLottery } from "./lottery";

/**
 * Both kinds of bet use this code when the request names a period that is no longer on sale.
 */
const PERIOD_CLOSED = 3333800;

/** The play tables as the nodes that the platform sends, without plays that can't be bet. */
const officialTree = (lotteryTypeCode: string): PlaywayNode[] =>
  (playTable(lotteryTypeCode) ?? [])
    .filter(({ subNodes }) => subNodes.some((sub) => sub.subNodes.some(({ rule }) => rule)))
    .map((group) => ({
      playwayTypeCode: group.playwayTypeCode,
      playwayTypeName: group.playwayTypeName,
      model: 0,
      playwayTag: "",
      subNodes: group.subNodes.map((sub) => ({
        playwayTypeCode: sub.playwayTypeCode,
        playwayTypeName: sub.playwayTypeName,
        model: 0,
        playwayTag: "",
        subNodes: sub.subNodes.map(({ playwayCode, playwayName, model = 0 }) => ({
          playwayCode,
          playwayName,
          model,
          playwayTag: "",
        })),
      })),
    }));

/**
 * Anything that is not an array counts as an empty list, which the callers then refuse with their
 * own message.
 */
const list = (value: unknown): Fields[] => (Array.isArray(value) ? (value as Fields[]) : []);

/** Counts and prices a line anew, whatever the sender made of it. */
function pricedBet({ lotteryTypeCode }: Lottery, line: Fields): Bet {
  // Only these fields are taken from the line. A count or total that the sender adds is ignored,
  // because both are worked out below.
  const bet = {
    lotteryTypeCode,
    playwayCode: text(line.playwayCode),
    betContent: text(line.betContent),
    unitAmount: Number(line.unitAmount),
    betMultiplier: Number(line.betMultiplier),
    rpRate: Number(line.rpRate ?? 0),
  };
  const official = findPlay(lotteryTypeCode, undefined, bet.playwayCode);
  const credit = findCreditPlay(lotteryTypeCode, bet.playwayCode);
  // The official name wins where both tables know the code; a code that neither knows is refused.
  const { playwayName } = official ?? credit ?? {};
  if (!playwayName) throw new Refusal(33310, "玩法不存在");
  // Orders name no kind of play. Where both have the code, what either allows is taken.
  const count = checkBet(bet).count || (credit && isCreditBet(credit, bet.betContent) ? 1 : 0);
  if (!count) throw new Refusal(33311, `${playwayName}投注内容有误`);
  // An amount that can't be worked out becomes 0 and is refused below, as less than one cent.
  const amount = amountOf(count, bet) ?? 0;
  // Rounding absorbs floating-point noise: 0.29 * 100 is 28.999999999999996, which becomes 29 and
  // passes. An amount of 0.125 gives 12.5 against 13 and is refused.
  const cents = Math.round(amount * 100);
  // Nothing smaller than a hundredth can be paid.
  if (cents < 1 || Math.abs(amount * 100 - cents) > 1e-6) {
    throw new Refusal(33312, "投注金额有误");
  }
  // The condition is written as a negated range so that NaN is refused as well: it fails both
  // comparisons, whereas a test for "below 0 or above the highest" would let it through.
  if (!(bet.rpRate >= 0 && bet.rpRate <= highestRebate)) throw new Refusal(33313, "返水有误");
  // The model is 0 only for an official play whose own model is 0 or missing. A play found only in
  // the credit table gets 1.
  return { ...bet, playwayName, playwayModel: official && !official.model ? 0 : 1, count, cents };
}

function pricedBets(lottery: Lottery, params: Fields): Bet[] {
  // One bad line throws and so refuses the whole order.
  const bets = list(params.orderDetailFormList).map((line) => pricedBet(lottery, line));
  if (bets.length === 0) throw new Refusal(33314, "投注内容为空");
  return bets;
}

/**
 * The sum is in cents and covers one period at multiple 1.
 */
const priceOf = (bets: readonly Bet[]): number => bets.reduce((sum, { cents }) => sum + cents, 0);

/**
 * The codes DX and DS must match the keys of `luziMap` in `roadMapRecord`, which carries the
 * results for these plays. A type without two-sided plays gives an empty list.
 */
const roadMapPlays = (lotteryTypeCode: string) =>
  (twoSides[lotteryTypeCode as Lottery["lotteryTypeCode"]] ?? []).map(
    ({ playwayCode, playwayName }) => ({
      playwayCode,
      playwayName,
      detailList: [
        { rewardCode: "DX", rewardName: "大小" },
        { rewardCode: "DS", rewardName: "单双" },
      ],
    }),
  );

function roadMapRecord(lottery: Lottery, index: number, now: number) {
  // A period without a drawn number gets an empty text here, so `split` still yields an array.
  const { periodsNumber, drawingNumber = "" } = period(lottery, index, now);
  const numbers = drawingNumber.split(",");
  const results = (twoSides[lottery.lotteryTypeCode] ?? []).map((figure) => [
    figure.playwayCode,
    { DX: size(figure, numbers), DS: parity(figure, numbers) },
  ]);
  return { pn: periodsNumber, dn: drawingNumber, luziMap: Object.fromEntries(results) };
}

export const bettingOperations: Operations = {
  "playway/getTreeByLtc": ({ params }) => {
    const type = text(params.lotteryTypeCode);
    return [...officialTree(type), ...creditTree(type)];
  },
  "playwayreward/getMemRewardSeekBarVoList": ({ params }) =>
    oddsOf(text(params.lotteryTypeCode), text(params.playwayCode)),
  "playwayreward/getMemRewardSeekBarVoListMap": ({ params }) => {
    const type = text(params.lotteryTypeCode) as LotteryTypeCode;
    // The Set below asks for the odds of a repeated code once, and codes without odds are missing
    // from the answer instead of having an empty list.
    const codes = Array.isArray(params.playwayCodeList) ? params.playwayCodeList.map(text) : [];
    return Object.fromEntries(
      [...new Set(codes)]
        .map((code) => [`${type}:${code}`, creditOdds(type, code)] as const)
        .filter(([, records]) => records.length > 0),
    );
  },

  "lotteryperiods/getCanChasePeriods": ({ world, params }) => {
    const lottery = askedLottery(params);
    const first = saleIndex(lottery, world.now());
    // A missing or unreadable number becomes 0, a negative one is raised to 0, and 700 is cut to
    // 500.
    const length = Math.min(Math.max(Number(params.num) || 0, 0), 500);
    return Array.from({ length }, (_, at) => period(lottery, first + at, world.now()));
  },

  "lotteryorder/normalBet": ({ world, member, params }) => {
    const lottery = askedLottery(params);
    const bets = pricedBets(lottery, params);
    const index = saleIndex(lottery, world.now());
    const { periodsNumber } = period(lottery, index, world.now());
    const asked = text(params.periodsNumber);
    // A page that was left open may still name the previous period. The bet is refused then, not
    // moved silently to the next one; a request that names no period takes the one on sale.
    if (asked && asked !== periodsNumber) throw new Refusal(PERIOD_CLOSED, `${asked}期已截止投注`);
    // Both sides are in cents. The check has to come before `book`, which follows without any
    // further test here.
    if (priceOf(bets) > member.cents) throw new Refusal(33320, "余额不足");
    world.part(BetBook).book(member, lottery, bets, [{ index, multiplier: 1 }], undefined);
    return { betPeriodsNumber: periodsNumber };
  },

  "lotteryorder/chaseBet": ({ world, member, params }) => {
    const lottery = askedLottery(params);
    const bets = pricedBets(lottery, params);
    // The index is read once, so all rows are measured against the same first open period.
    const first = saleIndex(lottery, world.now());
    const asked = list(params.chasePeriodsFormList).map((row) => {
      const index = indexOfNumber(lottery, text(row.periodsNumber));
      const multiplier = Number(row.chaseMultiplier);
      if (index === undefined) throw new Refusal(33302, "期号不存在");
      if (index < first) throw new Refusal(PERIOD_CLOSED, `${row.periodsNumber}期已截止投注`);
      // 0 is allowed here because such rows are dropped afterwards. Fractions and NaN fail
      // `isInteger`.
      if (!Number.isInteger(multiplier) || multiplier < 0 || multiplier > 10_000) {
        throw new Refusal(33315, "追号倍数有误");
      }
      return { index, multiplier };
    });
    // A period at multiple 0 is left out.
    const periods = asked.filter(({ multiplier }) => multiplier > 0);
    if (periods.length === 0) throw new Refusal(33316, "请选择追号期数");
    // A Set keeps each index once, so a smaller size betrays a repeated period. Rows at multiple 0
    // are already gone and can't cause this refusal.
    if (new Set(periods.map(({ index }) => index)).size < periods.length) {
      throw new Refusal(33317, "追号期数重复");
    }
    const multipliers = periods.reduce((sum, { multiplier }) => sum + multiplier, 0);
    // The full chase must be covered at the start: bets of 200 cents at multiples 1, 2 and 3 need
    // 200 * 6 = 1200 cents.
    if (priceOf(bets) * multipliers > member.cents) throw new Refusal(33320, "余额不足");
    const stopAfterWin = text(params.isStop) === "1";
    world.part(BetBook).book(member, lottery, bets, periods, { stopAfterWin });
    return undefined;
  },

  "longqueue/list": ({ world, params }) =>
    page(
      longDragons(
        world.now(),
        text(params.playwayModel) === "1" ? creditSides : officialSides,
        text(params.lotteryCode),
      ),
      params,
    ),

  "lotteryperiods/getLuziConfig": ({ params }) => [
    { luzituConfigList: roadMapPlays(text(params.lotteryTypeCode)) },
  ],
  "lotteryperiods/getLuzi": ({ world, params }) => {
    const lottery = askedLottery(params);
    // One moment serves the whole answer, so a draw that falls during the request can't shift the
    // records against each other.
    const now = world.now();
    const latest = drawnIndex(lottery, now);
    if (params.periodsNumber) {
      const index = indexOfNumber(lottery, text(params.periodsNumber));
      // A number that is unknown or not drawn yet gives an empty list, not a refusal.
      return index === undefined || index > latest ? [] : [roadMapRecord(lottery, index, now)];
    }
    const length = Math.min(count(params.limit, 50), 500);
    // Records run from the latest draw backwards.
    return Array.from({ length }, (_, back) => roadMapRecord(lottery, latest - back, now));
  },

  "gupiao/overview": ({ world, params }) =>
    overview(askedLottery({ lotteryCode: params.gupiaoCode }), world.now()),
  "gupiao/klineQueryPage": ({ world, params }) => {
    // `askedLottery` gets the code under the name lotteryCode, so the differently named parameter
    // is passed on under that name.
    const lottery = askedLottery({ lotteryCode: params.gupiaoCode });
    const limit = Math.min(count(params.limit, 100), 500);
    return { list: candles(lottery, count(params.klineType, 5), limit, world.now()) };
  },
};
