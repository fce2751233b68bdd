/*
 * Builds the official and the credit guide of SSC. A draw has five places here, so the shared
 * digit helpers are handed functions that pad their digits with "*" to five. The official guide
 * puts the 任选 sections before the rest, and its four-digit groups come from a function that the 任选
 * part uses too. In the credit guide the entries on three places in a row are generated, one for
 * each pair of a run and a form. Leads are filled in last by each builder.
 */
import { creditHelp } from "@/domain/plays/credit/help/creditHelp";
import { sumSides, threeDigitForms, threeInARow } from "@/domain/plays/credit/help/ssc";
import { sscHelp } from "@/domain/plays/official/help/ssc";
import {
  entry,
  type GuideEntry,
  type GuideSection,
  officialEntry,
  type PlayEntry,
  playEntry,
} from "../guide";
import { anywhere, threeDigits, twoDigits, twoForms } from "./digits";

/** In the examples a digit that doesn't matter is a "*". */
export function sscGuide(): GuideSection[] {
  const play = officialEntry(sscHelp());
  // One helper serves three windows of the draw. "123" shows as "123**" here, as "*123*" for the
  // middle and as "**123" for the back, and the prefix turns ZXFS into QSANZXFS, ZSANZXFS or
  // HSANZXFS.
  const front = threeDigits(play, "QSAN", (s) => `${s}**`);
  const middle = threeDigits(play, "ZSAN", (s) => `*${s}*`);
  const back = threeDigits(play, "HSAN", (s) => `**${s}`);
  // Leaves out `direct`, which fills sections of its own.
  const groups = ({ three, six, sum, mixed }: typeof front) => [three, six, sum, mixed];
  // Not the function of the same name in `digits`, which pads to three places: there "12" becomes
  // "12*", here "12***".
  const firstTwo = (s: string) => `${s}***`;
  const lastTwo = (s: string) => `***${s}`;
  // At the end `lead` comes before the spread, so a section's own lead wins and the 任选 sections
  // keep theirs. In 定位胆 the rule is looked up for 万位 alone; the other four places pass empty
  // rules, so that it isn't repeated. The 四星组选 list is reversed to run from 24 down to 4, and as
  // `reverse` works in place, it matters that each call builds a new array.
  return [
    ...anyPlaces(play),
    {
      title: "五星直选",
      entries: [
        play("直选（复式）", "WXZXFS", "依次选1、2、3、4、5，开出12345中奖。"),
        play("直选（单式）", "WXZXDS", "输入12345，开出12345中奖。"),
        play(
          "组合",
          "WXZXZUH",
          "依次选4、5、6、7、8，共五注，10元。开出45678，五注都中奖；开出**678，后三位、后二位和个位三注中奖。",
        ),
      ],
    },
    {
      title: "五星组选",
      entries: [
        play("五星组选120", "WXZUX120", "选0、2、5、6、8，开出86520中奖。"),
        play("五星组选60", "WXZUX60", "二重号选8，单号选0、2、5，开出08258中奖。"),
        play("五星组选30", "WXZUX30", "二重号选2、8，单号选0，开出22880中奖。"),
        play("五星组选20", "WXZUX20", "三重号选8，单号选0、2，开出08828中奖。"),
        play("五星组选10", "WXZUX10", "三重号选2，二重号选8，开出22288中奖。"),
        play("五星组选5", "WXZUX5", "四重号选2，单号选8，开出22822中奖。"),
      ],
    },
    {
      title: "四星直选",
      entries: [
        play("直选（复式）", "SXZXFS", "依次选3、4、5、6，开出*3456中奖。"),
        play("直选（单式）", "SXZXDS", "输入3456，开出*3456中奖。"),
      ],
    },
    {
      title: "四星组合",
      entries: [
        play(
          "组合",
          "SXZXZUH",
          "依次选5、6、7、8，共四注，8元。开出*5678，四注都中奖；开出***78，后二位和个位两注中奖。",
        ),
      ],
    },
    { title: "四星组选", entries: fourDigitGroups(play, "SXZUX", "四星").reverse() },
    { title: "前三直选", entries: front.direct },
    { title: "中三直选", entries: middle.direct },
    { title: "后三直选", entries: back.direct },
    { title: "前三组选", entries: groups(front) },
    { title: "中三组选", entries: groups(middle) },
    { title: "后三组选", entries: groups(back) },
    { title: "后三不定位", entries: anywhere(play, "HSAN", (s) => `**${s}`) },
    {
      title: "二星",
      entries: [
        ...twoDigits(play, "QE", "前二", firstTwo),
        play("前二组选和值", "QEZUXHZ", "选和值6，开出15***、24***中奖，开出33***不中奖。"),
        ...twoDigits(play, "HE", "后二", lastTwo),
        play("后二组选和值", "HEZUXHZ", "选和值6，开出***15、***24中奖，开出***33不中奖。"),
      ],
    },
    {
      title: "定位胆",
      entries: [
        play("万位", "DWD", "万位选1，开出1****中奖。"),
        entry("千位", "DWD", [], "千位选2，开出*2***中奖。"),
        entry("百位", "DWD", [], "百位选3，开出**3**中奖。"),
        entry("十位", "DWD", [], "十位选4，开出***4*中奖。"),
        entry("个位", "DWD", [], "个位选5，开出****5中奖。"),
      ],
    },
    { title: "大小单双", entries: twoForms(play, ["前二", "后二"], [firstTwo, lastTwo]) },
    {
      title: "龙虎斗",
      entries: [
        play("龙虎斗", "LHD", "选龙，开出8***3中奖；选和，开出5***5中奖。"),
        play("玄麟斗", "XLD", "选玄，开出*8*3*中奖；选和，开出*5*5*中奖。"),
      ],
    },
    {
      title: "全五中一",
      entries: [
        play("组选10", "Q5Z1ZUX10", "选8，开出00888中奖。"),
        play("组选20", "Q5Z1ZUX20", "选8，开出01888中奖。"),
        play("组选30", "Q5Z1ZUX30", "选8，开出00188中奖。"),
        play("组选60", "Q5Z1ZUX60", "选8，开出01288中奖。"),
        play("组选120", "Q5Z1ZUX120", "选8，开出01238中奖。"),
        play("直选", "Q5Z1ZX", "选8，开出****8中奖，8在其他位置也中奖。"),
      ],
    },
  ].map((section) => ({ lead: "如：", ...section }));
}

