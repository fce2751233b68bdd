/*
 * Checks the rules of every play by settling real bets against draws that should lose and draws
 * that should win. The cases stand in two tables by lottery type, one for official and one for
 * credit play, and small builders write the rows that differ only by place or code prefix. For
 * each type, one test demands that no listed play lacks a case, and another sends each case
 * through the bet check and then through settle, which shapes the draw and asks prizeOf. The tests
 * at the end compare exact amounts, and results that give the stake back. The tables must be
 * complete before describe.each reads them, so the assignments between them come first.
 */
import { describe, expect, it } from "vitest";
import { findNumbAnimal, zodiacAt } from "@/domain/draws/zodiac";
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { creditPlayTables } from "@/domain/plays/credit/tables";
import { findPlay, playTable, playTypes } from "@/domain/plays/official/tables";
import { checkBet } from "./readBet";
import { findCreditPlay, isCreditBet } from "./world/creditPlays";
import { type Lottery, lotteries } from "./world/lotteries";
import { creditCode } from "./world/official/markSix";
import { prizeOf } from "./world/settlement";

/** Without a winning draw, that of the play's example in the app's help. */
type Case = [code: string, bet: string, lost: string, won?: string];

/**
 * Both ends are included: upTo(6, 2) gives 2 to 6. When first is one more than last the result is
 * empty, which lets the loops over pairs below end without a special case, as upTo(4, 5) does.
 */
const upTo = (last: number, first = 1) =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);
/**
 * Counts from zero, and gives an empty string past the end.
 */
const nth = (at: number, of: string) => of.split(" ")[at] ?? "";
/** The draw with one place changed. */
const withNumber = (draw: string, place: number, number: string) =>
  draw
    .split(" ")
    .map((one, at) => (at === place ? number : one))
    .join(" ");

/**
 * Rows for plays on three digits, wherever those stand: `at` puts the losing digits into a full
 * draw, and `ticked` goes before the bet for plays that also name their places. No winning draw is
 * given, so the help example serves. The losing digits are near misses: 111 does have the sum 3
 * but is three of a kind, 855 repeats a digit, and 285 has the right digits in the wrong order.
 */
const threeDigits = (prefix: string, at: (digits: string) => string, ticked = ""): Case[] => [
  [`${prefix}ZUXHZ`, `${ticked}3`, at("111")],
  [`${prefix}HHZUX`, `${ticked}0 0 1`, at("011")],
  [`${prefix}ZUL`, `${ticked}2 5 8`, at("855")],
  [`${prefix}ZUSAN`, `${ticked}5 8`, at("555")],
  [`${prefix}ZXHZ`, `${ticked}1`, at("011")],
  [`${prefix}ZXDS`, `${ticked}2 5 8`, at("285")],
];
/**
 * The same for two digits. The second row brings its own winning draw, because it tests one sum
 * both ways: 33 and 15 each add up to 6, but the pair loses and the two different digits win.
 */
const twoDigits = (prefix: string, at: (digits: string) => string, ticked = ""): Case[] => [
  [`${prefix}ZUXHZ`, `${ticked}1`, at("11")],
  [`${prefix}ZUXHZ`, `${ticked}6`, at("33"), at("15")],
  [`${prefix}ZUXFS`, `${ticked}5 8`, at("88")],
  [`${prefix}ZUXDS`, `${ticked}5 8`, at("55")],
  [`${prefix}ZXHZ`, `${ticked}1`, at("11")],
  [`${prefix}ZXDS`, `${ticked}5 8`, at("85")],
];
/**
 * The four digits stand behind a leading 1 in each losing draw, and fail by how often a digit
 * repeats. For the bet 8|2 the draw 8822 has two of each where three 8s and one 2 are needed; for
 * 8|0 6 the draw 0668 doubles the 6 in place of the 8.
 */
const fourDigits = (prefix: string, ticked = ""): Case[] => [
  [`${prefix}4`, `${ticked}8|2`, "18822"],
  [`${prefix}6`, `${ticked}2 8`, "12228"],
  [`${prefix}12`, `${ticked}8|0 6`, "10668"],
  [`${prefix}24`, `${ticked}0 2 6 8`, "12668"],
];
/**
 * Cutting to five lets the same filler serve two or three digits: 111 becomes 11146, and 11
 * becomes 11467.
 */
const front = (digits: string) => `${digits}46777`.slice(0, 5);
/**
 * The mirror of front, with the digits at the end: 111 becomes 46111, and 11 becomes 74611.
 */
const back = (digits: string) => `77746${digits}`.slice(-5);

const cars = "03 05 08 01 10 07 02 04 06 09";
/**
 * The order of `cars` moved on by one place, with the last car now first. No place keeps its car,
 * so a bet on a car at its place in one order loses in the other.
 */
