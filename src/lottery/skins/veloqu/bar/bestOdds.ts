import { oddsAt } from "@/domain/betting/odds";
import { optionValue, pickedRow } from "@/domain/plays/official/selection";
import { filterRewardSeek, type OddsEntry } from "@/domain/plays/playTree";
import type { CreditPick } from "@/lottery/credit/slip/state";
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

/** Official plays whose bets take several zodiac signs, which may each have odds of their own. */
const signsOfBet: Record<string, number | undefined> = { ELX: 2, SLX: 3, SILX: 4, WLX: 5 };

type OfficialPicks = Pick<
  PickerState,
  | "playwayGroupCurr"
  | "playwayCurr"
  | "pickConfig"
  | "selectArr"
  | "MemRewardSeekArr"
  | "MemRewardSeek"
>;

/** The best odds among the official picks; those of the play where they aren't told by option. */
export function bestOfficial({
  playwayGroupCurr,
  playwayCurr,
  pickConfig,
  selectArr,
  MemRewardSeekArr,
  MemRewardSeek,
}: OfficialPicks): MemRewardSeekBarVo | undefined {
  if (MemRewardSeekArr.length === 0) return MemRewardSeek;
  const options = pickConfig?.pickerTitle?.[0]?.ballList ?? pickConfig?.ballList ?? [];
  const picked = new Set(pickedRow(selectArr, 0));
  const records = MemRewardSeekArr.filter((_, place) => {
    const option = options[place];
    return option !== undefined && picked.has(optionValue(option));
  });
  return bestBet(
    records.map((rewardSeek) => ({
      playwayTypeCode: playwayGroupCurr?.playwayTypeCode,
      rewardSeek,
    })),
    signsOfBet[playwayCurr?.playwayCode ?? ""],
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
