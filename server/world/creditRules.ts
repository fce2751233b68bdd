/*
 * Judges a credit bet against a draw, and works out from the same rules how many draws there are
 * to each win. Both judge and oneIn get their rule from ruleOf and read sums through testOf, so a
 * change to either moves the verdicts and the odds together. oneIn tries all draws for "numbers"
 * rules, weighs the possible totals for most sums and uses short formulas for the rest. It answers
 * undefined for unknown codes and "draw" rules, and creditOdds then falls back on the number of
 * options.
 */
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { getLotteryNumbs } from "@/domain/lotteries/numberPools";
import { diceRules, dltRules, elevenRules, pk10Rules, ssqRules } from "./credit/balls";
import { indexRules, pcddRules, sscRules, threeDigitRules } from "./credit/digits";
import { markSixRules } from "./credit/markSix";
import { type Draw, type Rule, type Rules, upTo, type Verdict } from "./credit/rule";
import { waysOfSum } from "./waysOfSum";

/** What a draw makes of the options of credit play, and how often. */
const rules: Record<LotteryTypeCode, Rules> = {
  SSC: sscRules,
  PK10: pk10Rules,
  "11X5": elevenRules,
  K3: diceRules,
  PCDD: pcddRules,
  PL3: threeDigitRules,
  "3D": threeDigitRules,
  LHC: markSixRules("LHC"),
  LSC: markSixRules("LSC"),
  ZHISHU: indexRules,
  SSQ: ssqRules,
  DLT: dltRules,
};

/** WQLHD, LHD2V5 and LHD6V7@XY name their places; "3V8龙" does in its content. */
function duelOf(playwayCode: string, content: string): readonly [number, number] | undefined {
  const [, first, second] =
    /^(?:LHD)?(\d+)V(\d+)/.exec(playwayCode) ?? /^(\d+)V(\d+)/.exec(content) ?? [];
  // Codes count places from 1 and draws from 0: LHD6V7@XY compares places 5 and 6.
  if (first && second) return [Number(first) - 1, Number(second) - 1];
  const [, dragon = "", tiger = ""] = /^([WQBSG])([WQBSG])LHD$/.exec(playwayCode) ?? [];
  return dragon ? ["WQBSG".indexOf(dragon), "WQBSG".indexOf(tiger)] : undefined;
}

const ruleOf = (type: LotteryTypeCode, playwayCode: string, content: string): Rule | undefined => {
  const duel = duelOf(playwayCode, content);
  if (duel) return { kind: "duel", places: duel };
  return rules[type][playwayCode] ?? rules[type][playwayCode.replace(/\d+/g, "#")];
};

const sides: Record<string, (value: number, bigFrom: number) => boolean> = {
  大: (value, bigFrom) => value >= bigFrom,
  小: (value, bigFrom) => value < bigFrom,
  涨: (value, bigFrom) => value >= bigFrom,
  跌: (value, bigFrom) => value < bigFrom,
  单: (value) => value % 2 === 1,
  双: (value) => value % 2 === 0,
  // 1 counts as 质 here, which splits the ten digits evenly: 1, 2, 3, 5, 7 against 0, 4, 6, 8, 9.
  质: (value) => [1, 2, 3, 5, 7].includes(value),
  合: (value) => ![1, 2, 3, 5, 7].includes(value),
};

/** What an option says of a sum, or of its last digit. */
function testOf(
  content: string,
  { bigFrom = 0, neither, tail }: Extract<Rule, { kind: "sum" }>,
): (value: number) => boolean {
  // Both ends of a range belong to it: "3~7" takes 3 and 7.
  const [from, to] = content.split("~").map(Number);
  if (to !== undefined) return (value) => value >= Number(from) && value <= to;
  // Any one of several listed numbers wins. With `tail`, "7" is met by a sum of 17.
  if (/^[\d ]+$/.test(content)) {
    const named = content.split(" ").map(Number);
    return (value) => named.includes(tail ? value % 10 : value);
  }
  if (content === "极大") return (value) => value >= 22;
  if (content === "极小") return (value) => value <= 5;
  const [, ofTail, words = ""] =
    /^(?:总|冠亚|特|和(?=.))?(尾?)([大小单双涨跌]{1,2}|[质合])股?$/.exec(content) ?? [];
  // A last digit is big from 5, whatever the limit of the sum: 总尾大 holds for 27.
  if (ofTail) return (value) => [...words].every((word) => sides[word]?.(value % 10, 5));
  // If `neither` is 11, a sum of 11 loses on 大, 小 and 大单, but still wins on 单.
  const isSize = /[大小]/.test(words);
  return (value) =>
    !(isSize && value === neither) && [...words].every((word) => sides[word]?.(value, bigFrom));
}

