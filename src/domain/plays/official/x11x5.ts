/*
 * Builds the 11X5 play table, in which numbers from 1 to 11 are picked or typed. The helpers pair
 * a picker with a counting rule, and `x11x5Table` gathers the plays into groups over common
 * defaults. The ball list, the titles and the typed-entry picker are made once at import and
 * shared between plays, so they must not be changed in place.
 */
import { twoDigits } from "../numberTexts";
import { buildTable, group, options, play, rows, rowsOf, solo, sub, typedEntry } from "./build";
import { x11x5Help } from "./help/x11x5";
import { choose, distinct, each, sizes, typed } from "./makers";
import type { PickConfig, PlayTable } from "./types";

const balls = twoDigits(1, 11);
/**
 * Titles in drawing order. `firstBalls` cuts them from the front, so n = 3 gives the rows 第一位 to
 * 第三位, while 定位胆 takes all five.
 */
const places = ["第一位", "第二位", "第三位", "第四位", "第五位"] as const;

/**
 * The template stands after the spread and replaces the default "ball" when the play is merged
 * with the defaults.
 */
const ballRows = (...titles: readonly string[]): Partial<PickConfig> => ({
  ...rows(...titles),
  template: "normalBall",
});

const typedBalls = typedEntry(balls);

/** The first `n` drawn numbers, in order (直选) or not (组选), picked or typed. */
const firstBalls = (code: string, name: string, n: number) =>
  sub(code, name, [
    play(`${code}ZUXDS`, `${name}组选单式`, typedBalls, typed(n, "repeat")),
    play(`${code}ZUXFS`, `${name}组选复式`, ballRows(`${name}组选`), choose(n)),
    play(`${code}ZXDS`, `${name}直选单式`, typedBalls, typed(n, "repeat")),
    play(`${code}ZXFS`, `${name}直选复式`, ballRows(...places.slice(0, n)), distinct(n)),
  ]);

/** 任选: code, name, and how many numbers make a bet. */
const anyBalls = [
  ["BZW", "八中五", 8],
  ["QZW", "七中五", 7],
  ["LZW", "六中五", 6],
  ["WZW", "五中五", 5],
  ["SZS", "四中四", 4],
  ["SANZSAN", "三中三", 3],
  ["EZE", "二中二", 2],
  ["YZY", "一中一", 1],
] as const;

/**
 * 猜中位 offers 3 to 9 because the middle of five different numbers from 1 to 11 has two below it and
 * two above. 定单双 splits five numbers into odd and even: odd = 3 gives the label 3单2双 and the code
 * DDS_3D2S. The last two groups run over the same `anyBalls`; the endings DS and FS keep their
 * play codes apart, which the lookup by play code relies on.
 */
export const x11x5Table = (): PlayTable =>
  buildTable({
    defaults: {
      ballList: balls,
      maxList: twoDigits(3, 19),
      type: "ball",
      template: "ball",
      filterHandle: ["全", "大", "小", "奇", "偶", "清"],
      position: null,
    },
    texts: x11x5Help(),
    groups: [
      group("SM", "三码", [firstBalls("QS", "前三", 3)]),
      group("EM", "二码", [firstBalls("QE", "前二", 2)]),
      solo("BDWD", "不定位胆", [play("BDWD", "不定位胆", ballRows("前三位"), each())]),
      solo("DWD", "定位胆", [play("DWD", "定位胆", ballRows(...places), sizes(places.length))]),
      solo("QWX", "趣味型", [
        play(
          "CZW",
          "猜中位",
          {
            ...rowsOf(options(...twoDigits(3, 9).map((n) => [n, `CZW_${n}`] as const)), "猜中位"),
            template: "normalBall",
            type: "text",
          },
          each(),
        ),
        play(
          "DDS",
          "定单双",
          {
            ...rowsOf(
              options(
                ...[5, 4, 3, 2, 1, 0].map(
                  (odd) => [`${odd}单${5 - odd}双`, `DDS_${odd}D${5 - odd}S`] as const,
                ),
              ),
              "定单双",
            ),
            template: "text",
            type: "text",
            filterHandle: ["全", "清"],
          },
          each(),
        ),
      ]),
      solo(
        "RXDS",
        "任选单式",
        anyBalls.map(([code, name, n]) => play(`${code}DS`, name, typedBalls, typed(n, "repeat"))),
      ),
      solo(
        "RXFS",
        "任选复式",
        anyBalls.map(([code, name, n]) => play(`${code}FS`, name, ballRows(name), choose(n))),
      ),
    ],
  });
