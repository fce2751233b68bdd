/*
 * Builds the play table of a race in which ten cars take ten places. Row helpers turn titles into
 * partial picker configs, and these are paired with rules that count the bets on cars, on words or
 * on the sum of two cars. The plays on the first two to six places come from one helper, which
 * makes both a picked and a typed version of each.
 */
import { twoDigits } from "../numberTexts";
import { buildTable, play, rows, rowsOf, solo, typedEntry } from "./build";
import { pk10Help } from "./help/pk10";
import { distinct, each, sizes, typed } from "./makers";
import type { PickConfig, PlayTable } from "./types";

const cars = twoDigits(1, 10);
/** The sums of two cars. */
const pairSums = twoDigits(3, 19);

/**
 * The order matters: firstPlaces cuts its row titles from the front, so n = 3 gives 冠军, 亚军 and 季军.
 * 定位胆 uses the whole list and passes its length to the rule.
 */
const places = [
  "冠军",
  "亚军",
  "季军",
  "第四",
  "第五",
  "第六",
  "第七",
  "第八",
  "第九",
  "第十",
] as const;

const carRows = (...titles: readonly string[]): Partial<PickConfig> => ({
  ...rows(...titles),
  template: "pk10Ball",
});

/**
 * The spread comes first so that the template and the filters set here win over anything rowsOf
 * may bring.
 */
const textRow = (title: string, ...choices: readonly string[]): Partial<PickConfig> => ({
  ...rowsOf(choices, title),
  template: "text",
  filterHandle: ["全", "清"],
});

const shapeRow = (title: string): Partial<PickConfig> => ({
  ...textRow(title, "大", "小", "单", "双"),
  pickBallStyle: "pickBallStyle4",
});

/**
 * Each picked side is a bet of its own, so 龙 and 虎 together make 2.
 */
const duelRow = (title: string) => textRow(title, "龙", "虎");

/**
 * Two different cars add up to at least 1 + 2 = 3 and at most 9 + 10 = 19, which makes 17 options.
 * The empty filterHandle replaces the shortcuts of the defaults.
 */
const sumRow = (title: string): Partial<PickConfig> => ({
  ...rowsOf(pairSums, title),
  filterHandle: [],
});

/** The first `n` places, picked or typed. No car can come in at two places. */
const firstPlaces = (code: string, name: string, n: number) =>
  solo(code, name, [
    play(`CQ${n}FS`, `${name}复式`, carRows(...places.slice(0, n)), distinct(n)),
    play(`CQ${n}DS`, `${name}单式`, typedEntry(cars), typed(n, "repeat")),
  ]);

/**
 * The number in a play code is the count of places, while the group code spells it in letters:
 * group CQE holds CQ2FS and CQ2DS. A lookup needs both codes as they stand here.
 */
export const pk10Table = (): PlayTable =>
  buildTable({
    defaults: {
      ballList: cars,
      maxList: pairSums,
      type: "ball",
      template: "ball",
      filterHandle: ["全", "大", "小", "奇", "偶", "清"],
      position: null,
    },
    texts: pk10Help(),
    groups: [
      solo("CGJ", "猜冠军", [play("CGJ", "猜冠军", carRows("猜冠军"), each())]),
      firstPlaces("CQE", "猜前二", 2),
      firstPlaces("CQSAN", "猜前三", 3),
      firstPlaces("CQS", "猜前四", 4),
      firstPlaces("CQW", "猜前五", 5),
      firstPlaces("CQL", "猜前六", 6),
      solo("DWD", "定位胆", [play("DWD", "定位胆", carRows(...places), sizes(places.length))]),
      solo("DXDS", "大小单双", [
        play("GJDXDS", "冠军大小单双", shapeRow("冠军"), each()),
        play("YJDXDS", "亚军大小单双", shapeRow("亚军"), each()),
        play("JJDXDS", "季军大小单双", shapeRow("季军"), each()),
      ]),
      solo("HZ", "和值", [
        play("GYHZ", "冠亚和值", sumRow("冠亚和值"), each()),
        play("Z2HZ", "中二和值", sumRow("中二和值"), each()),
        play("H2HZ", "后二和值", sumRow("后二和值"), each()),
      ]),
      solo("LH", "龙虎", [
        play("GJLH", "冠军龙虎", duelRow("冠军"), each()),
        play("YJLH", "亚军龙虎", duelRow("亚军"), each()),
        play("JJLH", "季军龙虎", duelRow("季军"), each()),
        play("DSMLH", "第四名龙虎", duelRow("第四名"), each()),
        play("DWMLH", "第五名龙虎", duelRow("第五名"), each()),
      ]),
    ],
  });
