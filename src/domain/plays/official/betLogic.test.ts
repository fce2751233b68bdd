/*
 * Tests the official plays along the way of a bet: tapping or typing a selection, turning it into
 * text, picking at random, and making the record. The server's `checkBet` is used too, so that
 * both sides must count a bet alike. Helpers for the play tree, odds and combinations are tested
 * at the end. Messages to the member arrive in one shared `toast` mock, which is emptied after
 * every test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { checkBet } from "../../../../server/readBet";
import { group } from "../combinations";
import { connectPlays } from "../host";
import { filterPlaywayByLotteryCode, filterRewardSeek, getLotteryOpenNumbLen } from "../playTree";
import { createBetParam } from "./betRecord";
import { transNormaltoBet, transSimplextoBet } from "./betText";
import { randList, randOrderBallList } from "./randomPick";
import { selectBall } from "./selection";
import { findPlay, playTable, playTypes } from "./tables";
import { onSimplexBetInput } from "./typedEntries";
import type { Play, SelectArr } from "./types";

const toast = vi.fn();
// Replaces only `toast` in the shared host; the other parts keep their defaults.
connectPlays({ toast });
// Tests compare the whole list of calls, so a message left from an earlier test would break them.
afterEach(() => toast.mockClear());

function find(lotteryTypeCode: string, playwayTypeCode: string, playwayCode: string): Play {
  const play = findPlay(lotteryTypeCode, playwayTypeCode, playwayCode);
  // A mistyped code stops the test here, with its name, and callers get a `Play` without checking
  // for undefined.
  if (!play) throw new Error(`no play ${playwayCode}`);
  return play;
}

/** Taps one ball after the other. */
const tap = (
  [lotteryTypeCode, playwayTypeCode, playwayCode]: [string, string, string],
  taps: [item: string | number, index: number][],
  selectArr: SelectArr,
) => {
  const pickConfig = find(lotteryTypeCode, playwayTypeCode, playwayCode).picker;
  // Every tap starts from the selection that the one before returned, as on the screen.
  return taps.reduce<SelectArr>(
    (selected, [item, index]) =>
      selectBall({ item, index, selectArr: selected, pickConfig, playwayCode, lotteryTypeCode }),
    selectArr,
  );
};

test("a tap picks a ball, a second one drops it, and the given selection stays", () => {
  const before = [["1"], [], [], [], []];
  expect(
    tap(
      ["SSC", "WX", "WXZXFS"],
      [
        ["3", 0],
        ["1", 0],
      ],
      before,
    ),
  ).toEqual([["3"], [], [], [], []]);
  // The nested row is checked too, since a shallow copy of the selection would still share it.
  expect(before[0]).toEqual(["1"]);
});

// The row holds five. New balls go to the end, so the oldest stands first: 05 leaves and 06 is
// added. The rows must therefore stay in the order of tapping, not sorted.
test("a full row drops its oldest ball", () => {
  const five = ["05", "04", "03", "02", "01"];
  expect(tap(["LHC", "ZXBZ", "WBZ"], [["06", 0]], [five])).toEqual([
    ["04", "03", "02", "01", "06"],
  ]);
});

test("rows that exclude each other never hold the same number", () => {
  // The 2 moves out of the second row into the first; the next line moves the 1 the other way and
  // leaves the first row empty.
  expect(tap(["K3", "TH", "ETHDX"], [[2, 0]], [[1], [2, 3]])).toEqual([[1, 2], [3]]);
  expect(tap(["K3", "TH", "ETHDX"], [[1, 1]], [[1], [2, 3]])).toEqual([[], [2, 3, 1]]);
});

/**
 * A full red row for the first case. Its last five fill the 拖码 row in the third.
 */
const six = ["01", "02", "03", "04", "05", "06"];
// Unlike the row above that drops its oldest ball, these refuse the tap, either because the row is
// full or because the number stands in the other row of its zone.
test.each<[[string, string], string, number, string[][], string]>([
  [["SSQ", "BZTZ"], "07", 0, [six, []], "红球最多选6个,您可以取消选中的重新选择"],
  [["SSQ", "DTTZ"], "01", 0, [[], ["01"], []], "当前号码已在红球拖码中,请您重新选择"],
  [["SSQ", "DTTZ"], "07", 1, [[], six.slice(1), []], "红球拖码最多选5个,您可以取消选中的重新选择"],
  [["DLT", "DTTZ"], "01", 1, [["01"], [], [], []], "当前号码已在蓝球胆码中,请您重新选择"],
  [["DLT", "DTTZ"], "02", 2, [[], [], ["01"], []], "黄球胆码最多选1个,您可以取消选中的重新选择"],
])("%j refuses %s in row %i", ([type, code], item, index, selectArr, message) => {
  expect(tap([type, code, code], [[item, index]], selectArr)).toEqual(selectArr);
  // Exactly one message, with the zone, row and limit in its words.
  expect(toast.mock.calls).toEqual([[message]]);
});

