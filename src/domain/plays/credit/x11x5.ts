/*
 * Builds the credit table for five drawn numbers out of 1 to 11. It goes from sides, through duels
 * between two balls, to single numbers, with the option lists shared between pickers.
 */
import { numbers } from "../numberTexts";
import { coded, numerals, pairsUpTo, picker, plain, playType } from "./build";
import type { CreditTable } from "./types";

/** Five of the numbers 1 to 11; bets write them without a leading zero. */
export const x11x5Table = (): CreditTable => {
  const sides = coded(["大", "D"], ["小", "X"], ["单", "DAN"], ["双", "S"]);
  const duel = coded(["龙", "L"], ["虎", "H"]);
  const all = plain(numbers(1, 11));
  const wide = { pickerContentItemBoxLysalo: "pk10PickerContent" } as const;
  // The numerals of the five balls. Their index is zero-based, so codes add 1: index 2 is 第三球 with
  // code D3Q.
  const balls = numerals.slice(0, 5);

  // A play type with a single picker, both under the same name and code.
  const ofNumbers = (name: string, code: string) =>
    playType(name, code, [picker(name, code, all, { contentStyle: "sscBall", ...wide })]);

  return [
    playType("两面", "LM", [
      ...balls.map((nth, i) => picker(`第${nth}球`, `LMD${i + 1}Q`, sides, wide)),
      picker("总和", "LMZH", [...sides, ...coded(["总尾大", "WD"], ["总尾小", "WX"])]),
    ]),
    playType(
      "龙虎斗",
      "LHD",
      pairsUpTo(5).map(([a, b]) =>
        picker(`球${numerals[a - 1]}VS球${numerals[b - 1]}`, `LHD${a}V${b}`, duel),
      ),
    ),
    ...balls.map((nth, i) => ofNumbers(`第${nth}球`, `D${i + 1}Q`)),
    ofNumbers("全5中1", "Q5Z1"),
  ];
};
