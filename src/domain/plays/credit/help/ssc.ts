/*
 * Builds the rule texts of the five-digit game, keyed by picker code. Plays with one rule share
 * one text object, while the three-in-a-row plays combine each entry of `threeInARow` with all of
 * `threeDigitForms`, a line per form.
 */
import type { CreditHelp } from "./types";

/** The three digits in a row that 前三, 中三 and 后三 look at. */
export const threeInARow = [
  { code: "QSAN", name: "前三", places: "百位千位万位" },
  { code: "ZSAN", name: "中三", places: "十位百位千位" },
  { code: "HSAN", name: "后三", places: "个位十位百位" },
] as const;

/**
 * The digits run in a circle, so 901 is a straight, and 390 is a half straight through its 9 and
 * 0.
 */
const consecutive = "9、0、1也算相连";

/** What three digits can form: every draw is exactly one of these. */
export const threeDigitForms = [
  { name: "豹子", rule: "三个数字都相同", example: "000、111、999" },
  {
    name: "顺子",
    rule: `三个数字相连，先后不限（${consecutive}）`,
    example: "123、901、321、546",
  },
  { name: "对子", rule: "两个数字相同，第三个不同", example: "001、112、696" },
  {
    name: "半顺",
    rule: `两个数字相连，先后不限，但不是顺子或对子（${consecutive}）`,
    example: "125、540、390、706",
  },
  { name: "杂六", rule: "不是豹子、顺子、对子，也不是半顺", example: "157" },
] as const;

/** Of the sum of all five digits. */
export const sumSides = {
  size: "开出的五个数字相加，总和从0到45：23至45为总大，0至22为总小。",
  parity: "开出的五个数字相加，总和为1、3、5……45是总单，为0、2、4……44是总双。",
};

/**
 * Serves all five places. In the example 13527 has its 1 in the first place and wins, while the 1
 * of 73521 is in the last.
 */
const position = {
  rule: "所选位置开出所选的数字即中奖。也可以投注该位置的大、小、单、双：5至9为大，0至4为小；1、3、5、7、9为单，0、2、4、6、8为双。每项为一注。",
  example: "投注万位1，开出13527中奖，开出73521不中奖。",
};

const duel = {
  rule: "每两个球为一组，共十组，各自投注。前一个球是龙，后一个球是虎，数字大的一方获胜，相同为和。与所选项一致即中奖，每项为一注。",
  example:
    "在“第一球VS第二球”一组，第一球是龙，第二球是虎，开出82***为龙；在“第一球VS第五球”一组，开出3***3为和。",
};

/**
 * Five places make 4 + 3 + 2 + 1 = 10 pairs, and each listed pair becomes a key such as WQLHD.
 */
export const sscHelp = (): CreditHelp => ({
  WW: position,
  QW: position,
  BW: position,
  SW: position,
  GW: position,
  ZH: { rule: `${sumSides.size}${sumSides.parity}符合所选项即中奖，每项为一注。` },
  ...Object.fromEntries(
    threeInARow.map(({ code, name }) => [
      code,
      { rule: threeDigitForms.map((form) => `${name}${form.name}：${form.rule}。`).join("\n") },
    ]),
  ),
  Q5Z1: { rule: "从0至9中选择数字，每个数字为一注。开出的五个数字中有它即中奖，位置不限。" },
  ...Object.fromEntries(
    "WQ WB WS WG QB QS QG BS BG SG".split(" ").map((pair) => [`${pair}LHD`, duel]),
  ),
});
