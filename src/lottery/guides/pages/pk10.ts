/*
 * Builds the official and the credit guide of PK10. Plays whose text stands in a help table get it
 * through `play`, by code; where the text is written or put together on the spot, `entry` takes it
 * directly. The official plays on the first two to six places differ in little but a number, so
 * they are generated from `firstPlaces`.
 */
import { creditHelp } from "@/domain/plays/credit/help/creditHelp";
import { duelRule, duels, placeSides } from "@/domain/plays/credit/help/pk10";
import { pk10Help } from "@/domain/plays/official/help/pk10";
import { entry, type GuideSection, officialEntry, playEntry } from "../guide";

/**
 * `count` goes into the codes and the text, so it must equal the number of cars. The second row
 * gives CQ3FS and CQ3DS, won when the first 3 places are 01 02 03.
 */
const firstPlaces = [
  { name: "猜前二", count: 2, cars: "01 02" },
  { name: "猜前三", count: 3, cars: "01 02 03" },
  { name: "猜前四", count: 4, cars: "05 08 09 10" },
  { name: "猜前五", count: 5, cars: "05 08 09 07 01" },
  { name: "猜前六", count: 6, cars: "05 08 09 07 01 03" },
];

export function pk10Guide(): GuideSection[] {
  const play = officialEntry(pk10Help());
  // The range follows from three different cars out of ten: 1+2+3 is 6 and 8+9+10 is 27.
  const threeCars = (places: string) =>
    `把${places}的号码相加，与所选和值相同即中奖，每个和值为一注。和值从06到27。`;
  // In the 单式 examples the input is written without gaps while the draw keeps its spaces: "0102"
  // is typed, 01 02 is drawn.
  return [
    { title: "猜冠军", entries: [play("猜冠军", "CGJ", "选01，冠军开出01中奖。")] },
    ...firstPlaces.map(({ name, count, cars }) => ({
      title: name,
      entries: [
        play(`${name}复式`, `CQ${count}FS`, `依次选${cars}，前${count}名依次开出${cars}中奖。`),
        play(
          `${name}单式`,
          `CQ${count}DS`,
          `输入${cars.replaceAll(" ", "")}，前${count}名依次开出${cars}中奖。`,
        ),
      ],
    })),
    { title: "定位胆", entries: [play("位置1~位置10", "DWD", "冠军选01，冠军开出01中奖。")] },
    {
      title: "和值",
      entries: [
        play(
          "冠亚和值",
          "GYHZ",
          "和值3。看第一、二名（中二和值看第五、六名，后二和值看第九、十名）。\n开出02 01中奖，先后不限。\n开出01 03不中奖。",
        ),
        play("中二和值", "Z2HZ"),
        play("后二和值", "H2HZ"),
        entry(
          "前三和值",
          "",
          threeCars("第一名至第三名"),
          "和值6。看第一至三名（后三和值看第八至十名）。\n开出02 01 03中奖，先后不限。\n开出01 04 03不中奖。",
        ),
        entry("后三和值", "", threeCars("第八名至第十名")),
      ],
    },
    {
      title: "大小单双",
      entries: [
        entry(
          "位置1~位置3",
          "GJDXDS YJDXDS JJDXDS",
          "投注冠军、亚军或季军的号码是大、小、单还是双。与开出的号码相符即中奖，每项为一注。\n01 02 03 04 05为小，06 07 08 09 10为大；\n01 03 05 07 09为单，02 04 06 08 10为双。",
          "冠军选大，冠军开出10中奖。",
        ),
      ],
    },
    {
      title: "龙虎",
      entries: [
        play("冠军龙虎", "GJLH", "选龙，冠军开出09、第十名开出03中奖。"),
        play("亚军龙虎", "YJLH", "选龙，亚军开出09、第九名开出03中奖。"),
        play("季军龙虎", "JJLH", "选龙，季军开出09、第八名开出03中奖。"),
        play("第四名龙虎", "DSMLH", "选龙，第四名开出09、第七名开出03中奖。"),
        play("第五名龙虎", "DWMLH", "选龙，第五名开出09、第六名开出03中奖。"),
      ],
    },
  ];
}

export function pk10CreditGuide(): GuideSection[] {
  const play = playEntry(creditHelp("PK10"));
  // Looked up ahead because its example gets wrapped in a red mark below. The play must have an
  // example, or the template string would show "undefined".
  const sumForms = play("冠亚和值大小单双", "GYHZ2_DXDS@XY");
  // One entry can stand for ten places by listing ten codes. 1~5龙虎 takes its codes and its lines
  // of text from the same `duels`, so the two can't drift apart.
  return [
    {
      title: "整合",
      entries: [
        play("冠，亚军和", "GYHE"),
        entry(
          "第1-10名",
          "GJ YJ D3M D4M D5M D6M D7M D8M D9M D10M",
          `${placeSides}\n投注一个名次的号码，该名次开出它即中奖。`,
        ),
        entry(
          "1~5龙虎",
          duels.map(({ code }) => code).join(" "),
          duels.map((duel) => `${duel.name}龙虎：${duelRule(duel)}`).join("\n"),
        ),
      ],
    },
    {
      title: "第1-10名",
      entries: [play("第1-10名", "GJ2 YJ2 D3M2 D4M2 D5M2 D6M2 D7M2 D8M2 D9M2 D10M2")],
    },
    {
      title: "冠亚和值",
      lead: "",
      entries: [{ ...sumForms, example: `{red ${sumForms.example}}` }, play("冠亚和值", "GYHZ2")],
    },
    { title: "冠亚组合", entries: [play("冠亚组合", "GYZH")] },
  ];
}
