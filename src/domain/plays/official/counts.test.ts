/*
 * Pins the number of bets for chosen selections, worked out by hand, along with the texts that
 * must be refused and the price of a bet. Most cases go as bet text through `readBet` and
 * `checkBet`, the way a bet arrives at the server. Two kinds of zero are kept apart: an allowed
 * but incomplete selection belongs in the `countsOf` tables, a text that can't be read belongs in
 * the list of refused ones.
 */
import { expect, test } from "vitest";
import { amountOf, checkBet, readBet } from "../../../../server/readBet";
import { checkBetCount } from "./betCount";

type Case = [play: string, betContent: string, bets: number];

const digits = "0 1 2 3 4 5 6 7 8 9";
/**
 * Two characters for each number, as the plays write them: `balls(3)` is "01 02 03".
 */
const balls = (n: number) =>
  Array.from({ length: n }, (_, i) => String(i + 1).padStart(2, "0")).join(" ");
/**
 * Includes both 0 and `n`. Cutting the first two characters off `upTo(26)` therefore leaves the
 * sums 1 to 26.
 */
const upTo = (n: number) => Array.from({ length: n + 1 }, (_, i) => i).join(" ");

function countsOf(lotteryTypeCode: string, cases: Case[]) {
  test.each(cases)(`${lotteryTypeCode} %s "%s": %i`, (playwayCode, betContent, bets) => {
    const bet = { lotteryTypeCode, playwayCode, betContent };
    // `checkBet` gives count 0 for a refused text too, so a typing mistake in a case that expects
    // 0 would go unnoticed without this line.
    expect(readBet(bet), "a selection that the picker allows").toBeDefined();
    expect(checkBet(bet)).toEqual({ count: bets, valid: bets > 0 });
  });
}

// Shared digits are the hard cases. `WXZUX20` with "1 8|1 2 3" needs a triple and two others:
// triple 1 leaves only 2 and 3, which is 1 bet, and triple 8 allows any two of three, which is 3,
// together 4. `RSZXFS` takes four of five rows: 1 bet without the last row, and 2 for each of the
// four choices that include it, together 9.
countsOf("SSC", [
  ["WXZXFS", "1|2|3|4|5 6", 2],
  ["WXZXFS", "1|2|3|4|", 0],
  ["WXZXZUH", "1|2|3|4|5", 5],
  ["SXZXZUH", "1|2|3|4", 4],
  ["WXZXDS", "1 2 3 4 5|6 7 8 9 0", 2],
  ["WXZXDS", "1 2 3 4 5|6 7 8 9", 0],
  // two rows that share digits
  ["WXZUX60", "8|0 2 5", 1],
  ["WXZUX60", "8|0 2 5 8", 1],
  ["WXZUX60", "8|0 2 8", 0],
  ["WXZUX30", "2 8|0", 1],
  ["WXZUX30", "2 8|2", 0],
  ["WXZUX20", "1 8|1 2 3", 4],
  ["WXZUX10", "8|8", 0],
  ["WXZUX5", "1 2|2 3", 3],
  ["WXZUX120", digits, 252],
  // sums
  ["QSANZXHZ", "1", 3],
  ["QSANZXHZ", upTo(27), 1000],
  ["QSANZUXHZ", "3", 2],
  ["HSANZUXHZ", upTo(26).slice(2), 210],
  ["QEZXHZ", "9 18", 11],
  ["QEZUXHZ", "1 9 17", 7],
  // groups of three
  ["QSANZUSAN", "5 8", 2],
  ["QSANZUSAN", "5", 0],
  ["ZSANZUL", "1 2 5 8", 4],
  ["QSANHHZUX", "0 0 1|1 2 3|0 0 0", 2],
  ["QSANHHZUX", "0 0 1|1 2 3|0 0 0|1 2", 0],
  ["QEZUXDS", "5 8|5 5", 1],
  ["DWD", "|1 2 3|||", 3],
  ["DWD", "||||", 0],
  ["HSANEMBDW", "1 2 3", 3],
  ["H2DXDS", "大 小|单", 2],
  ["ZHDXDS", "大 小 单 双", 4],
  // any positions
  ["REZXFS", "1 2|3|||4", 5],
  ["REZXFS", "1 2 3||||", 0],
  ["RSANZXFS", "1 2|3|||4", 2],
  ["RSZXFS", "1|2|3|4|5 6", 9],
  ["RSANZUL", "B S G:1 2 5", 1],
  ["RSANZUL", "Q B S G:1 2 5", 4],
  ["RSANZUL", "W Q B S G:1 2 5", 10],
  ["RSANZUL", "S G:1 2 5", 0],
  ["REZXDS", "S G:5 8|1 2", 2],
  ["REZXDS", "W Q B S G:5 8|1 2", 20],
  ["RSZUX12", "Q B S G:8|0 6", 1],
  ["LHD", "和 虎 龙", 3],
  ["Q5Z1ZUX60", "1 2", 2],
]);

// `CQ3FS` has 8 combinations here, 4 of them with a repeated number. Six full rows give 10 x 9 x 8
// x 7 x 6 x 5 = 151200.
countsOf("PK10", [
  ["CGJ", "01 05", 2],
  // no number comes in twice
  ["CQ2FS", "01|01", 0],
  ["CQ2FS", "01 02|01 02", 2],
  ["CQ3FS", "01 02|02 03|03 04", 4],
  ["CQ6FS", Array(6).fill(balls(10)).join("|"), 151200],
  ["CQ2DS", "01 02|02 01", 2],
  ["CQ2DS", "01 01", 0],
  ["CQ3DS", "01 02", 0],
  ["DWD", `${balls(10)}|||||||||03`, 11],
  ["GYHZ", "03 19", 2],
  ["GJLH", "虎 龙", 2],
  ["YJDXDS", "大 单", 2],
]);

