import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { combinations } from "@/domain/plays/combinations";
import { creditPlayTables } from "@/domain/plays/credit/tables";
import type { CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import type { MemRewardSeekBarVo, PlaywayNode } from "@/net/catalogue";
import { oneIn } from "./creditRules";
import { oddsAt, oddsRecord } from "./oddsRecord";

/** A play with fixed odds. Pickers of the app's tables that share a code are one play here. */
interface CreditPlay {
  playwayName: string;
  /** Each with odds of its own. */
  options: readonly CreditOption[];
  /** What can be picked. */
  picks: readonly string[];
  /** So many picks make a bet. */
  size?: number;
  /** What each of three different numbers can be. */
  numbers?: readonly number[];
}

const known = new Map<string, Map<string, CreditPlay>>();

const playOf = (name: string, pickers: readonly CreditPicker[]): CreditPlay => {
  const [first] = pickers;
  return {
    playwayName: pickers.length > 1 ? name : (first?.title ?? name),
    options: pickers.flatMap(({ labelList }) => labelList),
    picks: pickers
      .flatMap(({ ballList, labelList }) => ballList ?? labelList)
      .map(({ content }) => content),
    size: first?.minSelect,
    numbers: first?.labelList[0]?.pickerData,
  };
};

export function findCreditPlay(type: string, playwayCode: string): CreditPlay | undefined {
  let plays = known.get(type);
  if (!plays) {
    plays = new Map();
    for (const { playwayTypeName, picker } of creditPlayTables(type) ?? []) {
      for (const { code } of picker.pickerTitle) {
        const sharing = picker.pickerTitle.filter((other) => other.code === code);
        if (!plays.has(code)) plays.set(code, playOf(playwayTypeName, sharing));
      }
    }
    known.set(type, plays);
  }
  return plays.get(playwayCode);
}

/** Of SSC the app makes further groups out of the plays of 整合. */
const sentGroups: Partial<Record<string, readonly string[]>> = { SSC: ["Q5Z1", "ZHENGHE", "LHD"] };

/** The credit groups of a lottery type as the nodes that the platform sends. */
export const creditTree = (type: string): PlaywayNode[] =>
  (creditPlayTables(type) ?? [])
    .filter(({ playwayTypeCode }) => sentGroups[type]?.includes(playwayTypeCode) ?? true)
    .map(({ playwayTypeCode, playwayTypeName, picker }) => ({
      playwayTypeCode,
      playwayTypeName,
      model: 1,
      playwayTag: "",
      subNodes: [...new Set(picker.pickerTitle.map(({ code }) => code))].map((playwayCode) => ({
        playwayCode,
        playwayName: findCreditPlay(type, playwayCode)?.playwayName,
        model: 1,
        playwayTag: "",
      })),
    }));

/** Whether the text is one bet of the play. */
export function isCreditBet({ picks, size, numbers }: CreditPlay, betContent: string): boolean {
  const parts = betContent.split(" ");
  if (numbers) {
    const allowed = numbers.map(String);
    return (
      parts.length === 3 && new Set(parts).size === 3 && parts.every((n) => allowed.includes(n))
    );
  }
  if (size === undefined) return picks.includes(betContent);
  const places = parts.map((part) => picks.indexOf(part));
  return parts.length === size && places.every((at, i) => at > (places[i - 1] ?? -1));
}

/** One chance in so many, by play and option, where trying all draws would take too long. */
const chances: readonly (readonly [RegExp, number])[] = [
  [/^QISEBO@XY HE$/, 33],
  [/^QISEBO/, 3.1],
  [/^YIXIAO/, 2.1],
  [/^WEISHU/, 1.8],
  [/^TEMA_JIAQIN_YESOU/, 2],
  [/^LIANXIAO_2/, 4.6],
  [/^LIANXIAO_3/, 11.7],
  [/^LIANXIAO_4/, 33],
  [/^LIANXIAO_5/, 114],
];

/** Several numbers to a bet: how many of the sets of so many win. */
function oneInSets(type: string, playwayCode: string, oddsCode: string, size: number) {
  const [, kind = ""] = /^([A-Z]+)_/.exec(playwayCode) ?? [];
  const count = type === "LHC" ? 49 : 60;
  const sets = combinations(count, size);
  if (kind === "ZIXUANBUZHONG") return sets / combinations(count - 7, size);
  if (kind === "HEXIAO") return 12 / (oddsCode.includes("BUZHONG") ? 12 - size : size);
  if (kind !== "LIANMA") return undefined;
  // One of them the special number, or two of three among the regular ones, or all of them.
  if (/TECHUAN|ZHONGTE/.test(oddsCode)) return sets / 6;
  return sets / (oddsCode === "3ZHONG2" ? 15 * (count - 6) : combinations(6, size));
}

const knownOdds = new Map<string, MemRewardSeekBarVo[]>();

/** The odds of every option of a play, for a stake of 1 yuan. */
export function creditOdds(type: LotteryTypeCode, playwayCode: string): MemRewardSeekBarVo[] {
  const key = `${type}:${playwayCode}`;
  const known = knownOdds.get(key);
  if (known) return known;
  const { options = [], size, numbers } = findCreditPlay(type, playwayCode) ?? {};
  const chanceOf = oneIn(type, playwayCode);
  const odds = options.map(({ content, oddsCode }) => {
    const sets = size && oneInSets(type, playwayCode, oddsCode, size);
    const fair =
      // Three sums can be likely ones as well as rare ones.
      (numbers && 4.4) ??
      // What a bet wins with one prize, it can't win with the other.
      (sets && sets / options.length) ??
      chances.find(([code]) => code.test(`${playwayCode} ${oddsCode}`))?.[1] ??
      chanceOf(content) ??
      options.length;
    return oddsRecord(oddsCode, content, fair);
  });
  knownOdds.set(key, odds);
  return odds;
}

/** What a bet gets for 1 yuan: its option's odds, of several options the lowest, else the play's. */
export function creditOddsOfBet(
  type: LotteryTypeCode,
  { playwayCode, betContent, rpRate }: { playwayCode: string; betContent: string; rpRate: number },
): number {
  const records = creditOdds(type, playwayCode);
  const named = records.filter(({ rewardName }) => rewardName === betContent);
  const parts = records.filter(({ rewardName = "" }) => betContent.split(" ").includes(rewardName));
  const [first] = records;
  const counting = named.length ? named : parts.length ? parts : first ? [first] : [];
  return Math.min(...counting.map((record) => oddsAt(record, rpRate)));
}
