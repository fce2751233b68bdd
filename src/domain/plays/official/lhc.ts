/*
 * Builds the play tables of two games that draw seven balls, LHC and LSC, from one description.
 * `sevenBallTable` takes the game and derives the number range, the help texts and the few groups
 * or plays that only one of them has. Inside it, small builders pair a picker with a counting
 * rule: `ballPlay` for numbers, `optionPlay` for named options, and the others on top of these
 * two. The option lists and the dragon-tiger pairs are generated first and then placed in the
 * groups.
 */
import { sebo, type WaveColour } from "@/domain/draws/waveColours";
import { digitTexts, twoDigits } from "../numberTexts";
import { zodiacSigns } from "../sharedOptions";
import { buildTable, options, play, rowsOf, solo } from "./build";
import { sevenBallHelp } from "./help/lhc";
import { choose, each } from "./makers";
import type { BallOption, BetCountRule, PickConfig, PlayTable } from "./types";

/** LHC draws seven numbers from 01 to 49. */
export const lhcTable = () => sevenBallTable("LHC");

/** LSC is the same game with the numbers 01 to 60 and the five elements. */
export const lscTable = () => sevenBallTable("LSC");

/**
 * Builds the lists anew for each table. Zodiac options are copied with the marker "zodiac" in
 * place of a list of numbers, whereas the half waves carry their numbers. `properties` comes to
 * nine options: six pairs halves and the three waves.
 */
function optionLists() {
  const waves = options(["红波", "HB"], ["蓝波", "LB"], ["绿波", "LVB"]);
  const zodiacs: BallOption[] = options(...zodiacSigns);
  return {
    waves,
    zodiacs: zodiacs.map((option): BallOption => ({ ...option, includeNumbs: "zodiac" })),
    tails: options(...digitTexts.map((digit) => [`${digit}尾`, digit] as const)),
    /** What one regular number can be. */
    properties: [
      ...options(["大", "DA"], ["小", "X"], ["单", "D"], ["双", "S"]),
      ...options(["合单", "HD"], ["合双", "HS"]),
      ...waves,
    ],
    halfWaves: halfWaves(),
    dragonTiger: options(["龙", "L"], ["虎", "H"]),
  };
}

/** A colour with one more property. 49 belongs to none of them: it is a tie in LHC. */
function halfWaves(): BallOption[] {
  // Each entry holds the label, the start of the option code and the key to look up in `sebo`.
  const colours: [string, string, WaveColour][] = [
    ["红", "H", "red"],
    ["蓝", "L", "blue"],
    ["绿", "LV", "green"],
  ];
  // Within 1 to 48 a number is either odd or even and either big or small, so it appears in
  // exactly two half waves of its colour. The filter type of 单 and 双 differs from the label: it is
  // 奇 and 偶.
  const properties: [string, string, BallOption["filterType"], (n: number) => boolean][] = [
    ["单", "D", "奇", (n) => n % 2 === 1],
    ["双", "S", "偶", (n) => n % 2 === 0],
    ["大", "DA", "大", (n) => n >= 25],
    ["小", "X", "小", (n) => n <= 24],
  ];
  // Three colours by four properties make twelve options; label and code are joined from both
  // parts, as in 红大 with the code HDA.
  return colours.flatMap(([colour, colourCode, wave]) => {
    // The numbers are two-digit strings, so comparing them as text gives the numeric order: "05"
    // comes before "48". That relies on the leading zero. The cut drops 49 and everything above
    // it. A colour without an entry would get options with empty lists.
    const numbers = (sebo.find(({ code }) => code === wave)?.list ?? []).filter((n) => n <= "48");
    return properties.map(([property, code, filterType, holds]) => ({
      label: colour + property,
      val: colour + property,
      code: colourCode + code,
      filterType,
      includeNumbs: numbers.filter((n) => holds(Number(n))),
    }));
  });
}

/**
 * The game decides four things: the help texts, the highest number, whether the elements are
 * included, and whether 两面 has SHANGX.
 */
