/*
 * Builds the question and help texts for plays on a draw of five numbers from 01 to 11, keyed by
 * play code. `firstBalls` covers bets on the first two or three numbers and `anyBalls` bets of one
 * to eight numbers on the whole draw; `x11x5Help` joins both with a few single plays.
 */
import type { PlayTexts, PlayTextTable } from "../types";

/**
 * These plays have no example, unlike those of the five-digit game.
 */
const texts = (question: string, help: string): PlayTexts => ({ question, help });

/**
 * Without a separator the leading zero is needed to tell numbers apart: 1, 2 and 11 are typed as
 * 010211.
 */
const written = "每个号码写成两位（01至11），中间不加空格";

/** 前三 and 前二. */
const firstBalls = (prefix: string, n: number): PlayTextTable => ({
  [`${prefix}ZUXDS`]: texts(
    `输入${n}个不同的两位号码，不限先后。`,
    `每注输入${n}个不同的号码，${written}。最先开出的${n}个号码就是它们即中奖，先后不限。`,
  ),
  [`${prefix}ZUXFS`]: texts(
    `选择至少${n}个号码。`,
    `选择至少${n}个号码，每${n}个号码组成一注。最先开出的${n}个号码就是它们即中奖，先后不限。`,
  ),
  [`${prefix}ZXDS`]: texts(
    `输入${n}个不同的两位号码。`,
    `每注输入${n}个不同的号码，${written}。最先开出的${n}个号码与它们相同，并且先后一致，即中奖。`,
  ),
  [`${prefix}ZXFS`]: texts(
    "每一位各选至少1个号码。",
    `前${n}位各选至少1个号码，每位取一个组成一注，同一注中号码不能重复。最先开出的${n}个号码与每一位所选的号码相同即中奖。`,
  ),
});

/** 任选: `size` numbers make a bet, `hits` of them must be drawn. */
function anyBalls(prefix: string, size: number): PlayTextTable {
  // Only five numbers are drawn, so the condition turns round above five: a bet of 8 wins when it
  // holds all five drawn numbers, a bet of 3 when all its three are drawn.
  const win =
    size > 5
      ? "开出的5个号码全部在其中即中奖"
      : size === 1
        ? "开出的5个号码中有它即中奖"
        : `这${size}个号码全部开出即中奖`;
  return {
    [`${prefix}DS`]: texts(
      size === 1 ? "输入1个两位号码。" : `输入${size}个不同的两位号码。`,
      `每注输入${size}个${size === 1 ? "" : "不同的"}号码，${written}。${win}，先后不限。`,
    ),
    [`${prefix}FS`]: texts(
      `选择至少${size}个号码。`,
      size === 1
        ? `每个号码为一注。${win}，先后不限。`
        : `选择至少${size}个号码，每${size}个号码组成一注。${win}，先后不限。`,
    ),
  };
}

export const x11x5Help = (): PlayTextTable => ({
  ...firstBalls("QS", 3),
  ...firstBalls("QE", 2),
  BDWD: texts("选择至少1个号码。", "每个号码为一注。最先开出的3个号码中有它即中奖，位置不限。"),
  DWD: texts(
    "在任意位置选择至少1个号码。",
    "在五个位置中任意选号，每个号码为一注。该位置开出所选的号码即中奖。",
  ),
  CZW: texts(
    "选择中间的号码。",
    "把开出的5个号码从小到大排列，第三个就是中位。中位是所选的号码即中奖，每个号码为一注。",
  ),
  DDS: texts(
    "选择单数和双数各有几个。",
    "开出的5个号码中，单数和双数的个数与所选项一致即中奖，每项为一注。",
  ),
  ...anyBalls("BZW", 8),
  ...anyBalls("QZW", 7),
  ...anyBalls("LZW", 6),
  ...anyBalls("WZW", 5),
  ...anyBalls("SZS", 4),
  ...anyBalls("SANZSAN", 3),
  ...anyBalls("EZE", 2),
  ...anyBalls("YZY", 1),
});
