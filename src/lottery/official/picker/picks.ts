import type { PageState } from "@/common/ui/pagedList";
import type { PlaySelection } from "@/domain/betting/playSelection";
import type { ZodiacSign } from "@/domain/draws/zodiac";
import { checkBetCount } from "@/domain/plays/official/betCount";
import { randList, randOrderBallList } from "@/domain/plays/official/randomPick";
import {
  optionValue,
  pickedRow,
  resetSelectArr,
  rowValues,
  selectBall,
} from "@/domain/plays/official/selection";
import { findPlay } from "@/domain/plays/official/tables";
import { onSimplexBetInput } from "@/domain/plays/official/typedEntries";
import type {
  FilterLabel,
  PickConfig,
  PickValue,
  PositionCode,
  SelectArr,
} from "@/domain/plays/official/types";
import type { PlaywayNode } from "@/net/catalogue";
import type { BetDraft } from "../settings/types";
import type { PlayOdds } from "./odds";

/**
 * What a member does in the number picker, as functions from its state to what changes in it.
 * Nothing here draws or asks, and nothing is changed in place.
 */
export interface PickerState extends BetDraft, PlayOdds {
  /** The picks of the play in view, and its typed text. */
  selectArr: SelectArr;
  simplexValue: string;
  /** Of the odds of the play in view. */
  seekLoading: PageState;
}

export type PickerChange = Partial<PickerState>;

const codesOf = ({ lotteryTypeCode, playwayGroupCurr, playwayCurr }: PickerState) => ({
  lotteryTypeCode,
  playwayTypeCode: playwayGroupCurr?.playwayTypeCode ?? "",
  playwayCode: playwayCurr?.playwayCode ?? "",
});

/** What the logic of random picks and order lines reads of the play in view. */
const playOf = (state: PickerState) => ({
  ...codesOf(state),
  playwayTypeName: state.playwayGroupCurr?.playwayTypeName ?? "",
  playwayName: state.playwayCurr?.playwayName ?? "",
});

const countOf = (
  state: PickerState,
  selectArr: SelectArr,
  position: readonly PositionCode[] | null | undefined,
): number => checkBetCount({ ...codesOf(state), selectArr, count: position?.length ?? 0 });

const heldPicks = ({ creditSelectArr }: PickerState, playwayCode: string | undefined) =>
  creditSelectArr.find((selection) => selection.playwayCode === playwayCode);

export const hasPicks = (selectArr: SelectArr): boolean => selectArr.some((row) => row.length > 0);

/** The picks of the play in view, written into the list that holds those of every play. */
export function takePicks(state: PickerState, selectArr: SelectArr): PickerChange {
  const { creditSelectArr, pickConfig, position = null } = state;
  const play = playOf(state);
  const others = creditSelectArr.filter(({ playwayCode }) => playwayCode !== play.playwayCode);
  if (!hasPicks(selectArr)) return { selectArr, creditSelectArr: others };

  const selection: PlaySelection = {
    playwayCode: play.playwayCode,
    playwayName: play.playwayName,
    playwayTypeCode: play.playwayTypeCode,
    playwayTypeName: play.playwayTypeName,
    betContent: selectArr,
    betCount: countOf(state, selectArr, position),
    position,
    pickConfig,
    rpRate: 0,
  };
  const held = heldPicks(state, play.playwayCode);
  return {
    selectArr,
    creditSelectArr: held
      ? creditSelectArr.map((entry) => (entry === held ? selection : entry))
      : [...creditSelectArr, selection],
  };
}

const entriesAsText = (selectArr: SelectArr): string =>
  selectArr.map((entry) => (typeof entry === "string" ? entry : entry.join(""))).join(",");

/** Shows another play, with the picks and the positions that the member left there. */
export function openPlay(
  state: PickerState,
  playwayGroupCurr: PlaywayNode | undefined,
  playwayCurr: PlaywayNode | undefined,
): PickerChange {
  const pickConfig =
    playwayCurr &&
    findPlay(
      state.lotteryTypeCode,
      playwayGroupCurr?.playwayTypeCode,
      playwayCurr.playwayCode ?? "",
    )?.picker;
  const held = heldPicks(state, playwayCurr?.playwayCode);
  const selectArr =
    held && typeof held.betContent !== "string"
      ? held.betContent
      : pickConfig
        ? resetSelectArr(pickConfig)
        : [];
  return {
    playwayGroupCurr,
    playwayCurr,
    pickConfig,
    position: held?.position ?? pickConfig?.position ?? null,
    minPosition: pickConfig?.position?.length ?? 0,
    selectArr,
    simplexValue: pickConfig?.simplex ? entriesAsText(selectArr) : "",
  };
}

/** The plays of a group, sub-group after sub-group. The first one opens with the group. */
export const playsOf = (group: PlaywayNode | undefined): PlaywayNode[] =>
  (group?.subNodes ?? []).flatMap(({ subNodes }) => subNodes ?? []);

/**
 * What stays of the picks that a screen was opened with: its lottery, or its skin, may not offer
 * their play. Until one is open, `selectArr` holds those of the play `askedFor`.
 */
