/*
 * Builds the play tables of two seven-number games that share nearly all their plays.
 * `markSixTable` first prepares the options and small picker builders that several plays use, then
 * lists the play types, leaving the longer parts to `twoSided`, `halfWaves`, `mergedSigns` and
 * `duels`. The `game` argument decides the number range, one layout key and whether 上下 is offered.
 * Picker codes must match the keys of the help texts, directly or with "#" for their numbers,
 * since the texts are looked up by them.
 */
import { twoDigits } from "../numberTexts";
import { zodiacSigns } from "../sharedOptions";
import { coded, numerals, picker, plain, playType } from "./build";
import type { CreditOption, CreditPicker, CreditTab, CreditTable } from "./types";

/** Seven numbers from 01 to 49: six regular ones and the special one. */
export const lhcTable = (): CreditTable => markSixTable("LHC");

/** The same game with the numbers 01 to 60. */
export const lscTable = (): CreditTable => markSixTable("LSC");

const threeInARow = { pickerContentItemBox: "pickerContentItemBox_3" } as const;
/**
 * Sets both layout keys to the same value, where `threeInARow` leaves the second one unset.
 */
const threeInEverySkin = {
  ...threeInARow,
  pickerContentItemBoxLysalo: "pickerContentItemBox_3",
} as const;
const twoInARow = { pickerContentItemBox: "lhcPickerContent" } as const;

function markSixTable(game: "LHC" | "LSC"): CreditTable {
  // The same list is the options of the single-number pickers and the `ballList` of those that
  // take several numbers.
  const numbers = plain(twoDigits(1, game === "LHC" ? 49 : 60));
  const zodiac = coded(...zodiacSigns);
  // Spreading `false` adds nothing, so for LSC the second layout key is absent rather than false.
  const numberStyle: Partial<CreditPicker> = {
    contentStyle: "lhcBall",
    contentItemStyle: "LHC_SEBO",
    ...threeInARow,
    ...(game === "LHC" && { pickerContentItemBoxLysalo: "pickerContentItemBox_4" }),
  };

  const numberPicker = (title: string, code: string) =>
    picker(title, code, numbers, { ...numberStyle, animalFilter: true });
  const zodiacPicker = (title: string, code: string) =>
    picker(title, code, zodiac, threeInEverySkin);
  /** Several numbers to a bet; the options only name its odds. */
  const numbersPicker = (
    title: string,
    code: string,
    odds: readonly CreditOption[],
    minSelect: number,
    maxSelect: number,
  ) => picker(title, code, odds, { ...numberStyle, ballList: numbers, minSelect, maxSelect });

  // The index plus one becomes the number in the play code, so these names must stay in counting
  // order: 正码特三 is ZHENGMATE3@XY.
  const regular = numerals.slice(0, 6);
  // Shared by all six places. The odds codes name no place, so the picker code is what tells 大 on
  // the first place from 大 on the second.
  const onPlace = coded(
    ["大", "DA"],
    ["小", "XIAO"],
    ["单", "DAN"],
    ["双", "SHUANG"],
    ["合单", "HE_DAN"],
    ["合双", "HE_SHUANG"],
    ["红波", "RED_BO"],
    ["蓝波", "BLUE_BO"],
    ["绿波", "GREEN_BO"],
  );
  // Made once, because the 合肖 play type takes both its pickers and its tabs from this result, and
  // their sizes and codes have to agree.
  const merged = mergedSigns(zodiac);

  // In 连码 the minimum follows the numbers a play needs, such as 2 for 特串, 3 for 三中二 and 4 for 四全中,
  // and the maximum is 12 throughout. A play with two outcomes, such as 三中二, lists two odds
  // options.
  return [
    playType("特码", "TEMA@XY", [numberPicker("特码", "TEMA@XY")]),
    playType("两面", "LIANGMIAN@XY", twoSided(game)),
    playType("色波", "SEBO@XY", [picker("色波", "SEBO@XY", halfWaves(), threeInARow)]),
    playType("特肖", "TEXIAO@XY", [zodiacPicker("特肖", "TEXIAO@XY")]),
    playType("正码", "ZHENGMA@XY", [numberPicker("正码", "ZHENGMA@XY")]),
    playType(
      "正特",
      "ZHENGMATE@XY",
      regular.map((nth, i) => numberPicker(`正码特${nth}`, `ZHENGMATE${i + 1}@XY`)),
      { tabBar: true },
    ),
    playType(
      "正码1-6",
      "ZHENGMA1_6@XY",
      regular.map((nth, i) => picker(`正码${nth}`, `ZHENGMA1-6_${i + 1}@XY`, onPlace, twoInARow)),
      { tabBar: true },
    ),
    playType(
      "连码",
      "LIANMA@XY",
      [
        numbersPicker("特串", "LIANMA_TECHUAN@XY", coded(["特串", "TECHUAN"]), 2, 12),
        numbersPicker(
          "三中二",
          "LIANMA_3ZHONG2@XY",
          coded(["中二", "3ZHONG2"], ["中三", "3ZHONG3"]),
          3,
          12,
        ),
        numbersPicker("四全中", "LIANMA_4QUANZHONG@XY", coded(["四全中", "4QUANZHONG"]), 4, 12),
        // The server's code has a second 3.
        numbersPicker("三全中", "LIANMA_3QUANZHONG3@XY", coded(["三全中", "3QUANZHONG"]), 3, 12),
        numbersPicker("二全中", "LIANMA_2QUANZHONG@XY", coded(["二全中", "2QUANZHONG"]), 2, 12),
        numbersPicker(
          "二中特",
          "LIANMA_2ZHONGTE@XY",
          coded(["中二", "ZHONG2"], ["中特", "ZHONGTE"]),
          2,
          12,
        ),
      ],
      { tabBar: true, disableMode: 1, specialLayout: "lhc" },
    ),
    playType("一肖", "YIXIAO@XY", [
      zodiacPicker("一肖", "YIXIAO@XY"),
      picker(
        "七色波",
        "QISEBO@XY",
        coded(["红波", "RED_BO"], ["绿波", "GREEN_BO"], ["蓝波", "BLUE_BO"], ["和", "HE"]),
      ),
    ]),
    playType("尾数", "WEISHU@XY", [
      picker(
        "尾数",
        "WEISHU@XY",
        [1, 2, 3, 4, 5, 6, 7, 8, 9, 0].map((digit) => ({
          content: `${digit}尾`,
          oddsCode: String(digit),
        })),
        twoInARow,
      ),
    ]),
    playType("合肖", "HEXIAO@XY", merged.pickers, {
      tabBar: true,
      disableMode: 1,
      specialLayout: "lhchexiao",
      renderList: merged.tabs,
    }),
    playType(
      "自选不中",
      "ZIXUANBUZHONG@XY",
      [5, 6, 7, 8, 9, 10, 11, 12].map((n) => {
        // `numerals` begins with 一 at index 0, so n = 5 reads index 4 and gives 五不中.
        const title = `${numerals[n - 1]}不中`;
        const odds = coded([title, `ZIXUANBUZHONG_${n}`]);
        // Minimum and maximum are both n, so a bet takes exactly n numbers, unlike in 连码.
        return numbersPicker(title, `ZIXUANBUZHONG_${n}@XY`, odds, n, n);
      }),
      { tabBar: true, disableMode: 1, specialLayout: "lhc" },
    ),
    playType(
      "连肖",
      "LIANXIAO@XY",
      [2, 3, 4, 5].map((n) =>
        picker(
          `${numerals[n - 1]}连肖`,
          `LIANXIAO_${n}@XY`,
          zodiacSigns.map(([sign]) => ({ content: sign, oddsCode: `LIANXIAO_${n}_${sign}` })),
          { ...threeInEverySkin, minSelect: n },
        ),
      ),
      { tabBar: true, disableMode: 1 },
    ),
    playType("龙虎斗", "LHD@XY", duels()),
  ];
}

