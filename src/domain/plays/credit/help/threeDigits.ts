/*
 * Builds the rule texts of the three-digit games, keyed by picker code. The string constants hold
 * the wording for size, parity and primes, and the text objects below set it into sentences about
 * one digit, a pair's sum or the full sum. Several codes point to the same object, so a change of
 * wording reaches all of them.
 */
import type { CreditHelp, RuleText } from "./types";

/**
 * In this game 1 counts as prime and 0 as composite. `tail` spells out the same split again, so
 * the two must stay in step.
 */
const primes = "1、2、3、5、7为质，0、4、6、8、9为合";
const sides = `5至9为大，0至4为小；1、3、5、7、9为单，0、2、4、6、8为双；${primes}`;
/**
 * Judges the last digit of a sum: 9 + 8 = 17 leaves 7, which is odd, tail big and tail prime.
 */
const tail = `单数为和单，双数为和双；5或以上为和尾大，4或以下为和尾小；1、2、3、5、7为和尾质，0、4、6、8、9为和尾合`;

/** Of one place: big or small, odd or even, prime or not. */
const place = (name: string, draw: string): RuleText => ({
  rule: `看${name}开出的数字：${sides}。符合所选项即中奖，每项为一注。`,
  example: `开出${draw}，${name}是3，为小、单、质。`,
});

const onPlace = {
  rule: `看该位开出的数字：${sides}。符合所选项即中奖，每项为一注。`,
};
const ofPair = {
  rule: `把这两位开出的数字相加，看和的最后一个数字：${tail}。符合所选项即中奖，每项为一注。`,
};
/**
 * Size goes by the whole sum and the rest by its last digit. 7 + 7 + 7 = 21 is big, yet its 1 is
 * tail small.
 */
const ofSum = {
  rule: `把开出的三个数字相加，和为14或以上是和大，13或以下是和小。再看和的最后一个数字：${tail}。符合所选项即中奖，每项为一注。`,
};
const position = {
  rule: "所选的位置开出所选的数字即中奖，每个数字为一注。",
  example: "投注百位1，开出123中奖。",
};
/**
 * The places are fixed: 19 on the first two wins with 191 but not with 911.
 */
const twoPositions = {
  rule: "在百十、百个、十个中选择两位，再选择一个两位数，每个为一注。这两位依次开出所选的数字即中奖。",
  example: "投注百十19，开出191中奖。",
};
const pairSum = {
  rule: "把所选两位开出的数字相加，与所选的和数相同即中奖。投注和数尾数时，只看和的最后一个数字。每项为一注。",
  example: "投注百十和数4，开出040中奖。",
};

/** PL3 and 3D. */
export const threeDigitHelp = (): CreditHelp => ({
  "YZZH_DD@XY": {
    rule: "从0至9中选择数字，每个数字为一注。开出的三个数字中有它即中奖，位置不限。",
  },
  "YZZH_LM_BAI@XY": place("百位", "345"),
  "YZZH_LM_SHI@XY": place("十位", "435"),
  "YZZH_LM_GE@XY": place("个位", "543"),
  "EZZH@XY": {
    rule: "选择两个数字，组成一注，可以相同。开出的三个数字中有这两个数字即中奖，位置不限。",
    example: "投注11，开出的数字中有两个1即中奖。",
  },
  "SANZZH@XY": {
    rule: "选择三个数字，组成一注，可以相同。开出的就是这三个数字即中奖，先后不限。",
    example: "投注119，开出911、191、119都中奖。",
  },
  "YZDW_BAI@XY": position,
  "YZDW_SHI@XY": position,
  "YZDW_GE@XY": position,
  "EZDW_BAISHI@XY": twoPositions,
  "EZDW_BAIGE@XY": twoPositions,
  "EZDW_SHIGE@XY": twoPositions,
  "SANZDW@XY": {
    rule: "从000至999中选择号码，每个号码为一注。百位、十位、个位依次开出所选的数字即中奖。",
  },
  "EZHS_BAISHI@XY": pairSum,
  "EZHS_BAIGE@XY": pairSum,
  "EZHS_SHIGE@XY": pairSum,
  "EZHS_BAISHIWEI@XY": pairSum,
  "EZHS_BAIGEWEI@XY": pairSum,
  "EZHS_SHIGEWEI@XY": pairSum,
  "SANZHS@XY": { rule: "把开出的三个数字相加，与所选的和数相同即中奖，每项为一注。" },
  "SANZHS_WEI@XY": {
    rule: "把开出的三个数字相加，和的最后一个数字与所选的尾数相同即中奖，每个尾数为一注。",
  },
  "KD@XY": {
    rule: "跨度是开出的三个数字中最大的减去最小的。与所选的跨度相同即中奖，每个跨度为一注。",
    example: "开出012，跨度为2。",
  },
  "HZDXDS@XY": ofSum,
  "LM_BAI@XY": onPlace,
  "LM_SHI@XY": onPlace,
  "LM_GE@XY": onPlace,
  "LM_BAISHI@XY": ofPair,
  "LM_BAIGE@XY": ofPair,
  "LM_SHIGE@XY": ofPair,
  "LM_BAISHIGE@XY": ofSum,
});
