/*
 * Builds the question, example and help texts for plays on a five-digit draw, as one table keyed
 * by play code. The helpers hold wording that several groups of plays share. They take a code
 * prefix, the name of the places and, for some, a function that sets a few sample digits into a
 * full draw. `sscHelp` spreads their results between entries written out in full, and `led` puts a
 * sentence about the places in front of a whole group. Nothing is kept between calls.
 */
import type { PlayTexts, PlayTextTable } from "../types";

/**
 * All three arguments are strings, so the compiler won't notice if two of them change places.
 */
const texts = (question: string, example: string, help: string): PlayTexts => ({
  question,
  example,
  help,
});

/** 前三、后三、中三: the same plays on other places. `sample` is a draw whose three places hold 2, 5, 8. */
function threeDigits(prefix: string, places: string, sample: (three: string) => string) {
  // Each key is the prefix plus a fixed ending, so "QSAN" gives QSANZUXHZ. The sample digits must
  // fit the sentence around them: for the sum 3, `middle("012")` gives 40126, and its middle
  // places add up to 0+1+2 = 3.
  return {
    [`${prefix}ZUXHZ`]: texts(
      "选择三个数字之和，不限先后。",
      `选和值3，开出${sample("012")}中奖。`,
      `把${places}的三个数字相加，与所选和值相同即中奖。数字不分先后，每种组合为一注；三个数字全部相同（如111）不中奖。`,
    ),
    [`${prefix}HHZUX`]: texts(
      "输入三位数，不限先后。",
      `输入001，开出${sample("100")}中奖。`,
      `每注输入一个三位数，三个数字不能全部相同。${places}开出这三个数字即中奖，先后不限。`,
    ),
    [`${prefix}ZUL`]: texts(
      "选择至少3个号码。",
      `选2、5、8，开出${sample("852")}中奖。`,
      `选择至少3个号码，每3个不同的号码组成一注。${places}开出这三个号码即中奖，先后不限。`,
    ),
    [`${prefix}ZUSAN`]: texts(
      "选择至少2个号码。",
      `选5、8，开出${sample("588")}中奖。`,
      `选择至少2个号码。每2个号码组成两注：一个出现两次，另一个出现一次，例如5和8组成558和588。${places}开出其中一注的三个数字即中奖，先后不限。`,
    ),
    [`${prefix}ZXHZ`]: texts(
      "选择三个数字之和。",
      `选和值1，开出${sample("001")}中奖。`,
      `把${places}的三个数字相加，与所选和值相同即中奖。每种排列为一注，例如和值1有001、010、100三注。`,
    ),
    [`${prefix}ZXDS`]: texts(
      "输入三位数。",
      `输入258，开出${sample("258")}中奖。`,
      `每注输入一个三位数。${places}开出的数字与它相同，并且先后一致，即中奖。`,
    ),
    [`${prefix}ZXFS`]: texts(
      "每一位各选至少1个号码。",
      `依次选2、5、8，开出${sample("258")}中奖。`,
      `在${places}各选至少1个号码，每位取一个组成一注。开出的数字与每一位所选的号码相同即中奖。`,
    ),
  };
}

