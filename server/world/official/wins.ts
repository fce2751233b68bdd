import type { Play, ReadonlySelection } from "@/domain/plays/official/types";

/**
 * Winning tickets by the name of the odds that they win at: an option, or a prize such as 组三. Where
 * a play has a single prize, it needs no name.
 */
export type Wins = Readonly<Record<string, number>>;

export const tickets = (count: number, prize = ""): Wins => (count > 0 ? { [prize]: count } : {});

export const addWins = (all: readonly Wins[]): Wins => {
  const sum: Record<string, number> = {};
  for (const [prize, count] of all.flatMap(Object.entries)) sum[prize] = (sum[prize] ?? 0) + count;
  return sum;
};

export const countWins = (wins: Wins): number =>
  Object.values(wins).reduce((sum, count) => sum + count, 0);

/** The tickets that the play's own rule counts when only the picks are left that were drawn. */
export function keep(
  { picker, rule }: Play,
  selection: ReadonlySelection,
  isDrawn: (value: string, row: number) => boolean,
): Wins {
  const rows = selection.map((row, at) => [...row].filter((value) => isDrawn(String(value), at)));
  const [first = [], ...others] = rows;
  // Where every pick is a ticket, it may have odds of its own.
  if (others.length === 0 && first.every((value) => rule?.valid([[value]], 0) === 1)) {
    return Object.fromEntries(first.map((value) => [String(value), 1]));
  }
  return tickets(rule?.valid(rows, picker.position?.length ?? 0) ?? 0);
}
