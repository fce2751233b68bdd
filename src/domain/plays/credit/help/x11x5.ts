/*
 * Builds the rule texts for draws of five numbers from 1 to 11. The rules for one ball and for the
 * sum are kept as separate parts and joined by line breaks where a single picker offers several
 * kinds of option.
 */
import type { CreditHelp } from "./types";

/** Of one drawn number. */
export const ballSides = {
  parity: "单双：单数为单，双数为双。开出11为和，退还本金。",
  size: "大小：6或以上为大，5或以下为小。开出11为和，退还本金。",
};

/** Of all five drawn numbers together. */
export const sumSides = {
  parity: {
    rule: "开出的五个号码相加，和为单数是单，为双数是双。",
    example: "和为31、19是单，和为42、20是双。",
  },
  size: {
    rule: "开出的五个号码相加，和为31至45是大，15至29是小。和为30时大小都不中奖。",
    example: "开出01、02、08、09、11，相加得31，为大。",
  },
  tail: { rule: "开出的五个号码相加，看和的最后一个数字：5或以上为总尾大，4或以下为总尾小。" },
};

const position = (nth: string, draw: string) => ({
  rule: "该位置开出所选的号码即中奖，每个号码为一注。",
  example: `投注${nth}01，开出${draw}中奖。`,
});

/**
 * `ruleOf` reaches the "#" keys once digits are replaced, as LHD1V5 becomes LHD#V#. D1Q to D5Q
 * have exact keys, since each example shows its own place.
 */
export const x11x5Help = (): CreditHelp => ({
  "LMD#Q": { rule: `该位置开出的号码符合所选项即中奖。\n${ballSides.parity}\n${ballSides.size}` },
  LMZH: {
    rule: [sumSides.parity, sumSides.size, sumSides.tail].map(({ rule }) => rule).join("\n"),
  },
  "LHD#V#": {
    rule: "每两个球为一组，共十组，各自投注。前一个球是龙，后一个球是虎，号码大的一方获胜。所选一方获胜即中奖。",
    example:
      "在“第一球对第二球”一组，第一球是龙，第二球是虎；在“第一球对第五球”一组，第一球是龙，第五球是虎。",
  },
  D1Q: position("第一球", "01 * * * *"),
  D2Q: position("第二球", "* 01 * * *"),
  D3Q: position("第三球", "* * 01 * *"),
  D4Q: position("第四球", "* * * 01 *"),
  D5Q: position("第五球", "* * * * 01"),
  Q5Z1: { rule: "从1至11中选择号码，每个号码为一注。开出的五个号码中有它即中奖，位置不限。" },
});
