/*
 * Builds the official and the credit guide of 11X5. The official one looks up its rules by code
 * and generates the 任选 plays from `anyBalls`. The credit one mixes looked-up plays with texts from
 * `ballSides` and `sumSides`, and writes out the rules of 上下 and 奇偶 in full. The two guides read
 * separate help tables, so a code from one can't be assumed to work in the other.
 */
import { creditHelp } from "@/domain/plays/credit/help/creditHelp";
import { ballSides, sumSides } from "@/domain/plays/credit/help/x11x5";
import { x11x5Help } from "@/domain/plays/official/help/x11x5";
import { entry, type GuideSection, officialEntry, playEntry } from "../guide";

/**
 * One draw, 08 04 11 05 03, serves all rows. Up to five picks, each has to be in it; from six on,
 * the picks have to include all five, and 01, 02 and 06 are the spare ones. A prefix makes two
 * codes: YZY gives "YZYFS YZYDS".
 */
const anyBalls = [
  { prefix: "YZY", name: "任选一中一", picked: "08" },
  { prefix: "EZE", name: "任选二中二", picked: "08 04" },
  { prefix: "SANZSAN", name: "任选三中三", picked: "08 04 11" },
  { prefix: "SZS", name: "任选四中四", picked: "08 04 11 05" },
  { prefix: "WZW", name: "任选五中五", picked: "08 04 11 05 03" },
  { prefix: "LZW", name: "任选六中五", picked: "08 04 11 05 03 01" },
  { prefix: "QZW", name: "任选七中五", picked: "08 04 11 05 03 01 02" },
  { prefix: "BZW", name: "任选八中五", picked: "08 04 11 05 03 01 02 06" },
];

/** In the examples a number that doesn't matter is a "*". */
export function x11x5Guide(): GuideSection[] {
  const play = officialEntry(x11x5Help());
  // Three different numbers can stand in 3×2×1 = 6 orders, and 组选 wins with each. There is no full
  // stop because the examples go on after it.
  const sixOrders = "01 02 03、01 03 02、02 01 03、02 03 01、03 01 02、03 02 01都中奖";
  // The first section goes without a title; the names of its entries already say 前三.
  return [
    {
      entries: [
        play("前三直选复式", "QSZXFS", "前三位依次选01、02、03，开出01 02 03 * *中奖。"),
        play("前三直选单式", "QSZXDS", "输入010203，开出01 02 03 * *中奖。"),
        play("前三组选复式", "QSZUXFS", `选01、02、03，${sixOrders}，例如开出03 01 02 * *。`),
        play("前三组选单式", "QSZUXDS", `输入010203，${sixOrders}，例如开出01 03 02 * *。`),
      ],
    },
    {
      title: "二码",
      entries: [
        play("前二直选复式", "QEZXFS", "前二位依次选01、02，开出01 02 * * *中奖。"),
        play("前二直选单式", "QEZXDS", "输入0102，开出01 02 * * *中奖。"),
        play("前二组选复式", "QEZUXFS", "选01、02，开出02 01 * * *或01 02 * * *中奖。"),
        play("前二组选单式", "QEZUXDS", "输入0102，开出02 01 * * *或01 02 * * *中奖。"),
      ],
    },
    {
      title: "不定位",
      entries: [play("前三不定位", "BDWD", "选01，开出01 * * * *、* 01 * * *、* * 01 * *都中奖。")],
    },
    {
      title: "定位胆",
      entries: [
        play("第一位", "DWD", "第一位选01，开出01 * * * *中奖。"),
        play("第二位", "DWD", "第二位选05，开出* 05 * * *中奖。"),
        play("第三位", "DWD", "第三位选07，开出* * 07 * *中奖。"),
      ],
    },
    {
      title: "趣味性",
      entries: [
        play("定单双", "DDS", "选5单0双，开出01 03 05 07 09，五个都是单数，中奖。"),
        play(
          "猜中位",
          "CZW",
          "选08，开出11 04 09 05 08，从小到大为04 05 08 09 11，中间是08，中奖。",
        ),
      ],
    },
    {
      title: "任选",
      entries: anyBalls.map(({ prefix, name, picked }) =>
        play(name, `${prefix}FS ${prefix}DS`, `选${picked}，开出08 04 11 05 03中奖。`),
      ),
    },
  ].map((section) => ({ ...section, lead: "如：" }));
}

export function x11x5CreditGuide(): GuideSection[] {
  const play = playEntry(creditHelp("11X5"));
  const { parity, size, tail } = sumSides;
  // The draw 1, 2, 3, 11, 7 counts as 1, 2, 3, 7: three numbers up to 5 make it 上盘, and three odd
  // ones make it 奇. Four numbers split 4 to 0, 3 to 1 or 2 to 2, so the results named in the two
  // rules cover every draw.
  const firstFour = "看最先开出的四个号码。其中开出11时，11不算，由第五个号码补上。";
  // LMZH stands in three entries, each with its own part of `sumSides`. The ten codes of 龙虎斗 are
  // the pairs of five places, from 1V2 to 4V5.
  return [
    {
      lead: "如：",
      entries: [
        entry("两面", "LMD1Q LMD2Q LMD3Q LMD4Q LMD5Q", [
          "投注一个位置开出的号码是单还是双，是大还是小。",
          ballSides.parity,
          ballSides.size,
        ]),
        play("特码", "D1Q D2Q D3Q D4Q D5Q"),
        entry("总和单双", "LMZH", parity.rule, parity.example),
        entry("总和大小", "LMZH", size.rule, size.example),
        entry("总尾大小", "LMZH", tail.rule),
        entry(
          "上下",
          "",
          `${firstFour}1至5为上盘号码，6至10为下盘号码：上盘号码有三个或更多为上盘，下盘号码有三个或更多为下盘，各两个为和盘。`,
          "开出1、2、3、11、7，按1、2、3、7算，为上盘。",
        ),
        entry(
          "奇偶",
          "",
          `${firstFour}单数有三个或更多为奇，双数有三个或更多为偶，各两个为和。`,
          "开出1、2、3、11、7，按1、2、3、7算，为奇。",
        ),
        play("龙虎斗", "LHD1V2 LHD1V3 LHD1V4 LHD1V5 LHD2V3 LHD2V4 LHD2V5 LHD3V4 LHD3V5 LHD4V5"),
        play("全5中1", "Q5Z1"),
      ],
    },
  ];
}