const raceLost = "09 03 05 08 01 10 07 02 04 06";
const eleven = "08 04 11 05 03";
/**
 * The five drawn numbers come first and three that were not drawn follow, so a prefix of up to
 * five holds only hits, and a longer one holds all five and some misses.
 */
const elevenPicks = "08 04 11 05 03 01 02 06";

/**
 * A row of three entries wins by the help example, a row of four by its own last entry. Types that
 * share rows, or whose rows are built by a function, are assigned further down.
 */
const official: Partial<Record<LotteryTypeCode, Case[]>> = {
  SSC: [
    ["WXZUX5", "2|8", "22888"],
    ["WXZUX10", "2|8", "22888"],
    ["WXZUX20", "8|0 2", "00028"],
    ["WXZUX30", "2 8|0", "22800"],
    ["WXZUX60", "8|0 2 5", "00258"],
    ["WXZUX120", "0 2 5 6 8", "00258"],
    ["WXZXZUH", "4|5|6|7|8", "45679"],
    ["WXZXDS", "2 3 4 5 6", "23465"],
    ["WXZXFS", "2|3|4|5|6", "23465"],
    ...fourDigits("SXZUX"),
    ["SXZXZUH", "5|6|7|8", "15679"],
    ["SXZXDS", "3 4 5 6", "33465"],
    ["SXZXFS", "3|4|5|6", "33465"],
    ...threeDigits("QSAN", front),
    ["QSANZXFS", "2|5|8", "28546"],
    ...threeDigits("ZSAN", (digits) => `4${digits}6`),
    ["ZSANZXFS", "2|5|8", "42856"],
    ...threeDigits("HSAN", back),
    ["HSANZXFS", "2|5|8", "25846"],
    ...twoDigits("QE", front),
    ["QEZXFS", "5|8", "85467"],
    ...twoDigits("HE", back),
    ["HEZXFS", "5|8", "58467"],
    ["DWD", "1||||", "21111"],
    ["QSANEMBDW", "1 2", "11324"],
    ["QSANYMBDW", "1", "23411"],
    ["HSANEMBDW", "1 2", "12113"],
    ["HSANYMBDW", "1", "11234"],
    ["H2DXDS", "大|单", "46736"],
    ["Q2DXDS", "大|单", "36467"],
    ["ZHDXDS", "大", "94900"],
    ...twoDigits("RE", back, "S G:"),
    ["REZXFS", "1||||4", "12345"],
    ...threeDigits("RSAN", back, "B S G:"),
    ["RSANZXFS", "1|2|||4", "12435"],
    ...fourDigits("RSZUX", "Q B S G:"),
    ["RSZXFS", "1|2|3||4", "12345"],
    ["RSZXDS", "Q B S G:3 4 5 6", "33465"],
    ["LHD", "龙", "82348"],
    ["XLD", "玄", "81845"],
    ["Q5Z1ZUX10", "2", "22228"],
    ["Q5Z1ZUX20", "2", "00018"],
    ["Q5Z1ZUX30", "2", "22208"],
    ["Q5Z1ZUX60", "2", "02568"],
    ["Q5Z1ZUX120", "2", "03568"],
    ["Q5Z1ZX", "2", "03568"],
  ],
  K3: [
    ["STHTX", "三同号通选", "112"],
    ["STHDX", "2", "223"],
    ["ETHFX", "1", "111"],
    ["ETHDX", "1|2", "122"],
    ["HZ", "4", "113"],
    ["SLH", "三连号通选", "233"],
    ["SBTH", "2 5 6", "255"],
    ["EBTH", "2 5", "223"],
    ["DXDS", "大", "235"],
  ],
  PK10: [
    ["CGJ", "03", raceLost, cars],
    ...upTo(6, 2).flatMap((n): Case[] => {
      // The picks are the leading n cars themselves, written with bars for one code and with
      // blanks for the other.
      const first = cars.split(" ").slice(0, n);
      // Only the last of the picked places is wrong, so a rule that looked at fewer places would
      // pay by mistake. For n = 3 the picks 03 05 08 meet 03 05 09.
      const lost = withNumber(cars, n - 1, "09");
      return [
        [`CQ${n}FS`, first.join("|"), lost, cars],
        [`CQ${n}DS`, first.join(" "), lost, cars],
      ];
    }),
    ["DWD", "|||01||||||", raceLost, cars],
    ["GJDXDS", "小", raceLost, cars],
    ["YJDXDS", "单", "03 08 05 01 10 07 02 04 06 09", cars],
    ["JJDXDS", "大", raceLost, cars],
    ["GYHZ", "08", raceLost, cars],
    ["Z2HZ", "17", raceLost, cars],
    ["H2HZ", "15", raceLost, cars],
    ["GJLH", "虎", raceLost, cars],
    ["YJLH", "虎", "03 06 08 01 10 07 02 04 05 09", cars],
    ["JJLH", "龙", "03 05 04 01 10 07 02 08 06 09", cars],
    ["DSMLH", "虎", raceLost, cars],
    ["DWMLH", "龙", raceLost, cars],
  ],
  "11X5": [
    ["QSZUXFS", "04 08 11", "08 04 05 11 03", eleven],
    ["QSZUXDS", "04 08 11", "08 04 05 11 03", eleven],
    ["QSZXFS", "08|04|11", "04 08 11 05 03", eleven],
    ["QSZXDS", "08 04 11", "04 08 11 05 03", eleven],
    ["QEZUXFS", "04 08", "08 11 04 05 03", eleven],
    ["QEZUXDS", "04 08", "08 11 04 05 03", eleven],
    ["QEZXFS", "08|04", "04 08 11 05 03", eleven],
    ["QEZXDS", "08 04", "04 08 11 05 03", eleven],
    ["BDWD", "11", "08 04 05 11 03", eleven],
    ["DWD", "||11||", "11 04 08 05 03", eleven],
    ["CZW", "05", "08 04 11 06 03", eleven],
    ["DDS", "3单2双", "08 04 11 06 03", eleven],
    ...["YZY", "EZE", "SANZSAN", "SZS", "WZW", "LZW", "QZW", "BZW"].flatMap((code, at): Case[] => {
      // The position of a code in the list sets the number of picks, so the order of the codes
      // matters: the first gets 08 alone, the fifth all five drawn numbers, and the eighth adds 01
      // 02 06. The sort below works in place, so both bets carry the picks in rising order.
      const picks = elevenPicks.split(" ").slice(0, at + 1);
      // Shares only 04 and 11 with the picks. One pick, 08, misses, and from two picks on there is
      // one hit too few or more.
      const lost = "10 07 09 04 11";
      return [
        [`${code}FS`, picks.sort().join(" "), lost, eleven],
        [`${code}DS`, picks.join(" "), lost, eleven],
      ];
    }),
  ],
  SSQ: [
    ["BZTZ", "02 06 13 18 19 24|12", "02 06 13 20 21 22 01", "03 04 05 07 08 09 12"],
    ["DTTZ", "02 05 12 18|03 21 30|06 13", "02 05 12 20 22 23 01", "02 04 05 12 18 21 06"],
    ["FSTZ", "02 05 12 18 20 23 27|06 13", "02 05 12 01 03 04 01", "02 04 05 12 18 21 06"],
    ["DDSH", "12|", "02 06 10 12 25 30 11", "02 06 10 22 25 30 12"],
  ],
  DLT: [
    ["BZTZ", "02 06 13 18 19|06 12", "02 07 20 21 22 06 01", "01 03 04 05 07 06 12"],
    ["DTTZ", "02 05 12 18|04 21 30|06|08 10", "02 05 20 22 23 01 03", "02 04 05 12 18 06 10"],
    ["DDSH", "|06", "02 06 10 22 25 06 11", "02 06 10 22 25 04 11"],
  ],
  ZHISHU: [["DWD", "5|", "8 5", "5 8"]],
};

