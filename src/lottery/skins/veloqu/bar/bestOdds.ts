import { oddsAt } from "@/domain/betting/odds";
import { checkBetCount } from "@/domain/plays/official/betCount";
import { pickedRow } from "@/domain/plays/official/selection";
import { filterRewardSeek, type OddsEntry } from "@/domain/plays/playTree";
import type { CreditPick } from "@/lottery/credit/slip/state";
import { oddsOfPicked } from "@/lottery/official/picker/odds";
import type { PickerState } from "@/lottery/official/picker/picks";
import type { MemRewardSeekBarVo } from "@/net/catalogue";

type PricedPick = OddsEntry<MemRewardSeekBarVo>;

const oddsOf = ({ rewardSeek }: PricedPick): number =>
  rewardSeek ? Number(rewardSeek.maxMemOdds) : 0;

/** The odds of the best bet that picks of one play make: the dearest ones together, where it takes several. */
function bestBet(picks: readonly PricedPick[], takes = 1): MemRewardSeekBarVo | undefined {
  if (picks.length < takes) return undefined;
  const dearestFirst = [...picks].sort((one, other) => oddsOf(other) - oddsOf(one));
  return filterRewardSeek(dearestFirst.slice(0, takes));
}

type OfficialPicks = Pick<
  PickerState,
  | "lotteryTypeCode"
  | "playwayGroupCurr"
  | "playwayCurr"
  | "pickConfig"
  | "selectArr"
  | "MemRewardSeekArr"
  | "MemRewardSeek"
>;

/** The best odds among the official picks; those of the play where they aren't told by option. */
export function bestOfficial(picks: OfficialPicks): MemRewardSeekBarVo | undefined {
  const { lotteryTypeCode, playwayGroupCurr, playwayCurr, selectArr } = picks;
  if (picks.MemRewardSeekArr.length === 0) return picks.MemRewardSeek;
  const { playwayTypeCode = "" } = playwayGroupCurr ?? {};
  const { playwayCode = "" } = playwayCurr ?? {};
  const play = { lotteryTypeCode, playwayTypeCode, playwayCode };
  const row = pickedRow(selectArr, 0);
  // Bets on several signs, for one, take as many picks as make the first bet.
  const last = row.findIndex(
    (_, end) => checkBetCount({ ...play, selectArr: [row.slice(0, end + 1)], count: 0 }) > 0,
  );
  return bestBet(
    oddsOfPicked(picks).map((rewardSeek) => ({ playwayTypeCode, rewardSeek })),
    Math.max(last, 0) + 1,
  );
}

/** The best odds of a bet that the credit picks make. */
export function bestCredit(selectArr: readonly CreditPick[]): number {
  const plays = new Map<string, CreditPick[]>();
  for (const pick of selectArr) {
    const held = plays.get(pick.playwayCode);
    if (held) held.push(pick);
    else plays.set(pick.playwayCode, [pick]);
  }
  const records = [...plays.values()].map((picks) => bestBet(picks, picks[0]?.minSelect || 1));
  const best = bestBet(records.map((rewardSeek) => ({ rewardSeek })));
  return best ? oddsAt(best, 0) : 0;
}