/** 前二、后二. */
function twoDigits(prefix: string, places: string, sample: (two: string) => string) {
  // The two sum plays count differently: the sum 1 is one bet where order doesn't matter, but two
  // (01 and 10) where it does. A pair such as 11 wins only in the ordered play.
  return {
    [`${prefix}ZUXHZ`]: texts(
      "选择两个数字之和，不限先后。",
      `选和值1，开出${sample("10")}中奖。`,
      `把${places}的两个数字相加，与所选和值相同即中奖。数字不分先后，每种组合为一注；两个数字相同（如11）不中奖。`,
    ),
    [`${prefix}ZUXFS`]: texts(
      "选择至少2个号码。",
      `选5、8，开出${sample("85")}中奖。`,
      `选择至少2个号码，每2个不同的号码组成一注。${places}开出这两个号码即中奖，先后不限。`,
    ),
    [`${prefix}ZUXDS`]: texts(
      "输入两位数，不限先后。",
      `输入58，开出${sample("85")}中奖。`,
      `每注输入一个两位数，两个数字不能相同。${places}开出这两个数字即中奖，先后不限。`,
    ),
    [`${prefix}ZXHZ`]: texts(
      "选择两个数字之和。",
      `选和值1，开出${sample("01")}中奖。`,
      `把${places}的两个数字相加，与所选和值相同即中奖。每种排列为一注，例如和值1有01、10两注。`,
    ),
    [`${prefix}ZXDS`]: texts(
      "输入两位数。",
      `输入58，开出${sample("58")}中奖。`,
      `每注输入一个两位数。${places}开出的数字与它相同，并且先后一致，即中奖。`,
    ),
    [`${prefix}ZXFS`]: texts(
      "每一位各选至少1个号码。",
      `依次选5、8，开出${sample("58")}中奖。`,
      `在${places}各选至少1个号码，每位取一个组成一注。开出的数字与每一位所选的号码相同即中奖。`,
    ),
  };
}

/** Plays by code, each with a sentence before its rule. */
const led = (by: string, plays: Record<string, PlayTexts>): PlayTextTable =>
  Object.fromEntries(
    Object.entries(plays).map(([code, play]) => [code, { ...play, help: `${by}${play.help}` }]),
  );

/** 任选 plays count once for every choice of `n` of the ticked positions. */
const ticked = (n: number) => `先勾选至少${n}个位置，每${n}个位置各算一次。`;

/**
 * With n = 2 and one number on each of three places there are three bets, one for every two
 * places. The example must name at least n places that match its draw.
 */
const anyRows = (n: number, example: string) =>
  texts(
    `在至少${n}个位置上各选1个号码。`,
    example,
    `在万、千、百、十、个位中的至少${n}个位置选号，每${n}个位置各取一个号码组成一注。开出的数字在这${n}个位置上都与所选的号码相同即中奖。`,
  );

/**
 * The example always picks 2, so `draw` must contain a 2 and also have the given `shape`. Without
 * a shape, any draw that holds the number wins.
 */
const oneOfFive = (draw: string, shape?: string) =>
  texts(
    "选择至少1个号码。",
    `选2，开出${draw}中奖。`,
    shape
      ? `每个号码为一注。开出的五个数字中${shape}，并且其中有所选的号码，即中奖，位置不限。`
      : "每个号码为一注。开出的五个数字中有所选的号码即中奖，位置不限。",
  );

/**
 * A digit fits two of the four words: 7 is both big and odd, 0 both small and even.
 */
const shapes = "5至9为大，0至4为小；1、3、5、7、9为单，0、2、4、6、8为双。";

/**
 * In the example 46763 the last two digits are 6 (big) and 3 (odd), so picking 大 and then 单 wins.
 */
const shapePair = (places: string, example: string) =>
  texts(
    "每一位各选至少1项。",
    example,
    `在${places}各选大、小、单、双中的至少1项，每位取一项组成一注。两个数字都符合所选项即中奖。${shapes}`,
  );

/**
 * `places` must name exactly three places, because the text goes on to speak of three digits. With
 * `two` set, three picked numbers make three bets.
 */
const anywhere = (places: string, two: boolean, example: string) =>
  two
    ? texts(
        "选择至少2个号码。",
        example,
        `选择至少2个号码，每2个号码组成一注。${places}的三个数字中这两个号码都出现即中奖，位置不限。`,
      )
    : texts(
        "选择至少1个号码。",
        example,
        `每个号码为一注。${places}的三个数字中出现所选的号码即中奖，位置不限。`,
      );

/** Group plays on four or five digits: which digits repeat how often. */
const repeated = (pick: string, example: string, draw: string) =>
  texts(`${pick}。`, example, `${pick}，组成一注。${draw}，先后不限，即中奖。`);

/**
 * These texts speak of four digits without saying which places they are on, so the caller has to
 * add that through `led`: the last four places for SXZUX, the ticked ones for RSZUX.
 */
