/*
 * Checks the bet count of the plays that are picked from rows against a second count. For each
 * such play, `randomRows` draws selections, `transNormaltoBet` writes them as text, and `readBet`
 * decides whether they may be bet at all. A lister then turns the same rows into tickets, and
 * their number must equal what the play's `rule.valid` returns. The plays draw from one shared
 * seed, so a test's selections depend on the draws made before it: adding a play, or running only
 * some of the tests, changes the rows that later plays get.
 */
import { describe, expect, test } from "vitest";
import { readBet } from "../../../../server/readBet";
import { group } from "../combinations";
import { transNormaltoBet } from "./betText";
import { playTable, playTypes } from "./tables";
import type { PickConfig, PickValue, Play } from "./types";

/**
 * Lists the tickets that a small selection stands for, one by one and without any formula, and
 * compares their number with the play's rule. Every play needs an entry here.
 */

type Rows = PickValue[][];
/** The different tickets of a selection; `positions` are the numbers of the ticked places. */
type Lister = (rows: Rows, positions: number[]) => unknown[];

const digits = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

const perValue: Lister = (rows) => rows.flat();
/**
 * Reads the first row alone, and a selection without rows counts as an empty one. Three values
 * with size 2 make 3 tickets.
 */
const sets =
  (size: number): Lister =>
  ([row = []]) =>
    group(row, size);
/**
 * Starts from one empty ticket and extends it row by row: [1, 2] and [3] give [1, 3] and [2, 3].
 * An empty row leaves nothing to extend with, so an incomplete selection makes no ticket.
 */
const oneOfEach: Lister = (rows) =>
  rows.reduce<Rows>((tickets, row) => tickets.flatMap((t) => row.map((v) => [...t, v])), [[]]);
/**
 * Drops tickets that hold a value twice: [1, 2] and [1, 2] give four combinations, of which [1, 2]
 * and [2, 1] stay.
 */
const oneOfEachDifferent: Lister = (rows, positions) =>
  oneOfEach(rows, positions).filter((t) => new Set(t as Rows[0]).size === rows.length);
/** Bought `times` at once. */
const repeated =
  (times: number, lister: Lister): Lister =>
  (rows, positions) =>
    Array.from({ length: times }, () => lister(rows, positions)).flat();
/**
 * The whole row is one ticket, and only at exactly `size` values; more values don't make more
 * tickets.
 */
const allOrNothing =
  (size: number): Lister =>
  ([row = []]) =>
    row.length === size ? [row] : [];

/** All draws of `length` digits. */
const draws = (length: number): number[][] =>
  length ? draws(length - 1).flatMap((draw) => digits.map((digit) => [...draw, digit])) : [[]];
/**
 * Draws whose digits never fall, so each stands once for all its orders: 0 1 1 is kept, 1 0 1 and
 * 1 1 0 are not. That leaves 220 of the 1000 draws of three digits. Only lengths 2 to 5 are
 * prepared; `shape` and `groupSumOf` would list nothing for another length.
 */
const risingDraws = new Map(
  [2, 3, 4, 5].map((n) => [
    n,
    draws(n).filter((draw) => draw.every((digit, i) => i === 0 || digit >= (draw[i - 1] ?? 0))),
  ]),
);

/**
 * Draws regardless of order, by how often their digits occur: `roles` says for every number of
 * occurrences how many digits have it and from which row they come.
 */
const shape =
  (length: number, roles: Record<number, { digits: number; row: number }>): Lister =>
  (rows) =>
    (risingDraws.get(length) ?? []).filter((draw) => {
      // Indexed by digit: the draw 0 0 1 gives 2, 1 and then eight zeros.
      const times = digits.map((digit) => draw.filter((drawn) => drawn === digit).length);
      // Both checks are needed. The first tests each drawn digit by itself: its number of
      // occurrences must have a role, and its row must contain it. The second tests how many
      // digits fill each role. With one pair and one single wanted from the row 1 2 5, the draw 1
      // 2 5 passes the first check as three singles, and only the second turns it down.
      return (
        times.every((n, digit) => {
          const role = roles[n];
          return n === 0 || (role && rows[role.row]?.some((v) => Number(v) === digit));
        }) &&
        Object.entries(roles).every(
          ([n, role]) => times.filter((t) => t === +n).length === role.digits,
        )
      );
    });

