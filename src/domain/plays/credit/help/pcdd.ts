/*
 * Supplies the rule texts for plays on the sum of three digits, keyed by picker code. A text
 * covers a whole picker, so HH joins the five `sumForms` sentences, one to a line.
 */
import type { CreditHelp } from "./types";

/** Of the sum of the three numbers, from 0 to 27. */
export const sumForms = {
  size: "和值0至13为小，14至27为大。",
  parity: "和值为1、3、5……27是单，为0、2、4……26是双。",
  both: "和值的大小和单双都符合才中奖：14至27中的单数为大单，双数为大双；0至13中的单数为小单，双数为小双。",
  highest: "和值为22至27即中奖。",
  lowest: "和值为0至5即中奖。",
};

/**
 * The colour lists must agree with `waveOf` in the play table: remainder 0 by three is red, 1
 * green and 2 blue, after 0, 13, 14 and 27 are set apart.
 */
export const pcddHelp = (): CreditHelp => ({
  TM: { rule: "把开出的三个数字相加，和值从0到27。与所选的和值相同即中奖，每个和值为一注。" },
  TMBS: { rule: "从0至27中选择三个不同的数字，组成一注。和值是其中一个即中奖。" },
  HH: {
    rule: [
      `大小：${sumForms.size}`,
      `单双：${sumForms.parity}`,
      `大小单双：${sumForms.both}`,
      `极大：${sumForms.highest}`,
      `极小：${sumForms.lowest}`,
    ].join("\n"),
  },
  BS: {
    rule: [
      "和值属于所选的颜色即中奖。和值为灰色时，投注红波、蓝波、绿波都不中奖。",
      "红波：3、6、9、12、15、18、21、24",
      "蓝波：2、5、8、11、17、20、23、26",
      "绿波：1、4、7、10、16、19、22、25",
      "灰色：0、13、14、27",
    ].join("\n"),
  },
  BZ: {
    rule: "豹子：开出的三个数字都相同。\n顺子：三个数字相连，各不相同。\n对子：三个数字中有两个相同。",
  },
});