test("the same ball number may stand in the red and in the blue zone", () => {
  // Red numbers stand in rows 0 and 1, blue ones in row 2, so 01 in row 0 doesn't stop 01 in row
  // 2.
  expect(tap(["SSQ", "DTTZ", "DTTZ"], [["01", 2]], [["01"], ["02"], []])[2]).toEqual(["01"]);
  expect(toast).not.toHaveBeenCalled();
});

test("bet texts sort as texts and leave the selection alone", () => {
  const selectArr = [[9, 10], [2]];
  // As texts "10" comes before "9". Balls are joined by spaces, rows by "|", and the positions go
  // in front with a colon.
  expect(transNormaltoBet({ selectArr, position: ["W", "S"] })).toBe("W S:10 9|2");
  // `sort` works in place, so sorting the rows without a copy would reorder what the member sees.
  expect(selectArr).toEqual([[9, 10], [2]]);
  expect(transNormaltoBet({ selectArr: [["3", "1"], ["5"]], position: null })).toBe("1 3|5");
  const typed = { selectArr: ["321", "123"], position: null, lotteryTypeCode: "SSC" };
  // Typed entries keep their order, as 321 and 123 are different bets. A digit string is split
  // into digits, while a PK10 entry is already a list of numbers.
  expect(transSimplextoBet(typed)).toBe("3 2 1|1 2 3");
  expect(transSimplextoBet({ selectArr: [["03", "01"]], lotteryTypeCode: "PK10" })).toBe("03 01");
});

// Each case is a pasted text and the entries that must come out. Repeats go, as do entries with a
// wrong length or sign, and those the play doesn't allow, such as 555 in HSANHHZUX or 0101 in
// CQ2DS. Full-width digits are read like plain ones. "01 02 03 04" gives nothing in CQ2DS, but
// with a comma between the pairs both are read.
test.each<[string, string, string, string, SelectArr]>([
  [
    "SSC",
    "WX",
    "WXZXDS",
    "12345,12345;67890|1234x 123\r\n54321，11111；22222、33333",
    ["12345", "67890", "54321", "11111", "22222", "33333"],
  ],
  ["SSC", "HSAN", "HSANHHZUX", "112 123 555", ["112", "123"]],
  [
    "PK10",
    "CQE",
    "CQ2DS",
    "0102 010 0111 0101 0201 0102",
    [
      ["01", "02"],
      ["02", "01"],
    ],
  ],
  ["PCDD", "EM", "HEZUXDS", "33 34", ["34"]],
  ["SSC", "WX", "WXZXDS", " ,, ", []],
  ["SSC", "WX", "WXZXDS", "12345\u200b\n１２３４６　54321\t5 4 3 2", ["12345", "12346", "54321"]],
  // As the basket writes them.
  ["SSC", "WX", "WXZXDS", "1 2 3 4 5|5 4 3 2 1 | 1 2 3", ["12345", "54321"]],
  [
    "PK10",
    "CQE",
    "CQ2DS",
    "01 02, 03 04\n05 06\n0102 0708",
    [
      ["01", "02"],
      ["03", "04"],
      ["05", "06"],
      ["07", "08"],
    ],
  ],
  ["PK10", "CQE", "CQ2DS", "01 02 03 04", []],
  // Out of a table: whole entries side by side, or a cell for each number.
  [
    "PK10",
    "CQE",
    "CQ2DS",
    "01 02\t03 04\t0506\n07\t08",
    [
      ["01", "02"],
      ["03", "04"],
      ["05", "06"],
      ["07", "08"],
    ],
  ],
  // One number is a whole bet here.
  ["11X5", "RXDS", "YZYDS", "01 02 03", [["01"], ["02"], ["03"]]],
])("%s %s %s reads %j", (lotteryTypeCode, playwayTypeCode, playwayCode, text, entries) => {
  const pickConfig = find(lotteryTypeCode, playwayTypeCode, playwayCode).picker;
  const input = { text, pickConfig, lotteryTypeCode, count: 0, playwayTypeCode, playwayCode };
  expect(onSimplexBetInput(input)).toEqual(entries);
});

/**
 * Every play in the tables as type, group and code. It is built while the module loads because
 * `test.each` needs its cases before any test runs.
 */
const allPlays = playTypes.flatMap((type) =>
  playTable(type).flatMap(({ playwayTypeCode, subNodes }) =>
    subNodes.flatMap((sub) =>
      sub.subNodes.map((play): [string, string, string] => [
        type,
        playwayTypeCode,
        play.playwayCode,
      ]),
    ),
  ),
);