/**
 * Draws are written with blanks here, and each row brings its winning draw, so the rows can serve
 * several lottery types without their help texts.
 */
const threeDigitPlays: Case[] = [
  ["HHZUX", "1 2 3|4 5 5", "4 4 5", "5 4 5"],
  ["ZUL", "1 2 3", "1 2 2", "3 2 1"],
  ["ZUSAN", "1 2", "1 1 1", "2 1 2"],
  ["ZUXHZ", "3", "1 1 1", "2 1 0"],
  ["ZXHZ", "1", "0 1 1", "0 1 0"],
  ["ZXDS", "1 2 3", "3 2 1", "1 2 3"],
  ["ZXFS", "1|2|3", "3 2 1", "1 2 3"],
  ["EMBDW", "1 2", "1 1 3", "2 3 1"],
  ["YMBDW", "1", "2 3 4", "2 3 1"],
  ...(["HE", "QE"] as const).flatMap((code): Case[] => {
    // The 6 fills the place that the play does not look at: 7 8 becomes 6 7 8 for HE and 7 8 6 for
    // QE.
    const at = (two: string) => (code === "HE" ? `6 ${two}` : `${two} 6`);
    // The first two codes take the digits in either order, so 8 7 wins for 7 8 and only the pair 7
    // 7 loses. The last two need the order, so 4 3 loses for 3 4.
    return [
      [`${code}ZUXDS`, "7 8", at("7 7"), at("8 7")],
      [`${code}ZUXFS`, "7 8", at("7 7"), at("8 7")],
      [`${code}ZXDS`, "3 4", at("4 3"), at("3 4")],
      [`${code}ZXFS`, "3|4", at("4 3"), at("3 4")],
    ];
  }),
  ["DWD", "|1|", "1 2 1", "2 1 2"],
  ["H2DXDS", "大|单", "9 5 4", "4 8 3"],
  ["Q2DXDS", "大|单", "5 4 9", "8 3 4"],
];
official.PCDD = threeDigitPlays;
official.PL3 = [...threeDigitPlays, ["HZDXDS", "大", "9 4 0", "9 5 0"]];
official["3D"] = official.PL3;

