import { combinations } from "../combinations";
import type { BetCountRule, PickValue } from "./types";

/**
 * The rules that turn a selection into a number of bets. Every one is a formula: none lists the
 * combinations, so the largest selection costs about as much as the smallest.
 */

type Row = readonly PickValue[];

const rule = (valid: BetCountRule["valid"]): BetCountRule => ({ valid });

/** A rule for a selection of exactly `n` rows; any other counts 0. */
const ofRows = (n: number, count: (rows: readonly Row[]) => number): BetCountRule =>
  rule((selectArr) => (selectArr.length === n ? count(selectArr as readonly Row[]) : 0));

/** A rule for a selection of exactly one row. */
const ofRow = (count: (row: Row) => number): BetCountRule =>
  rule((selectArr) => (selectArr.length === 1 ? count(selectArr[0] as Row) : 0));

/** One row: every picked value is a bet, between `least` and `most` values. */
export const each = (least = 1, most = Number.POSITIVE_INFINITY): BetCountRule =>
  ofRow((row) => (row.length >= least && row.length <= most ? row.length : 0));

/** One row: every set of `k` picked values is a bet, up to `most` values. */
export const choose = (k: number, most = Number.POSITIVE_INFINITY): BetCountRule =>
  ofRow((row) => (row.length <= most ? combinations(row.length, k) : 0));

/** One row: every ordered pair of two picked values is a bet (one doubled, one single). */
export const orderedPairs = (): BetCountRule => ofRow((row) => 2 * combinations(row.length, 2));

/** `n` rows: one value of each makes a bet; each bet counts `times`. */
export const product = (n: number, times = 1): BetCountRule =>
  ofRows(n, (rows) => rows.reduce((all, row) => all * row.length, times));

/** Every picked value is a bet, whatever its row. With `n`, the selection must hold that many rows. */
export const sizes = (n?: number): BetCountRule =>
  rule((selectArr) =>
    n === undefined || selectArr.length === n
      ? selectArr.reduce((sum, row) => sum + row.length, 0)
      : 0,
  );

/** The selection makes one bet when its rows hold exactly these many values. */
export const exactly = (...lengths: readonly number[]): BetCountRule =>
  ofRows(lengths.length, (rows) => (rows.every((row, i) => row.length === lengths[i]) ? 1 : 0));

/**
 * Two rows: `a` values of the first and `b` of the second make a bet, and no value may stand on both
 * sides. Summed over how many of the first side's values the second row holds too.
 */
export const apart = (a: number, b: number): BetCountRule =>
  ofRows(2, ([first = [], second = []]) => {
    const shared = first.filter((value) => second.includes(value)).length;
    let bets = 0;
    for (let j = 0; j <= Math.min(a, shared); j++) {
      bets +=
        combinations(shared, j) *
        combinations(first.length - shared, a - j) *
        combinations(second.length - j, b);
    }
    return bets;
  });

interface BankerZone {
  /** Balls that a ticket takes from the zone. */
  size: number;
  leastBankers: number;
  leastOthers: number;
}

/**
 * Banker plays: two rows for each zone, the bankers and the others. A ticket holds all bankers and
 * fills up from the others. `plainRow` adds a last row of which a ticket takes one ball.
 */
export const bankers = (zones: readonly BankerZone[], plainRow = false): BetCountRule =>
  ofRows(zones.length * 2 + (plainRow ? 1 : 0), (rows) => {
    const length = (i: number) => rows[i]?.length ?? 0;
    return zones.reduce(
      (bets, zone, i) => {
        const held = length(i * 2);
        const others = length(i * 2 + 1);
        if (held < zone.leastBankers || others < zone.leastOthers) return 0;
        return bets * combinations(others, zone.size - held);
      },
      plainRow ? length(zones.length * 2) : 1,
    );
  });

/** Two zones: `size` values of the first and one of the second; less than the least counts 0. */
export const chooseAndOne = (size: number, leastFirst: number, leastSecond: number): BetCountRule =>
  ofRows(2, ([first = [], second = []]) =>
    first.length < leastFirst || second.length < leastSecond
      ? 0
      : combinations(first.length, size) * second.length,
  );

/** One row of sums: every way to reach a picked sum is a bet. Sums are numbers. */
export const sums = (ways: readonly number[]): BetCountRule =>
  ofRow((row) =>
    row.reduce<number>((bets, s) => bets + ((typeof s === "number" && ways[s]) || 0), 0),
  );

