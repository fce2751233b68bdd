import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { combinations } from "@/domain/plays/combinations";
import { numbers } from "@/domain/plays/numberTexts";
import { optionValue, rowValues } from "@/domain/plays/official/selection";
import { findPlay } from "@/domain/plays/official/tables";
import type {
  BallOption,
  PickConfig,
  PickValue,
  Play,
  ReadonlySelection,
} from "@/domain/plays/official/types";
import type { MemRewardSeekBarVo } from "@/net/catalogue";
import { creditOdds } from "./creditPlays";
import { oddsAt, oddsRecord } from "./oddsRecord";
import { ballWins } from "./official/balls";
import { endingPrizes } from "./official/digits";
import { creditCode } from "./official/markSix";
import { twoZoneChances } from "./official/twoZones";
import { countWins } from "./official/wins";
import { waysOfSum } from "./waysOfSum";

/** The price of a bet that odds are told for. */
export const oddsStake = (lotteryTypeCode: string): number =>
  lotteryTraits(lotteryTypeCode).oddsStake;

type Chances = (option: string) => number;

const ofSum = (pool: readonly number[], count: number, repeats: boolean) => (): Chances => {
  const ways = waysOfSum(pool, count, repeats);
  const total = [...ways.values()].reduce((a, b) => a + b, 0);
  return (sum) => total / (ways.get(Number(sum)) ?? 1);
};
const carSum = ofSum(numbers(1, 10), 2, false);
/** Two digits are the same in one of ten draws. */
const duel = () => (side: string) => (side === "和" ? 10 : 1 / 0.45);
const five = combinations(11, 5);

/** Options that don't win equally often. */
const byOption: Record<string, () => Chances> = {
  "K3/HZ": ofSum(numbers(1, 6), 3, true),
  "PK10/GYHZ": carSum,
  "PK10/Z2HZ": carSum,
  "PK10/H2HZ": carSum,
  "SSC/LHD": duel,
  "SSC/XLD": duel,
  "11X5/CZW": () => (middle) =>
    five / (combinations(Number(middle) - 1, 2) * combinations(11 - Number(middle), 2)),
  "11X5/DDS": () => (split) =>
    five / (combinations(6, Number(split[0])) * combinations(5, 5 - Number(split[0]))),
};

/** One ticket in so many wins, where that isn't one in the number of tickets. */
const chances: readonly (readonly [RegExp, number])[] = [
  [/^[HQ]2DXDS$/, 4],
  // Groups of two and three digits.
  [/^[HQR]EZUX/, 50],
  [/ZUL$/, 1000 / 6],
  [/ZUSAN$/, 1000 / 3],
  // 任选: at any places, but only so many of them.
  [/^REZX/, 100],
  [/^RSANZX/, 1000],
  [/^RSZX/, 10_000],
  // One or two digits among three, and one among five.
  [/YMBDW$/, 1 / 0.271],
  [/EMBDW$/, 1 / 0.054],
  [/^Q5Z1ZX$/, 1 / 0.40951],
  [/^Q5Z1ZUX120$/, 1 / 0.1512],
  [/^Q5Z1ZUX60$/, 1 / 0.2016],
  [/^Q5Z1ZUX30$/, 1 / 0.0324],
  [/^Q5Z1ZUX20$/, 1 / 0.0216],
  [/^Q5Z1ZUX10$/, 1 / 0.0018],
  // Three dice.
  [/^STHTX$/, 36],
  [/^SLH$/, 9],
  [/^STHDX$/, 216],
  [/^ETHFX$/, 14.4],
  [/^ETHDX$/, 72],
  [/^SBTH$/, 36],
  [/^EBTH$/, 7.2],
];

/** 组选60 is a group of digits that can be drawn in 60 orders. */
function oneInGroup(playwayCode: string): number | undefined {
  const [, stars, orders] = /^(WX|SX|RS)ZUX(\d+)$/.exec(playwayCode) ?? [];
  return stars === undefined ? undefined : 10 ** (stars === "WX" ? 5 : 4) / Number(orders);
}

/** The prizes of a play that has several, with the chance of each. */
function prizesOf(type: string, play: Play): (readonly [string, number])[] | undefined {
  if (type === "SSQ" || type === "DLT") return twoZoneChances(type, play);
  const { playwayCode } = play;
  if (playwayCode.endsWith("ZXZUH")) {
    const stars = play.picker.pickerTitle?.length ?? 0;
    return endingPrizes.slice(1, stars + 1).map((prize, at) => [prize, 10 ** (at + 1)] as const);
  }
  if (/(^|SAN)(ZUXHZ|HHZUX)$/.test(playwayCode)) {
    return [
      ["组三", 1000 / 3],
      ["组六", 1000 / 6],
    ];
  }
  return undefined;
}