countsOf("11X5", [
  ["QSZXFS", "01 02|01 02|03", 2],
  ["QSZUXFS", "01 02 03 04", 4],
  ["QEZUXDS", "01 02", 1],
  ["QEZXDS", "11 11", 0],
  ["BZWFS", balls(7), 0],
  ["BZWFS", balls(11), 165],
  ["BZWDS", balls(8), 1],
  ["YZYDS", "01|11", 2],
  ["CZW", "03 09", 2],
  ["DDS", "0单5双", 1],
  ["BDWD", "01 02", 2],
  ["DWD", "01||02 03||", 3],
]);

// `FSTZ` chooses 6 reds and one blue: 7 reds give 7 choices, times 2 blues is 14. Five bankers in
// `DTTZ` leave one place, so two others and three blues make 6.
countsOf("SSQ", [
  ["BZTZ", `${balls(6)}|01`, 1],
  ["BZTZ", `${balls(5)}|01`, 0],
  ["FSTZ", `${balls(7)}|01 02`, 14],
  ["FSTZ", `${balls(20)}|${balls(16)}`, 620160],
  ["FSTZ", `${balls(6)}|01 02`, 0],
  ["FSTZ", `${balls(7)}|01`, 0],
  ["DTTZ", "10|01 02 03 04 05|01", 1],
  ["DTTZ", "10 11 12 13 14|01 02|01 02 03", 6],
  ["DTTZ", "10|01 02 03 04|01", 0],
  ["DTTZ", "10 11 12 13 14|01|01", 0],
  ["DDSH", "01 02|01", 3],
]);

// Four bankers leave one place for either of two others, hence 2 bets with a single yellow pair.
countsOf("DLT", [
  ["BZTZ", `${balls(5)}|01 02`, 1],
  ["BZTZ", `${balls(5)}|01`, 0],
  ["DTTZ", "10|01 02 03 04 05|10|01 02 03", 15],
  ["DTTZ", "10 11 12 13|01 02|10|01", 2],
  ["DTTZ", "10 11 12 13|01|10|01", 0],
  ["DDSH", "01|01 02", 3],
]);

countsOf("ZHISHU", [
  ["DWD", "1 3|0", 3],
  ["DWD", "|", 0],
]);

// Sum 10 has 63 draws of three digits and sum 9 has 55.
countsOf("PCDD", [
  ["BS", "红波 绿波  蓝波", 3],
  ["ZXHZ", "10 9", 118],
]);

test("a missing play and a malformed selection make no bet", () => {
  const count = (playwayTypeCode: string, playwayCode: string, selectArr: string[][]) =>
    checkBetCount({ lotteryTypeCode: "SSC", playwayTypeCode, playwayCode, selectArr, count: 0 });
  expect(count("WX", "WXZXFS", [["1"]])).toBe(0);
  expect(count("WX", "WXZXFS", null as unknown as string[][])).toBe(0);
  // The code exists, but under `WX`. The next line has the same rows in the right group and shows
  // that nothing else causes the 0.
  expect(count("HS", "WXZXFS", [["1"], ["1"], ["1"], ["1"], ["1"]])).toBe(0);
  expect(count("WX", "WXZXFS", [["1"], ["1"], ["1"], ["1"], ["1"]])).toBe(1);
});

// "1|2|3|4" lacks the fifth row and is refused, whereas "1|2|3|4|" above has an empty one and
// merely counts 0. Others fail on a repeated value or entry, an unknown character or code,
// positions that are missing, repeated or out of order, a ball that is both banker and other, or
// too many picks.
test.each([
  ["SSC", "WXZXFS", "1|2|3|4"],
  ["SSC", "WXZXFS", "1 1|2|3|4|5"],
  ["SSC", "WXZXFS", "10|2|3|4|5"],
  ["SSC", "WXZXFS", "W:1|2|3|4|5"],
  ["SSC", "WXZXDS", "1 2 3 4 5|1 2 3 4 5"],
  ["SSC", "WXZXDS", "1 2 3 4 x"],
  ["SSC", "REZXDS", "5 8"],
  ["SSC", "REZXDS", "G S:5 8"],
  ["SSC", "REZXDS", "S S:5 8"],
  ["SSC", "NOSUCH", "1"],
  ["NOSUCH", "DWD", "1"],
  ["SSQ", "BZTZ", `${balls(7)}|01`],
  ["SSQ", "DTTZ", "01|01 02 03 04 05|01"],
  ["K3", "ETHDX", "1 2|2 3"],
  ["LHC", "WBZ", balls(6)],
])("%s %s refuses the text %j", (lotteryTypeCode, playwayCode, betContent) => {
  expect(checkBet({ lotteryTypeCode, playwayCode, betContent })).toEqual({
    count: 0,
    valid: false,
  });
});

test("a bet is priced exactly", () => {
  // In plain floating point 0.29 * 100 is 28.999999999999996, so a simple product could miss 87.
  expect(amountOf(3, { unitAmount: 0.29, betMultiplier: 100 })).toBe(87);
  for (const [unitAmount, betMultiplier] of [
    [2, 0],
    [2, 1.5],
    [0, 1],
    [-2, 1],
    ["x", 1],
  ] as const) {
    // The result is undefined and not 0, so that a bet without a valid price can't be taken for a
    // free one.
    expect(amountOf(1, { unitAmount, betMultiplier })).toBeUndefined();
  }
});
