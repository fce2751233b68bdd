/*
 * Builds the rule texts of two games that draw from two coloured zones. `zones` holds what
 * differs, and `twoZoneHelp` fills one set of sentences from it.
 */
import type { CreditHelp } from "./types";

/** SSQ and DLT differ in the colours of their two zones, and in how many numbers each draws. */
const zones = {
  SSQ: {
    codes: ["RED", "BLUE"],
    first: "红球",
    second: "蓝球",
    ofFirst: 6,
    draw: "02 06 10 22 25 30 + 11",
  },
  DLT: {
    codes: ["BLUE", "YELLOW"],
    first: "蓝球",
    second: "黄球",
    ofFirst: 5,
    draw: "02 06 10 22 25 + 04 11",
  },
};

export function twoZoneHelp(game: keyof typeof zones): CreditHelp {
  const { codes, first, second, ofFirst, draw } = zones[game];
  // The zones are judged apart. In the SSQ example 06 is drawn in the first zone, yet a bet
  // against it in the second still wins.
  const notDrawn = {
    rule: `选择您认为不会开出的${first}或${second}，每个号码为一注。开奖号码中没有它即中奖。`,
    example: `投注${first}12和${second}06，开出${draw}都中奖。`,
  };
  const drawn = {
    rule: `选择您认为会开出的${first}或${second}，每个号码为一注。开奖号码中有它即中奖。`,
    example: `投注${first}02和${second}11，开出${draw}都中奖。`,
  };
  // Both games draw seven balls. The sixth belongs to the first zone in SSQ, but to the second in
  // DLT.
  const balls = [1, 2, 3, 4, 5, 6, 7].map((nth) => {
    const ball = nth <= ofFirst ? first : second;
    return [
      `LMD${nth}Q@XY`,
      { rule: `开出的第${nth}个号码（${ball}）为单数是单，为双数是双。` },
    ] as const;
  });
  return {
    ...Object.fromEntries(
      codes.flatMap((zone) => [
        [`BUCHM_${zone}@XY`, notDrawn],
        [`BICHM_${zone}@XY`, drawn],
      ]),
    ),
    ...Object.fromEntries(balls),
  };
}
