/*
 * Rule tables for the credit plays of games drawn as digits, and for an index, keyed by play code.
 * Plain sums and single places come from shared builders; forms, colours, exact orders and spans
 * are judged by the small functions here, which compare the content of the bet with what the drawn
 * digits give. Content and result therefore have to be spelt alike, down to the Chinese names of
 * the forms.
 */
import { creditPlayTables } from "@/domain/plays/credit/tables";
import { any, inOrder, named, type Rule, type Rules, sum, upTo } from "./rule";

const onNumbers = (
  places: readonly number[],
  judge: (content: string, numbers: readonly string[]) => boolean,
): Rule => ({ kind: "numbers", places, judge });

/** What three digits form. Of SSC 9 and 0 stand side by side too, and less than a whole row counts. */
function formOf(digits: readonly string[], isRound: boolean): string {
  // Repeats fall away in the set, so one digit left means three alike and two left mean a pair.
  // Past the next line there are always three different digits.
  const different = [...new Set(digits)].map(Number);
  if (different.length < 3) return different.length === 1 ? "豹子" : "对子";
  // Counts the digits whose successor was drawn too. 9, 0 and 1 give 2 in the round case, a full
  // row, but 1 otherwise, since 9 then looks for 10.
  const besides = different.filter((one) =>
    different.includes(isRound ? (one + 1) % 10 : one + 1),
  ).length;
  // The count is the index: 0 no neighbours, 1 one adjoining pair, 2 a full row. Three different
  // digits cannot reach 3.
  return ["杂六", "半顺", "顺子"][besides] ?? "";
}

const form = (places: readonly number[], isRound: boolean) =>
  onNumbers(places, (content, digits) => content === formOf(digits, isRound));

export const sscRules: Rules = {
  ...named("WW QW BW SW GW", 5),
  ZH: sum(upTo(5), 23),
  Q5Z1: any(upTo(5)),
  QSAN: form([0, 1, 2], true),
  ZSAN: form([1, 2, 3], true),
  HSAN: form([2, 3, 4], true),
};

const total = (digits: readonly string[]) => digits.reduce((all, digit) => all + Number(digit), 0);

/** The colour of a sum, as the app draws it. */
function isOfWave(wave: string, all: number): boolean {
  // The colours are read from the app's own play table, so a bet is judged by what the member
  // sees. The sum itself is the index into the labels, which must therefore stay in order from 0.
  const special = creditPlayTables("PCDD")
    ?.flatMap(({ picker }) => picker.pickerTitle)
    .find(({ code }) => code === "TM");
  const colours: Record<string, string> = { 红波: "red", 绿波: "green", 蓝波: "blue" };
  return special?.labelList[all]?.color === colours[wave];
}

export const pcddRules: Rules = {
  HH: sum([0, 1, 2], 14),
  TM: sum([0, 1, 2]),
  TMBS: sum([0, 1, 2]),
  BS: onNumbers([0, 1, 2], (wave, digits) => isOfWave(wave, total(digits))),
  BZ: form([0, 1, 2], false),
};

const tail = (places: readonly number[]): Rule => ({ kind: "sum", places, tail: true });
/**
 * Place matters here: 1 2 3 judged on places 0 and 2 needs the content "13", and "31" loses.
 */
const direct = (places: readonly number[]) =>
  onNumbers(places, (content, digits) => content === digits.join(""));
/**
 * Each name is built into four play codes below, so renaming a key changes all four.
 */
const pairs = { BAISHI: [0, 1], BAIGE: [0, 2], SHIGE: [1, 2] } as const;

/** Of PL3 and 3D. */
export const threeDigitRules: Rules = {
  ...named("YZDW_BAI@XY YZDW_SHI@XY YZDW_GE@XY"),
  ...named("YZZH_LM_BAI@XY YZZH_LM_SHI@XY YZZH_LM_GE@XY", 5),
  ...named("LM_BAI@XY LM_SHI@XY LM_GE@XY", 5),
  ...Object.fromEntries(
    Object.entries(pairs).flatMap(([name, places]) => [
      [`EZDW_${name}@XY`, direct(places)],
      [`EZHS_${name}@XY`, sum(places)],
      [`EZHS_${name}WEI@XY`, tail(places)],
      [`LM_${name}@XY`, sum(places)],
    ]),
  ),
  "YZZH_DD@XY": any([0, 1, 2]),
  // Both digits have to be drawn: the same one twice.
  "EZZH@XY": onNumbers([0, 1, 2], ([first = "", second = ""], digits) =>
    first === second
      ? digits.filter((digit) => digit === first).length > 1
      : digits.includes(first) && digits.includes(second),
  ),
  "SANZZH@XY": onNumbers([0, 1, 2], (content, digits) => content === inOrder(digits)),
  "SANZDW@XY": direct([0, 1, 2]),
  "SANZHS@XY": sum([0, 1, 2]),
  "SANZHS_WEI@XY": tail([0, 1, 2]),
  "KD@XY": onNumbers([0, 1, 2], (content, digits) => {
    // Sorting a copy leaves the draw in its order. Single digits sort rightly as text: 2 9 4
    // becomes 2 4 9, and the span is 7.
    const [least = "", , most = ""] = [...digits].sort();
    return Number(content) === Number(most) - Number(least);
  }),
  "HZDXDS@XY": sum([0, 1, 2], 14),
  "LM_BAISHIGE@XY": sum([0, 1, 2], 14),
};

/** The two digits after the point of an index. */
export const indexRules: Rules = {
  ...named("LM_GUANJUN@XY LM_YAJUN@XY", 5),
  "LM_NIUXIONG@XY": { kind: "duel", places: [0, 1] },
};
