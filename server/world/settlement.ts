import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { group } from "@/domain/plays/combinations";
import { findPlay } from "@/domain/plays/official/tables";
import { type ReadBet, readBet } from "../readBet";
import type { Draw } from "./credit/rule";
import { creditOddsOfBet, findCreditPlay, isCreditBet } from "./creditPlays";
import { judge } from "./creditRules";
import type { Lottery } from "./lotteries";
import { bestOdds, prizeOdds } from "./odds";
import { creditCode } from "./official/markSix";
import { countWins } from "./official/wins";
import type { Period } from "./periods";
import { winningTickets } from "./winning";

interface BetToSettle {
  playwayCode: string;
  betContent: string;
  rpRate: number;
}

export interface Prize {
  /** How many of its tickets win. */
  won: number;
  /** What they get for a stake of 1 yuan each, and the stakes of tickets that tie. */
  perYuan: number;
  /** The draw decides nothing, and the stake goes back. */
  isVoid?: boolean;
}

export const drawOf = ({ drawingNumber = "", lhcDrawingZodiac = "" }: Partial<Period>): Draw => ({
  numbers: drawingNumber.split(","),
  signs: lhcDrawingZodiac.split(","),
});

/** What a draw pays a bet. Of the plays that `winners` names, it decides in the draw's place. */
export function prizeOf(
  { lotteryTypeCode: type }: Lottery,
  bet: BetToSettle,
  draw: Draw,
  winners: Record<string, number>,
): Prize {
  const { playwayCode, betContent } = bet;
  const official = findPlay(type, undefined, playwayCode);
  const told = winners[playwayCode];
  if (told !== undefined) {
    return { won: told, perYuan: told * (official ? bestOdds : creditOddsOfBet)(type, bet) };
  }

  const code = creditCode(type, playwayCode);
  const credit = findCreditPlay(type, code);
  const read = readBet({ lotteryTypeCode: type, ...bet });
  if (credit) {
    // An official bet may hold several options, or sets of them.
    const tickets = isCreditBet(credit, betContent) ? [betContent] : ticketsOf(read, credit.size);
    return creditPrize(type, { ...bet, playwayCode: code }, tickets, draw);
  }
  if (!read || !official) return { won: 0, perYuan: 0 };
  const wins = winningTickets(type, official, read, draw.numbers);
  return {
    won: countWins(wins),
    perYuan: Object.entries(wins).reduce(
      (sum, [prize, count]) => sum + count * prizeOdds(type, bet, prize),
      0,
    ),
  };
}

const ticketsOf = (read: ReadBet | undefined, size = 1): string[] =>
  group([...(read?.selectArr[0] ?? [])], size).map((picks) => picks.join(" ").trim());

function creditPrize(
  type: LotteryTypeCode,
  bet: BetToSettle,
  tickets: readonly string[],
  draw: Draw,
): Prize {
  let won = 0;
  let perYuan = 0;
  let ties = 0;
  for (const ticket of tickets) {
    const verdict = judge(type, bet.playwayCode, ticket, draw);
    if (verdict === "tie") ties++;
    const prizes = typeof verdict === "object" ? verdict : verdict === true ? [ticket] : [];
    won += prizes.length;
    for (const betContent of prizes) perYuan += creditOddsOfBet(type, { ...bet, betContent });
  }
  return { won, perYuan: perYuan + ties, isVoid: ties > 0 && ties === tickets.length };
}