function sevenBallTable(game: "LHC" | "LSC"): PlayTable {
  // A code of its own wins over the shared one. ZMT6 falls back to ZMT#, LHD1V7 to LHD#V# and 11HX
  // to #HX, since a run of digits becomes a single "#".
  const texts = sevenBallHelp(game);
  /** Plays that differ only in a number share the text with "#" in its place. */
  const help = (code: string) => texts[code] ?? texts[code.replace(/\d+/g, "#")];
  // The length of this list is also the upper limit for plays where every number is a bet, so
  // picker and rule stay in step.
  const numbers = twoDigits(1, game === "LHC" ? 49 : 60);
  const lists = optionLists();
  const { zodiacs } = lists;

  // The row has only a title, so the numbers come from the defaults of the table. `own` is spread
  // last and can replace any setting: `sets` uses this to cap the row and to leave only the 清
  // handle, as picking everything would go over its limit and count 0.
  const ballPlay = (
    code: string,
    name: string,
    rule: BetCountRule,
    own: Partial<PickConfig> = {},
  ) =>
    play(
      code,
      name,
      {
        template: "lhcBall",
        animalFilter: true,
        pickerTitle: [{ title: "选码" }],
        help: help(code),
        ...own,
      },
      rule,
    );

  /** Every number is a bet. */
  const singles = (code: string, name: string) => ballPlay(code, name, each(1, numbers.length));

  /** Every `size` of at most `most` numbers are a bet. */
  const sets = (code: string, name: string, size: number, most: number) =>
    ballPlay(code, name, choose(size, most), {
      filterHandle: ["清"],
      pickerTitle: [{ title: "选码", selectMax: most }],
    });

  // Unless another rule is given, each picked option is one bet, up to the whole list. The rule
  // expects one row, which is what `rowsOf` gets here.
  const optionPlay = (
    code: string,
    name: string,
    title: string,
    list: BallOption[],
    rule = each(1, list.length),
  ) =>
    play(
      code,
      name,
      {
        type: "text",
        template: "text",
        filterHandle: ["全", "清"],
        help: help(code),
        ...rowsOf(list, title),
      },
      rule,
    );

  // Picking all twelve signs is allowed: it makes 66 bets for size 2 and 924 for size 6.
  const zodiacSets = (code: string, name: string, size: number) =>
    optionPlay(code, name, "种类", zodiacs, choose(size, zodiacs.length));

  /** A two-sided play: its row is titled like the play. */
  const sides = (code: string, name: string, ...pairs: [string, string][]) =>
    optionPlay(code, name, name, options(...pairs));

  // Built for both games but placed in the table only for LSC.
  const elements = solo(
    "WX",
    "五行",
    [sides("WX", "五行", ["金", "JIN"], ["木", "MU"], ["水", "SHUI"], ["火", "HUO"], ["土", "TU"])],
    0,
  );

  // `texts` stays empty because each play already brings its help through `help(code)`. The order
  // of the groups is the order of the table, so a new group shifts those after it.
  return buildTable({
    defaults: {
      ballList: numbers,
      type: "ball",
      template: "ball",
      filterHandle: ["全", "大", "小", "奇", "偶", "清"],
      position: null,
    },
    texts: {},
    groups: [
      solo("TM", "特码", [singles("TM", "特码")]),
      solo("SB", "色波", [
        play(
          "TBB",
          "特半波",
          { type: "text", template: "text", help: help("TBB"), ...rowsOf(lists.halfWaves, "种类") },
          each(1, lists.halfWaves.length),
        ),
      ]),
      solo("TX", "特肖", [optionPlay("TX", "特肖", "种类", zodiacs)]),
      solo("ZM", "正码", [singles("ZM", "正码")]),
      solo(
        "ZT",
        "正特",
        regularPlaces.map((place, i) => singles(`ZMT${i + 1}`, `正码特${place}`)),
      ),
      solo(
        "ZM16",
        "正码1-6",
        regularPlaces.map((place, i) =>
          optionPlay(`ZM${i + 1}`, `正码${place}`, "种类", lists.properties),
        ),
      ),
      solo("LM", "连码", [
        sets("SZE", "三中二", 3, 12),
        sets("SIQZ", "四全中", 4, 12),
        sets("SQZ", "三全中", 3, 12),
        sets("EQZ", "二全中", 2, 12),
        sets("EZT", "二中特", 2, 12),
        sets("TC", "特串", 2, 12),
      ]),
      solo("YX", "一肖", [optionPlay("YX", "一肖", "种类", zodiacs)]),
      solo("WS", "尾数", [optionPlay("WS", "尾数", "种类", lists.tails)]),
      solo(
        "HX",
        "合肖",
        ["二", "三", "四", "五", "六", "七", "八", "九", "十", "十一"].map((size, i) =>
          zodiacSets(`${i + 2}HX`, `${size}合肖`, i + 2),
        ),
      ),
      solo("ZXBZ", "自选不中", [
        sets("WBZ", "五不中", 5, 5),
        sets("LBZ", "六不中", 6, 6),
        sets("QBZ", "七不中", 7, 7),
        sets("BBZ", "八不中", 8, 8),
        sets("JBZ", "九不中", 9, 9),
        sets("SBZ", "十不中", 10, 10),
        sets("SYBZ", "十一不中", 11, 11),
        sets("SEBZ", "十二不中", 12, 12),
      ]),
      solo("LX", "连肖", [
        zodiacSets("ELX", "二连肖", 2),
        zodiacSets("SLX", "三连肖", 3),
        zodiacSets("SILX", "四连肖", 4),
        zodiacSets("WLX", "五连肖", 5),
      ]),
      solo(
        "LHD",
        "龙虎斗",
        dragonTigers().map(([code, name]) => optionPlay(code, name, "龙虎", lists.dragonTiger)),
      ),
      ...(game === "LSC" ? [elements] : []),
      solo("L2M", "两面", [
        sides("TDX", "特大小", ["特大", "TD"], ["特小", "TX"]),
        sides("TDS", "特单双", ["特单", "TD"], ["特双", "TS"]),
        sides("THDX", "特合大小", ["合大", "HDA"], ["合小", "HX"]),
        sides("THDS", "特合单双", ["合单", "HD"], ["合双", "HS"]),
        sides("TWDX", "特尾大小", ["尾大", "WD"], ["尾小", "WX"]),
        optionPlay("JQYS", "家禽", "家禽野兽", options(["家禽", "JQ"], ["野兽", "YS"])),
        sides("ZHDX", "总和大小", ["总大", "ZDA"], ["总小", "ZX"]),
        sides("ZHDS", "总和单双", ["总单", "ZD"], ["总双", "ZS"]),
        sides("HWDX", "特合尾大小", ["合尾大", "HWD"], ["合尾小", "HWX"]),
        optionPlay("TSB", "特色波", "特色波", lists.waves),
        sides("TDADS", "特大单双", ["大单", "DAD"], ["大双", "DAS"]),
        sides("TXDS", "特小单双", ["小单", "XD"], ["小双", "XS"]),
        sides("JIO", "奇偶", ["奇", "J"], ["偶", "O"], ["和", "HE"]),
        ...(game === "LHC"
          ? [sides("SHANGX", "上下", ["上", "S"], ["下", "X"], ["和", "HE"])]
          : []),
        optionPlay("QSB", "七色波", "七色波", [...lists.waves, ...options(["和", "HE"])]),
      ]),
    ],
  });
}

/**
 * The position in this list plus one becomes the number in codes such as ZMT1 or LHD1V2, so
 * reordering it would attach codes to other places. The table functions read it when called, which
 * must be after this module has loaded.
 */
const regularPlaces = ["一", "二", "三", "四", "五", "六"];

/** Code and name of the plays of every two places of the draw, the special number being the seventh. */
function dragonTigers(): [code: string, name: string][] {
  // The special number comes last and so gets the number 7.
  const places = [...regularPlaces.map((place) => `正码${place}`), "特码"];
  // Each place is paired only with later ones, which rules out a place against itself and the same
  // pair twice. The offset 2 makes up for both indexes starting at 0: i = 0 and j = 0 give LHD1V2,
  // i = 5 and j = 0 give LHD6V7. The last place has none after it and adds nothing, so the total
  // is 6+5+4+3+2+1 = 21.
  return places.flatMap((first, i) =>
    places
      .slice(i + 1)
      .map((second, j): [string, string] => [`LHD${i + 1}V${i + j + 2}`, `${first}VS${second}`]),
  );
}