const sum = (draw: number[]) => draw.reduce((a, b) => a + b, 0);
/**
 * Every order counts: sum 1 on three digits gives 0 0 1, 0 1 0 and 1 0 0. `includes` doesn't
 * convert, so the row must hold the sums as numbers, not as texts.
 */
const sumOf =
  (length: number): Lister =>
  ([row = []]) =>
    draws(length).filter((draw) => row.includes(sum(draw)));
/**
 * Order doesn't count, and draws of one repeated digit are left out. Sum 3 on three digits has 0 0
 * 3, 0 1 2 and 1 1 1, of which two tickets remain.
 */
const groupSumOf =
  (length: number): Lister =>
  ([row = []]) =>
    (risingDraws.get(length) ?? []).filter(
      (draw) => row.includes(sum(draw)) && new Set(draw).size > 1,
    );

/** The tickets once for every choice of `n` ticked positions. */
const atPositions =
  (n: number, lister: Lister): Lister =>
  (rows, positions) =>
    group(positions, n).flatMap(() => lister(rows, positions));
/** One value from each of any `n` rows. */
const anyRows =
  (n: number): Lister =>
  (rows, positions) =>
    group(rows, n).flatMap((some) => oneOfEach(some, positions));

/**
 * `wrap` is applied to each lister, which is how the plays with ticked positions reuse the plain
 * ones. In the SSC list the own entry for `RSANZXFS` must stay below the spread, because the later
 * key wins; its rows are the places themselves, so `anyRows` has to replace the wrapped lister.
 * `REZXFS` depends on the same order.
 */
const threeDigits = (prefix: string, wrap: (lister: Lister) => Lister = (l) => l) => ({
  [`${prefix}ZUXHZ`]: wrap(groupSumOf(3)),
  [`${prefix}ZUL`]: wrap(shape(3, { 1: { digits: 3, row: 0 } })),
  [`${prefix}ZUSAN`]: wrap(shape(3, { 1: { digits: 1, row: 0 }, 2: { digits: 1, row: 0 } })),
  [`${prefix}ZXHZ`]: wrap(sumOf(3)),
  [`${prefix}ZXFS`]: wrap(oneOfEach),
});
const twoDigits = (prefix: string, wrap: (lister: Lister) => Lister = (l) => l) => ({
  [`${prefix}ZUXHZ`]: wrap(groupSumOf(2)),
  [`${prefix}ZUXFS`]: wrap(shape(2, { 1: { digits: 2, row: 0 } })),
  [`${prefix}ZXHZ`]: wrap(sumOf(2)),
  [`${prefix}ZXFS`]: wrap(oneOfEach),
});
/**
 * The suffix equals the number of orders that such a draw has: 0 0 0 1 has 4, 0 0 1 1 has 6, 0 0 1
 * 2 has 12 and 0 1 2 3 has 24.
 */
const fourDigits = (prefix: string, wrap: (lister: Lister) => Lister = (l) => l) => ({
  [`${prefix}4`]: wrap(shape(4, { 3: { digits: 1, row: 0 }, 1: { digits: 1, row: 1 } })),
  [`${prefix}6`]: wrap(shape(4, { 2: { digits: 2, row: 0 } })),
  [`${prefix}12`]: wrap(shape(4, { 2: { digits: 1, row: 0 }, 1: { digits: 2, row: 1 } })),
  [`${prefix}24`]: wrap(shape(4, { 1: { digits: 4, row: 0 } })),
});

/** Tickets of `size` balls that hold all bankers and fill up from the others. */
const withBankers = (size: number, bankers: PickValue[] = [], others: PickValue[] = []) =>
  group([...bankers, ...others], size).filter((t) => bankers.every((ball) => t.includes(ball)));

const pcdd: Record<string, Lister> = {
  ...threeDigits(""),
  ...twoDigits("HE"),
  ...twoDigits("QE"),
  EMBDW: sets(2),
  H2DXDS: oneOfEach,
  Q2DXDS: oneOfEach,
  TMBS: allOrNothing(3),
  // what this play counts isn't settled
  ZH: () => [],
};

