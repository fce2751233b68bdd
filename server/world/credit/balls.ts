/*
 * Rule tables for the credit plays of games drawn with cars, balls or dice, keyed by play code.
 * Shared builders cover the common plays, and plays with a condition of their own bring a judge
 * function. Places count from 0 in the order of the draw.
 */
import { any, inOrder, named, places, type Rules, sum, upTo } from "./rule";

export const pk10Rules: Rules = {
  ...named("GJ YJ D3M D4M D5M D6M D7M D8M D9M D10M", 6),
  ...named("GJ2 YJ2 D3M2 D4M2 D5M2 D6M2 D7M2 D8M2 D9M2 D10M2"),
  GYHE: sum([0, 1], 12),
  GYHZ2: sum([0, 1]),
  "GYHZ2_DXDS@XY": sum([0, 1], 12, 11),
  GYZH: {
    kind: "numbers",
    places: [0, 1],
    // Both sides pass through the same helper, so the bet and the two cars are compared in one
    // common form.
    judge: (content, cars) => inOrder(content.split(" ")) === inOrder(cars),
  },
};

export const elevenRules: Rules = {
  ...places("LMD#Q", 5, 6, 11),
  ...places("D#Q", 5),
  LMZH: { ...sum(upTo(5), 31), neither: 30 },
  Q5Z1: any(upTo(5)),
};

const dice = [0, 1, 2];
const times = (point: string, drawn: readonly string[]) =>
  drawn.filter((one) => one === point).length;

export const diceRules: Rules = {
  DXDS2: sum(dice, 11),
  DS: sum(dice),
  // Every die that shows the number pays.
  SanJ: {
    kind: "numbers",
    places: dice,
    // Gives back the matching dice, not a yes or no: point 4 on 4 4 2 yields two entries.
    judge: (point, drawn) => drawn.filter((one) => one === point),
  },
  WT: { kind: "numbers", places: dice, judge: (points, drawn) => points === drawn.join(" ") },
  QT: { kind: "numbers", places: dice, judge: (_, drawn) => new Set(drawn).size === 1 },
  CP: {
    kind: "numbers",
    places: dice,
    judge: (pair, drawn) => pair.split(" ").every((point) => drawn.includes(point)),
  },
  DP: {
    kind: "numbers",
    places: dice,
    // Takes the first character of the content, so "44" asks for 4. Exactly two dice must show it:
    // 4 4 2 wins, 4 4 4 does not.
    judge: ([point = ""], drawn) => times(point, drawn) === 2,
  },
};

const missing = (at: readonly number[]) => ({ kind: "any", places: at, missing: true }) as const;

export const ssqRules: Rules = {
  ...places("LMD#Q@XY", 7),
  "BICHM_RED@XY": any(upTo(6)),
  "BICHM_BLUE@XY": any([6]),
  "BUCHM_RED@XY": missing(upTo(6)),
  "BUCHM_BLUE@XY": missing([6]),
};

export const dltRules: Rules = {
  ...places("LMD#Q@XY", 7),
  "BICHM_BLUE@XY": any(upTo(5)),
  "BICHM_YELLOW@XY": any([5, 6]),
  "BUCHM_BLUE@XY": missing(upTo(5)),
  "BUCHM_YELLOW@XY": missing([5, 6]),
};