/**
 * The order counts: cases below take the first few signs, which start with the rat and leave the
 * pig for last.
 */
const signs = "鼠 牛 虎 兔 龙 蛇 马 羊 猴 鸡 狗 猪".split(" ");
/**
 * The last of the seven is the special number. Most bets below are chosen to win here, and their
 * losing draws change as little as they can.
 */
const rising = "01 02 03 04 05 06 07";
/** In the year of these draws 07 is a rat, 06 an ox and so on down to 01, and 08 a pig. */
const noRat = withNumber(rising, 6, "08");
/**
 * Keeps 01 to 06 and changes the seventh number only.
 */
const special = (number: string) => withNumber(rising, 6, number);
/**
 * Puts 07 first and 01 last. A bet on 07 as the special number loses, and so does one on 01 among
 * the first six. It also turns round every comparison between two places.
 */
const falling = rising.split(" ").reverse().join(" ");
/** Official play; credit play takes the same bets under codes of its own. */
const markSix = (game: "LHC" | "LSC"): Case[] => [
  ["TM", "07", falling, rising],
  ["TBB", "红单", noRat, rising],
  ["TX", "鼠", falling, rising],
  ["ZM", "01", falling, rising],
  ...upTo(6).flatMap((place): Case[] => {
    // In the rising draw the number equals its place, so place 3 is bet on as 03.
    const number = nth(place - 1, rising);
    const lost = withNumber(rising, place - 1, "38");
    // Each place is tried for its number, its size, its digit sum and its colour. For the digit
    // sum, 10 gives 1, which is odd and wins, while 11 gives 2 and loses.
    return [
      [`ZMT${place}`, number, lost, rising],
      [`ZM${place}`, "小", lost, rising],
      [
        `ZM${place}`,
        "合单",
        withNumber(rising, place - 1, "11"),
        withNumber(rising, place - 1, "10"),
      ],
      [
        `ZM${place}`,
        "红波",
        withNumber(rising, place - 1, "09"),
        withNumber(rising, place - 1, "12"),
      ],
    ];
  }),
  ["SZE", "01 02 09", special("09").replace("02", "12"), rising],
  ["SIQZ", "01 02 03 04", special("04").replace("04", "12"), rising],
  ["SQZ", "01 02 03", special("03").replace("03", "12"), rising],
  ["EQZ", "01 02", special("02").replace("02", "12"), rising],
  ["EZT", "01 07", noRat, rising],
  ["TC", "01 07", special("08").replace("02", "07"), rising],
  ["YX", "鼠", noRat, rising],
  ["WS", "7尾", noRat, rising],
  ...upTo(11).flatMap((size): Case[] => {
    // Holds the rat at every size, so the rising draw hits by 07. The pig, sign of the 08 in
    // noRat, is the twelfth, which is why the sizes stop at 11: with all twelve signs no draw
    // could miss.
    const some = signs.slice(0, size).join(" ");
    // The second code bets that the sign stays away, so its two draws are swapped.
    const credit: Case[] = [
      [`HEXIAO_ZHONG_${size}@XY`, some, noRat, rising],
      [`HEXIAO_BUZHONG_${size}@XY`, some, rising, noRat],
    ];
    // A single sign has no row under the code with HX, only the two credit ones.
    return size === 1 ? credit : [[`${size}HX`, some, noRat, rising], ...credit];
  }),
  ...["WBZ", "LBZ", "QBZ", "BBZ", "JBZ", "SBZ", "SYBZ", "SEBZ"].map(
    (code, at): Case => [code, upTo(24 + at, 20).join(" "), special("20"), rising],
  ),
  ...["ELX", "SLX", "SILX", "WLX"].map(
    (code, at): Case => [code, signs.slice(0, at + 2).join(" "), noRat, rising],
  ),
  ...upTo(6).flatMap((first) =>
    upTo(7, first + 1).map((second): Case => [`LHD${first}V${second}`, "龙", rising, falling]),
  ),
  ["TDX", "特小", special("35"), rising],
  ["TDS", "特单", noRat, rising],
  ["THDX", "合大", special("15"), rising],
  ["THDS", "合单", noRat, rising],
  ["TWDX", "尾大", special("34"), rising],
  ["JQYS", "野兽", special("18"), rising],
  ["ZHDX", "总小", "40 41 42 43 44 45 46", rising],
  ["ZHDS", "总双", noRat, rising],
  ["HWDX", "合尾大", special("37"), rising],
  ["TSB", "红波", special("09"), rising],
  ["TDADS", "大单", rising, special("35")],
  ["TXDS", "小单", special("35"), rising],
  ["JIO", "和", withNumber(rising, 1, "21"), rising],
  ["QSB", "红波", "03 04 09 10 01 02 05", rising],
  game === "LHC"
    ? ["SHANGX", "上", "25 26 27 28 01 02 03", rising]
    : ["WX", "木", special("09"), rising],
];
// The two calls differ in their last row alone, as each game has one play there that is its own.
official.LHC = markSix("LHC");
official.LSC = markSix("LSC");

