import { elementOf } from "@/domain/draws/elements";
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import type { Play } from "@/domain/plays/official/types";
import type { ReadBet } from "../readBet";
import { ballWins } from "./official/balls";
import { diceWins } from "./official/dice";
import { digitWins } from "./official/digits";
import { twoZoneWins } from "./official/twoZones";
import { keep, type Wins } from "./official/wins";

/** The tickets of an official bet that a draw makes win, of plays that credit play doesn't have. */
export function winningTickets(
  type: LotteryTypeCode,
  play: Play,
  read: ReadBet,
  drawn: readonly string[],
): Wins {
  switch (type) {
    case "K3":
      return diceWins(play, read, drawn);
    case "PK10":
    case "11X5":
      return ballWins(type, play, read, drawn);
    case "SSQ":
    case "DLT":
      return twoZoneWins(type, play, read, drawn);
    case "LHC":
    case "LSC":
      // All but 五行 are credit plays too.
      return keep(play, read.selectArr, (element) => element === elementOf(drawn[6] ?? ""));
    default:
      return digitWins(type, play, read, drawn);
  }
}