const fourDigitGroups = (prefix: string) => ({
  [`${prefix}4`]: repeated(
    "选择1个三重号和1个单号",
    "三重号选8，单号选2，四个数字开出8828中奖。",
    "四个数字中三重号出现三次、单号出现一次",
  ),
  [`${prefix}6`]: repeated(
    "选择2个二重号",
    "选2、8，四个数字开出2288中奖。",
    "四个数字中这两个号码各出现两次",
  ),
  [`${prefix}12`]: repeated(
    "选择1个二重号和2个单号",
    "二重号选8，单号选0、6，四个数字开出0688中奖。",
    "四个数字中二重号出现两次、两个单号各出现一次",
  ),
  [`${prefix}24`]: repeated(
    "选择4个不同的号码",
    "选0、2、6、8，四个数字开出2608中奖。",
    "四个数字就是这四个号码",
  ),
});

/**
 * The filler digits bring the sample to five: "258" becomes 25846.
 */
const front = (s: string) => `${s}46`;
/**
 * Also used for RSAN, where the sample wins if the last three places are the ticked ones.
 */
const back = (s: string) => `46${s}`;
/**
 * "258" becomes 42586, with the sample on the second to fourth places.
 */
const middle = (s: string) => `4${s}6`;

/**
 * Every example has to win under its own rule. For ZHDXDS, 56789 adds up to 35, which is at least
 * 23 and so big; for LHD, 82345 has 8 against 5, so the first place wins.
 */
