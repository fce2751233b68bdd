import type { DrawnPeriod, RoadMapRecord } from "@/net/catalogue";

export interface RoadMapResult {
  /** One character, such as "大"; empty where a period has no result for the item. */
  text: string;
  color: string;
}

const red = "#f00000";
const blue = "#0077ee";
const grey = "#aaaaaa";

const usualColours: Record<string, string | undefined> = {
  ...Object.fromEntries([..."大双质龙红涨牛"].map((text) => [text, red])),
  ...Object.fromEntries([..."小单合虎蓝跌熊"].map((text) => [text, blue])),
  ...Object.fromEntries([..."和绿"].map((text) => [text, "#2ecc71"])),
  ...Object.fromEntries([..."吃灰"].map((text) => [text, "#666666"])),
};
const primeColours: Record<string, string | undefined> = { 合: red, 质: blue };

/** A prize item's code may name a kind after a "#". */
const kindOf = (rewardCode: string): string => rewardCode.split("#")[1] ?? "";

/** What each period brought for one prize item of one play, oldest first. */
export function resultsOf(
  records: readonly RoadMapRecord[],
  playwayCode: string,
  rewardCode: string,
): RoadMapResult[] {
  const colours = ["zhihe", "heweizhihe"].includes(kindOf(rewardCode))
    ? primeColours
    : usualColours;
  return records.map(({ luziMap }) => {
    const text = luziMap?.[playwayCode]?.[rewardCode] ?? "";
    return { text, color: colours[text] ?? grey };
  });
}

const fewestRows = 6;
const fewestColumns = 12;

/** The unbroken runs as columns of equal height, with room at the right end for the next ones. */
export function columnsOf(results: readonly RoadMapResult[]): {
  rows: number;
  columns: RoadMapResult[][];
} {
  const runs: RoadMapResult[][] = [];
  for (const result of results) {
    const run = runs.at(-1);
    if (run?.[0]?.text === result.text) run.push(result);
    else runs.push([result]);
  }
  const empty = (count: number): RoadMapResult[][] =>
    Array.from({ length: Math.max(0, count) }, () => []);
  return {
    rows: Math.max(fewestRows, ...runs.map(({ length }) => length)),
    columns: [...empty(fewestColumns - runs.length), ...runs, ...empty(2)],
  };
}

/** Periods drawn since the records were loaded. */
export function missingPeriods(
  records: readonly RoadMapRecord[],
  draws: readonly DrawnPeriod[],
): string[] {
  const [oldest] = records;
  if (!oldest) return [];
  const held = new Set(records.map(({ pn }) => String(pn)));
  return draws
    .filter(({ drawingNumber }) => drawingNumber)
    .map(({ periodsNumber }) => String(periodsNumber))
    .filter((number) => Number(number) > Number(oldest.pn) && !held.has(number));
}

/** The newest records of both lists, oldest first, each period once. */
export function joinRecords(
  records: readonly RoadMapRecord[],
  added: readonly RoadMapRecord[],
  limit: number,
): RoadMapRecord[] {
  const byPeriod = new Map([...records, ...added].map((record) => [String(record.pn), record]));
  return [...byPeriod.values()].sort((a, b) => Number(a.pn) - Number(b.pn)).slice(-limit);
}