/**
 * One row for each code, where the first code belongs to the first place. The bet is the number
 * drawn there without its leading zero, and the losing draw has `other` in that place. With 08 04
 * 11 05 03 and 09, the first row bets 8 and loses at 09 04 11 05 03. So `other` must not occur in
 * the draw.
 */
const places = (codes: string, draw: string, other: string): Case[] =>
  codes
    .split(" ")
    .map((code, at) => [code, String(Number(nth(at, draw))), withNumber(draw, at, other), draw]);
/**
 * One bet for all places, so every number of the draw must be on that side and `other` must not
 * be. For 大, 9 7 5 6 8 fits with 4 as the other.
 */
const sides = (codes: string, draw: string, side: string, other: string): Case[] =>
  codes.split(" ").map((code, at) => [code, side, withNumber(draw, at, other), draw]);

/**
 * Each row has its winning draw, since exampleDraw looks only among the official plays. The lines
 * with colons read as form, winning digits, losing digits, and are tried at the front, middle and
 * end of a draw. In the DLT rows the seventh place is cut off after `sides`, because its 12 is
 * even and cannot win as 单; it gets a row for 双 instead.
 */
const credit: Partial<Record<LotteryTypeCode, Case[]>> = {
  SSC: [
    ...places("WW QW BW SW GW", "1 3 5 2 7", "9"),
    ...sides("WW QW BW SW GW", "9 7 5 6 8", "大", "4"),
    ["ZH", "总大", "9 4 9 0 0", "5 6 7 8 9"],
    ["Q5Z1", "2", "0 3 5 6 8", "0 2 5 6 8"],
    ...[
      "豹子:1 1 1:1 1 2",
      "顺子:9 0 1:0 9 2",
      "对子:6 9 6:9 9 9",
      "半顺:3 9 0:1 9 0",
      "杂六:1 5 7:1 2 5",
    ]
      .map((line) => line.split(":"))
      .flatMap(([form = "", won, lost]): Case[] => [
        ["QSAN", form, `${lost} 4 4`, `${won} 4 6`],
        ["ZSAN", form, `4 ${lost} 4`, `4 ${won} 6`],
        ["HSAN", form, `4 4 ${lost}`, `4 6 ${won}`],
      ]),
    ...upTo(4, 0).flatMap((first) =>
      upTo(4, first + 1).map(
        (second): Case => [
          `${"WQBSG"[first]}${"WQBSG"[second]}LHD`,
          "龙",
          "1 1 1 1 1",
          "9 7 5 3 1",
        ],
      ),
    ),
    ["WQLHD", "和", "1 2 1 1 1", "1 1 2 3 4"],
  ],
  K3: [
    ["DXDS2", "大", "2 3 5", "2 5 5"],
    ["SanJ", "3", "1 1 2", "1 1 3"],
    ["WT", "1 1 1", "1 1 2", "1 1 1"],
    ["QT", "全骰", "1 1 2", "3 3 3"],
    ["DS", "8", "1 1 5", "2 3 3"],
    ["CP", "1 3", "1 1 2", "1 2 3"],
    ["DP", "1 1", "1 1 1", "1 1 2"],
  ],
  PK10: [
    ["GYHE", "冠亚大", "05 06 01 02 03 04 07 08 09 10", "05 07 01 02 03 04 06 08 09 10"],
    ...sides("GJ YJ D3M D4M D5M D6M D7M D8M D9M D10M", "06 07 08 09 10 06 07 08 09 10", "大", "05"),
    ["GJ", "1V10龙", cars, raceLost],
    ["D5M", "5V6虎", cars, raceLost],
    ...cars
      .split(" ")
      .map(
        (car, at): Case => [
          `${nth(at, "GJ YJ D3M D4M D5M D6M D7M D8M D9M D10M")}2`,
          car,
          raceLost,
          cars,
        ],
      ),
    ["GYHZ2", "8", raceLost, cars],
    ["GYHZ2_DXDS@XY", "小", raceLost, cars],
    ["GYZH", "03 05", raceLost, "05 03 08 01 10 07 02 04 06 09"],
  ],
  "11X5": [
    ...sides("LMD1Q LMD2Q LMD3Q LMD4Q LMD5Q", "06 07 08 09 10", "大", "05"),
    ["LMZH", "大", "03 04 05 07 11", "01 02 08 09 11"],
    ["LMZH", "总尾大", "01 02 08 09 11", "03 04 05 06 07"],
    ...upTo(4).flatMap((first) =>
      upTo(5, first + 1).map(
        (second): Case => [`LHD${first}V${second}`, "龙", "01 02 03 04 05", "05 04 03 02 01"],
      ),
    ),
    ...places("D1Q D2Q D3Q D4Q D5Q", "08 04 11 05 03", "09"),
    ["Q5Z1", "3", "08 04 11 05 01", eleven],
  ],
  PCDD: [
    ["HH", "大单", "5 5 4", "5 5 5"],
    ["HH", "极大", "7 7 7", "9 9 4"],
    ["TM", "3", "1 1 2", "1 1 1"],
    ["TMBS", "3 7 27", "1 1 2", "3 3 1"],
    ["BS", "绿波", "4 4 5", "1 0 0"],
    ["BZ", "顺子", "9 0 1", "3 1 2"],
    ["BZ", "对子", "1 1 1", "1 2 1"],
  ],
  PL3: [
    ["YZZH_DD@XY", "1", "2 3 4", "2 3 1"],
    ...sides("YZZH_LM_BAI@XY YZZH_LM_SHI@XY YZZH_LM_GE@XY", "3 2 1", "质", "9"),
    ...sides("LM_BAI@XY LM_SHI@XY LM_GE@XY", "9 4 0", "合", "1"),
    ["EZZH@XY", "11", "1 2 3", "1 2 1"],
    ["EZZH@XY", "12", "1 1 3", "2 3 1"],
    ["SANZZH@XY", "119", "1 9 9", "1 9 1"],
    ...places("YZDW_BAI@XY YZDW_SHI@XY YZDW_GE@XY", "1 2 3", "9"),
    ["EZDW_BAISHI@XY", "19", "9 1 1", "1 9 1"],
    ["EZDW_BAIGE@XY", "19", "1 9 1", "1 1 9"],
    ["EZDW_SHIGE@XY", "19", "1 9 1", "1 1 9"],
    ["SANZDW@XY", "012", "2 1 0", "0 1 2"],
    ["EZHS_BAISHI@XY", "0~4", "4 1 0", "0 4 9"],
    ["EZHS_BAIGE@XY", "5", "1 4 3", "1 9 4"],
    ["EZHS_SHIGE@XY", "14~18", "9 9 4", "0 9 5"],
    ["EZHS_BAISHIWEI@XY", "2", "2 1 0", "9 3 0"],
    ["EZHS_BAIGEWEI@XY", "2", "2 0 1", "9 0 3"],
    ["EZHS_SHIGEWEI@XY", "2", "0 2 1", "0 9 3"],
    ["SANZHS@XY", "7", "1 2 3", "1 2 4"],
    ["SANZHS_WEI@XY", "1", "1 0 1", "9 9 3"],
    ["KD@XY", "2", "0 1 3", "2 1 0"],
    ["HZDXDS@XY", "和大", "9 4 0", "9 5 0"],
    ["HZDXDS@XY", "和尾质", "9 5 0", "9 4 0"],
    ["LM_BAISHI@XY", "和尾大", "9 5 9", "1 4 0"],
    ["LM_BAIGE@XY", "和单", "1 0 1", "1 1 4"],
    ["LM_SHIGE@XY", "和尾合", "0 1 1", "5 5 5"],
    ["LM_BAISHIGE@XY", "和尾小", "1 4 0", "9 5 0"],
  ],
  ZHISHU: [
    ["LM_GUANJUN@XY", "涨", "4 9", "5 0"],
    ["LM_YAJUN@XY", "双股", "4 9", "5 0"],
    ["LM_NIUXIONG@XY", "牛", "4 9", "5 0"],
  ],
  SSQ: [
    ["BUCHM_RED@XY", "12", "02 06 10 12 25 30 11", "02 06 10 22 25 30 12"],
    ["BUCHM_BLUE@XY", "06", "02 05 10 22 25 30 06", "02 06 10 22 25 30 11"],
    ["BICHM_RED@XY", "02", "03 06 10 22 25 30 02", "02 06 10 22 25 30 11"],
    ["BICHM_BLUE@XY", "11", "02 06 11 22 25 30 12", "02 06 10 22 25 30 11"],
    ...sides(
      upTo(7)
        .map((at) => `LMD${at}Q@XY`)
        .join(" "),
      "01 03 05 07 09 11 13",
      "单",
      "02",
    ),
  ],
  DLT: [
    ["BUCHM_BLUE@XY", "12", "02 06 10 12 25 04 11", "02 06 10 22 25 04 12"],
    ["BUCHM_YELLOW@XY", "06", "02 05 10 22 25 06 11", "02 06 10 22 25 04 11"],
    ["BICHM_BLUE@XY", "02", "03 06 10 22 25 02 11", "02 06 10 22 25 04 11"],
    ["BICHM_YELLOW@XY", "11", "02 06 11 22 25 04 12", "02 06 10 22 25 04 11"],
    ...sides(
      upTo(7)
        .map((at) => `LMD${at}Q@XY`)
        .join(" "),
      "01 03 05 07 09 11 12",
      "单",
      "02",
    ).slice(0, 6),
    ["LMD7Q@XY", "双", "01 03 05 07 09 11 13", "01 03 05 07 09 11 12"],
  ],
};
// The same array, not a copy, so a row changed for one type changes for both.
credit["3D"] = credit.PL3;

