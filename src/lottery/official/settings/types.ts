import type { BetAmounts, PlaySelection } from "@/domain/betting/playSelection";
import type { PickConfig, PositionCode, SelectArr } from "@/domain/plays/official/types";
import type { PlaywayNode } from "@/net/catalogue";

/** What the settings popup reads and changes of the state of the screen that opens it. */
export interface BetDraft extends BetAmounts {
  creditSelectArr: readonly PlaySelection[];
  /** The picks of the play in view, and its typed text. */
  selectArr: SelectArr;
  simplexValue: string;
}

/** The play in view: where the basket takes its random bets from. */
export interface PlayInView {
  playwayGroupCurr?: PlaywayNode;
  playwayCurr?: PlaywayNode;
  pickConfig?: PickConfig;
  position?: readonly PositionCode[] | null;
  minPosition?: number;
}

export interface BetSettingHandle {
  /** Opens the popup for the period on sale (`periodOnSale`), or closes it. */
  switchPop: (order?: { periodsNumber?: string }) => void;
  /** Closes the popup, unless an order is under way. */
  switchClose: () => void;
}

export interface BetSettingProps extends Omit<BetDraft, "selectArr" | "simplexValue">, PlayInView {
  lotteryCode: string;
  lotteryName: string;
  lotteryTypeCode: string;
  updateMyState: (changes: Partial<BetDraft>) => void;
  /** Amounts on offer; the usual ones without it. */
  unitAmountList?: readonly number[];
  /** A ready bet: no basket, and its period is never changed. */
  quick?: boolean;
  onBetSuccess?: () => void;
}