export function judge(
  type: LotteryTypeCode,
  playwayCode: string,
  content: string,
  draw: Draw,
): Verdict {
  const rule = ruleOf(type, playwayCode, content);
  if (!rule) return false;
  if (rule.kind === "draw") return rule.judge(content, draw);
  const drawn = rule.places.map((place) => draw.numbers[place] ?? "");
  // These judges get the numbers as text, since they compare them with strings such as "49"; the
  // kinds below calculate with them.
  if (rule.kind === "numbers") return rule.judge(content, drawn);
  const values = drawn.map(Number);
  switch (rule.kind) {
    case "sum": {
      const total = values.reduce((a, b) => a + b, 0);
      // The tie is looked at before the option, so it returns the stake whatever was picked.
      return total === rule.tie ? "tie" : testOf(content, rule)(total);
    }
    case "any":
      // The comparison turns the result round for `missing`: a number that is absent then wins.
      return values.includes(Number(content)) !== (rule.missing ?? false);
    case "duel": {
      const [dragon = 0, tiger = 0] = values;
      if (content === "和") return dragon === tiger;
      // The index lottery returns the stakes; elsewhere 和 is an option of its own.
      if (dragon === tiger) return type === "ZHISHU" ? "tie" : false;
      // Equal numbers are dealt with above, so whatever is not 龙 or 牛 wins when the second number
      // is higher.
      return /[龙牛]$/.test(content) === dragon > tiger;
    }
  }
}

/** Lottery types whose draws can show a number more than once. */
const repeating = ["SSC", "K3", "PCDD", "PL3", "3D", "ZHISHU"];

/** The numbers that can be drawn at a place. */
function poolAt(type: LotteryTypeCode, place: number): number[] {
  if (type === "SSQ" || type === "DLT") {
    const [front, back] = getLotteryNumbs(type);
    return (place < (type === "SSQ" ? 6 : 5) ? front : back).map(Number);
  }
  return (getLotteryNumbs(type) ?? upTo(10)).map(Number);
}

/** Every way to draw so many of the numbers, in order. */
function allDraws(pool: readonly string[], count: number, repeats: boolean): string[][] {
  // One empty draw is the start to which numbers are added; an empty list would leave nothing to
  // extend. Three numbers taken two at a time give 9 draws with repeats and 6 without.
  if (count === 0) return [[]];
  return allDraws(pool, count - 1, repeats).flatMap((drawn) =>
    pool.filter((one) => repeats || !drawn.includes(one)).map((one) => [...drawn, one]),
  );
}

/**
 * An option wins one of so many draws that count; nothing where that takes more than a few numbers.
 */
export function oneIn(type: LotteryTypeCode, playwayCode: string) {
  const repeats = repeating.includes(type);
  let draws: string[][] | undefined;
  return (content: string): number | undefined => {
    const rule = ruleOf(type, playwayCode, content);
    if (!rule || rule.kind === "draw") return undefined;
    const count = rule.places.length;
    if (rule.kind === "numbers") {
      // Kept for all options of the play: a "numbers" rule is found by code alone, so the count of
      // places stays the same.
      draws ??= allDraws((getLotteryNumbs(type) ?? []) as string[], count, repeats);
      let counted = 0;
      let won = 0;
      for (const drawn of draws) {
        const verdict = rule.judge(content, drawn);
        // Ties count neither as draws nor as wins. For 大 on the special number of LHC, 49 is
        // skipped and 24 of 48 win: one in 2.
        if (verdict === "tie") continue;
        counted++;
        won += typeof verdict === "boolean" ? Number(verdict) : verdict.length;
      }
      return counted / won;
    }
    // The pool of the first place serves for all, so the places of a rule must draw from the same
    // numbers.
    const pool = poolAt(type, rule.places[0] ?? 0);
    if (rule.kind === "duel") {
      if (content === "和") return pool.length;
      // In SSC equal numbers lose for both sides. With ten digits each side wins 45 of 100 draws,
      // one in about 2.22.
      return type === "SSC" ? 2 / (1 - 1 / pool.length) : 2;
    }
    if (rule.kind === "any") {
      // With repeats, ten digits at three places show a given one with 1 − 0.9³ = 0.271, about one
      // in 3.7. Without them, places simply add up: 6 of 49.
      const drawn = repeats ? 1 - (1 - 1 / pool.length) ** count : count / pool.length;
      return 1 / (rule.missing ? 1 - drawn : drawn);
    }
    const test = testOf(content, rule);
    // Numbers that are drawn in rising order are odd and even about as often.
    if (type === "SSQ" || type === "DLT") return 2;
    let counted = 0;
    let won = 0;
    // Totals are weighted by the number of ways to reach them, as middle sums come up more often
    // than extreme ones.
    for (const [total, ways] of waysOfSum(pool, count, repeats)) {
      if (total === rule.tie) continue;
      counted += ways;
      if (test(total)) won += ways;
    }
    return counted / won;
  };
}