const selectAll = (picker: PickConfig): ReadonlySelection =>
  (picker.pickerTitle ?? []).map((row) => rowValues(picker, row));

/** One ticket of a play with a single prize wins in so many. */
function oneIn(type: string, play: Play): number {
  const { picker, playwayCode } = play;
  const typed = picker.simplex && findPlay(type, undefined, playwayCode.replace(/DS$/, "FS"));
  const { picker: rows, rule } = typed || play;
  const selectArr = selectAll(rows);
  const all = rule?.valid(selectArr, rows.position?.length ?? 0) || 1000;
  if (type === "11X5") {
    // Every draw makes as many of all tickets win.
    const drawn = rowValues(rows, undefined).slice(0, 5).map(String);
    return all / countWins(ballWins(type, typed || play, { selectArr }, drawn));
  }
  // A bet on one place wins by that place alone.
  if (playwayCode === "DWD") return selectArr[0]?.length ?? 10;
  return oneInGroup(playwayCode) ?? chances.find(([code]) => code.test(playwayCode))?.[1] ?? all;
}

/** The odds of a play: one record, or one for each option where every option is a bet of its own. */
export function oddsOf(lotteryTypeCode: string, playwayCode: string): MemRewardSeekBarVo[] {
  const play = findPlay(lotteryTypeCode, undefined, playwayCode);
  if (!play) return [];
  const { picker, playwayName } = play;
  const stake = oddsStake(lotteryTypeCode);
  const [row, ...others] = picker.pickerTitle ?? [];
  const options: readonly (PickValue | BallOption)[] = row?.ballList ?? picker.ballList ?? [];
  const codeOf = (option: PickValue | BallOption): string =>
    (typeof option === "object" && option.code) || `${playwayCode}_${optionValue(option)}`;

  // Plays that credit play has too pay the same.
  const type = lotteryTypeCode as LotteryTypeCode;
  const shared = creditOdds(type, creditCode(type, playwayCode));
  if (shared.length) {
    return shared.map((record) => {
      const option = options.find((one) => String(optionValue(one)).trim() === record.rewardName);
      return {
        ...record,
        ...(shared.length === 1 && { rewardName: playwayName }),
        rewardCode: option === undefined ? record.rewardCode : codeOf(option),
        maxMemOdds: Number(record.maxMemOdds) * stake,
        unit: Number(record.unit) * stake,
      };
    });
  }
  const prizes = prizesOf(lotteryTypeCode, play);
  if (prizes) {
    return prizes.map(([prize, fair]) =>
      oddsRecord(`${playwayCode}_${prize}`, prize, stake * fair),
    );
  }

  const all = play.rule?.valid(selectAll(picker), 0);
  const eachIsABet = row && others.length === 0 && options.length > 1 && all === options.length;
  if (!eachIsABet) return [oddsRecord(playwayCode, playwayName, stake * oneIn(type, play))];
  const chanceOf = byOption[`${lotteryTypeCode}/${playwayCode}`]?.();
  const fair = playwayCode.endsWith("DXDS") ? 2 : oneIn(type, play);
  return options.map((option) => {
    const value = String(optionValue(option));
    return oddsRecord(codeOf(option), value, stake * (chanceOf?.(value) ?? fair));
  });
}

interface PricedBet {
  playwayCode: string;
  betContent: string;
  rpRate: number;
}

/** What such a prize of an official bet brings for the stake of 1 yuan. */
export function prizeOdds(type: LotteryTypeCode, bet: PricedBet, prize: string): number {
  const records = oddsOf(type, bet.playwayCode);
  const record = records.find(({ rewardName }) => rewardName === prize) ?? records[0];
  return record ? oddsAt(record, bet.rpRate) / oddsStake(type) : 0;
}

/** The best that an official bet can bring for the stake of 1 yuan. */
export function bestOdds(type: LotteryTypeCode, bet: PricedBet): number {
  const records = oddsOf(type, bet.playwayCode);
  const picked = bet.betContent.split(/[ |]/);
  const named = records.filter(({ rewardName = "" }) => picked.includes(rewardName));
  const odds = (named.length ? named : records).map((one) => oddsAt(one, bet.rpRate));
  return Math.max(0, ...odds) / oddsStake(type);
}