/**
 * Takes the first lottery of the type. The cast hides the undefined of a failed search, so each
 * type tested needs an entry in the list.
 */
const lotteryOf = (type: LotteryTypeCode) =>
  lotteries.find(({ lotteryTypeCode }) => lotteryTypeCode === type) as Lottery;
/**
 * A fixed moment, because the animals of the numbers move with the year. The cases count on 07
 * being a rat, and would fail under another year's order.
 */
const inYear = Date.UTC(2026, 5, 1);

/** What a draw pays; its digits may stand without blanks, and the first of five be missing. */
function settle(type: LotteryTypeCode, playwayCode: string, betContent: string, draw: string) {
  // Cases for this type come as 12345 or as 1 2 3 4 5, and a help example may show four digits
  // only. So 2288 becomes 12288.
  const digits = type === "SSC" ? draw.replaceAll(" ", "").padStart(5, "1") : draw;
  // With blanks the parts stay whole, as 08 and 11 must; without them each character is a number,
  // so 112 gives 1, 1 and 2.
  const numbers = digits.includes(" ") ? digits.split(" ") : [...digits];
  const animals = zodiacAt(inYear, type);
  // The signs run parallel to the numbers: the sign at an index belongs to the number at that
  // index.
  const drawn = { numbers, signs: numbers.map((number) => findNumbAnimal(number, animals)) };
  // The rate is zero for every bet here, and the amounts expected below count on that.
  return prizeOf(lotteryOf(type), { playwayCode, betContent, rpRate: 0 }, drawn, {});
}

