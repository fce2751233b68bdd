/*
 * Works out which tickets of an 11X5 or PK10 bet win against the drawn numbers. ballWins sends
 * plays with rows straight to the rules of their type, and turns each typed entry into a small
 * selection of the matching FS play first, so both kinds share the same rules. Besides settling,
 * odds.ts counts wins through it to price 11X5 plays.
 */
import { combinations } from "@/domain/plays/combinations";
import { findPlay } from "@/domain/plays/official/tables";
import type { Play, ReadonlySelection } from "@/domain/plays/official/types";
import type { ReadBet } from "../../readBet";
import { sidesOf, twoSides } from "../twoSides";
import { addWins, countWins, keep, tickets, type Wins } from "./wins";

/** Plays on numbers that are drawn once at most: of 11X5 and PK10. */
export function ballWins(
  type: "11X5" | "PK10",
  play: Play,
  { selectArr }: Pick<ReadBet, "selectArr">,
  drawn: readonly string[],
): Wins {
  const wins = type === "PK10" ? carWins : elevenWins;
  if (!play.picker.simplex) return wins(play, selectArr, drawn);
  // A typed entry is a small selection of the same play with rows.
  const picked = findPlay(type, undefined, play.playwayCode.replace(/DS$/, "FS"));
  // Without a matching play with rows, nothing wins.
  if (!picked) return {};
  // An entry of 01 and 02 becomes one row [01, 02] if the play has a single row, otherwise one
  // number for each row, [01] and [02], where places count.
  const isOneRow = picked.picker.pickerTitle?.length === 1;
  return addWins(
    selectArr.map((entry) =>
      tickets(
        countWins(wins(picked, isOneRow ? [[...entry]] : [...entry].map((one) => [one]), drawn)),
      ),
    ),
  );
}

/** Which places the sums and duels of PK10 look at. */
const pairs: Record<string, readonly [number, number]> = {
  GYHZ: [0, 1],
  Z2HZ: [4, 5],
  H2HZ: [8, 9],
  GJLH: [0, 9],
  YJLH: [1, 8],
  JJLH: [2, 7],
  DSMLH: [3, 6],
  DWMLH: [4, 5],
};

function carWins(play: Play, selection: ReadonlySelection, drawn: readonly string[]): Wins {
  const { playwayCode } = play;
  // Plays on sides are settled first, then sums and duels by `pairs`; whatever is left compares
  // each row with the number drawn at its place.
  const figure = twoSides.PK10?.find((one) => one.playwayCode === playwayCode);
  if (figure) return keep(play, selection, (side) => sidesOf(figure, drawn).includes(side));
  const [first, second] = (pairs[playwayCode] ?? []).map((place) => Number(drawn[place]));
  if (first === undefined || second === undefined) {
    return keep(play, selection, (value, row) => value === drawn[row]);
  }
  // A number is drawn once at most, so a duel has no tie. With 03 first and 08 last, GJLH gives 虎.
  const isDrawn = playwayCode.endsWith("LH")
    ? (side: string) => side === (first > second ? "龙" : "虎")
    : (sum: string) => Number(sum) === first + second;
  return keep(play, selection, isDrawn);
}

function elevenWins(play: Play, selection: ReadonlySelection, drawn: readonly string[]): Wins {
  const { playwayCode } = play;
  const isAmong = (numbers: readonly string[]) =>
    keep(play, selection, (value) => numbers.includes(value));
  if (/^(DWD|Q[SE]ZXFS)$/.test(playwayCode)) {
    return keep(play, selection, (value, row) => value === drawn[row]);
  }
  if (/^(BDWD|QSZUXFS)$/.test(playwayCode)) return isAmong(drawn.slice(0, 3));
  if (playwayCode === "QEZUXFS") return isAmong(drawn.slice(0, 2));
  // Sorts a copy, since sort would reorder the caller's draw. It compares text, which fits numbers
  // of equal width: 09 03 11 05 07 gives 07.
  if (playwayCode === "CZW") return isAmong([...drawn].sort().slice(2, 3));
  if (playwayCode === "DDS") {
    const odd = drawn.filter((number) => Number(number) % 2).length;
    return isAmong([`${odd}单${drawn.length - odd}双`]);
  }
  // 任选: more numbers to a ticket than are drawn have to hold all of those.
  const [row = []] = selection;
  // The shortest selection that the rule counts as a ticket, or 0 if there is none.
  const size = sizeOf(play);
  if (size <= drawn.length) return isAmong(drawn);
  // With 8 picks, tickets of 6 and all 5 drawn numbers hit, the sixth is any of the 3 others:
  // combinations(3, 1) = 3 tickets win.
  const hits = drawn.filter((number) => row.includes(number)).length;
  return tickets(hits === drawn.length ? combinations(row.length - hits, size - hits) : 0);
}

/** How many picks make the first ticket. */
const sizeOf = ({ picker, rule }: Play): number =>
  (picker.ballList ?? []).findIndex(
    (_, last, all) => (rule?.valid([all.slice(0, last + 1).map(String)], 0) ?? 0) > 0,
  ) + 1;
