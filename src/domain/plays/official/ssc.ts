/*
 * Builds the play table of a game that draws five digits, with plays on all of them, on fixed runs
 * of places, on positions the member ticks, and on words such as big and small. Helpers make
 * partial picker configs, and the rules from digitRules and makers count the bets; the same rule
 * serves many plays, since the places a play is about don't change the count. Where positions are
 * ticked, anyPositions wraps the plain rule so that the number of ticks enters the count as well.
 */
import { digitTexts, numbers } from "../numberTexts";
import { buildTable, group, options, play, rows, rowsOf, solo, sub, typedEntry } from "./build";
import { threeDigitRules as three, twoDigitRules as two } from "./digitRules";
import { sscHelp } from "./help/ssc";
import { anyRows, apart, choose, each, perPositions, product, sizes, typed } from "./makers";
import type { BallOption, BetCountRule, PickConfig, PlayTable, PositionCode } from "./types";

/**
 * Runs from the first digit drawn to the last, and the table cuts its row titles out of it by
 * index: slice(2) is the last three places, slice(0, 3) the first three, slice(1, 4) the middle
 * three and slice(1) the last four. Reordering it would mislabel all of those rows.
 */
const allPlaces = ["万位", "千位", "百位", "十位", "个位"] as const;

/**
 * The callers choose the range to fit the rule. Direct sums run from 0 to 18 for two digits and
 * from 0 to 27 for three. Group sums leave out both ends, giving 1 to 17 and 1 to 26, because an
 * end such as 18 or 27 comes only from 99 or 999, which is no group bet. The template is set
 * because the default of this table is normalBall.
 */
const sumRow = (title: string, first: number, last: number): Partial<PickConfig> => ({
  ...rowsOf(numbers(first, last), title),
  template: "ball",
  ballStyle: "normal",
  filterHandle: [],
});

/**
 * Shared by the typed plays of this table. It names the digits but not the length of an entry:
 * that is up to the rule, such as typed(5), typed(4) or those for two and three digits, so a wrong
 * pairing of play and rule shows up only in the count.
 */
const typedDigits = typedEntry(digitTexts);

/**
 * With two rows the plays use product(2), so two words in the first row and three in the second
 * make 2 × 3 = 6 bets. 总和 has a single row, where each word is a bet.
 */
const shapeRows = (...titles: readonly string[]): Partial<PickConfig> => ({
  ...rowsOf(["大", "小", "单", "双"], ...titles),
  template: "text",
  ballStyle: "normal",
  filterHandle: ["全", "清"],
  pickBallStyle: "pickBallStyle4",
});

/**
 * Takes finished options instead of plain texts, because these choices have codes besides their
 * words. The codes are not unique across plays: L is 龙 in one and 麟 in the other, and HE occurs in
 * both, so a code means something only together with its play.
 */
const duel = (title: string, choices: readonly BallOption[]): Partial<PickConfig> => ({
  ...rowsOf(choices, title),
  type: "text",
  template: "text",
  ballStyle: "normal",
  filterHandle: ["全", "清"],
});

/** A random pick takes one value for the first row and makes one bet. */
const singleFirst = (first: string, second: string): Partial<PickConfig> => ({
  pickerTitle: [{ title: first, randMax: 1 }, { title: second }],
  randMax: 1,
});

/** The three-digit plays; their codes and names start alike. */
const threeDigitGroup = (code: string, prefix: string, name: string, places: readonly string[]) =>
  group(code, `${name}码`, [
    sub(`${code}ZUX`, `${name}组选`, [
      play(`${prefix}ZUXHZ`, `${name}组选和值`, sumRow("和值", 1, 26), three.groupSum),
      play(`${prefix}HHZUX`, `${name}混合组选`, typedDigits, three.groupMixed),
      play(`${prefix}ZUL`, `${name}组六`, rows("组六"), three.groupSix),
      play(`${prefix}ZUSAN`, `${name}组三`, rows("组三"), three.groupThree),
    ]),
    sub(`${code}ZX`, `${name}直选`, [
      play(`${prefix}ZXHZ`, `${name}直选和值`, sumRow("和值", 0, 27), three.directSum),
      play(`${prefix}ZXDS`, `${name}直选单式`, typedDigits, three.directTyped),
      play(`${prefix}ZXFS`, `${name}直选复式`, rows(...places), three.direct),
    ]),
  ]);

/**
 * Listed in the same order as allPlaces, from the first digit to the last. slice(-n) depends on
 * that: n = 2 ticks S and G, n = 3 ticks B, S and G. With exactly n ticks there is one way to
 * choose the positions; three ticks in a play on two hold three pairs. randOrderBallList passes
 * the number of ticks to the rule as its second argument.
 */