/**
 * Takes the run of digits and blanks after 开出 in the play's help example. A missing play, example
 * or match all give an empty string, which the test below refuses by a check of its own.
 */
const exampleDraw = (type: LotteryTypeCode, code: string): string =>
  /开出([\d ]+)/.exec(findPlay(type, undefined, code)?.picker.example ?? "")?.[1] ?? "";

describe.each(playTypes)("of %s", (type) => {
  const officialCases = official[type] ?? [];
  // Only these two types use their official rows again for credit play.
  const shared = type === "LHC" || type === "LSC" ? officialCases : [];
  // The shared rows get their credit codes, and then rows whose code is no credit play are
  // dropped. A mistyped code is dropped silently too, but the play it was meant for then shows up
  // in the next test as having no case.
  const creditCases = [
    ...(credit[type] ?? []),
    ...shared.map(([code, ...rest]): Case => [creditCode(type, code), ...rest]),
  ].filter(([code]) => findCreditPlay(type, code));

  // Guards the tables: a play added to the app without a row here fails this test.
  it("every play has a case here", () => {
    const officialCodes = playTable(type)
      .flatMap(({ subNodes }) => subNodes.flatMap((sub) => sub.subNodes))
      // Bets on a play without a rule are refused.
      .filter(({ rule }) => rule)
      .map(({ playwayCode }) => playwayCode);
    // A type without credit tables adds no codes.
    const creditCodes = (creditPlayTables(type) ?? []).flatMap(({ picker }) =>
      picker.pickerTitle.map(({ code }) => code),
    );
    // Compares codes only, so one row is enough for a play, whatever bets it allows.
    const tested = new Set([...officialCases, ...creditCases].map(([code]) => code));
    // Comparing the list itself, not its length, makes a failure name the codes that have no case.
    expect([...officialCodes, ...creditCodes].filter((code) => !tested.has(code))).toEqual([]);
  });

  // The mark six rows also hold codes that exist in credit play alone; the filter leaves them out
  // here, and they come back through creditCases.
  it.each([...officialCases.filter(([code]) => findPlay(type, undefined, code)), ...creditCases])(
    "%s %s loses and wins by its draw",
    (code, bet, lost, won = exampleDraw(type, code)) => {
      const play = findCreditPlay(type, code);
      // Either kind of check may accept the bet. When both refuse, the result is false or
      // undefined and the test stops before any draw is settled.
      expect(
        checkBet({ lotteryTypeCode: type, playwayCode: code, betContent: bet }).valid ||
          (play && isCreditBet(play, bet)),
      ).toBe(true);
      expect(won).not.toBe("");
      expect(settle(type, code, bet, won).won).toBeGreaterThan(0);
      // The amount must be zero as well as the count, since a tie can give money back with nothing
      // won.
      expect(settle(type, code, bet, lost)).toMatchObject({ won: 0, perYuan: 0 });
    },
  );
});