export function sscHelp(): PlayTextTable {
  // The order of entries matters, as a later key replaces an equal earlier one. `twoDigits("RE")`
  // also makes REZXFS and `threeDigits("RSAN")` also makes RSANZXFS; the `anyRows` entries below
  // them take their place. Moved above the spreads, those two would be lost.
  return {
    WXZUX5: repeated(
      "选择1个四重号和1个单号",
      "四重号选2，单号选8，开出22822中奖。",
      "五个数字中四重号出现四次、单号出现一次",
    ),
    WXZUX10: repeated(
      "选择1个三重号和1个二重号",
      "三重号选2，二重号选8，开出22288中奖。",
      "五个数字中三重号出现三次、二重号出现两次",
    ),
    WXZUX20: repeated(
      "选择1个三重号和2个单号",
      "三重号选8，单号选0、2，开出08828中奖。",
      "五个数字中三重号出现三次、两个单号各出现一次",
    ),
    WXZUX30: repeated(
      "选择2个二重号和1个单号",
      "二重号选2、8，单号选0，开出22880中奖。",
      "五个数字中两个二重号各出现两次、单号出现一次",
    ),
    WXZUX60: repeated(
      "选择1个二重号和3个单号",
      "二重号选8，单号选0、2、5，开出08258中奖。",
      "五个数字中二重号出现两次、三个单号各出现一次",
    ),
    WXZUX120: repeated(
      "选择5个不同的号码",
      "选0、2、5、6、8，开出86520中奖。",
      "五个数字就是这五个号码",
    ),
    WXZXZUH: texts(
      "每一位各选至少1个号码。",
      "依次选4、5、6、7、8，开出12678时后三位、后二位和个位中奖。",
      "每一位取一个号码，同时投注五注：全部五位、后四位、后三位、后二位和个位。每一注的数字都与开出的相同即中奖，可以同时中几注。",
    ),
    WXZXDS: texts(
      "输入五位数。",
      "输入23456，开出23456中奖。",
      "每注输入一个五位数。开出的五个数字与它相同，并且先后一致，即中奖。",
    ),
    WXZXFS: texts(
      "每一位各选至少1个号码。",
      "依次选2、3、4、5、6，开出23456中奖。",
      "在万、千、百、十、个位各选至少1个号码，每位取一个组成一注。五个数字都与所选的号码相同即中奖。",
    ),

    ...led("只看后四位（千、百、十、个位）。", fourDigitGroups("SXZUX")),
    SXZXZUH: texts(
      "每一位各选至少1个号码。",
      "依次选5、6、7、8，开出10678时后三位、后二位和个位中奖。",
      "在千、百、十、个位各取一个号码，同时投注四注：全部四位、后三位、后二位和个位。每一注的数字都与开出的相同即中奖，可以同时中几注。",
    ),
    SXZXDS: texts(
      "输入四位数。",
      "输入3456，开出23456中奖。",
      "每注输入一个四位数。千、百、十、个位开出的数字与它相同，并且先后一致，即中奖。",
    ),
    SXZXFS: texts(
      "每一位各选至少1个号码。",
      "依次选3、4、5、6，开出23456中奖。",
      "在千、百、十、个位各选至少1个号码，每位取一个组成一注。后四位数字都与所选的号码相同即中奖。",
    ),

    ...threeDigits("QSAN", "万、千、百位", front),
    ...threeDigits("ZSAN", "千、百、十位", middle),
    ...threeDigits("HSAN", "百、十、个位", back),
    ...twoDigits("QE", "万、千位", (s) => `${s}467`),
    ...twoDigits("HE", "十、个位", (s) => `467${s}`),

    DWD: texts(
      "在任意位置选择至少1个号码。",
      "万位选1，开出12345中奖。",
      "在万、千、百、十、个位中任意选号，每个号码为一注。该位置开出所选的号码即中奖。",
    ),
    QSANEMBDW: anywhere("万、千、百位", true, "选1、2，开出21046中奖。"),
    QSANYMBDW: anywhere("万、千、百位", false, "选1，开出21046中奖。"),
    HSANEMBDW: anywhere("百、十、个位", true, "选1、2，开出46021中奖。"),
    HSANYMBDW: anywhere("百、十、个位", false, "选1，开出46021中奖。"),
    H2DXDS: shapePair("十、个位", "依次选大、单，开出46763中奖。"),
    Q2DXDS: shapePair("万、千位", "依次选大、单，开出63467中奖。"),
    ZHDXDS: texts(
      "选择至少1项。",
      "选大，开出56789中奖。",
      "把开出的五个数字相加：23及以上为大，22及以下为小，和的奇偶决定单、双。符合所选项即中奖，每项为一注。",
    ),

    ...led(
      ticked(2),
      twoDigits("RE", "所选位置", (s) => `467${s}`),
    ),
    REZXFS: anyRows(2, "万位选1，个位选4，开出12354中奖。"),
    ...led(ticked(3), threeDigits("RSAN", "所选位置", back)),
    RSANZXFS: anyRows(3, "万位选1，千位选2，个位选4，开出12354中奖。"),
    ...led(ticked(4), fourDigitGroups("RSZUX")),
    RSZXFS: anyRows(4, "万、千、百、个位依次选1、2、3、4，开出12354中奖。"),
    RSZXDS: texts(
      "勾选至少4个位置，输入四位数。",
      "勾选千、百、十、个位，输入3456，开出23456中奖。",
      `${ticked(4)}每注输入一个四位数。所选位置开出的数字与它相同，并且先后一致，即中奖。`,
    ),

    LHD: texts(
      "选择龙、虎或和。",
      "选龙，开出82345中奖。",
      "比较万位和个位的数字：万位大为龙，个位大为虎，相同为和。与所选项一致即中奖，每项为一注。",
    ),
    XLD: texts(
      "选择玄、麟或和。",
      "选玄，开出18345中奖。",
      "比较千位和十位的数字：千位大为玄，十位大为麟，相同为和。与所选项一致即中奖，每项为一注。",
    ),

    Q5Z1ZUX10: oneOfFive("22288", "一个数字出现三次、另一个出现两次"),
    Q5Z1ZUX20: oneOfFive("22208", "一个数字出现三次、另外两个各出现一次"),
    Q5Z1ZUX30: oneOfFive("22880", "两个数字各出现两次、另一个出现一次"),
    Q5Z1ZUX60: oneOfFive("22058", "一个数字出现两次、另外三个各出现一次"),
    Q5Z1ZUX120: oneOfFive("02568", "没有重复的数字"),
    Q5Z1ZX: oneOfFive("02568"),
  };
}