/**
 * Lists the plays that split a draw two or three ways, one picker each. 上下 is appended for LHC;
 * for LSC an empty list is spread, which leaves no gap.
 */
function twoSided(game: "LHC" | "LSC"): CreditPicker[] {
  const special = (title: string, code: string, ...pairs: [string, string][]) =>
    picker(title, `TEMA_${code}@XY`, coded(...pairs));
  return [
    special("特大小", "DA_XIAO", ["特大", "TE_DA"], ["特小", "TE_XIAO"]),
    special("特单双", "DAN_SHUANG", ["特单", "TE_DAN"], ["特双", "TE_SHUANG"]),
    special("特合大小", "HE_DA_XIAO", ["合大", "TEMA_HE_DA"], ["合小", "TEMA_HE_XIAO"]),
    special("特合单双", "HE_DAN_SHUANG", ["合单", "TEMA_HE_DAN"], ["合双", "TEMA_HE_SHUANG"]),
    special("家禽野兽", "JIAQIN_YESOU", ["家禽", "TEMA_JIAQIN"], ["野兽", "TEMA_YESOU"]),
    picker("总和大小", "ZONGHE_DA_XIAO@XY", coded(["总大", "ZONGHE_DA"], ["总小", "ZONGHE_XIAO"])),
    picker(
      "总和单双",
      "ZONGHE_DAN_SHUANG@XY",
      coded(["总单", "ZONGHE_DAN"], ["总双", "ZONGHE_SHUANG"]),
    ),
    special("特大单双", "DADAN_DASHUANG", ["大单", "TEMA_DADAN"], ["大双", "TEMA_DASHUANG"]),
    special(
      "特小单双",
      "XIAODAN_XIAOSHUANG",
      ["小单", "TEMA_XIAODAN"],
      ["小双", "TEMA_XIAOSHUANG"],
    ),
    special("特尾大小", "WEI_DA_XIAO", ["尾大", "TEMA_WEI_DA"], ["尾小", "TEMA_WEI_XIAO"]),
    special(
      "特合尾大小",
      "HEWEI_DA_XIAO",
      ["合尾大", "TEMA_HE_WEI_DA"],
      ["合尾小", "TEMA_HE_WEI_XIAO"],
    ),
    {
      ...special(
        "特色波",
        "SEBO",
        ["红波", "TEMA_RED_BO"],
        ["蓝波", "TEMA_BLUE_BO"],
        ["绿波", "TEMA_GREEN_BO"],
      ),
      ...threeInARow,
    },
    picker("奇偶", "JI_OU@XY", coded(["奇", "JI"], ["和", "HE"], ["偶", "OU"]), threeInARow),
    ...(game === "LHC"
      ? [
          picker(
            "上下",
            "SHANG_XIA@XY",
            coded(["上", "SHANG"], ["和", "HE"], ["下", "XIA"]),
            threeInARow,
          ),
        ]
      : []),
  ];
}

