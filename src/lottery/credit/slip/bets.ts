import { accAdd, accMul, roundDecimals } from "@/common/logic/decimal";
import { oddsAt } from "@/domain/betting/odds";
import { rebateTaken } from "@/domain/betting/playSelection";
import { combinations, group } from "@/domain/plays/combinations";
import { filterRewardSeek } from "@/domain/plays/playTree";
import type { OddsTable } from "./odds";
import type { CreditPick, CreditState } from "./state";

/** From this number of bets on the member is told to take fewer. */
export const mostBets = 2000;
export const tooManyBets = `订单限制${mostBets}注,请减少下注内容`;

/** A bet of the order. */
export interface CreditBet extends CreditPick {
  unitAmount: string | number;
  /** What has gone into it, where that were several. */
  picks?: readonly CreditPick[];
}

/** A bet as it is ordered, with its rebate in percent. */
export interface CreditRow extends CreditBet {
  rpRate: number;
}

const playOf = ({ playwayTypeCode, playwayCode }: CreditPick) =>
  `${playwayTypeCode}/${playwayCode}`;

/** Lists by key, in the order in which the keys come first. */
function grouped<T>(list: readonly T[], keyOf: (item: T) => string): Map<string, T[]> {
  const groups = new Map<string, T[]>();
  for (const item of list) {
    const key = keyOf(item);
    const held = groups.get(key);
    if (held) held.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}

/** The picks apart, and those of plays that take several to a bet by play. */
const setsOf = (selectArr: readonly CreditPick[]) =>
  grouped(
    selectArr.filter(({ minSelect }) => minSelect),
    playOf,
  );

/** How many bets the picks make. */
export function countBets(selectArr: readonly CreditPick[]): number {
  let count = selectArr.filter(({ minSelect }) => !minSelect).length;
  for (const picks of setsOf(selectArr).values()) {
    count += combinations(picks.length, picks[0]?.minSelect ?? 1);
  }
  return count;
}

const marked = new WeakMap<readonly CreditPick[], ReadonlySet<string>>();

/** The play types that the picks make bets of: every play group asks after each tap. */
export function groupsWithBets(selectArr: readonly CreditPick[]): ReadonlySet<string> {
  let found = marked.get(selectArr);
  if (!found) {
    const groups = grouped(selectArr, ({ playwayTypeCode }) => playwayTypeCode);
    found = new Set([...groups].filter(([, picks]) => countBets(picks) > 0).map(([code]) => code));
    marked.set(selectArr, found);
  }
  return found;
}

/** The bets of the picks, in their order. */
export function betsOf({
  selectArr,
  creditMode,
  unitAmount,
}: Pick<CreditState, "selectArr" | "creditMode" | "unitAmount">): CreditBet[] {
  if (creditMode === 1) {
    return [...grouped(selectArr, ({ playwayCode }) => playwayCode).values()]
      .flat()
      .map((pick) => ({ ...pick, unitAmount: pick.unitAmount ?? "" }));
  }
  const sets = setsOf(selectArr);
  return selectArr.flatMap((pick): CreditBet[] => {
    if (!pick.minSelect) return [{ ...pick, unitAmount }];
    // All bets of a play stand where its first pick does.
    const picks = sets.get(playOf(pick)) ?? [];
    if (picks[0] !== pick) return [];
    return group(picks, pick.minSelect).map((together) => ({
      ...pick,
      betContent: together.map(({ betContent }) => betContent).join(" "),
      rewardSeek: filterRewardSeek(together),
      picks: together,
      unitAmount,
    }));
  });
}

/** The bets of the picks at the rebate that the member takes now. */
export const rowsOf = (state: CreditState): CreditRow[] => {
  const rpRate = rebateTaken(state);
  return betsOf(state).map((bet) => ({ ...bet, rpRate }));
};

/** What a row costs together with others, in yuan. */
export const costOf = (rows: readonly Pick<CreditRow, "unitAmount">[]): number =>
  rows.reduce((sum, { unitAmount }) => accAdd(sum, unitAmount), 0);

/** What a row wins at most, at the odds of now; nothing while its odds or its amount are missing. */
export function winningsOf(row: CreditRow, odds: OddsTable): number {
  const { picks = [row], rpRate, unitAmount } = row;
  const record = filterRewardSeek(
    picks.map((pick) => {
      const code = `${pick.playwayCode}:${pick.rewardSeek?.rewardCode}`;
      return { ...pick, rewardSeek: odds.get(code) ?? pick.rewardSeek };
    }),
  );
  return record ? accMul(roundDecimals(oddsAt(record, rpRate), 4), unitAmount) : 0;
}
