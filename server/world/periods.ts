import { findNumbAnimal, zodiacAt } from "@/domain/draws/zodiac";
import { closingIndex, drawNumbers } from "./draws";
import type { Lottery } from "./lotteries";

/**
 * Periods are computed from the clock, so nothing runs in the background. A lottery's periods are
 * counted from 1970: period n ends with its draw, and period n + 1 opens at that moment.
 */
export interface Period {
  periodsId: number;
  periodsNumber: string;
  lotteryCode: string;
  /** Betting opens and closes, and the numbers are due: wall clock of UTC+8. */
  autoOpenDate: string;
  autoCloseDate: string;
  theoryDrawingDate: string;
  /** Only once the numbers are drawn. */
  actualDrawingDate?: string;
  drawingNumber?: string;
  /** Of index lotteries the closing index, of mark-six lotteries the numbers' zodiac signs. */
  lhcDrawingZodiac?: string;
}

export const ZONE = 8 * 3600_000;
export const DAY = 24 * 3600_000;

/** Wall-clock text of UTC+8. */
export const wallClock = (instant: number): string =>
  new Date(instant + ZONE).toISOString().slice(0, 19).replace("T", " ");

const every = (lottery: Lottery) => lottery.periodsInterval * 1000;

/** Betting closes a moment before the draw: 5 seconds of one minute, at most 10 minutes. */
const closesBefore = (lottery: Lottery) =>
  Math.min(Math.max(every(lottery) / 20, 5000), 10 * 60_000);

/** The numbers come a moment after their time, so that a draw can be seen to be awaited. */
const drawnAfter = (lottery: Lottery) => (lottery.periodsInterval > 300 ? 20_000 : 4000);

/** When period `index` of the lottery is drawn. */
export const drawInstant = (lottery: Lottery, index: number): number =>
  index * every(lottery) + lottery.drawTime * 1000 - ZONE;

/** The period whose time it is: not yet drawn, although it may be closed already. */
export const runningIndex = (lottery: Lottery, now: number): number =>
  Math.floor((now + ZONE - lottery.drawTime * 1000) / every(lottery)) + 1;

/** The latest period whose numbers are known. */
export function drawnIndex(lottery: Lottery, now: number): number {
  const latest = runningIndex(lottery, now) - 1;
  return now >= drawInstant(lottery, latest) + drawnAfter(lottery) ? latest : latest - 1;
}

export const isOpen = (lottery: Lottery, index: number, now: number): boolean =>
  index === runningIndex(lottery, now) && now < drawInstant(lottery, index) - closesBefore(lottery);

/** The period that bets are taken for: once the running one has closed, the one after it. */
export function saleIndex(lottery: Lottery, now: number): number {
  const running = runningIndex(lottery, now);
  return isOpen(lottery, running, now) ? running : running + 1;
}

/** Date and number within the day, such as 202701050417; for daily lotteries year and day. */
function periodsNumber(lottery: Lottery, index: number): string {
  const drawn = drawInstant(lottery, index);
  // A period belongs to the day in which it opens: the last one is drawn at midnight.
  const day = Math.floor((drawn + ZONE - 1) / DAY);
  const date = new Date(day * DAY).toISOString();
  if (every(lottery) === DAY) {
    const firstDay = Date.UTC(Number(date.slice(0, 4)), 0, 1) / DAY;
    return `${date.slice(0, 4)}${String(day - firstDay + 1).padStart(3, "0")}`;
  }
  const inDay = index - (day * DAY) / every(lottery);
  return `${date.slice(0, 10).replaceAll("-", "")}${String(inDay).padStart(4, "0")}`;
}

/** The period with this number, or nothing when the number names none. */
export function indexOfNumber(lottery: Lottery, number: string): number | undefined {
  const [, year, month, date, inDay] = /^(\d{4})(\d{2})(\d{2})(\d{4})$/.exec(number) ?? [];
  const [, dailyYear, dayOfYear] = /^(\d{4})(\d{3})$/.exec(number) ?? [];
  let index: number;
  if (year && every(lottery) < DAY) {
    const midnight = Date.UTC(Number(year), Number(month) - 1, Number(date));
    index = midnight / every(lottery) + Number(inDay);
  } else if (dailyYear && every(lottery) === DAY) {
    index = Date.UTC(Number(dailyYear), 0, Number(dayOfYear)) / DAY;
  } else return undefined;
  return periodsNumber(lottery, index) === number ? index : undefined;
}

function remark(lottery: Lottery, index: number, numbers: string[], drawn: string) {
  const type = lottery.lotteryTypeCode;
  if (type === "ZHISHU") return closingIndex(lottery, index);
  if (type !== "LHC" && type !== "LSC") return undefined;
  const signs = zodiacAt(new Date(drawn).getTime(), type);
  return numbers.map((number) => findNumbAnimal(number, signs)).join(",");
}

export function period(lottery: Lottery, index: number, now: number): Period {
  const draw = drawInstant(lottery, index);
  const open: Period = {
    periodsId: lottery.orderNum * 100_000_000 + index,
    periodsNumber: periodsNumber(lottery, index),
    lotteryCode: lottery.lotteryCode,
    autoOpenDate: wallClock(drawInstant(lottery, index - 1)),
    autoCloseDate: wallClock(draw - closesBefore(lottery)),
    theoryDrawingDate: wallClock(draw),
  };
  if (index > drawnIndex(lottery, now)) return open;
  const numbers = drawNumbers(lottery, index);
  return {
    ...open,
    actualDrawingDate: wallClock(draw + drawnAfter(lottery)),
    drawingNumber: numbers.join(","),
    lhcDrawingZodiac: remark(lottery, index, numbers, open.theoryDrawingDate),
  };
}

/** The period open for bets, the one after it, and the latest closed one. */
export function latestPeriods(lottery: Lottery, now: number) {
  const running = runningIndex(lottery, now);
  const open = isOpen(lottery, running, now);
  return {
    ...(open && { current: period(lottery, running, now) }),
    next: period(lottery, running + 1, now),
    last: period(lottery, open ? running - 1 : running, now),
  };
}

/** The newest and the oldest drawn period of a day; without one, of the last week or hundred. */
export function drawnRange(lottery: Lottery, now: number, date: string): [number, number] {
  const newest = drawnIndex(lottery, now);
  const midnight = Date.parse(`${date}T00:00:00+08:00`);
  if (Number.isNaN(midnight)) {
    return [newest, Math.min(runningIndex(lottery, now - 7 * DAY), newest - 99)];
  }
  return [
    Math.min(newest, runningIndex(lottery, midnight + DAY) - 1),
    runningIndex(lottery, midnight),
  ];
}
