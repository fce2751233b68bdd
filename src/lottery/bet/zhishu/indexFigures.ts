import { Decimal } from "decimal.js";
import { type Amount, cutDecimals, plainNumber, Subtr } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import type { DrawnPeriod, IndexOverview } from "@/net/catalogue";
import type { LatelyPeriods } from "@/store/lottery/types";

/** Figures of an index lottery, whose periods close on a value of a stock index. */

const isKnown = (value: Amount): value is number | string => value != null && value !== "";

/** With a plus sign above zero. */
const signed = (text: string): string => (Number(text) > 0 ? `+${text}` : text);

/** The value that the last period closed on. */
export const lastPrice = (record: LatelyPeriods | undefined): string | undefined =>
  record?.last?.lhcDrawingZodiac;

/** Rounded to three places, and that to two: as exchanges' own tables have it. */
export const gzViewFixed = (value: Amount): number =>
  new Decimal(plainNumber(value)).toDecimalPlaces(3).toDecimalPlaces(2).toNumber();

/** The last closing value against that of the period before; empty while one is unknown. */
export function zsplus(record: LatelyPeriods | undefined, draws: readonly DrawnPeriod[]): string {
  const closed = lastPrice(record);
  const place = draws.findIndex((row) => same(row.periodsNumber, record?.last?.periodsNumber));
  const before = draws[place + 1]?.lhcDrawingZodiac;
  if (!isKnown(closed) || !isKnown(before)) return "";
  return signed(new Decimal(Subtr(closed, before)).toFixed(2));
}

type Prices = Partial<Pick<IndexOverview, "currentPrice" | "yesClosePrice">> | undefined;

/** What the index gained or lost since yesterday's close. */
export function zde(overview: Prices): string {
  const { currentPrice, yesClosePrice } = overview ?? {};
  if (!isKnown(currentPrice) || !isKnown(yesClosePrice)) return "-";
  return signed(
    new Decimal(Subtr(gzViewFixed(currentPrice), gzViewFixed(yesClosePrice))).toFixed(2),
  );
}

/** The same in percent of yesterday's close. */
export function zdf(overview: Prices): string {
  const change = zde(overview);
  const close = gzViewFixed(overview?.yesClosePrice);
  if (change === "-" || close === 0) return "-";
  return `${signed(new Decimal(change).times(100).div(close).toFixed(2))}%`;
}

/** The digits after the decimal point decide a draw: never rounded, and a missing one is 0. */
const digitOf = (value: Amount, place: number): string =>
  isKnown(value) && Number(value)
    ? cutDecimals(value, 2)
        .slice(place - 2)
        .charAt(0)
    : "-";

/** The champion number of a closing value. */
export const guanjun = (value: Amount): string => digitOf(value, 0);
/** The runner-up number. */
export const yajun = (value: Amount): string => digitOf(value, 1);

/** An amount in hundreds of millions. */
export const numbToChinese = (value: Amount): string =>
  isKnown(value) ? `${cutDecimals(new Decimal(plainNumber(value)).div(1e8).toFixed(), 2)}亿` : "";

/** Whether a change text stands for a loss. */
export const isFall = (change: string): boolean => Number.parseFloat(change) < 0;