/** Odds are 98 percent of the fair ones. */
const fair = (times: number) => times * 0.98;

// The fifth value is the number of winning tickets, the last their pay together for each yuan. A
// sum of 10 comes up in 27 of 216 throws, hence 8, and a sum of 3 in one, hence 216. In the last
// row, of the four threes that can be made from the picks, 01 02 03 hits fully and the other three
// hit with two numbers.
it.each<[LotteryTypeCode, string, string, string, won: number, perYuan: number]>([
  // The drawn sum pays, not the best that was picked.
  ["K3", "HZ", "10 3", "235", 1, fair(8)],
  ["K3", "HZ", "10 3", "111", 1, fair(216)],
  ["K3", "SanJ", "1", "113", 2, fair(4)],
  ["SSC", "QSANEMBDW", "0 1 2 3", "01246", 3, fair(3 / 0.054)],
  ["SSC", "HSANHHZUX", "0 0 1|1 2 3", "46321", 1, fair(1000 / 6)],
  ["SSC", "HSANHHZUX", "0 0 1|1 2 3", "46010", 1, fair(1000 / 3)],
  ["SSC", "HSANZXHZ", "1 2", "46010", 1, fair(1000)],
  ["SSC", "WXZXZUH", "4 5|5|6|7|8", "45678", 9, fair(100_000 + 2 * 11_110)],
  ["SSC", "REZXFS", "1|2|||4 5", "12354", 3, fair(300)],
  ["SSC", "REZUXFS", "W S G:1 2 3", "14432", 3, fair(150)],
  ["SSC", "LHD", "龙 虎 和", "12341", 1, fair(10)],
  ["11X5", "LZWFS", "01 02 03 04 05 06 07", "05 04 03 02 01", 2, fair(2 * 77)],
  ["LHC", "LIANMA_3ZHONG2@XY", "01 02 09", rising, 1, fair(18_424 / (15 * 43) / 2)],
  ["LHC", "SZE", "01 02 03 09", rising, 4, fair(18_424 / 20 / 2 + (3 * 18_424) / (15 * 43) / 2)],
])("of %s, %s %s pays at %s by what was drawn", (type, code, bet, draw, won, perYuan) => {
  const prize = settle(type, code, bet, draw);
  expect(prize.won).toBe(won);
  // Compares the ratio, because the amounts run from about 4 to over 100,000. Three digits on the
  // ratio allow the same relative error, about 0.05 percent, for them all.
  expect(prize.perYuan / perYuan).toBeCloseTo(1, 3);
});

it("of SSQ, every ticket of a bet wins the highest prize that it reaches", () => {
  // Of 14 tickets two hold all red balls, and one of those the blue one too.
  const { won, perYuan } = settle("SSQ", "FSTZ", "01 02 03 04 05 06 07|08 09", noRat);
  // Seven red picks make seven sixes, and two blue ones double them to 14. A ticket without 07 has
  // all six red balls, and each of the other twelve still has five.
  expect(won).toBe(14);
  // Only a lower bound, which smaller prizes alone should not reach.
  expect(perYuan).toBeGreaterThan(2_900_000);
});

// Each row names just the fields that matter to it. The same 49 voids the bet on size in LHC but
// wins it in LSC. In the PK10 row the first two cars, 05 and 06, add up to 11, the middle that is
// neither side.
it.each<[LotteryTypeCode, string, string, string, Partial<ReturnType<typeof settle>>]>([
  ["LHC", "TDX", "特大 特小", special("49"), { isVoid: true }],
  ["LHC", "HEXIAO_BUZHONG_1@XY", "鼠", special("49"), { isVoid: true }],
  // Half of the stake: 49 is green, and neither big nor small.
  ["LHC", "ZM1", "大 红波", withNumber(rising, 0, "49"), { won: 0, perYuan: 1, isVoid: false }],
  ["LSC", "TDX", "特大", special("49"), { won: 1, isVoid: false }],
  ["11X5", "LMD1Q", "小", "11 01 02 03 04", { isVoid: true }],
  ["PK10", "GYHZ2_DXDS@XY", "大", "05 06 01 02 03 04 07 08 09 10", { isVoid: true }],
  ["ZHISHU", "LM_NIUXIONG@XY", "牛", "5 5", { isVoid: true }],
])("of %s, %s %s gets its stake back at %s where that is a tie", (type, code, bet, draw, prize) => {
  expect(settle(type, code, bet, draw)).toMatchObject(prize);
});