const positions: readonly PositionCode[] = ["W", "Q", "B", "S", "G"];

/** A play on any `n` of the ticked positions; at first the last `n` are ticked. */
const anyPositions = (
  n: number,
  code: string,
  name: string,
  picker: Partial<PickConfig>,
  rule: BetCountRule,
) => play(code, name, { ...picker, position: positions.slice(-n) }, perPositions(n, rule));

/**
 * The number in a 组选 name is how many orders such a draw has: 组选60 is one pair and three singles,
 * 5! / 2! = 60, and 组选12 is 4! / 2! = 12. The arguments of apart follow the rows, and weighted by
 * how often each digit repeats they add up to the digits drawn: 组选30 has apart(2, 1), so 2 × 2 + 1
 * = 5. The 复式 plays of 任选 direct bets use anyRows without ticked positions, because their five
 * rows already name the places. Group codes and play prefixes can differ, as with HS and SX.
 */
export const sscTable = (): PlayTable =>
  buildTable({
    defaults: {
      ballList: digitTexts,
      filterHandle: ["全", "大", "小", "奇", "偶", "清"],
      type: "ball",
      template: "normalBall",
      position: null,
    },
    texts: sscHelp(),
    groups: [
      group("WX", "五星", [
        sub("WXZUX", "五星组选", [
          play("WXZUX5", "组选5", rows("四重号", "单号"), apart(1, 1)),
          play("WXZUX10", "组选10", rows("三重号", "二重号"), apart(1, 1)),
          play("WXZUX20", "组选20", { ...rows("三重号", "单号"), randMax: 1 }, apart(1, 2)),
          play("WXZUX30", "组选30", { ...rows("二重号", "单号"), randMax: 1 }, apart(2, 1)),
          play("WXZUX60", "组选60", singleFirst("二重号", "单号"), apart(1, 3)),
          play("WXZUX120", "组选120", rows("组选120"), choose(5)),
        ]),
        sub("WXZX", "五星直选", [
          play("WXZXZUH", "直选组合", rows(...allPlaces), product(5, 5)),
          play("WXZXDS", "直选单式", typedDigits, typed(5)),
          play("WXZXFS", "直选复式", rows(...allPlaces), product(5)),
        ]),
      ]),
      group("HS", "四星", [
        sub("HSZUX", "四星组选", [
          play("SXZUX4", "组选4", rows("三重号", "单号"), apart(1, 1)),
          play("SXZUX6", "组选6", rows("二重号"), choose(2)),
          play("SXZUX12", "组选12", { ...rows("二重号", "单号"), randMax: 1 }, apart(1, 2)),
          play("SXZUX24", "组选24", rows("组选24"), choose(4)),
        ]),
        sub("HSZX", "四星直选", [
          play("SXZXZUH", "直选组合", rows(...allPlaces.slice(1)), product(4, 4)),
          play("SXZXDS", "直选单式", typedDigits, typed(4)),
          play("SXZXFS", "直选复式", rows(...allPlaces.slice(1)), product(4)),
        ]),
      ]),
      threeDigitGroup("HSAN", "HSAN", "后三", allPlaces.slice(2)),
      threeDigitGroup("QSAN", "QSAN", "前三", allPlaces.slice(0, 3)),
      threeDigitGroup("ZS", "ZSAN", "中三", allPlaces.slice(1, 4)),
      group("START2", "二码", [
        sub("EXZUX", "二星组选", [
          play("QEZUXHZ", "前二组选和值", sumRow("和值", 1, 17), two.groupSum),
          play("HEZUXHZ", "后二组选和值", sumRow("和值", 1, 17), two.groupSum),
          play("QEZUXFS", "前二组选(复式)", rows("组选"), two.group),
          play("QEZUXDS", "前二组选(单式)", typedDigits, two.groupTyped),
          play("HEZUXDS", "后二组选(单式)", typedDigits, two.groupTyped),
          play("HEZUXFS", "后二组选(复式)", rows("组选"), two.group),
        ]),
        sub("EXZX", "二星直选", [
          play("QEZXHZ", "前二直选和值", sumRow("和值", 0, 18), two.directSum),
          play("HEZXHZ", "后二直选和值", sumRow("和值", 0, 18), two.directSum),
          play("QEZXDS", "前二直选(单式)", typedDigits, two.directTyped),
          play("QEZXFS", "前二直选(复式)", rows("万位", "千位"), two.direct),
          play("HEZXDS", "后二直选(单式)", typedDigits, two.directTyped),
          play("HEZXFS", "后二直选(复式)", rows("十位", "个位"), two.direct),
        ]),
      ]),
      solo("DWD", "定位胆", [play("DWD", "定位胆", rows(...allPlaces), sizes())]),
      group("BDW", "不定位", [
        sub("SXBDW", "三星不定位", [
          play("QSANEMBDW", "前三二码不定位", rows("不定胆"), choose(2)),
          play("QSANYMBDW", "前三一码不定位", rows("不定胆"), each()),
          play("HSANEMBDW", "后三二码不定位", rows("不定胆"), choose(2)),
          play("HSANYMBDW", "后三一码不定位", rows("不定胆"), each()),
        ]),
      ]),
      solo("DXDS", "大小单双", [
        play("H2DXDS", "后二大小单双", shapeRows("十位", "个位"), product(2)),
        play("Q2DXDS", "前二大小单双", shapeRows("万位", "千位"), product(2)),
        play("ZHDXDS", "总和大小单双", shapeRows("总和"), each()),
      ]),
      group("RXE", "任选二", [
        sub("REZUX", "任二组选", [
          anyPositions(2, "REZUXHZ", "任二组选和值", sumRow("组选", 1, 17), two.groupSum),
          anyPositions(2, "REZUXDS", "任二组选单式", typedDigits, two.groupTyped),
          anyPositions(2, "REZUXFS", "任二组选复式", rows("组选"), two.group),
        ]),
        sub("REZX", "任二直选", [
          anyPositions(2, "REZXHZ", "任二直选和值", sumRow("和值", 0, 18), two.directSum),
          anyPositions(2, "REZXDS", "任二直选单式", typedDigits, two.directTyped),
          play("REZXFS", "任二直选复式", rows(...allPlaces), anyRows(2)),
        ]),
      ]),
      group("RXSAN", "任选三", [
        sub("RSANZUX", "任三组选", [
          anyPositions(3, "RSANHHZUX", "任三混合组选", typedDigits, three.groupMixed),
          anyPositions(3, "RSANZUXHZ", "任三组选和值", sumRow("和值", 1, 26), three.groupSum),
          anyPositions(3, "RSANZUL", "任三组六", rows("组六"), three.groupSix),
          anyPositions(3, "RSANZUSAN", "任三组三", rows("组三"), three.groupThree),
        ]),
        sub("RSANZX", "任三直选", [
          anyPositions(3, "RSANZXHZ", "任三直选和值", sumRow("和值", 0, 27), three.directSum),
          anyPositions(3, "RSANZXDS", "任三直选单式", typedDigits, three.directTyped),
          play("RSANZXFS", "任三直选复式", rows(...allPlaces), anyRows(3)),
        ]),
      ]),
      group("RXS", "任选四", [
        sub("RSZUX", "任四组选", [
          anyPositions(4, "RSZUX4", "任四组选4", rows("三重号", "单号"), apart(1, 1)),
          anyPositions(4, "RSZUX6", "任四组选6", rows("二重号"), choose(2)),
          anyPositions(4, "RSZUX12", "任四组选12", singleFirst("二重号", "单号"), apart(1, 2)),
          anyPositions(4, "RSZUX24", "任四组选24", rows("单号"), choose(4)),
        ]),
        sub("RSZX", "任四直选", [
          play("RSZXFS", "任四直选复式", rows(...allPlaces), anyRows(4)),
          anyPositions(4, "RSZXDS", "任四直选单式", typedDigits, typed(4)),
        ]),
      ]),
      group("LHD", "龙虎斗", [
        sub("LH", "龙虎", [
          play(
            "LHD",
            "龙虎斗",
            duel("龙虎", options(["龙", "L"], ["虎", "HU"], ["和", "HE"])),
            each(),
          ),
          play(
            "XLD",
            "玄麟斗",
            duel("玄麟", options(["玄", "X"], ["麟", "L"], ["和", "HE"])),
            each(),
          ),
        ]),
      ]),
      group("QWZY", "全5中1", [
        sub("Q5Z1", "组选", [
          play("Q5Z1ZUX10", "全5中1组选10", rows("组选10"), each()),
          play("Q5Z1ZUX20", "全5中1组选20", rows("组选20"), each()),
          play("Q5Z1ZUX30", "全5中1组选30", rows("组选30"), each()),
          play("Q5Z1ZUX60", "全5中1组选60", rows("组选60"), each()),
          play("Q5Z1ZUX120", "全5中1组选120", rows("组选120"), each()),
        ]),
        sub("ZX", "直选", [play("Q5Z1ZX", "全5中1直选", rows("直选"), each())]),
      ]),
    ],
  });