/** 任选: the member ticks the places that count. */
function anyPlaces(play: PlayEntry): GuideSection[] {
  // The ticked places decide what the examples show: with 万位 and 个位 ticked, the picks 1 and 2 come
  // out as 1***2 or 2***1. Other ticks would need other draws.
  const two = "勾选万位、个位，";
  // Puts the three digits that count at the first, third and fifth place, as in 5*8*8.
  const three = "勾选万位、百位、个位，";
  // The examples of 直选复式 mention no ticks, because choosing a digit for a place already names that
  // place.
  return [
    {
      title: "任二组选",
      entries: [
        play("任二组选复式", "REZUXFS", `${two}选1、2，开出1***2或2***1中奖。`),
        play("任二组选单式", "REZUXDS", `${two}输入12，开出1***2或2***1中奖。`),
        play("任二组选和值", "REZUXHZ", `${two}选和值6，开出1***5中奖，开出3***3不中奖。`),
      ],
    },
    {
      title: "任二直选",
      entries: [
        play("任二直选复式", "REZXFS", "万位选1，个位选2，开出1***2中奖。"),
        play("任二直选单式", "REZXDS", `${two}输入12，开出1***2中奖。`),
        play("任二直选和值", "REZXHZ", `${two}选和值6，开出1***5、3***3都中奖。`),
      ],
    },
    {
      title: "任三组选",
      entries: [
        play("任三组三", "RSANZUSAN", `${three}选5、8，开出5*8*8中奖。`),
        play("任三组六", "RSANZUL", `${three}选1、2、3，开出3*1*2中奖。`),
        play("任三组选和值", "RSANZUXHZ", `${three}选和值6，开出1*1*4中组三，开出0*1*5中组六。`),
        play(
          "任三混合组选",
          "RSANHHZUX",
          `${three}输入123和455，开出3*2*1中组六，开出5*4*5中组三。`,
        ),
      ],
    },
    {
      title: "任三直选",
      entries: [
        play("任三直选复式", "RSANZXFS", "万位选1，百位选2，个位选3，开出1*2*3中奖。"),
        play("任三直选单式", "RSANZXDS", `${three}输入123，开出1*2*3中奖。`),
        play("任三直选和值", "RSANZXHZ", `${three}选和值6，开出1*2*3、1*1*4都中奖。`),
      ],
    },
    { title: "任四组选", entries: fourDigitGroups(play, "RSZUX", "") },
    {
      title: "任四直选",
      entries: [
        play("任四直选单式", "RSZXDS", "勾选千、百、十、个位，输入3456，开出*3456中奖。"),
        play("任四直选复式", "RSZXFS", "千、百、十、个位依次选3、4、5、6，开出*3456中奖。"),
      ],
    },
  ].map((section) => ({ ...section, lead: "投注方案：" }));
}

