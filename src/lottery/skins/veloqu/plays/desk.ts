import { type LiveState, liveState } from "@/common/logic/liveState";
import type { PlaySelection } from "@/domain/betting/playSelection";
import type { CreditSlip } from "@/lottery/credit/slip/creditSlip";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import { clearPicks, playsOf } from "@/lottery/official/picker/picks";
import type { PlaywayNode } from "@/net/catalogue";
import { isDice } from "../look";
import { hasSizes, isCredit, isSameGroup, sizesGroup } from "./groups";

export interface DeskParts {
  picker: NumberPicker;
  /** Big, small, odd and even, which K3 offers together with the sums. */
  sizes: NumberPicker;
  slip: CreditSlip;
}

/** One screen for both kinds of play: the group in view decides whose picks count. */
export interface Desk extends DeskParts, LiveState<{ group?: PlaywayNode }> {
  /** Shows a play, the group's first one when none is named, with what is picked there. */
  open: (groups: readonly PlaywayNode[], group: PlaywayNode, play?: PlaywayNode) => void;
  /** Turns to a play: picks and typed text go. Another group is bet in yuan, and K3 always. */
  turnTo: (groups: readonly PlaywayNode[], group: PlaywayNode, play?: PlaywayNode) => void;
  clear: () => void;
}

export function createDesk(parts: DeskParts): Desk {
  const { picker, sizes, slip } = parts;
  const state = liveState<{ group?: PlaywayNode }>({});
  const { unitAmount, betMultiple } = picker.get();
  const amounts = (group: PlaywayNode | undefined) => (isCredit(group) ? slip : picker);

  const clear = () => {
    picker.change(clearPicks);
    sizes.change(clearPicks);
    slip.set({ selectArr: [] });
  };

  /** What was typed for jiao or fen would cost many times as much in yuan: it is typed anew. */
  const backToYuan = () => {
    if (picker.get().mode !== 1) picker.set({ mode: 1, unitAmount, betMultiple });
  };

  const open: Desk["open"] = (groups, group, play = playsOf(group)[0]) => {
    // Both kinds have one amount, as the member has typed it. Credit bets are always in yuan.
    const { group: before } = state.get();
    if (isCredit(group)) backToYuan();
    if (before) amounts(group).set({ unitAmount: amounts(before).get().unitAmount });
    state.set({ group });
    if (isCredit(group)) {
      slip.open(group);
      return;
    }
    picker.open(group, play);
    const { lotteryTypeCode } = picker.get();
    sizes.open(hasSizes(lotteryTypeCode, play) ? sizesGroup(groups) : undefined);
  };

  return {
    ...parts,
    ...state,
    open,
    turnTo(groups, group, play) {
      clear();
      const keepsUnit =
        !isDice(picker.get().lotteryTypeCode) && isSameGroup(group, state.get().group);
      if (!keepsUnit) backToYuan();
      open(groups, group, play);
    },
    clear,
  };
}

/** The official picks: those of the play in view, and on K3 big, small, odd and even. */
export const officialPicks = ({ picker, sizes }: DeskParts): readonly PlaySelection[] => [
  ...picker.get().creditSelectArr,
  ...sizes.get().creditSelectArr,
];
