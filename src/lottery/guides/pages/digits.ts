import type { GuideEntry, PlayEntry } from "../guide";

/**
 * Plays on digits that SSC, PL3, 3D and PCDD share, code for code. `draw` shows digits where the
 * play looks at them: 前二 of SSC makes "12***" of "12".
 */
type Draw = (digits: string) => string;

/** A draw of three digits: all of them, the first two, the last two. */
export const all: Draw = (digits) => digits;
export const firstTwo: Draw = (digits) => `${digits}*`;
export const lastTwo: Draw = (digits) => `*${digits}`;

const list = (draw: Draw, ...digits: string[]): string => digits.map(draw).join("、");

export const threeDigits = (play: PlayEntry, prefix: string, draw: Draw) => ({
  direct: [
    play("直选复式", `${prefix}ZXFS`, `依次选1、2、3，开出${draw("123")}中奖。`),
    play("直选单式", `${prefix}ZXDS`, `输入123，开出${draw("123")}中奖。`),
    play(
      "直选和值",
      `${prefix}ZXHZ`,
      `选和值6，开出${list(draw, "123", "141", "114", "006", "060")}等，三个数字相加得6即中奖。`,
    ),
  ] as const,
  three: play(
    "组三",
    `${prefix}ZUSAN`,
    `选1、2，共两注：一注在开出${list(draw, "122", "212", "221")}时中奖，另一注在开出${list(draw, "112", "121", "211")}时中奖。`,
  ),
  six: play(
    "组六",
    `${prefix}ZUL`,
    `选1、2、3，开出${list(draw, "123", "132", "213", "231", "312", "321")}都中奖。`,
  ),
  sum: play(
    "组选和值",
    `${prefix}ZUXHZ`,
    `选和值6，开出${draw("114")}中组三，开出${draw("015")}中组六。`,
  ),
  mixed: play(
    "混合组选",
    `${prefix}HHZUX`,
    `输入123和455，开出${draw("321")}中组六，开出${draw("545")}中组三。`,
  ),
});

export const twoDigits = (
  play: PlayEntry,
  prefix: string,
  name: string,
  draw: Draw,
): GuideEntry[] => [
  play(`${name}直选复式`, `${prefix}ZXFS`, `依次选3、4，开出${draw("34")}中奖。`),
  play(`${name}直选单式`, `${prefix}ZXDS`, `输入12，开出${draw("12")}中奖。`),
  play(`${name}组选复式`, `${prefix}ZUXFS`, `选7、8，开出${draw("78")}或${draw("87")}中奖。`),
  play(`${name}组选单式`, `${prefix}ZUXDS`, `输入12，开出${draw("21")}或${draw("12")}中奖。`),
];

/** 不定位: the digits may stand anywhere among the three. */
export const anywhere = (play: PlayEntry, prefix: string, draw: Draw): GuideEntry[] => [
  play("一码不定位", `${prefix}YMBDW`, `选4，开出${list(draw, "4**", "*4*", "**4")}都中奖。`),
  play("二码不定位", `${prefix}EMBDW`, `选4、5，开出${list(draw, "45*", "5*4", "*45")}都中奖。`),
];

/** 大小单双 of the first two and of the last two digits. */
export const twoForms = (
  play: PlayEntry,
  [first, last]: readonly [string, string],
  [drawFirst, drawLast]: readonly [Draw, Draw],
): GuideEntry[] => [
  play(first, "Q2DXDS", `依次选大、单，开出${drawFirst("63")}中奖。`),
  play(last, "H2DXDS", `依次选小、双，开出${drawLast("12")}中奖。`),
];
