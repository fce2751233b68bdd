import { accDiv, accMul, Subtr, toFixed2 } from "@/common/logic/decimal";
import { createBetParam } from "@/domain/plays/official/betRecord";
import { transNormaltoBet, transSimplextoBet } from "@/domain/plays/official/betText";
import { playTable } from "@/domain/plays/official/tables";
import type { PickConfig, PositionCode, SelectArr } from "@/domain/plays/official/types";
import type { BetRecord } from "@/store/lottery/types";

/** The picks of one play. A bet screen keeps one for each play that has picks. */
export interface PlaySelection {
  playwayCode: string;
  playwayName: string;
  playwayTypeCode?: string;
  playwayTypeName: string;
  /** The picks, or the finished bet text where `useRawBetContent` says so. */
  betContent: SelectArr | string;
  useRawBetContent?: boolean;
  betCount: number;
  /** The positions ticked when the picks were made; null for a play without positions. */
  position?: readonly PositionCode[] | null;
  pickConfig?: Pick<PickConfig, "simplex">;
  rpRate?: number;
}

/** Money of one bet and what multiplies it, as the member sets them. */
export interface BetAmounts {
  /** Digits, or empty while nothing is typed. In the unit of `mode`. */
  unitAmount: string | number;
  /** 1 yuan, 10 jiao, 100 fen. */
  mode: number;
  /** Empty while nothing is typed. */
  betMultiple: string | number;
  /** Rebate slider and its end, in tenths of a percent; their difference is the rebate taken. */
  rpRateCurrent: number;
  rpRateCurrentMax: number;
}

/** The bets of all plays together. */
export const countBets = (selections: readonly Pick<PlaySelection, "betCount">[]): number =>
  selections.reduce((sum, { betCount }) => sum + betCount, 0);

/**
 * What is bet, play by play: "组选4 1注，后三组六 2注". A name that several plays of the lottery have
 * stands behind that of its group.
 */
export function playsText(
  selections: readonly Pick<PlaySelection, "playwayTypeName" | "playwayName" | "betCount">[],
  lotteryTypeCode: string,
  unit: string,
): string {
  const names = (playTable(lotteryTypeCode) ?? [])
    .flatMap(({ subNodes }) => subNodes)
    .flatMap(({ subNodes }) => subNodes.map(({ playwayName }) => playwayName));
  const counts = new Map<string, number>();
  for (const { playwayTypeName, playwayName, betCount } of selections) {
    const isShared = names.indexOf(playwayName) !== names.lastIndexOf(playwayName);
    const name = isShared ? playwayTypeName + playwayName : playwayName;
    if (betCount > 0) counts.set(name, (counts.get(name) ?? 0) + betCount);
  }
  return [...counts].map(([name, count]) => `${name} ${count}${unit}`).join("，");
}

/** What was picked, row by row. One without a pick has a mark: "||5" would say nothing. */
export const picksText = (betContent: string): string =>
  betContent
    .split("|")
    .map((row) => row || "-")
    .join("|");

type Price = Pick<BetAmounts, "unitAmount" | "mode" | "betMultiple">;

/** What one bet costs, in yuan. */
export const priceOf = ({ unitAmount, mode, betMultiple }: Price): number =>
  accMul(accDiv(unitAmount, mode), betMultiple);

/** What so many bets cost, in yuan, cut after the second decimal. */
export const stakeOf = (bets: number, price: Price): number =>
  toFixed2(accMul(priceOf(price), bets));

export function betTextOf(selection: PlaySelection, lotteryTypeCode: string): string {
  const { betContent, position, useRawBetContent, pickConfig } = selection;
  if (useRawBetContent || typeof betContent === "string") return String(betContent ?? "");
  return pickConfig?.simplex
    ? transSimplextoBet({ selectArr: betContent, position, lotteryTypeCode })
    : transNormaltoBet({ selectArr: betContent, position });
}

/** The rebate that the member takes, in percent. */
export const rebateTaken = ({
  rpRateCurrent,
  rpRateCurrentMax,
}: Pick<BetAmounts, "rpRateCurrent" | "rpRateCurrentMax">): number =>
  accDiv(Subtr(rpRateCurrentMax, rpRateCurrent), 10);

/** The order lines of the picks, in their order. Plays without a complete bet are left out. */
export const betRecords = (
  selections: readonly PlaySelection[],
  amounts: BetAmounts,
  lotteryTypeCode: string,
): BetRecord[] =>
  selections
    .filter(({ betCount }) => betCount > 0)
    .map((selection) =>
      createBetParam({
        betCount: selection.betCount,
        betContent: betTextOf(selection, lotteryTypeCode),
        completeUnitAmount: accDiv(amounts.unitAmount, amounts.mode),
        betMultiple: Number(amounts.betMultiple),
        playwayCode: selection.playwayCode,
        playwayName: selection.playwayName,
        playwayTypeName: selection.playwayTypeName,
        rpRate: rebateTaken(amounts),
      }),
    );
