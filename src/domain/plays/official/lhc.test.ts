/*
 * Checks the tables of the two seven-ball games, LHC and LSC, as other code gets them from
 * `playTable` and `findPlay`. The helpers read a play's options, pick the first few and run the
 * play's rule on them, so option lists and bet counts are tested together. Further tests cover
 * where the two games differ, the generated dragon-tiger plays, the half waves and the help texts.
 */
import { describe, expect, test } from "vitest";
import { findPlay, playTable } from "./tables";
import type { BallOption } from "./types";

type Game = "LHC" | "LSC";

/**
 * Throws for a missing play, so a wrong code shows up as such and not as a wrong count.
 */
const find = (game: Game, group: string, code: string) => {
  const play = findPlay(game, group, code);
  if (!play) throw new Error(`${game} has no ${group} ${code}`);
  return play;
};

/**
 * Plays with text options keep the list in their row; number plays have a row with only a title,
 * so the picker's own list is used. Options that are objects are reduced to the value that a
 * selection holds.
 */
const optionsOf = (game: Game, group: string, code: string) => {
  const { picker } = find(game, group, code);
  return (picker.pickerTitle?.[0]?.ballList ?? picker.ballList ?? []).map((option) =>
    typeof option === "object" ? option.val : option,
  );
};

/** The count for the first `n` options of the play's row. */
const countFirst = (game: Game, group: string, code: string, n: number) =>
  find(game, group, code).rule?.valid([optionsOf(game, group, code).slice(0, n)], 0);

/**
 * Gives undefined for an unknown group; otherwise the codes in table order.
 */
const playCodes = (game: Game, group: string) =>
  playTable(game)
    ?.find((node) => node.playwayTypeCode === group)
    ?.subNodes.flatMap(({ subNodes }) => subNodes.map((play) => play.playwayCode));

// Since `countFirst` slices the real option list, the expected numbers also prove that the list is
// long enough: a list of 48 numbers would count 48 where 49 is expected.
describe("bets of LHC", () => {
  // group, play, [picked options → bets]
  test.each<[string, string, [number, number][]]>([
    [
      "TM",
      "TM",
      [
        [0, 0],
        [1, 1],
        [25, 25],
        [49, 49],
      ],
    ],
    [
      "SB",
      "TBB",
      [
        [3, 3],
        [12, 12],
      ],
    ],
    ["TX", "TX", [[12, 12]]],
    [
      "ZT",
      "ZMT6",
      [
        [1, 1],
        [49, 49],
      ],
    ],
    ["ZM16", "ZM1", [[9, 9]]],
    // a thirteenth number is too many: only the zodiac strip can add it
    [
      "LM",
      "SZE",
      [
        [2, 0],
        [3, 1],
        [4, 4],
        [5, 10],
        [12, 220],
        [13, 0],
      ],
    ],
    [
      "LM",
      "SIQZ",
      [
        [3, 0],
        [4, 1],
        [12, 495],
        [13, 0],
      ],
    ],
    [
      "LM",
      "TC",
      [
        [1, 0],
        [2, 1],
        [12, 66],
        [13, 0],
      ],
    ],
    [
      "HX",
      "2HX",
      [
        [1, 0],
        [4, 6],
        [12, 66],
      ],
    ],
    ["HX", "6HX", [[12, 924]]],
    [
      "HX",
      "11HX",
      [
        [10, 0],
        [11, 1],
        [12, 12],
      ],
    ],
    [
      "ZXBZ",
      "WBZ",
      [
        [4, 0],
        [5, 1],
        [6, 0],
      ],
    ],
    [
      "ZXBZ",
      "SEBZ",
      [
        [11, 0],
        [12, 1],
        [13, 0],
      ],
    ],
    [
      "LX",
      "WLX",
      [
        [4, 0],
        [5, 1],
        [12, 792],
      ],
    ],
    [
      "LHD",
      "LHD1V7",
      [
        [1, 1],
        [2, 2],
      ],
    ],
    ["L2M", "JIO", [[3, 3]]],
    ["L2M", "QSB", [[4, 4]]],
  ])("%s %s", (group, code, cases) => {
    // The size stays next to its count, so a failure shows which number of picks went wrong.
    expect(cases.map(([n]) => [n, countFirst("LHC", group, code, n)])).toEqual(cases);
  });

  test("a selection without a row or with two rows makes no bet", () => {
    for (const group of playTable("LHC") ?? []) {
      for (const play of group.subNodes.flatMap(({ subNodes }) => subNodes)) {
        // Every rule of this game wants exactly one row, so an empty selection fails on the row
        // count alone.
        expect(play.rule?.valid([], 0)).toBe(0);
        // Two rows count 0 even though each of them holds a number.
        expect(play.rule?.valid([["01"], ["02"]], 0)).toBe(0);
      }
    }
  });
});

