/*
 * Settles K3 plays: a rule chosen by playwayCode tells for each pick whether it wins, and `keep`
 * makes the wins from that.
 */
import type { Play } from "@/domain/plays/official/types";
import type { ReadBet } from "../../readBet";
import { sidesOf, twoSides } from "../twoSides";
import { keep, type Wins } from "./wins";

/** Plays on three dice. */
export function diceWins(play: Play, { selectArr }: ReadBet, drawn: readonly string[]): Wins {
  const dice = drawn.map(Number);
  const times = (value: string) => drawn.filter((one) => one === value).length;
  const different = new Set(dice).size;
  const range = Math.max(...dice) - Math.min(...dice);
  const figure = twoSides.K3?.find(({ playwayCode }) => playwayCode === play.playwayCode);
  const rules: Record<string, (value: string, row: number) => boolean> = {
    STHTX: () => different === 1,
    STHDX: (value) => times(value) === 3,
    ETHFX: (value) => times(value) === 2,
    // Row 0 holds the pair and row 1 the single die: 2 2 5 needs "2" twice and "5" once.
    ETHDX: (value, row) => times(value) === 2 - row,
    HZ: (value) => Number(value) === dice.reduce((sum, one) => sum + one, 0),
    // Range alone isn't enough, as 3 5 5 also spans 2.
    SLH: () => different === 3 && range === 2,
    SBTH: (value) => times(value) > 0,
    EBTH: (value) => times(value) > 0,
    DXDS: (side) => figure !== undefined && sidesOf(figure, drawn).includes(side),
  };
  // A code without a rule wins nothing.
  return keep(play, selectArr, rules[play.playwayCode] ?? (() => false));
}
