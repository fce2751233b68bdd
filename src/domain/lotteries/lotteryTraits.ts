import type { LotteryTypeCode } from "./lotteryTypes";

/** How the lotteries of a type differ from others, wherever that matters. */
export interface LotteryTraits {
  /** Its draws can be followed in a chart. */
  hasTrend: boolean;
  /** The price of a bet, in yuan, that the server tells official odds for. */
  oddsStake: 1 | 2;
  /** Its periods close on the value of a stock index. */
  isIndex: boolean;
  /** A draw takes two thirds of a phone's width. */
  hasWideDraw: boolean;
  /** Beside a draw, the last four signs of a period's number are enough. */
  hasShortPeriods: boolean;
  /** A draw fills the line that the header of a forum has for it. */
  fillsHeader: boolean;
}

const usual: LotteryTraits = {
  hasTrend: true,
  oddsStake: 2,
  isIndex: false,
  hasWideDraw: false,
  hasShortPeriods: false,
  fillsHeader: false,
};

const wide: LotteryTraits = { ...usual, hasWideDraw: true, hasShortPeriods: true };

const markSix: LotteryTraits = {
  ...usual,
  hasTrend: false,
  oddsStake: 1,
  hasWideDraw: true,
  fillsHeader: true,
};

const traits: Partial<Record<string, LotteryTraits>> = {
  SSC: usual,
  K3: usual,
  LHC: markSix,
  LSC: markSix,
  PK10: wide,
  "11X5": usual,
  PCDD: usual,
  PL3: usual,
  "3D": usual,
  ZHISHU: { ...usual, isIndex: true },
  SSQ: wide,
  DLT: wide,
} satisfies Record<LotteryTypeCode, LotteryTraits>;

/** The server may list types that this version doesn't know: they are like most others. */
export const lotteryTraits = (lotteryTypeCode: string): LotteryTraits =>
  traits[lotteryTypeCode] ?? usual;
