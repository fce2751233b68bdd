/*
 * Holds the help texts of the plays on three digits and wraps them for `buildTable`. Sentences
 * that several two-digit plays share are put together from the pieces below, with only the places
 * changing.
 */
import type { PlayTextTable } from "../types";

/**
 * For plays where order doesn't matter; `directPair` is the counterpart for those where it does,
 * so 34 wins there but 43 doesn't.
 */
const groupPair = (places: string) =>
  `与开奖的${places}相同即中奖，先后不限。例如投注7和8，开出78或87都中奖。`;
const directPair = (places: string) =>
  `与开奖的${places}完全相同即中奖，先后顺序也要一致。例如投注34，只有开出34才中奖。`;
const pickPair = "选择至少2个数字，每2个数字组成一注。";
const typedPair = "手动输入号码，每注2个数字。";
/**
 * Unlike `typedPair` it asks for different digits, because a pair such as 5 5 makes no bet in a
 * group play.
 */
const typedGroupPair = "手动输入号码，每注2个不同的数字。";
const formPair = (first: string, second: string) =>
  `在${first}和${second}各选择至少一项，两位各取一项组成一注。两位开出的数字都符合即中奖。5至9为大，0至4为小；1、3、5、7、9为单，0、2、4、6、8为双。`;

/** Rule texts of the plays on three digits, which PCDD, 3D and PL3 share. */
const help = {
  HHZUX:
    "手动输入号码，每注3个数字，不能三个都相同。与开奖的三个数字相同即中奖，先后不限：两个数字相同的为组三，三个都不同的为组六。例如输入123，开出321中组六；输入455，开出545中组三。",
  ZUL: "选择至少3个数字，每3个数字组成一注。与开奖的三个数字相同即中奖，先后不限。例如投注1、2、3，开出321中奖。",
  ZUSAN:
    "选择至少2个数字。每2个数字为两注：各有一个数字算两次，例如选1和2，得112和122两注。与开奖的三个数字相同即中奖，先后不限，例如122在开出212时中奖。",
  ZUXHZ:
    "选择和值，即开奖的三个数字相加的结果。开出所选和值即中奖，开出三个相同的数字时除外。一个和值包含多注：凑成该和值的每一组数字为一注，先后不限，三个数字都相同的不算。例如和值3包含003、012两注。",
  ZXHZ: "选择和值，即开奖的三个数字相加的结果。开出所选和值即中奖。一个和值包含多注：凑成该和值的每一个三位号码为一注。例如和值1包含001、010、100三注。",
  ZXDS: "手动输入号码，每注3个数字，依次为百位、十位、个位。与开奖号码完全相同即中奖。",
  ZXFS: "在百位、十位、个位各选择至少一个数字，三位各取一个组成一注。与开奖号码完全相同即中奖。例如投注123，只有开出123才中奖。",
  EMBDW: "选择至少2个数字，每2个数字组成一注。开奖的三个数字中，这2个数字都出现即中奖，位置不限。",
  YMBDW: "选择数字，每个数字为一注。开奖的三个数字中出现所选数字即中奖，位置不限。",
  HEZUXDS: `${typedGroupPair}${groupPair("十位、个位")}`,
  HEZUXFS: `${pickPair}${groupPair("十位、个位")}`,
  HEZXDS: `${typedPair}${directPair("十位、个位")}`,
  HEZXFS: `十位和个位各取一个数字组成一注。${directPair("十位、个位")}`,
  QEZUXDS: `${typedGroupPair}${groupPair("百位、十位")}`,
  QEZUXFS: `${pickPair}${groupPair("百位、十位")}`,
  QEZXDS: `${typedPair}${directPair("百位、十位")}`,
  QEZXFS: `百位和十位各取一个数字组成一注。${directPair("百位、十位")}`,
  DWD: "在百位、十位、个位中的一位或几位选择数字，每个数字为一注。与该位开出的数字相同即中奖。",
  H2DXDS: formPair("十位", "个位"),
  Q2DXDS: formPair("百位", "十位"),
  // 3D and PL3 only
  HZDXDS:
    "把开奖的三个数字相加：14或以上为大，13或以下为小；和为单数是单，和为双数是双。符合所选项即中奖，每项为一注。",
};

/**
 * Gives each play `help` alone, so a question or example from its picker or the defaults stays.
 * Texts for codes that a table doesn't have are never looked up.
 */
export const threeDigitTexts = (): PlayTextTable =>
  Object.fromEntries(Object.entries(help).map(([code, text]) => [code, { help: text }]));
