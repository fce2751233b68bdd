/*
 * Times the counting of bets in two ways. For plays picked from rows, it counts a small random
 * selection and the fullest one the picker allows, and compares the two. For typed plays, it reads
 * and counts 100,000 entries and compares that with merely splitting the text. benchCounts runs
 * both and returns the figures, which bets.ts prints.
 */
import { checkBetCount } from "@/domain/plays/official/betCount";
import { randOrderBallList } from "@/domain/plays/official/randomPick";
import { limitsOf, rowValues } from "@/domain/plays/official/selection";
import { findPlay, playTable, playTypes } from "@/domain/plays/official/tables";
import { entrySeparators, onSimplexBetInput } from "@/domain/plays/official/typedEntries";
import type { Play, ReadonlySelection } from "@/domain/plays/official/types";

export interface PlayFigures {
  play: string;
  /** Nanoseconds for one count. */
  smallest: number;
  largest: number;
  /**
   * Largest divided by smallest: 300 ns beside 200 ns gives 1.5.
   */
  ratio: number;
}

export interface TypedFigures {
  play: string;
  entries: number;
  /** Milliseconds to read, check and count the text. */
  read: number;
  /** Milliseconds to split the same text and drop repeats. */
  split: number;
  ratio: number;
}

/** The shortest of several runs, in milliseconds: the others were disturbed. */
function shortest(runs: number, work: () => unknown): number {
  let best = Number.POSITIVE_INFINITY;
  for (let i = 0; i < runs; i++) {
    const start = performance.now();
    work();
    best = Math.min(best, performance.now() - start);
  }
  return best;
}

/** Every row as full as the picker lets it get. */
const fullRows = (type: string, { playwayCode, picker }: Play): ReadonlySelection =>
  (picker.pickerTitle ?? []).map((row, i) =>
    rowValues(picker, row).slice(0, row.selectMax ?? limitsOf(type, playwayCode)[i]?.most),
  );

const calls = 2000;

function measurePlay(type: string, playwayTypeCode: string, play: Play): PlayFigures | undefined {
  const { picker, playwayCode } = play;
  const codes = { lotteryTypeCode: type, playwayTypeCode, playwayCode };
  const position = picker.position;
  const small = play.rule && randOrderBallList({ ...codes, pickConfig: picker, position });
  // Passes over plays without a rule or a random selection, and typed ones, two of which
  // measureTyped covers; the caller turns undefined into an empty list, so they leave no row.
  if (!small || picker.simplex) return undefined;

  const nanoseconds = (selectArr: ReadonlySelection, count: number) => {
    const input = { ...codes, selectArr, count };
    const run = () => {
      for (let i = 0; i < calls; i++) checkBetCount(input);
    };
    // From milliseconds for 2000 calls to nanoseconds for one: 3 ms is 3,000,000 ns, or 1500 ns a
    // call.
    return (shortest(9, run) * 1e6) / calls;
  };
  const smallest = nanoseconds(small.selectArr, position?.length ?? 0);
  const largest = nanoseconds(fullRows(type, play), position ? 5 : 0);
  return { play: `${type} ${playwayCode}`, smallest, largest, ratio: largest / smallest };
}

/** Counts the largest selection of every play beside its smallest. */
const measurePlays = (): PlayFigures[] =>
  playTypes.flatMap((type) =>
    playTable(type).flatMap(({ playwayTypeCode, subNodes }) =>
      subNodes.flatMap((sub) =>
        sub.subNodes.flatMap((play) => measurePlay(type, playwayTypeCode, play) ?? []),
      ),
    ),
  );

function measureTyped(
  type: string,
  playwayTypeCode: string,
  playwayCode: string,
  entries: readonly string[],
): TypedFigures {
  const text = entries.join(",");
  const pickConfig = findPlay(type, playwayTypeCode, playwayCode)?.picker;
  if (!pickConfig) throw new Error(`No play ${playwayCode}`);
  const codes = { lotteryTypeCode: type, playwayTypeCode, playwayCode, count: 0 };
  // Each run parses the text afresh and hands the result to the count, so the time covers the
  // whole way from text to bets.
  const read = shortest(9, () => {
    const selectArr = onSimplexBetInput({ ...codes, text, pickConfig });
    return checkBetCount({ ...codes, selectArr });
  });
  // Drops repeats in a Set without checking any entry, so the ratio shows what the checks and the
  // count cost beside plain splitting.
  const split = shortest(9, () => new Set(text.split(entrySeparators)).size);
  return {
    play: `${type} ${playwayCode}`,
    entries: entries.length,
    read,
    split,
    ratio: read / split,
  };
}

/** 100,000 different entries of each kind. */
function typedTexts() {
  // The strings 00000 to 99999: five digits give exactly 100,000.
  const digits = Array.from({ length: 100_000 }, (_, i) => String(i).padStart(5, "0"));
  const numbers = Array.from({ length: 10 }, (_, i) => String(i + 1).padStart(2, "0"));
  // Starts with one empty entry, since an empty list would give flatMap nothing to extend. Each
  // place then appends the numbers not used yet: 10 entries, 90, 720 and so on to 151,200 of six
  // different cars, of which the first 100,000 are kept.
  let cars: string[][] = [[]];
  for (let place = 0; place < 6; place++) {
    cars = cars.flatMap((entry) =>
      numbers.filter((n) => !entry.includes(n)).map((n) => [...entry, n]),
    );
  }
  return { digits, cars: cars.slice(0, 100_000).map((entry) => entry.join("")) };
}

/** Figures for `npm run bench`; the issue is the ratios, which hold on any machine. */
export function benchCounts() {
  const plays = measurePlays().sort((a, b) => b.ratio - a.ratio);
  const { digits, cars } = typedTexts();
  return {
    plays,
    typed: [
      measureTyped("SSC", "WX", "WXZXDS", digits),
      measureTyped("PK10", "CQL", "CQ6DS", cars),
    ],
  };
}
