/*
 * Builds the guides of SSQ and DLT, whose draws have two zones of balls in different colours.
 * Through `official`, each official play becomes a section with one entry. The credit guide of
 * both games comes from one function, which takes codes, wording and draw from `zones`. Marks such
 * as {red 02 06} in the examples name the colour of the numbers inside.
 */
import { twoZoneHelp } from "@/domain/plays/credit/help/twoZones";
import { dltHelp, ssqHelp } from "@/domain/plays/official/help/twoZones";
import type { PlayTextTable } from "@/domain/plays/official/types";
import { type GuideSection, officialEntry, playEntry } from "../guide";

/**
 * Refers to the prize list in the example of 标准投注, so a guide that uses this note must keep that
 * section.
 */
const likeStandard = "\n注：奖项与“标准投注”相同。";

/** Every play is a section of its own. */
const official = (
  texts: PlayTextTable,
  plays: readonly { name: string; code: string; example: string }[],
): GuideSection[] => {
  const play = officialEntry(texts);
  return plays.map(({ name, code, example }) => {
    const entry = play(name, code, example);
    // Labels each rule before the entry is copied; the entry that `play` returned stays unchanged.
    const rules = entry.rules.map((rule) => `买入规则：${rule}`);
    return { title: name, entries: [{ ...entry, rules }] };
  });
};

/**
 * 胆拖投注 in numbers: the draw holds the four 胆码 and 21 of the 拖码, so five reds, plus blue 06, the
 * third prize. 复式投注 hits 02, 05, 12, 18 and blue 06, the fourth.
 */
export const ssqGuide = (): GuideSection[] =>
  official(ssqHelp(), [
    {
      name: "标准投注",
      code: "BZTZ",
      example:
        "投注{red 02 06 13 18 19 24} + {blue 12}，开出{red 02 06 13 18 19 24} + {blue 12}，中一等奖（6个红球和蓝球）。\n注：二等奖为6个红球；三等奖为5个红球和蓝球；四等奖为5个红球，或4个红球和蓝球；五等奖为4个红球，或3个红球和蓝球；六等奖为2个红球和蓝球，或1个红球和蓝球，或只有蓝球。",
    },
    {
      name: "胆拖投注",
      code: "DTTZ",
      example: `红球胆码{red 02 05 12 18}，红球拖码{red 03 21 30}，蓝球{blue 06 13}，开出{red 02 04 05 12 18 21} + {blue 06}中奖。${likeStandard}`,
    },
    {
      name: "复式投注",
      code: "FSTZ",
      example: `红球{red 02 05 12 18 20 23 27 28}，蓝球{blue 06 13}，开出{red 02 04 05 12 18 21} + {blue 06}中奖。${likeStandard}`,
    },
    {
      name: "定胆杀号",
      code: "DDSH",
      example:
        "红球{red 12}，蓝球{blue 06}，开出{red 02 06 10 22 25 30} + {blue 11}，红球中没有12，蓝球不是06，都中奖。",
    },
  ]);

/**
 * In 胆拖投注 the four blue 胆码 and 04 make five, and yellow 06 and 10 make two: the first prize.
 */
export const dltGuide = (): GuideSection[] =>
  official(dltHelp(), [
    {
      name: "标准投注",
      code: "BZTZ",
      example:
        "投注{blue 02 06 13 18 19} + {yellow 06 12}，开出{blue 02 06 13 18 19} + {yellow 06 12}，中一等奖（5个蓝球和2个黄球）。\n注：二等奖为5个蓝球和1个黄球；三等奖为5个蓝球；四等奖为4个蓝球和2个黄球；五等奖为4个蓝球和1个黄球；六等奖为3个蓝球和2个黄球；七等奖为4个蓝球；八等奖为3个蓝球和1个黄球，或2个蓝球和2个黄球；九等奖为3个蓝球，或2个蓝球和1个黄球，或1个蓝球和2个黄球，或只有2个黄球。每注只中一个奖。",
    },
    {
      name: "胆拖投注",
      code: "DTTZ",
      example: `蓝球胆码{blue 02 05 12 18}，蓝球拖码{blue 04 21 30}，黄球胆码{yellow 06}，黄球拖码{yellow 08 10}，开出{blue 02 04 05 12 18} + {yellow 06 10}中奖。${likeStandard}`,
    },
    {
      name: "定胆杀号",
      code: "DDSH",
      example:
        "蓝球{blue 12}，黄球{yellow 06}，开出{blue 02 06 10 22 25} + {yellow 04 11}，蓝球中没有12，黄球中没有06，都中奖。",
    },
  ]);

/**
 * One draw serves two opposite plays, so in both games it must lack 12 in the first zone and 06 in
 * the second, yet hold 02 in the first and 11 in the second. The 06 in the first zone does no
 * harm, as the bet on 06 is for the second.
 */
const zones = {
  SSQ: {
    codes: ["RED", "BLUE"],
    bet: (first: string, second: string) => `红球{red ${first}}，蓝球{blue ${second}}`,
    draw: "{red 02 06 10 22 25 30} + {blue 11}",
  },
  DLT: {
    codes: ["BLUE", "YELLOW"],
    bet: (first: string, second: string) => `蓝球{blue ${first}}，黄球{yellow ${second}}`,
    draw: "{blue 02 06 10 22 25} + {yellow 04 11}",
  },
};

/**
 * Seven names suit both games, six balls and one or five and two. The position gives the code,
 * from LMD1Q to LMD7Q.
 */
const ballNames = ["第一球", "第二球", "第三球", "第四球", "第五球", "第六球", "第七球"];

export function twoZoneCreditGuide(game: keyof typeof zones): GuideSection[] {
  const play = playEntry(twoZoneHelp(game));
  const { codes, bet, draw } = zones[game];
  // For SSQ, "BUCHM" gives "BUCHM_RED@XY BUCHM_BLUE@XY".
  const codesOf = (kind: string) => codes.map((zone) => `${kind}_${zone}@XY`).join(" ");
  return [
    {
      title: "不出号码",
      entries: [play("不出号码", codesOf("BUCHM"), `${bet("12", "06")}，开出${draw}都中奖。`)],
    },
    {
      title: "必出号码",
      entries: [play("必出号码", codesOf("BICHM"), `${bet("02", "11")}，开出${draw}都中奖。`)],
    },
    {
      title: "两面",
      entries: ballNames.map((name, i) => play(`${name}(两面)`, `LMD${i + 1}Q@XY`)),
    },
  ];
}
