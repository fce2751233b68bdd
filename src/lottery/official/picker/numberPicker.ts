/*
 * Builds the picker that a bet screen shares with its rows, boxes and text field: a live state
 * with the few actions that need more than a pure step. Changes go through `change`, which runs a
 * step from `picks` on the state and stores what it returns. Opening a play first swaps the picks
 * and empties the odds, then asks the server for new odds through a loader.
 */
import { type LiveState, liveState } from "@/common/logic/liveState";
import { rebateEnd } from "@/domain/betting/odds";
import { type BetLook, usualLook } from "@/lottery/bet/core/look";
import { oddsLoader } from "@/lottery/bet/core/oddsLoader";
import type { Lottery } from "@/lottery/bet/core/useBetCore";
import type { MemRewardSeekBarVo, PlaywayNode } from "@/net/catalogue";
import type { Reply } from "@/net/types";
import { matchOdds, noOdds } from "./odds";
import {
  clearPicks,
  hasPicks,
  openPlay,
  type PickerChange,
  type PickerState,
  playsOf,
  takePicks,
} from "./picks";

interface PickerParts {
  look?: BetLook;
  askOdds: (play: {
    lotteryTypeCode: string;
    lotteryCode: string;
    playwayCode: string;
  }) => Promise<Reply<MemRewardSeekBarVo[]> | undefined>;
  toast: (message: string) => void;
}

/** The state of a bet screen's number picker, and what it asks the server. */
export interface NumberPicker extends LiveState<PickerState> {
  /**
   * Fixed when the picker is created; it is not part of the live state.
   */
  look: BetLook;
  /** `picker.change((state) => pressOption(state, 0, "7"))` */
  change: (step: (state: PickerState) => PickerChange) => void;
  /** Shows a play and loads its odds. Without a play: the group's first one. */
  open: (group: PlaywayNode | undefined, play?: PlaywayNode) => void;
  loadOdds: () => Promise<void>;
  /** Another lottery takes the place of the one before, whose picks go. Amounts stay. */
  turnTo: (lottery: Lottery) => void;
  clear: () => void;
}

/**
 * The two lottery codes are required, since odds are asked for by them; the rest may be preset,
 * picks included.
 */
type Start = Pick<PickerState, "lotteryCode" | "lotteryTypeCode"> & Partial<PickerState>;

export function createNumberPicker(
  start: Start,
  { look = usualLook, askOdds, toast }: PickerParts,
): NumberPicker {
  // Order matters: `start` comes last, so whatever the screen brings replaces the defaults.
  const state = liveState<PickerState>({
    lotteryName: "",
    seekLoading: 1,
    selectArr: [],
    creditSelectArr: [],
    simplexValue: "",
    unitAmount: "",
    betMultiple: 1,
    mode: 1,
    rpRateCurrent: 0,
    rpRateCurrentMax: 0,
    ...noOdds,
    ...start,
  });
  const loader = oddsLoader(state, toast);

  async function loadOdds() {
    const { lotteryTypeCode, lotteryCode, playwayCurr, pickConfig } = state.get();
    const playwayCode = playwayCurr?.playwayCode;
    // Nothing can be asked without a known play, but a load begun for an earlier one is still
    // dropped, lest its answer be shown here.
    if (!pickConfig || !playwayCode) {
      loader.drop();
      return;
    }
    const play = { lotteryTypeCode, playwayCode };
    await loader.load(
      () => askOdds({ ...play, lotteryCode }),
      (records = []) => {
        // The first record stands for all when the rebate's upper end is read: a `maxMemRpRate` of
        // 7.5 gives 75.
        const [first] = records;
        if (!first) return undefined;
        return {
          ...matchOdds(records, pickConfig, play),
          rpRateCurrentMax: rebateEnd(first),
        };
      },
    );
  }

  // The step sees the state at the time of the call, so two changes in a row build on each other.
  const change = (step: (held: PickerState) => PickerChange) => state.set(step(state.get()));

  return {
    ...state,
    look,
    change,
    open(group, play = playsOf(group)[0]) {
      // Kept from before the change, because the check below asks whether any play was open until
      // now.
      const before = state.get();
      // The odds go in the same update as the play, so the old ones never stand under new options.
      state.set({ ...openPlay(before, group, play), ...noOdds });
      // Picks that the screen was opened with belong to its first play.
      if (!before.playwayCurr && hasPicks(before.selectArr) && !hasPicks(state.get().selectArr)) {
        state.set(takePicks(state.get(), before.selectArr));
      }
      // Not awaited: the play can be used at once and its odds follow.
      void loadOdds();
    },
    loadOdds,
    turnTo(lottery) {
      // The same lottery again changes nothing, so its picks survive.
      if (lottery.lotteryCode === state.get().lotteryCode) return;
      loader.drop();
      // The emptied `creditSelectArr` stands after `openPlay`, so nothing returned from there can
      // bring bets of the old lottery back.
      state.set({
        ...lottery,
        ...noOdds,
        ...openPlay(state.get(), undefined, undefined),
        creditSelectArr: [],
        ordering: undefined,
      });
    },
    // Puts the rebate setting at its upper end too, where a record's odds count in full.
    clear: () => change((held) => ({ ...clearPicks(held), rpRateCurrent: held.rpRateCurrentMax })),
  };
}
