import { readBet } from "../readBet";
import { creditOddsOfBet, findCreditPlay, isCreditBet, settleCredit } from "./creditPlays";
import type { Lottery } from "./lotteries";
import { oddsOfBet, oddsStake } from "./odds";
import { winningTickets } from "./winning";

interface BetToSettle {
  playwayCode: string;
  betContent: string;
  rpRate: number;
}

export interface Prize {
  /** How many of its tickets win. */
  won: number;
  /** What they get for a stake of 1 yuan each. */
  perYuan: number;
  /** The draw decides nothing, and the stake goes back. */
  isVoid?: boolean;
}

/** What a draw pays a bet. `winners` tells it of plays whose rules this server doesn't know. */
export function prizeOf(
  { lotteryTypeCode: type }: Lottery,
  bet: BetToSettle,
  drawn: readonly string[],
  winners: Record<string, number>,
): Prize {
  const { playwayCode, betContent } = bet;
  const told = winners[playwayCode] ?? 0;
  const read = readBet({ lotteryTypeCode: type, ...bet });
  const play = findCreditPlay(type, playwayCode);
  if (!play) {
    const won = (read && winningTickets(type, playwayCode, read.selectArr, drawn)) ?? told;
    return { won, perYuan: (won * oddsOfBet(type, bet)) / oddsStake(type) };
  }

  // Of the plays that both kinds have, an official bet may hold several options.
  const options = isCreditBet(play, betContent)
    ? [betContent]
    : [...(read?.selectArr[0] ?? [])].map((option) => String(option).trim());
  const settled = options.map(
    (option) =>
      settleCredit(type, playwayCode, option, drawn) ?? (told > 0 ? "won" : ("lost" as const)),
  );
  const wins = options.filter((_, at) => settled[at] === "won");
  return {
    won: wins.length,
    perYuan: wins.reduce(
      (sum, option) => sum + creditOddsOfBet(type, { ...bet, betContent: option }),
      0,
    ),
    isVoid: settled.every((result) => result === "void"),
  };
}
