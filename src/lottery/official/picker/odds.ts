import { accDiv, accMul, toFixed2 } from "@/common/logic/decimal";
import { oddsNow, type Rebate } from "@/domain/betting/odds";
import type { BetAmounts } from "@/domain/betting/playSelection";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import { pickedRow, rowValues } from "@/domain/plays/official/selection";
import { type PlayOfType, serverText } from "@/domain/plays/official/serverText";
import type { BallOption, PickConfig, PickValue, SelectArr } from "@/domain/plays/official/types";
import type { MemRewardSeekBarVo } from "@/net/catalogue";

/** The odds of the play in view. */
export interface PlayOdds {
  /** One record for each option of the first row; empty when the records aren't told by option. */
  MemRewardSeekArr: readonly MemRewardSeekBarVo[];
  /** The highest ones; nothing while no record has positive odds. */
  MemRewardSeek?: MemRewardSeekBarVo;
  /** As the server sent them. */
  MemRewardSeekArrOrigin: readonly MemRewardSeekBarVo[];
}

export const noOdds: PlayOdds = {
  MemRewardSeekArr: [],
  MemRewardSeek: undefined,
  MemRewardSeekArrOrigin: [],
};

function belongsTo(
  { rewardCode }: MemRewardSeekBarVo,
  option: PickValue | BallOption,
  play: PlayOfType,
): boolean {
  if (typeof option === "object") return rewardCode === option.code;
  return [String(option), serverText(play, String(option))].some(
    (text) => rewardCode === text || rewardCode === `${play.playwayCode}_${text}`,
  );
}

/** The first of the records with the highest odds. */
function highest(records: readonly MemRewardSeekBarVo[]): MemRewardSeekBarVo | undefined {
  let best: MemRewardSeekBarVo | undefined;
  for (const record of records) {
    if (Number(record.maxMemOdds) > Number(best?.maxMemOdds ?? 0)) best = record;
  }
  return best;
}

type PickedPlay = PlayOdds & { pickConfig?: PickConfig; selectArr: SelectArr };

/** The odds of the options picked in the first row, where they are told by option. */
export function oddsOfPicked({
  pickConfig,
  selectArr,
  MemRewardSeekArr,
}: Pick<PickedPlay, "pickConfig" | "selectArr" | "MemRewardSeekArr">): MemRewardSeekBarVo[] {
  if (!pickConfig) return [];
  const picked = new Set(pickedRow(selectArr, 0));
  const values = rowValues(pickConfig, pickConfig.pickerTitle?.[0]);
  return MemRewardSeekArr.filter((_, i) => picked.has(values[i] ?? ""));
}

/** The highest of them; those of the play while none is picked. */
export const highestPicked = (play: PickedPlay): MemRewardSeekBarVo | undefined =>
  highest(oddsOfPicked(play)) ?? play.MemRewardSeek;

/** Finds each option its record. Throws when one has none: its odds would be those of another. */
export function matchOdds(
  records: readonly MemRewardSeekBarVo[],
  pickConfig: PickConfig,
  play: PlayOfType,
): PlayOdds {
  const row = pickConfig.simplex ? undefined : pickConfig.pickerTitle?.[0];
  const options = row ? (row.ballList ?? pickConfig.ballList ?? []) : [];
  if (records.length < 2 || records.length !== options.length) {
    return {
      MemRewardSeekArr: [],
      MemRewardSeek: highest(records),
      MemRewardSeekArrOrigin: records,
    };
  }
  const byOption = options.map((option) => {
    const found = records.find((record) => belongsTo(record, option, play));
    if (!found) throw new Error(`No odds for an option of ${play.playwayCode}`);
    return found;
  });
  return {
    MemRewardSeekArr: byOption,
    MemRewardSeek: highest(byOption),
    MemRewardSeekArrOrigin: records,
  };
}

/** Operators may want odds told for another stake, `lotteryPurchaseOddsAmount`. */
export const oddsFactor = (lotteryTypeCode: string, oddsAmount: string | number): number =>
  lotteryTraits(lotteryTypeCode).oddsStake === 1 ? 1 : accDiv(oddsAmount, 2);

/** What odds have to be multiplied by to tell the prize of such a stake, in yuan. */
export const prizeFactor = (lotteryTypeCode: string, stake: string | number): number =>
  accDiv(stake, lotteryTraits(lotteryTypeCode).oddsStake);

/** The odds of a record as they are shown. */
export const shownOdds = (record: MemRewardSeekBarVo, rebate: Rebate, factor: number): number =>
  accMul(oddsNow(record, rebate), factor);

/** What a bet of the member's amount unit and multiple wins at most. */
export const highestOdds = (
  record: MemRewardSeekBarVo,
  amounts: Rebate & Pick<BetAmounts, "mode" | "betMultiple">,
  factor: number,
): number => {
  const odds = Number(shownOdds(record, amounts, factor).toFixed(4));
  return toFixed2(accMul(accDiv(odds, amounts.mode), amounts.betMultiple || 1));
};

/** What the highest odds pay for the member's own stake, in yuan. */
export const highestPrize = (
  record: MemRewardSeekBarVo,
  {
    lotteryTypeCode,
    unitAmount,
    mode,
    betMultiple,
    ...rebate
  }: BetAmounts & { lotteryTypeCode: string },
): number =>
  accMul(
    accMul(
      Number(oddsNow(record, rebate).toFixed(4)),
      accDiv(accDiv(unitAmount, mode), lotteryTraits(lotteryTypeCode).oddsStake),
    ),
    betMultiple,
  );
