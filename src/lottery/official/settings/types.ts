import type { LiveState } from "@/common/logic/liveState";
import type { BetAmounts, PlaySelection } from "@/domain/betting/playSelection";
import type { PickConfig, PositionCode } from "@/domain/plays/official/types";
import type { Lottery } from "@/lottery/bet/core/useBetCore";
import type { PlaywayNode } from "@/net/catalogue";

/** The play in view: where the basket takes its random bets from. */
export interface PlayInView {
  playwayGroupCurr?: PlaywayNode;
  playwayCurr?: PlaywayNode;
  pickConfig?: PickConfig;
  position?: readonly PositionCode[] | null;
  minPosition?: number;
}

/** A bet in the making. */
export interface BetDraft extends Lottery, BetAmounts, PlayInView {
  /** The picks of every play. */
  creditSelectArr: readonly PlaySelection[];
  /**
   * The settings popup stands open for an order on this period, the one on sale when it was opened.
   */
  ordering?: { periodsNumber?: string };
}

/** Whoever has the picks owns the draft; the settings popup follows it and changes its amounts. */
export interface LiveDraft extends LiveState<BetDraft> {
  /** Neither picks nor a rebate, as after an order. */
  clear: () => void;
}