/** How many triples or pairs of digits have the sum that is the index: in order, or as groups. */
const countSums = (places: 2 | 3, asGroup: boolean): readonly number[] => {
  const ways = new Array<number>(places * 9 + 1).fill(0);
  const highest = places === 3 ? 9 : 0;
  for (let a = 0; a <= highest; a++) {
    for (let b = 0; b <= 9; b++) {
      for (let c = 0; c <= 9; c++) {
        const equal = b === c && (places === 2 || a === b);
        const rising = b <= c && (places === 2 || a <= b);
        if (!asGroup || (rising && !equal)) ways[a + b + c] = (ways[a + b + c] ?? 0) + 1;
      }
    }
  }
  return ways;
};

/** Ordered triples by sum. */
export const N3 = countSums(3, false);
/** Triples by sum regardless of order, without three equal digits. */
export const G3 = countSums(3, true);
/** Ordered pairs by sum. */
export const N2 = countSums(2, false);
/** Pairs of two different digits by sum, regardless of order. */
export const G2 = countSums(2, true);

/**
 * Typed entries of exactly `length` characters or numbers: one bet each. One entry of another length
 * makes the whole count 0. What an entry must not be: "same" doesn't count entries whose parts are
 * all equal, "repeat" none that holds a part twice.
 */
export const typed = (length: number, without?: "same" | "repeat"): BetCountRule =>
  rule((selectArr) => {
    let bets = 0;
    for (const entry of selectArr) {
      if (entry.length !== length) return 0;
      if (!without || !isRefused(entry, without)) bets++;
    }
    return bets;
  });

function isRefused(entry: string | Row, without: "same" | "repeat"): boolean {
  if (without === "same") {
    for (let i = 1; i < entry.length; i++) if (entry[i] !== entry[0]) return false;
    return true;
  }
  for (let i = 1; i < entry.length; i++) {
    for (let j = 0; j < i; j++) if (entry[i] === entry[j]) return true;
  }
  return false;
}

/**
 * Any `n` of the rows with one value of each make a bet. Rows are taken in one by one; `made[m]` is
 * the number of ways to fill m rows so far.
 */
export const anyRows = (n: number): BetCountRule =>
  rule((selectArr) => {
    const made = [1, ...new Array<number>(n).fill(0)];
    for (const row of selectArr) {
      for (let m = n; m > 0; m--) made[m] = (made[m] ?? 0) + (made[m - 1] ?? 0) * row.length;
    }
    return made[n] ?? 0;
  });

/** The base rule once for every choice of `n` of the ticked positions. */
export const perPositions = (n: number, base: BetCountRule): BetCountRule =>
  rule((selectArr, count) => {
    const choices = combinations(count, n);
    return choices && choices * base.valid(selectArr, count);
  });

/** Two-digit numbers as bits; up to 32 consecutive ones, as shifts only mind the last five bits. */
const numberBits = (row: Row): number => {
  let bits = 0;
  for (const value of row) {
    const text = String(value);
    bits |= 1 << (text.charCodeAt(0) * 10 + text.charCodeAt(1));
  }
  return bits;
};

function bitCount(bits: number): number {
  let count = 0;
  for (let left = bits; left; left &= left - 1) count++;
  return count;
}

/** (-1)^(k-1) · (k-1)!: what a value shared by k rows adds or takes off. */
const sharedWeight = [0, 1, -1, 2, -6, 24, -120];

/**
 * `n` rows of two-digit numbers: one of each row makes a bet, and no bet holds a number twice. Rows
 * are split into groups that would all hold the same number; by inclusion and exclusion only the
 * bets without repeats remain. The work depends on the number of rows, not on what they hold.
 */
export const distinct = (n: number): BetCountRule =>
  ofRows(n, (rows) => {
    const rowBits = rows.map(numberBits);
    // Both are indexed by a set of rows, written as bits.
    const shared = [-1];
    const weighted = [0];
    const ways = [1];
    for (let set = 1; set < 1 << n; set++) {
      const lowest = set & -set;
      const others = set ^ lowest;
      const common = (shared[others] ?? 0) & (rowBits[31 - Math.clz32(lowest)] ?? 0);
      shared.push(common);
      weighted.push(common && bitCount(common) * (sharedWeight[bitCount(set)] ?? 0));
      // The group of the lowest row, with any of the others.
      let total = (weighted[lowest] ?? 0) * (ways[others] ?? 0);
      for (let some = others; some; some = (some - 1) & others) {
        total += (weighted[some | lowest] ?? 0) * (ways[others ^ some] ?? 0);
      }
      ways.push(total);
    }
    return ways[(1 << n) - 1] ?? 0;
  });
