import { oddsAt } from "@/domain/betting/odds";
import { optionValue, pickedRow } from "@/domain/plays/official/selection";
import { filterRewardSeek } from "@/domain/plays/playTree";
import type { CreditPick } from "@/lottery/credit/slip/state";
import type { PickerState } from "@/lottery/official/picker/picks";
import type { MemRewardSeekBarVo } from "@/net/catalogue";

const oddsOf = (record: MemRewardSeekBarVo | undefined): number =>
  record ? Number(record.maxMemOdds) : 0;

const best = (records: readonly (MemRewardSeekBarVo | undefined)[]) =>
  records.reduce<MemRewardSeekBarVo | undefined>(
    (held, record) => (oddsOf(record) > oddsOf(held) ? record : held),
    undefined,
  );

/** The best odds among the official picks; those of the play where they aren't told by option. */
export function bestOfficial({
  pickConfig,
  selectArr,
  MemRewardSeekArr,
  MemRewardSeek,
}: Pick<PickerState, "pickConfig" | "selectArr" | "MemRewardSeekArr" | "MemRewardSeek">):
  | MemRewardSeekBarVo
  | undefined {
  if (MemRewardSeekArr.length === 0) return MemRewardSeek;
  const options = pickConfig?.pickerTitle?.[0]?.ballList ?? pickConfig?.ballList ?? [];
  const picked = new Set(pickedRow(selectArr, 0));
  return best(
    MemRewardSeekArr.filter((_, place) => {
      const option = options[place];
      return option !== undefined && picked.has(optionValue(option));
    }),
  );
}

/**
 * The best odds of a bet that the credit picks make. Of a play that takes several, the best ones
 * together make that bet.
 */
export function bestCredit(selectArr: readonly CreditPick[]): number {
  const sets = new Map<string, CreditPick[]>();
  for (const pick of selectArr) {
    const held = sets.get(pick.playwayCode);
    if (held) held.push(pick);
    else sets.set(pick.playwayCode, [pick]);
  }
  const ofBets = [...sets.values()].flatMap((picks) => {
    const [{ minSelect } = {} as CreditPick] = picks;
    if (!minSelect) return picks.map(({ rewardSeek }) => rewardSeek);
    if (picks.length < minSelect) return [];
    const dearest = [...picks].sort((a, b) => oddsOf(b.rewardSeek) - oddsOf(a.rewardSeek));
    return [filterRewardSeek(dearest.slice(0, minSelect))];
  });
  const record = best(ofBets);
  return record ? oddsAt(record, 0) : 0;
}
