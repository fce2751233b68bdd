import { getLotteryNumbs, type TwoZoneType } from "@/domain/lotteries/numberPools";
import { combinations } from "@/domain/plays/combinations";
import type { PickValue, Play } from "@/domain/plays/official/types";
import type { ReadBet } from "../../readBet";
import { addWins, tickets, type Wins } from "./wins";

interface Game {
  /** How many numbers are drawn from the two zones. */
  drawn: readonly [front: number, back: number];
  /** What "4+1" hits win: the first prize first. */
  prizes: readonly string[];
}

const games: Record<TwoZoneType, Game> = {
  SSQ: { drawn: [6, 1], prizes: ["6+1", "6+0", "5+1", "5+0 4+1", "4+0 3+1", "2+1 1+1 0+1"] },
  DLT: {
    drawn: [5, 2],
    prizes: ["5+2", "5+1", "5+0", "4+2", "4+1", "3+2", "4+0", "3+1 2+2", "3+0 2+1 1+2 0+2"],
  },
};

const prizeName = (place: number): string => `${"一二三四五六七八九"[place]}等奖`;

type Row = readonly PickValue[] | string;

/** How many tickets with so many hits a zone makes: all bankers, filled up from the others. */
function byHits(size: number, bankers: Row, others: Row, drawn: readonly string[]): number[] {
  const hitsIn = (row: Row) => drawn.filter((number) => row.includes(number)).length;
  const [held, free] = [hitsIn(bankers), hitsIn(others)];
  return Array.from({ length: size + 1 }, (_, hits) => {
    const missing = size - bankers.length - (hits - held);
    return combinations(free, hits - held) * combinations(others.length - free, missing);
  });
}

function ticketWins(type: TwoZoneType, rows: readonly Row[], drawn: readonly string[]): Wins {
  const { drawn: sizes, prizes } = games[type];
  const [first = "", second = "", third = "", fourth = ""] = rows;
  // Only in banker plays two rows make a zone, and the single blue ball of SSQ has no banker.
  const zones: Record<number, [Row, Row, Row, Row]> = {
    2: ["", first, "", second],
    3: [first, second, "", third],
  };
  const [frontHeld, front, backHeld, back] = zones[rows.length] ?? [first, second, third, fourth];
  const frontHits = byHits(sizes[0], frontHeld, front, drawn.slice(0, sizes[0]));
  const backHits = byHits(sizes[1], backHeld, back, drawn.slice(sizes[0]));
  return addWins(
    prizes.map((hits, place) => {
      const counts = hits.split(" ").map((one) => {
        const [inFront = 0, inBack = 0] = one.split("+").map(Number);
        return (frontHits[inFront] ?? 0) * (backHits[inBack] ?? 0);
      });
      return tickets(
        counts.reduce((sum, count) => sum + count, 0),
        prizeName(place),
      );
    }),
  );
}

const zoneTitles = ({ picker }: Play): string[] =>
  (picker.pickerTitle ?? []).map(({ title }) => title);

/** Plays of SSQ and DLT. */
export function twoZoneWins(
  type: TwoZoneType,
  play: Play,
  { selectArr }: Pick<ReadBet, "selectArr">,
  drawn: readonly string[],
): Wins {
  if (play.playwayCode !== "DDSH") return ticketWins(type, selectArr, drawn);
  const [size] = games[type].drawn;
  const titles = zoneTitles(play);
  return addWins(
    [drawn.slice(0, size), drawn.slice(size)].map((zone, at) =>
      tickets(
        [...(selectArr[at] ?? [])].filter((number) => !zone.includes(String(number))).length,
        titles[at],
      ),
    ),
  );
}

/** One ticket in so many wins, by prize; all prizes together pay back what a single one would. */
export function twoZoneChances(type: TwoZoneType, play: Play): [prize: string, oneIn: number][] {
  const pools = getLotteryNumbs(type);
  const { drawn } = games[type];
  const wins = twoZoneWins(
    type,
    play,
    { selectArr: pools },
    pools.flatMap((pool, zone) => pool.slice(0, drawn[zone])),
  );
  if (play.playwayCode === "DDSH") {
    return Object.entries(wins).map(([zone, count], at) => [
      zone,
      (pools[at]?.length ?? 0) / count,
    ]);
  }
  const all = pools.reduce(
    (ways, pool, zone) => ways * combinations(pool.length, drawn[zone] ?? 0),
    1,
  );
  return Object.entries(wins).map(([prize, count], _, { length }) => [prize, all / count / length]);
}
