import type { CreditOption, CreditPickConfig, CreditPicker, CreditPlayType } from "./types";

/** Options from [content, odds code] pairs. */
export const coded = (...pairs: readonly (readonly [string, string])[]): CreditOption[] =>
  pairs.map(([content, oddsCode]) => ({ content, oddsCode }));

/** Options that are their own odds codes. */
export const plain = (contents: readonly (string | number)[]): CreditOption[] =>
  contents.map((content) => ({ content: String(content), oddsCode: String(content) }));

export const picker = (
  title: string,
  code: string,
  labelList: readonly CreditOption[],
  more?: Partial<CreditPicker>,
): CreditPicker => ({ title, code, labelList, ...more });

export const playType = (
  playwayTypeName: string,
  playwayTypeCode: string,
  pickerTitle: readonly CreditPicker[],
  more?: Partial<CreditPickConfig>,
): CreditPlayType => ({ playwayTypeName, playwayTypeCode, picker: { pickerTitle, ...more } });

/** Every pair of different numbers from 1 to `last`, the lower one first. */
export const pairsUpTo = (last: number): [number, number][] => {
  const pairs: [number, number][] = [];
  for (let a = 1; a < last; a++) for (let b = a + 1; b <= last; b++) pairs.push([a, b]);
  return pairs;
};

export const numerals = [
  "一",
  "二",
  "三",
  "四",
  "五",
  "六",
  "七",
  "八",
  "九",
  "十",
  "十一",
  "十二",
];