/**
 * The code is the prefix plus the number in the name: SXZUX gives SXZUX24 for 四星组选, RSZUX gives
 * RSZUX24 for 任四组选.
 */
const fourDigitGroups = (play: PlayEntry, prefix: string, name: string): GuideEntry[] => {
  // An empty name marks 任四, where the member has to tick the four places first; 四星 goes without,
  // as its places are fixed.
  const ticked = name ? "" : "勾选千、百、十、个位，";
  // The number in a name is how many orders the four digits can take: 8, 8, 8, 2 have 4, two pairs
  // such as 2, 2, 8, 8 have 6, one pair with two single digits has 12, and four different digits
  // have 24.
  return [
    play(`${name}组选4`, `${prefix}4`, `${ticked}三重号选8，单号选2，开出*8828中奖。`),
    play(`${name}组选6`, `${prefix}6`, `${ticked}选2、8，开出*2288中奖。`),
    play(`${name}组选12`, `${prefix}12`, `${ticked}二重号选8，单号选0、6，开出*0688中奖。`),
    play(`${name}组选24`, `${prefix}24`, `${ticked}选0、2、6、8，开出*2608中奖。`),
  ];
};

export function sscCreditGuide(): GuideSection[] {
  const play = playEntry(creditHelp("SSC"));
  // Becomes the second rule of both 总和 entries, after the text from `sumSides`.
  const matches = "与开奖结果一致即中奖。";
  // The outer `flatMap` over the places keeps all forms of one run together before the next run
  // starts. 龙虎斗 lists ten codes, one for each two of the five places: 4+3+2+1.
  return [
    {
      title: "整合",
      entries: [
        play("万、千、百、十、个位", "WW QW BW SW GW"),
        entry("总和大小", "ZH", [sumSides.size, matches]),
        entry("总和单双", "ZH", [sumSides.parity, matches]),
        ...threeInARow.flatMap(({ code, name, places }) =>
          threeDigitForms.map((form) =>
            entry(
              `${name}特殊玩法\n${form.name}`,
              code,
              `${places}：${form.rule}，即中奖。`,
              `${places}开出${form.example}。`,
            ),
          ),
        ),
      ],
    },
    { title: "全5中1", entries: [play("全5中1", "Q5Z1")] },
    {
      title: "龙虎斗",
      entries: [play("龙虎斗", "WQLHD WBLHD WSLHD WGLHD QBLHD QSLHD QGLHD BSLHD BGLHD SGLHD")],
    },
  ].map((section) => ({ ...section, lead: "如：" }));
}