test("LSC has sixty numbers, the elements, and no SHANGX", () => {
  expect(countFirst("LSC", "TM", "TM", 60)).toBe(60);
  // Ten numbers give 10·9·8/6 = 120 sets of three.
  expect(countFirst("LSC", "LM", "SZE", 10)).toBe(120);
  // Fifteen is over the limit of twelve, which holds for this game as well.
  expect(countFirst("LSC", "LM", "SZE", 15)).toBe(0);
  expect(optionsOf("LSC", "WX", "WX")).toEqual(["金", "木", "水", "火", "土"]);
  expect(countFirst("LSC", "WX", "WX", 5)).toBe(5);
  // The comparison covers the order of the codes too.
  expect(playCodes("LSC", "L2M")).toEqual(
    playCodes("LHC", "L2M")?.filter((code) => code !== "SHANGX"),
  );
  // The elements come in just before the last group, so that group stays last in both games.
  expect(
    playTable("LSC")
      ?.map((group) => group.playwayTypeCode)
      .slice(-3),
  ).toEqual(["LHD", "WX", "L2M"]);
});

test("dragon-tiger plays pair every two of the seven places", () => {
  const plays = playTable("LHC")?.find((group) => group.playwayTypeCode === "LHD")?.subNodes[0];
  const names = plays?.subNodes.map((play) => `${play.playwayCode} ${play.playwayName}`) ?? [];
  // Seven places give 7·6/2 = 21 pairs.
  expect(names).toHaveLength(21);
  // Index 5 is the last pair of the first place and index 6 the first pair of the second, which
  // checks the step from one place to the next.
  expect([names[0], names[5], names[6], names[20]]).toEqual([
    "LHD1V2 正码一VS正码二",
    "LHD1V7 正码一VS特码",
    "LHD2V3 正码二VS正码三",
    "LHD6V7 正码六VS特码",
  ]);
});

test.each<Game>(["LHC", "LSC"])("half waves of %s stand for fixed numbers up to 48", (game) => {
  const row = find(game, "SB", "TBB").picker.pickerTitle?.[0]?.ballList as BallOption[];
  const numbersOf = (val: string) => row.find((option) => option.val === val)?.includeNumbs;
  // The colour changes slowest: four properties of red, then four of blue, then four of green.
  expect(row.map((option) => option.code).join(" ")).toBe(
    "HD HS HDA HX LD LS LDA LX LVD LVS LVDA LVX",
  );
  // The big half starts at 25 and ends at 48, so 46 is the last red number in it.
  expect(numbersOf("红大")).toEqual(["29", "30", "34", "35", "40", "45", "46"]);
  // The small half ends at 24.
  expect(numbersOf("绿小")).toEqual(["05", "06", "11", "16", "17", "21", "22"]);
  // The filter type must pick exactly one option of each colour.
  expect(row.filter(({ filterType }) => filterType === "大").map(({ val }) => val)).toEqual([
    "红大",
    "蓝大",
    "绿大",
  ]);
});

test("every play explains itself with the numbers of its own game", () => {
  // Each pattern holds wording that belongs to the other game, so a text built for the wrong game
  // is caught.
  for (const [game, other] of [
    ["LHC", /60|214|31至/],
    ["LSC", /和局|175|25至/],
  ] as const) {
    for (const group of playTable(game) ?? []) {
      for (const { playwayCode, picker } of group.subNodes.flatMap(({ subNodes }) => subNodes)) {
        // The code is passed as the message, so a failure names the play.
        expect(picker.help, playwayCode).toBeTruthy();
        expect(picker.help, playwayCode).not.toMatch(other);
      }
    }
  }
});
