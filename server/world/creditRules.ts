import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { getLotteryNumbs } from "@/domain/lotteries/numberPools";
import { waysOfSum } from "./waysOfSum";

/**
 * What a draw makes of the options of credit play: of single numbers, of big, small, odd and even,
 * of dragon and tiger, and of sums. All other plays have no rule here.
 */
type Rule =
  /**
   * On the sum of the numbers at these places. `tie` gives the stakes back; one that is `neither` is
   * not big and not small.
   */
  | { kind: "sum"; places: readonly number[]; bigFrom?: number; tie?: number; neither?: number }
  /** On which of two places holds the higher number. */
  | { kind: "duel"; places: readonly [number, number] }
  /** On a number that is drawn at any of these places, or at none of them. */
  | { kind: "any"; places: readonly number[]; missing?: true };

const upTo = (count: number, first = 0) => Array.from({ length: count }, (_, i) => first + i);

const sum = (places: readonly number[], bigFrom?: number, tie?: number) => ({
  kind: "sum" as const,
  places,
  bigFrom,
  tie,
});
const any = (places: readonly number[]): Rule => ({ kind: "any", places });

/** A rule for each place: `places("D#Q", 5, …)` names them D1Q to D5Q. */
const places = (code: string, count: number, bigFrom?: number, tie?: number) =>
  Object.fromEntries(
    upTo(count).map((at) => [code.replace("#", String(at + 1)), sum([at], bigFrom, tie)]),
  );

/** The same with a name for each place. */
const named = (codes: string, bigFrom?: number) =>
  Object.fromEntries(codes.split(" ").map((code, at) => [code, sum([at], bigFrom)]));

const threeDigits: Record<string, Rule> = {
  ...named("YZDW_BAI@XY YZDW_SHI@XY YZDW_GE@XY"),
  ...named("YZZH_LM_BAI@XY YZZH_LM_SHI@XY YZZH_LM_GE@XY", 5),
  ...named("LM_BAI@XY LM_SHI@XY LM_GE@XY", 5),
  "YZZH_DD@XY": any([0, 1, 2]),
  "HZDXDS@XY": sum([0, 1, 2], 14),
  "LM_BAISHIGE@XY": sum([0, 1, 2], 14),
  "SANZHS@XY": sum([0, 1, 2]),
  "EZHS_BAISHI@XY": sum([0, 1]),
  "EZHS_BAIGE@XY": sum([0, 2]),
  "EZHS_SHIGE@XY": sum([1, 2]),
};

const markSix = (bigFrom: number, sumBigFrom: number, tie?: number): Record<string, Rule> => ({
  "TEMA@XY": sum([6]),
  "TEMA_DA_XIAO@XY": sum([6], bigFrom, tie),
  "TEMA_DAN_SHUANG@XY": sum([6], bigFrom, tie),
  "ZONGHE_DA_XIAO@XY": sum(upTo(7), sumBigFrom),
  "ZONGHE_DAN_SHUANG@XY": sum(upTo(7), sumBigFrom),
  "ZHENGMA@XY": any(upTo(6)),
  ...places("ZHENGMATE#@XY", 6),
  ...places("ZHENGMA1-6_#@XY", 6, bigFrom, tie),
});

const rules: Record<LotteryTypeCode, Record<string, Rule>> = {
  SSC: { ...named("WW QW BW SW GW", 5), ZH: sum(upTo(5), 23), Q5Z1: any(upTo(5)) },
  PK10: {
    ...named("GJ YJ D3M D4M D5M D6M D7M D8M D9M D10M", 6),
    ...named("GJ2 YJ2 D3M2 D4M2 D5M2 D6M2 D7M2 D8M2 D9M2 D10M2"),
    GYHE: sum([0, 1], 12),
    GYHZ2: sum([0, 1]),
    "GYHZ2_DXDS@XY": sum([0, 1], 12, 11),
  },
  "11X5": {
    ...places("LMD#Q", 5, 6, 11),
    ...places("D#Q", 5),
    LMZH: { ...sum(upTo(5), 31), neither: 30 },
    Q5Z1: any(upTo(5)),
  },
  K3: { DXDS2: sum([0, 1, 2], 11), DS: sum([0, 1, 2]) },
  PCDD: { HH: sum([0, 1, 2], 14), TM: sum([0, 1, 2]), TMBS: sum([0, 1, 2]) },
  PL3: threeDigits,
  "3D": threeDigits,
  LHC: markSix(25, 175, 49),
  LSC: markSix(31, 214),
  ZHISHU: {
    ...named("LM_GUANJUN@XY LM_YAJUN@XY", 5),
    "LM_NIUXIONG@XY": { kind: "duel", places: [0, 1] },
  },
  SSQ: {
    ...places("LMD#Q@XY", 7),
    "BICHM_RED@XY": any(upTo(6)),
    "BICHM_BLUE@XY": any([6]),
    "BUCHM_RED@XY": { kind: "any", places: upTo(6), missing: true },
    "BUCHM_BLUE@XY": { kind: "any", places: [6], missing: true },
  },
  DLT: {
    ...places("LMD#Q@XY", 7),
    "BICHM_BLUE@XY": any(upTo(5)),
    "BICHM_YELLOW@XY": any([5, 6]),
    "BUCHM_BLUE@XY": { kind: "any", places: upTo(5), missing: true },
    "BUCHM_YELLOW@XY": { kind: "any", places: [5, 6], missing: true },
  },
};

