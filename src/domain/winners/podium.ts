import { amountNumber } from "@/common/logic/money";
import type { Winner } from "@/net/catalogue";

const won = ({ amount }: Winner): number => amountNumber(amount);

/** The three who have won most, as they stand on a podium: the second, the first, the third. */
export function podium(winners: readonly Winner[]): { rank: number; winner: Winner }[] {
  const best = [...winners].sort((a, b) => won(b) - won(a));
  return [2, 1, 3].flatMap((rank) => {
    const winner = best[rank - 1];
    return winner ? [{ rank, winner }] : [];
  });
}
