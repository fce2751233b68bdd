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

/** The share of the stakes that comes back as prizes, for a member who takes no rebate. */
const payout = 0.98;
/** The highest rebate that a member may take, in percent. */
export const highestRebate = 7.5;

/** Odds are told for a stake of 2 yuan, of mark-six lotteries for one of 1. */
export const oddsStake = (lotteryTypeCode: string): number =>
  lotteryTypeCode === "LHC" || lotteryTypeCode === "LSC" ? 1 : 2;

/** How many ways three dice, three digits or two cars give each sum. */
function waysOfSum(
  values: readonly number[],
  parts: number,
  distinct: boolean,
): Map<number, number> {
  const ways = new Map<number, number>();
  const add = (used: readonly number[]) => {
    if (used.length === parts) {
      const sum = used.reduce((a, b) => a + b, 0);
      ways.set(sum, (ways.get(sum) ?? 0) + 1);
      return;
    }
    for (const value of values) if (!distinct || !used.includes(value)) add([...used, value]);
  };
  add([]);
  return ways;
}

const upTo = (last: number, first = 0) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

const sums: Record<string, () => Map<number, number>> = {
  "K3/HZ": () => waysOfSum(upTo(6, 1), 3, false),
  "PCDD/TM": () => waysOfSum(upTo(9), 3, false),
  "PK10/GYHZ": () => waysOfSum(upTo(10, 1), 2, true),
  "PK10/Z2HZ": () => waysOfSum(upTo(10, 1), 2, true),
  "PK10/H2HZ": () => waysOfSum(upTo(10, 1), 2, true),
};

/** One chance in so many, where that differs from one in the number of tickets. */
const chances: Record<string, number> = {
  H2DXDS: 4,
  Q2DXDS: 4,
  STHTX: 36,
  SLH: 9,
  STHDX: 216,
  ETHFX: 13.5,
  ETHDX: 72,
};

const selectAll = (picker: PickConfig): ReadonlySelection =>
  (picker.pickerTitle ?? []).map((row) => rowValues(picker, row));

/** How many different tickets a play has: a fair guess where its rule doesn't tell. */
function tickets({ picker, rule, playwayCode }: Play, lotteryTypeCode: string): number {
  if (picker.simplex) {
    const byRows = findPlay(lotteryTypeCode, undefined, playwayCode.replace(/DS$/, "FS"));
    return byRows && byRows.playwayCode !== playwayCode ? tickets(byRows, lotteryTypeCode) : 120;
  }
  return rule?.valid(selectAll(picker), picker.position?.length ?? 0) || 1000;
}

const record = (rewardCode: string, rewardName: string, fair: number): MemRewardSeekBarVo => ({
  rewardCode,
  rewardName,
  maxMemOdds: Number((fair * payout).toFixed(3)),
  unit: Number((fair / 100).toFixed(4)),
  maxMemRpRate: highestRebate,
});

/** The odds of a play: one record, or one for each option where every option is a bet of its own. */
export function oddsOf(lotteryTypeCode: string, playwayCode: string): MemRewardSeekBarVo[] {
  const play = findPlay(lotteryTypeCode, undefined, playwayCode);
  if (!play) return [];
  const { picker, playwayName } = play;
  const stake = oddsStake(lotteryTypeCode);
  const [row, ...others] = picker.pickerTitle ?? [];
  const options: readonly (PickValue | BallOption)[] = row?.ballList ?? picker.ballList ?? [];
  const all = tickets(play, lotteryTypeCode);
  const eachIsABet = row && others.length === 0 && options.length > 1 && all === options.length;
  if (!eachIsABet) {
    // A bet on one place wins by that place alone.
    const oneIn = playwayCode === "DWD" ? options.length : (chances[playwayCode] ?? all);
    return [record(playwayCode, playwayName, stake * oneIn)];
  }

  const ways = sums[`${lotteryTypeCode}/${playwayCode}`]?.();
  const total = [...(ways?.values() ?? [])].reduce((a, b) => a + b, 0);
  const twoSided = playwayCode.endsWith("DXDS");
  return options.map((option) => {
    const value = optionValue(option);
    const oneIn = ways
      ? total / (ways.get(Number(value)) ?? 1)
      : (chances[playwayCode] ?? (twoSided ? 2 : options.length));
    const code = typeof option === "object" ? option.code : undefined;
    return record(code ?? `${playwayCode}_${value}`, String(value), stake * oneIn);
  });
}

/** The odds that a bet wins at; for several options those of the best one. */
export function oddsOfBet(
  lotteryTypeCode: string,
  bet: { playwayCode: string; betContent: string; rpRate: number },
): number {
  const records = oddsOf(lotteryTypeCode, bet.playwayCode);
  const named = records.filter(({ rewardName = "" }) =>
    bet.betContent.split(/[ |]/).includes(rewardName),
  );
  const odds = (named.length ? named : records).map(
    ({ maxMemOdds, unit }) => Number(maxMemOdds) - Number(unit) * bet.rpRate,
  );
  return Math.max(0, ...odds);
}