/**
 * LHC and LSC share this list. A code that one of them lacks does no harm, since listers are
 * looked up only for plays found in the tables.
 */
const seven: Record<string, Lister> = {
  ...{ SZE: sets(3), SQZ: sets(3), SIQZ: sets(4), EQZ: sets(2), EZT: sets(2), TC: sets(2) },
  ...Object.fromEntries([2, 3, 4, 5, 6, 7, 8, 9, 10, 11].map((k) => [`${k}HX`, sets(k)])),
  ...{ WBZ: sets(5), LBZ: sets(6), QBZ: sets(7), BBZ: sets(8), JBZ: sets(9), SBZ: sets(10) },
  ...{ SYBZ: sets(11), SEBZ: sets(12) },
  ...{ ELX: sets(2), SLX: sets(3), SILX: sets(4), WLX: sets(5) },
};

/** Plays that aren't listed here make every picked value a bet. */
const listers: Record<string, Record<string, Lister>> = {
  SSC: {
    WXZUX5: shape(5, { 4: { digits: 1, row: 0 }, 1: { digits: 1, row: 1 } }),
    WXZUX10: shape(5, { 3: { digits: 1, row: 0 }, 2: { digits: 1, row: 1 } }),
    WXZUX20: shape(5, { 3: { digits: 1, row: 0 }, 1: { digits: 2, row: 1 } }),
    WXZUX30: shape(5, { 2: { digits: 2, row: 0 }, 1: { digits: 1, row: 1 } }),
    WXZUX60: shape(5, { 2: { digits: 1, row: 0 }, 1: { digits: 3, row: 1 } }),
    WXZUX120: shape(5, { 1: { digits: 5, row: 0 } }),
    WXZXZUH: repeated(5, oneOfEach),
    WXZXFS: oneOfEach,
    ...fourDigits("SXZUX"),
    SXZXZUH: repeated(4, oneOfEach),
    SXZXFS: oneOfEach,
    ...threeDigits("HSAN"),
    ...threeDigits("QSAN"),
    ...threeDigits("ZSAN"),
    ...twoDigits("QE"),
    ...twoDigits("HE"),
    QSANEMBDW: sets(2),
    HSANEMBDW: sets(2),
    H2DXDS: oneOfEach,
    Q2DXDS: oneOfEach,
    ...twoDigits("RE", (lister) => atPositions(2, lister)),
    REZXFS: anyRows(2),
    ...threeDigits("RSAN", (lister) => atPositions(3, lister)),
    RSANZXFS: anyRows(3),
    ...fourDigits("RSZUX", (lister) => atPositions(4, lister)),
    RSZXFS: anyRows(4),
  },
  PK10: Object.fromEntries([2, 3, 4, 5, 6].map((n) => [`CQ${n}FS`, oneOfEachDifferent])),
  "11X5": {
    ...{ QSZUXFS: sets(3), QSZXFS: oneOfEachDifferent, QEZUXFS: sets(2) },
    ...{ QEZXFS: oneOfEachDifferent, BZWFS: sets(8), QZWFS: sets(7), LZWFS: sets(6) },
    ...{ WZWFS: sets(5), SZSFS: sets(4), SANZSANFS: sets(3), EZEFS: sets(2) },
  },
  K3: {
    ...{ STHTX: allOrNothing(1), SLH: allOrNothing(1), ETHDX: oneOfEach },
    ...{ SBTH: sets(3), EBTH: sets(2) },
  },
  PCDD: pcdd,
  "3D": pcdd,
  PL3: pcdd,
  LHC: seven,
  LSC: seven,
  SSQ: {
    // Only the length of the result is compared, so the red row alone can stand for the ticket.
    BZTZ: ([red = [], blue = []]) => (red.length === 6 && blue.length === 1 ? [red] : []),
    // more than a single ticket in both zones
    FSTZ: ([red = [], blue = []]) =>
      red.length > 6 && blue.length > 1 ? oneOfEach([group(red, 6).map(String), blue], []) : [],
    // one ball to fill up with is refused, though it would make a ticket
    DTTZ: ([bankers = [], others = [], blue = []]) =>
      bankers.length && others.length > 1
        ? withBankers(6, bankers, others).flatMap((ticket) => blue.map((b) => [ticket, b]))
        : [],
  },
  DLT: {
    BZTZ: ([blue = [], yellow = []]) => (blue.length === 5 && yellow.length === 2 ? [blue] : []),
    // The two zones are filled up separately and then combined. One banker with five others leaves
    // four places, so 5 tickets; one yellow banker with three others makes 3, together 15.
    DTTZ: ([bankers = [], others = [], yellowBankers = [], yellowOthers = []]) =>
      bankers.length && others.length > 1 && yellowBankers.length
        ? withBankers(5, bankers, others).flatMap((ticket) =>
            withBankers(2, yellowBankers, yellowOthers).map((yellow) => [ticket, yellow]),
          )
        : [],
  },
};

