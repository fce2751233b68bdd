import { getLotteryNumbs } from "@/domain/lotteries/numberPools";
import { numbers } from "@/domain/plays/numberTexts";
import type { DrawnPeriod } from "@/net/catalogue";
import { trendPositions } from "./positions";

/**
 * How often and how recently each number was drawn at one position. Columns are the numbers, rows
 * the periods, newest first.
 */
export interface Trend {
  columns: readonly number[];
  rows: readonly TrendRow[];
  statistics: readonly TrendStatistic[];
}

export interface TrendRow {
  periodsNumber: string;
  /** Place of the drawn number among the columns; -1 when it is none of them. */
  drawn: number;
  /** For each column, in how many periods up to this one its number has not come; 0: it has now. */
  missed: readonly number[];
}

export interface TrendStatistic {
  title: string;
  values: readonly number[];
}

/** The newest `limit` periods with a number at every position. The others are still being drawn. */
export function fullDraws(
  periods: readonly DrawnPeriod[],
  lotteryTypeCode: string,
  limit: number,
): DrawnPeriod[] {
  const count = trendPositions(lotteryTypeCode).length;
  const isFull = ({ drawingNumber }: DrawnPeriod) => {
    const numbers = drawingNumber?.split(",") ?? [];
    return numbers.length >= count && numbers.every((number) => /^\s*\d+\s*$/.test(number));
  };
  return periods.filter(isFull).slice(0, limit);
}

/** Fewer columns than this leave no idea of what else could be drawn. */
const leastWindow = 10;

const frontBalls = { SSQ: 6, DLT: 5 };

/** The columns of a position: every number of its type; of a large zone only the part in use. */
function columnsOf(lotteryTypeCode: string, position: number, drawn: readonly number[]): number[] {
  if (lotteryTypeCode !== "SSQ" && lotteryTypeCode !== "DLT") {
    const pool = getLotteryNumbs(lotteryTypeCode) as string[] | undefined;
    return pool?.map(Number) ?? numbers(0, 9);
  }
  if (drawn.length === 0) return [];
  const [front, back] = getLotteryNumbs(lotteryTypeCode);
  const top = (position < frontBalls[lotteryTypeCode] ? front : back).length;
  const [lowest, highest] = [Math.min(...drawn), Math.max(...drawn)];
  if (highest - lowest >= leastWindow) return numbers(lowest, highest);
  const first = Math.min(lowest, top - leastWindow + 1);
  return numbers(first, first + leastWindow - 1);
}

/** The chart of one position over periods that all have a number there. */
export function trendOf(
  periods: readonly DrawnPeriod[],
  lotteryTypeCode: string,
  position: number,
): Trend {
  const drawn = periods.map(({ drawingNumber }) => Number(drawingNumber?.split(",")[position]));
  const columns = columnsOf(lotteryTypeCode, position, drawn);

  // From the oldest period on, a number that doesn't come is missed once more.
  let missed: readonly number[] = columns.map(() => 0);
  const rows = periods
    .map(({ periodsNumber }, i) => ({ periodsNumber, drawn: columns.indexOf(drawn[i] ?? -1) }))
    .reverse()
    .map((row) => {
      missed = missed.map((count, column) => (column === row.drawn ? 0 : count + 1));
      return { ...row, missed };
    })
    .reverse();
  return { columns, rows, statistics: statisticsOf(columns.length, rows) };
}

function statisticsOf(columnCount: number, rows: readonly TrendRow[]): TrendStatistic[] {
  if (rows.length === 0) return [];
  const columns = numbers(0, columnCount - 1);
  const times = columns.map((column) => rows.filter(({ drawn }) => drawn === column).length);
  const longestRun = (column: number) => {
    let [run, longest] = [0, 0];
    for (const { drawn } of rows) {
      run = drawn === column ? run + 1 : 0;
      longest = Math.max(longest, run);
    }
    return longest;
  };
  return [
    { title: "出现次数", values: times },
    { title: "平均遗漏", values: times.map((count) => Math.floor(rows.length / (count + 1))) },
    {
      title: "最大遗漏",
      values: columns.map((column) => Math.max(...rows.map(({ missed }) => missed[column] ?? 0))),
    },
    { title: "最大连出", values: columns.map(longestRun) },
  ];
}