/**
 * Crosses three colours with four sides, colour by colour, into twelve options. 红 gives 红单 with
 * RED_DAN, then RED_SHUANG, RED_DA and RED_XIAO.
 */
const halfWaves = (): CreditOption[] =>
  [
    ["红", "RED"],
    ["蓝", "BLUE"],
    ["绿", "GREEN"],
  ].flatMap(([wave, code]) =>
    coded(
      [`${wave}单`, `${code}_DAN`],
      [`${wave}双`, `${code}_SHUANG`],
      [`${wave}大`, `${code}_DA`],
      [`${wave}小`, `${code}_XIAO`],
    ),
  );

/** One to eleven signs as one bet, that the special number's sign is among them or that it isn't. */
function mergedSigns(zodiac: readonly CreditOption[]): {
  /**
   * Twenty-two pickers: the eleven winning sizes, then the eleven losing ones.
   */
  pickers: CreditPicker[];
  /**
   * One tab per size, with its winning and losing entries side by side.
   */
  tabs: CreditTab[];
} {
  // Stops at eleven, since a choice of all twelve signs would settle the bet before the draw.
  const sizes = numerals.slice(0, 11);
  const pickerOf = (size: string, i: number, wins: boolean): CreditPicker => {
    const n = i + 1;
    const oddsCode = `HEXIAO_${wins ? "ZHONG" : "BUZHONG"}_${n}`;
    const word = wins ? "中" : "不中";
    // The signs go into `ballList`, and the one option carries the odds. With i = 2 and `wins`
    // false, the title is 合肖不中三肖, the code HEXIAO_BUZHONG_3@XY, and exactly three signs are taken.
    return picker(
      `合肖${word}${size}肖`,
      `${oddsCode}@XY`,
      coded([`合肖${size}肖${word}`, oddsCode]),
      {
        ballList: zodiac,
        pickerContentItemBoxLysalo: "pickerContentItemBox_3",
        minSelect: n,
        maxSelect: n,
      },
    );
  };
  const winning = sizes.map((size, i) => pickerOf(size, i, true));
  const losing = sizes.map((size, i) => pickerOf(size, i, false));
  // Turns a picker into a tab entry by lifting its one option's label and odds code to the top
  // level. A missing picker or an empty option list gives an empty list, which disappears when
  // spread.
  const underTab = (one: CreditPicker | undefined): CreditPicker[] => {
    const [odds] = one?.labelList ?? [];
    if (!one || !odds) return [];
    // The later keys win over the copy, so the title 合肖不中三肖 becomes 合肖三肖不中.
    return [{ ...one, ...threeInEverySkin, title: odds.content, oddsCode: odds.oddsCode }];
  };
  // Both picker lists were mapped from `sizes`, so index i means the same size in all three.
  return {
    pickers: [...winning, ...losing],
    tabs: sizes.map((size, i) => ({
      title: `合肖${size}肖`,
      labelList: [...underTab(winning[i]), ...underTab(losing[i])],
    })),
  };
}

/** Each of the seven places against every later one. */
function duels(): CreditPicker[] {
  // One pair of options serves every duel, so the picker code alone names the two places.
  const sides = coded(["龙", "LONG"], ["虎", "HU"]);
  const places = [...numerals.slice(0, 6).map((nth) => `正码${nth}`), "特码"];
  // `next` restarts at 0 after each slice, so the later place's number is i + 2 + next. 正码二
  // against 特码 has i = 1 and next = 4, which gives LHD2V7@XY. Seven places make 21 duels, with the
  // earlier one as the dragon.
  return places.flatMap((dragon, i) =>
    places
      .slice(i + 1)
      .map((tiger, next) => picker(`${dragon}VS${tiger}`, `LHD${i + 1}V${i + 2 + next}@XY`, sides)),
  );
}