export function offeredPicks(
  { selectArr, creditSelectArr }: PickerState,
  tree: readonly PlaywayNode[],
  opening: PlaywayNode | undefined,
  askedFor = opening?.playwayCode,
): PickerChange {
  const offered = new Set(tree.flatMap(playsOf).map(({ playwayCode }) => playwayCode));
  return {
    selectArr: opening?.playwayCode === askedFor ? selectArr : [],
    creditSelectArr: creditSelectArr.filter(({ playwayCode }) => offered.has(playwayCode)),
  };
}

export function pressOption(state: PickerState, index: number, item: PickValue): PickerChange {
  const { selectArr, pickConfig, lotteryTypeCode } = state;
  if (!pickConfig) return {};
  const { playwayCode } = codesOf(state);
  return takePicks(
    state,
    selectBall({ item, index, selectArr, pickConfig, playwayCode, lotteryTypeCode }),
  );
}

/** What a quick-select button puts into a row. Limits of the row don't hold it back. */
export function filteredValues(
  pickConfig: PickConfig,
  index: number,
  label: FilterLabel,
): PickValue[] {
  const row = pickConfig.pickerTitle?.[index];
  const values = rowValues(pickConfig, row);
  if (label === "全") return values;
  if (label === "清") return [];

  const options = row?.ballList ?? pickConfig.ballList ?? [];
  const [first] = pickConfig.pickerTitle?.[0]?.ballList ?? pickConfig.ballList ?? [];
  if (pickConfig.type === "text" && typeof first === "object" && first.filterType) {
    return options
      .filter((option) => typeof option === "object" && option.filterType === label)
      .map(optionValue);
  }
  const half = Math.floor(values.length / 2);
  if (label === "大") return values.slice(half);
  if (label === "小") return values.slice(0, half);
  return values.filter((value) => Number(value) % 2 === (label === "奇" ? 1 : 0));
}

export function pressFilter(state: PickerState, index: number, label: FilterLabel): PickerChange {
  const { pickConfig, selectArr } = state;
  if (!pickConfig) return {};
  const rows = resetSelectArr(pickConfig).map((_, i) =>
    i === index ? filteredValues(pickConfig, i, label) : pickedRow(selectArr, i),
  );
  return takePicks(state, rows);
}

export const hasWholeSign = (state: PickerState, { list }: ZodiacSign): boolean => {
  const picked = pickedRow(state.selectArr, 0);
  return list.every((number) => picked.includes(number));
};

/** Adds the numbers of a zodiac sign to the first row, or takes them away when all are picked. */
export function pressSign(state: PickerState, sign: ZodiacSign): PickerChange {
  const [, ...others] = state.selectArr;
  const picked = pickedRow(state.selectArr, 0);
  const row = hasWholeSign(state, sign)
    ? picked.filter((number) => !sign.list.includes(String(number)))
    : [...picked, ...sign.list.filter((number) => !picked.includes(number))];
  return takePicks(state, [row, ...others]);
}

const allPositions: readonly PositionCode[] = ["W", "Q", "B", "S", "G"];

/**
 * Ticks a position or takes the tick away. The picks stay, and are counted anew; typed text is read
 * anew, for what makes a bet depends on the positions.
 */
export function pressPosition(state: PickerState, code: PositionCode): PickerChange {
  const ticked = state.position ?? [];
  const position = allPositions.filter((one) => (one === code) !== ticked.includes(one));
  if (state.pickConfig?.simplex && state.simplexValue) {
    return { ...typeEntries({ ...state, position }, state.simplexValue), position };
  }
  return {
    position,
    creditSelectArr: state.creditSelectArr.map((selection) =>
      selection.playwayCode === state.playwayCurr?.playwayCode &&
      typeof selection.betContent !== "string"
        ? { ...selection, position, betCount: countOf(state, selection.betContent, position) }
        : selection,
    ),
  };
}

/** The whole text of the field: what is no bet in it stays there, and is left out of the picks. */
export function typeEntries(state: PickerState, text: string): PickerChange {
  const { pickConfig, position } = state;
  if (!pickConfig) return {};
  const entries = onSimplexBetInput({
    ...codesOf(state),
    text,
    pickConfig,
    count: position?.length ?? 0,
  });
  return { ...takePicks(state, entries), simplexValue: text };
}

/** One random entry in place of what was typed. Nothing changes when too few positions are ticked. */
export function randomEntry(state: PickerState): PickerChange {
  const { pickConfig, position, minPosition } = state;
  if (!pickConfig) return {};
  const picked = randOrderBallList({ ...codesOf(state), pickConfig, position, minPosition });
  return picked ? typeEntries(state, entriesAsText(picked.selectArr)) : {};
}

/** Random bets of the play in view, ready for the basket. Those that make no bet are left out. */
export function randomBets(state: PickerState, n: number) {
  const { pickConfig, position, minPosition } = state;
  return pickConfig
    ? randList(n, { ...playOf(state), pickConfig, position, minPosition, rpRate: 0 })
    : [];
}

const noPicks = ({ pickConfig }: PickerState): SelectArr =>
  pickConfig ? resetSelectArr(pickConfig) : [];

/** No picks in the play in view. */
export const clearPlay = (state: PickerState): PickerChange => ({
  ...takePicks(state, noPicks(state)),
  simplexValue: "",
});

/** No picks in any play. */
export const clearPicks = (state: PickerState): PickerChange => ({
  selectArr: noPicks(state),
  simplexValue: "",
  creditSelectArr: [],
});