/** WQLHD, LHD2V5 and LHD6V7@XY name their places; "3V8龙" does in its content. */
function duelOf(playwayCode: string, content: string): readonly [number, number] | undefined {
  const [, first, second] =
    /^(?:LHD)?(\d+)V(\d+)/.exec(playwayCode) ?? /^(\d+)V(\d+)/.exec(content) ?? [];
  if (first && second) return [Number(first) - 1, Number(second) - 1];
  const [, dragon = "", tiger = ""] = /^([WQBSG])([WQBSG])LHD$/.exec(playwayCode) ?? [];
  return dragon ? ["WQBSG".indexOf(dragon), "WQBSG".indexOf(tiger)] : undefined;
}

const ruleOf = (type: LotteryTypeCode, playwayCode: string, content: string): Rule | undefined => {
  const duel = duelOf(playwayCode, content);
  return duel ? { kind: "duel", places: duel } : rules[type][playwayCode];
};

const sides: Record<string, (value: number, bigFrom: number) => boolean> = {
  大: (value, bigFrom) => value >= bigFrom,
  小: (value, bigFrom) => value < bigFrom,
  涨: (value, bigFrom) => value >= bigFrom,
  跌: (value, bigFrom) => value < bigFrom,
  单: (value) => value % 2 === 1,
  双: (value) => value % 2 === 0,
};

/** What an option says of a sum; nothing for one that this server doesn't know, such as 尾大. */
function testOf(
  content: string,
  { bigFrom = 0, neither }: { bigFrom?: number; neither?: number },
): ((value: number) => boolean) | undefined {
  const [from, to] = content.split("~").map(Number);
  if (to !== undefined) return (value) => value >= Number(from) && value <= to;
  if (/^[\d ]+$/.test(content)) return (value) => content.split(" ").map(Number).includes(value);
  if (content === "极大") return (value) => value >= 22;
  if (content === "极小") return (value) => value <= 5;
  const [, words] = /^(?:总|冠亚|特|和)?([大小单双涨跌]{1,2})股?$/.exec(content) ?? [];
  if (!words) return undefined;
  const isSize = /[大小]/.test(words);
  return (value) =>
    !(isSize && value === neither) && [...words].every((word) => sides[word]?.(value, bigFrom));
}

export type Settled = "won" | "lost" | "void";

/** What the draw makes of an option; nothing where this server doesn't know the rule. */
export function settle(
  type: LotteryTypeCode,
  playwayCode: string,
  content: string,
  drawn: readonly string[],
): Settled | undefined {
  const rule = ruleOf(type, playwayCode, content);
  const values = rule?.places.map((place) => Number(drawn[place])) ?? [];
  const outcome = (won: boolean): Settled => (won ? "won" : "lost");
  switch (rule?.kind) {
    case "sum": {
      const test = testOf(content, rule);
      const total = values.reduce((a, b) => a + b, 0);
      if (!test) return undefined;
      return total === rule.tie ? "void" : outcome(test(total));
    }
    case "any":
      return outcome(values.includes(Number(content)) !== (rule.missing ?? false));
    case "duel": {
      const [dragon = 0, tiger = 0] = values;
      if (content === "和") return outcome(dragon === tiger);
      // The index lottery returns the stakes; elsewhere 和 is an option of its own.
      if (dragon === tiger) return type === "ZHISHU" ? "void" : "lost";
      return outcome(/[龙牛]$/.test(content) === dragon > tiger);
    }
    default:
      return undefined;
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

/** An option wins one of so many draws that count; nothing where this server doesn't know. */
export function oneIn(
  type: LotteryTypeCode,
  playwayCode: string,
  content: string,
): number | undefined {
  const rule = ruleOf(type, playwayCode, content);
  if (!rule) return undefined;
  const repeats = repeating.includes(type);
  const pool = poolAt(type, rule.places[0] ?? 0);
  const count = rule.places.length;
  if (rule.kind === "duel") {
    if (content === "和") return pool.length;
    return type === "SSC" ? 2 / (1 - 1 / pool.length) : 2;
  }
  if (rule.kind === "any") {
    const drawn = repeats ? 1 - (1 - 1 / pool.length) ** count : count / pool.length;
    return 1 / (rule.missing ? 1 - drawn : drawn);
  }
  const test = testOf(content, rule);
  if (!test) return undefined;
  // Numbers that are drawn in rising order are odd and even about as often.
  if (type === "SSQ" || type === "DLT") return 2;
  let counted = 0;
  let won = 0;
  for (const [total, ways] of waysOfSum(pool, count, repeats)) {
    if (total === rule.tie) continue;
    counted += ways;
    if (test(total)) won += ways;
  }
  return counted / won;
}
