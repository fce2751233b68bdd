/*
 * Builds two play tables from one set of plays on three digits: the PCDD table puts the odds
 * groups in front, the table of 3D and PL3 adds one play to the 大小单双 group. Small helpers make
 * partial picker configs that state what differs from the defaults, and a play joins such a config
 * with the rule that counts its bets. Those helpers are constants declared below the two exported
 * functions, so a table can be built only after the module has finished loading.
 */
import { digitTexts, numbers } from "../numberTexts";
import { sumForms } from "../sharedOptions";
import { buildTable, group, options, play, rows, rowsOf, solo, sub, typedEntry } from "./build";
import { threeDigitRules as three, twoDigitRules as two } from "./digitRules";
import { threeDigitTexts } from "./help/pcdd";
import { choose, each, exactly, product, sizes } from "./makers";
import type { BallList, PickConfig, PlayTable } from "./types";

const defaults: Partial<PickConfig> = {
  ballList: numbers(0, 9),
  type: "ball",
  template: "ball",
  filterHandle: ["全", "大", "小", "奇", "偶", "清"],
  position: null,
};

/** PCDD draws three digits; six plays on their sum and form are played with odds. */
export const pcddTable = (): PlayTable =>
  buildTable({
    defaults,
    texts: threeDigitTexts(),
    model: 0,
    groups: [...oddsGroups(), ...threeDigitGroups()],
  });

/** 3D and PL3 are one game: the plays on digits, and a play on the form of their sum. */
export const threeDigitTable = (): PlayTable =>
  buildTable({
    defaults,
    texts: threeDigitTexts(),
    model: 0,
    groups: threeDigitGroups([play("HZDXDS", "和值大小单双", forms("和值"), each())]),
  });

const allOrNone: Pick<PickConfig, "filterHandle"> = { filterHandle: ["全", "清"] };

/**
 * Three digits add up to 0 to 27. 组选和值 narrows this to 1 to 26, because 0 and 27 come from 000 and
 * 999 alone and a triple is no group bet.
 */
const sumRow = (title: string, first = 0, last = 27): Partial<PickConfig> => ({
  ...allOrNone,
  ...rowsOf(numbers(first, last), title),
});

const textRow = (title: string, list: BallList): Partial<PickConfig> => ({
  type: "text",
  template: "text",
  ...allOrNone,
  ...rowsOf(list, title),
});

/**
 * These rows carry no list of their own, so rowValues falls back to the digits of the picker's
 * ballList.
 */
const digitRows = (...titles: string[]): Partial<PickConfig> => ({
  template: "normalBall",
  ...rows(...titles),
});

/** Rows of plain texts: big, small, odd and even. */
const forms = (...titles: string[]): Partial<PickConfig> => ({
  template: "text",
  ...allOrNone,
  ...rowsOf(["大", "小", "单", "双"], ...titles),
});

/**
 * A group here shares its code with its single play, so a lookup passes the same code twice. The
 * final 1 is passed by these six plays alone.
 */
function oddsGroups() {
  // options makes the first text of a pair both label and val, and the second the code. A pick
  // puts the val into the selection, which therefore holds words such as 豹子 and not BZ.
  const mixed = options(...sumForms);
  // The server knows the green option with its trailing blank.
  const waves = options(["红波", "HB"], ["绿波 ", "LVB"], ["蓝波", "LB"]);
  const triples = options(["豹子", "BZ"], ["顺子", "SZ"], ["对子", "DZ"]);
  return [
    solo("HH", "混合", [play("HH", "混合", textRow("混合", mixed), each(), 1)]),
    solo("TM", "特码", [play("TM", "特码", sumRow("特码"), each(), 1)]),
    // What a selection of this play is worth isn't settled: without a rule it counts 0.
    solo("ZH", "整合", [play("ZH", "整合", sumRow("整合"), undefined, 1)]),
    solo("TMBS", "特码包三", [play("TMBS", "特码包三", sumRow("特码包三"), exactly(3), 1)]),
    solo("BS", "波色", [play("BS", "波色", textRow("波色", waves), each(), 1)]),
    solo("BZ", "豹子", [play("BZ", "豹子", textRow("豹子", triples), each(), 1)]),
  ];
}

/** The plays on the three digits; `furtherForms` end the group of the big/small/odd/even plays. */
function threeDigitGroups(furtherForms: ReturnType<typeof play>[] = []) {
  const entry = typedEntry(digitTexts);
  // 组六 and 组三 bring their digits as texts instead of taking the default list.
  const textDigits = (title: string): Partial<PickConfig> => ({
    template: "normalBall",
    ...rowsOf(digitTexts, title),
  });
  const fourToALine = { pickBallStyle: "pickBallStyle4" } as const;

  // The code is a prefix: HE yields HEZUXDS, HEZUXFS, HEZXDS and HEZXFS. With all ten digits
  // picked, the group play counts 45 unordered pairs and the direct play 10 × 10 = 100. A typed 33
  // counts in the direct play only.
  const pair = (code: string, name: string, first: string, second: string) =>
    sub(code, name, [
      play(`${code}ZUXDS`, `${name}组选单式`, entry, two.groupTyped),
      play(`${code}ZUXFS`, `${name}组选复式`, digitRows("组选"), two.group),
      play(`${code}ZXDS`, `${name}直选单式`, entry, two.directTyped),
      play(`${code}ZXFS`, `${name}直选复式`, digitRows(first, second), two.direct),
    ]);

  // 定位胆 adds up its rows, so [1, 2], [] and [3] make 3 bets. 直选复式 multiplies them, so one empty
  // row gives 0.
  return [
    group("SM", "三码", [
      sub("ZUX", "组选", [
        play("HHZUX", "混合组选", entry, three.groupMixed),
        play("ZUL", "组六", textDigits("组六"), three.groupSix),
        play("ZUSAN", "组三", textDigits("组三"), three.groupThree),
        play("ZUXHZ", "组选和值", sumRow("组选和值", 1, 26), three.groupSum),
      ]),
      sub("ZX", "直选", [
        play("ZXHZ", "直选和值", sumRow("直选和值"), three.directSum),
        play("ZXDS", "直选单式", entry, three.directTyped),
        play("ZXFS", "直选复式", digitRows("百位", "十位", "个位"), three.direct),
      ]),
    ]),
    solo("BDW", "不定位", [
      play("EMBDW", "二码不定位", digitRows("二码不定位"), choose(2)),
      play("YMBDW", "一码不定位", digitRows("一码不定位"), each()),
    ]),
    group("EM", "二码", [pair("HE", "后二", "十位", "个位"), pair("QE", "前二", "百位", "十位")]),
    solo("DWD", "定位胆", [play("DWD", "定位胆", digitRows("百位", "十位", "个位"), sizes())]),
    solo("DXDS", "大小单双", [
      play("H2DXDS", "后二大小单双", { ...forms("十位", "个位"), ...fourToALine }, product(2)),
      play("Q2DXDS", "前二大小单双", { ...forms("百位", "十位"), ...fourToALine }, product(2)),
      ...furtherForms,
    ]),
  ];
}
