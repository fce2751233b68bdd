import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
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
import { waysOfSum } from "./waysOfSum";

/** The price of a bet that odds are told for. */
export const oddsStake = (lotteryTypeCode: string): number =>
  lotteryTraits(lotteryTypeCode).oddsStake;

const sums: Record<string, () => Map<number, number>> = {
  "K3/HZ": () => waysOfSum(numbers(1, 6), 3, true),
  "PK10/GYHZ": () => waysOfSum(numbers(1, 10), 2, false),
  "PK10/Z2HZ": () => waysOfSum(numbers(1, 10), 2, false),
  "PK10/H2HZ": () => waysOfSum(numbers(1, 10), 2, false),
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

/** The odds of a play: one record, or one for each option where every option is a bet of its own. */
export function oddsOf(lotteryTypeCode: string, playwayCode: string): MemRewardSeekBarVo[] {
  const play = findPlay(lotteryTypeCode, undefined, playwayCode);
  if (!play) return [];
  const { picker, playwayName } = play;
  const stake = oddsStake(lotteryTypeCode);
  // Five plays of PCDD are played in both ways, for the same prizes.
  const shared = creditOdds(lotteryTypeCode as LotteryTypeCode, playwayCode);
  if (shared.length) {
    return shared.map((record) => ({
      ...record,
      maxMemOdds: Number(record.maxMemOdds) * stake,
      unit: Number(record.unit) * stake,
    }));
  }
  const [row, ...others] = picker.pickerTitle ?? [];
  const options: readonly (PickValue | BallOption)[] = row?.ballList ?? picker.ballList ?? [];
  const all = tickets(play, lotteryTypeCode);
  const eachIsABet = row && others.length === 0 && options.length > 1 && all === options.length;
  if (!eachIsABet) {
    // A bet on one place wins by that place alone.
    const oneIn = playwayCode === "DWD" ? options.length : (chances[playwayCode] ?? all);
    return [oddsRecord(playwayCode, playwayName, stake * oneIn)];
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
    return oddsRecord(code ?? `${playwayCode}_${value}`, String(value), stake * oneIn);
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
  return Math.max(0, ...(named.length ? named : records).map((one) => oddsAt(one, bet.rpRate)));
}