/** The same numbers on every run, so that a failure can be repeated. */
let seed = 7;
/**
 * Gives 0 to n - 1, so `n` must be at least 1. The product stays far below 2^53 and is therefore
 * exact, and as the modulus is prime, a seed that starts above zero never becomes zero.
 */
const below = (n: number) => {
  seed = (seed * 48271) % 2147483647;
  return seed % n;
};

function randomRows({ pickerTitle = [], ballList = [] }: PickConfig): Rows {
  // Limits the values in a row by the number of rows, because the tickets multiply: six rows of 4
  // values make at most 4096 combinations, where 9 values would make over half a million.
  const most = pickerTitle.length > 3 ? 4 : pickerTitle.length > 1 ? 9 : 13;
  return pickerTitle.map((title) => {
    // `map` makes a new array, so the `splice` below takes values out of the copy and not out of
    // the play table.
    const left = (title.ballList ?? ballList).map((o) => (typeof o === "object" ? o.val : o));
    // The added 1 lets a row reach its limit; size 0 is possible too, which tests incomplete
    // selections.
    const size = below(Math.min(most, left.length, title.selectMax ?? most) + 1);
    // Each drawn value is removed from `left`, so a row never gets the same entry twice.
    return Array.from({ length: size }, () => left.splice(below(left.length), 1)).flat();
  });
}

/**
 * Flattens groups, sub-groups and plays to [type, code, play]; the first two fill the test title
 * and find the lister.
 */
const plays = playTypes.flatMap((type) =>
  playTable(type).flatMap(({ subNodes }) =>
    subNodes.flatMap((sub) =>
      sub.subNodes.map((play): [string, string, Play] => [type, play.playwayCode, play]),
    ),
  ),
);

describe("the formula counts what listing every ticket counts", () => {
  // Typed plays are left out, as their entries are not picked from rows.
  const picked = plays.filter(([, , { picker }]) => !picker.simplex);
  test.each(picked)("%s %s", (type, code, { picker, rule }) => {
    const list = listers[type]?.[code] ?? perValue;
    let complete = 0;
    // Goes on until 25 selections have made a bet, or 400 were drawn. Selections without a ticket
    // are compared as well, but don't count towards the 25.
    for (let tries = 0; tries < 400 && complete < 25; tries++) {
      const rows = randomRows(picker);
      // Keeps each place in three of four cases. `filter` preserves the order W Q B S G, without
      // which `readBet` would refuse the text.
      const positions = picker.position
        ? (["W", "Q", "B", "S", "G"].filter(() => below(4)) as ("W" | "Q")[])
        : null;
      // only selections that the picker allows
      const betContent = transNormaltoBet({ selectArr: rows, position: positions });
      if (!readBet({ lotteryTypeCode: type, playwayCode: code, betContent })) continue;
      const tickets = list(
        rows,
        (positions ?? []).map((_, i) => i),
      ).length;
      // The bet text stands on both sides so that a failure shows which selection was miscounted.
      expect([betContent, rule?.valid(rows, positions?.length ?? 0) ?? 0]).toEqual([
        betContent,
        tickets,
      ]);
      if (tickets) complete++;
    }
    // Without this, a play whose random selections never make a bet would pass with nothing but
    // zeros compared. The bound of -1 exempts `ZH`, whose lister is empty.
    expect(complete, "selections that make a bet").toBeGreaterThan(code === "ZH" ? -1 : 0);
  });
});