// Plays with the code ZH are left out; the PCDD one gives no random bet, as a test below shows.
test.each(allPlays.filter(([, , code]) => code !== "ZH"))(
  "a random pick of %s %s %s is a bet that is accepted",
  (lotteryTypeCode, playwayTypeCode, playwayCode) => {
    const pickConfig = find(lotteryTypeCode, playwayTypeCode, playwayCode).picker;
    // A single random pick could pass by luck, so each play is tried 20 times.
    for (let i = 0; i < 20; i++) {
      const picked = randOrderBallList({
        pickConfig,
        position: pickConfig.position,
        minPosition: pickConfig.position?.length,
        lotteryTypeCode,
        playwayTypeCode,
        playwayCode,
      });
      // A play that yields no pick fails here, and TypeScript knows from then on that there is
      // one.
      if (!picked) throw new Error("no pick");
      const { betCount, betContent } = picked;
      expect(betCount).toBeGreaterThan(0);
      // A play without `randMax` has no upper limit.
      expect(betCount).toBeLessThanOrEqual(pickConfig.randMax ?? Number.POSITIVE_INFINITY);
      // The server counts again from the text alone, so this fails when the text loses something
      // or the two sides count differently.
      expect(checkBet({ lotteryTypeCode, playwayCode, betContent }).count).toBe(betCount);
    }
  },
);

/**
 * Fields that a record needs but that these tests don't look at.
 */
const record = { playwayTypeName: "", playwayName: "", rpRate: 0 };

test("random records: too few positions end the list, picks without a bet are left out", () => {
  const pick = (type: string, group: string, code: string) => ({
    ...record,
    pickConfig: find(type, group, code).picker,
    lotteryTypeCode: type,
    playwayTypeCode: group,
    playwayCode: code,
  });
  // The play needs 4 positions. With 3 the list stays empty, and the single message shows that it
  // ended at once and didn't try three times. With 4 all three records come.
  const rsz = { ...pick("SSC", "RXS", "RSZUX4"), minPosition: 4 };
  expect(randList(3, { ...rsz, position: ["B", "S", "G"] })).toEqual([]);
  expect(toast.mock.calls).toEqual([["请选择至少4个位置"]]);
  expect(randList(3, { ...rsz, position: ["Q", "B", "S", "G"] })).toHaveLength(3);
  // Here no pick makes a bet, so all three are left out, without an endless search for better
  // ones.
  expect(randList(3, pick("PCDD", "ZH", "ZH"))).toEqual([]);
});

test("a record's amount is exact and in yuan", () => {
  const bet = { ...record, playwayCode: "WXZXFS", betContent: "" };
  const amount = (betCount: number, completeUnitAmount?: number, betMultiple?: number) =>
    createBetParam({ ...bet, betCount, completeUnitAmount, betMultiple }).countAmount;
  // Plain floating point gives 0.9000000000000001 here and 28.999999999999996 for 0.29 times 100,
  // and `toBe` accepts neither.
  expect(amount(3, 0.1, 3)).toBe(0.9);
  expect(amount(1, 0.29, 100)).toBe(29);
  // Without unit and multiple, 3 bets cost 6, so the defaults come to 2 yuan a bet.
  expect(amount(3)).toBe(6);
  // A unit of 0 counts as given and isn't replaced by the default.
  expect(amount(3, 0)).toBe(0);
});

test("combinations keep the order of the list", () => {
  expect(group([..."abcd"], 3).map((c) => c.join(""))).toEqual(["abc", "abd", "acd", "bcd"]);
  // Fewer items than asked for make no combination, not a shorter one.
  expect(group([..."ab"], 3)).toEqual([]);
});

test("plays hidden on a lottery go, and groups that are empty then", () => {
  // `playwayTag` lists lottery codes with commas between them. They are compared whole: CQSSC
  // hides "a" and "c", while "b" with CQSSC2 stays. Group A has nothing left and goes.
  const tree = [
    { playwayTypeCode: "A", subNodes: [{ playwayCode: "a", playwayTag: "X,CQSSC" }] },
    {
      playwayTypeCode: "B",
      subNodes: [
        { playwayCode: "b", playwayTag: "CQSSC2" },
        { playwayCode: "c", playwayTag: "CQSSC" },
      ],
    },
  ];
  expect(filterPlaywayByLotteryCode({ playwayTree: tree, lotteryCode: "CQSSC" })).toEqual([
    { playwayTypeCode: "B", subNodes: [{ playwayCode: "b", playwayTag: "CQSSC2" }] },
  ]);
  // The tree that was passed in still has both plays of group B, so filtering works on a copy.
  expect(tree[1]?.subNodes).toHaveLength(2);
});

test("a zodiac combination has the odds of its weakest zodiac", () => {
  // The same four odds for either group. LX gets the lowest, 3, and skips the missing one, which
  // would turn a plain `Math.min` into NaN. HX gets the 4 of the first entry.
  const odds = (playwayTypeCode: string) =>
    filterRewardSeek(
      [4, undefined, 3, 5].map((maxMemOdds) => ({ playwayTypeCode, rewardSeek: { maxMemOdds } })),
    );
  expect(odds("LX")).toEqual({ maxMemOdds: 3 });
  expect(odds("HX")).toEqual({ maxMemOdds: 4 });
});

test("draw lengths", () => {
  // How many numbers a draw of each type has, in the order of the list.
  expect(["PK10", "SSQ", "K3", "ZHISHU", "11X5"].map(getLotteryOpenNumbLen)).toEqual([
    10, 7, 3, 5, 5,
  ]);
});
