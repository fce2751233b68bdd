/*
 * Creates the object that holds a credit screen's state and the operations that touch the server
 * or show messages. Taps come in through take, which runs a pure step on the current state and
 * applies what it returns. Opening a group stores its configuration first and then loads its odds,
 * and the answer also renews the odds kept in the picks. Turning to another lottery puts the state
 * back to having no open group.
 */
import { type LiveState, liveState } from "@/common/logic/liveState";
import { checkCreditPickConfig } from "@/domain/plays/credit/tables";
import { type BetLook, usualLook } from "@/lottery/bet/core/look";
import { oddsLoader } from "@/lottery/bet/core/oddsLoader";
import type { getMemRewardSeekBarVoListMap, PlaywayNode } from "@/net/catalogue";
import type { LotteryParams } from "@/shell/routes";
import { noOdds, oddsTable, rebateLimit } from "./odds";
import { picksAt } from "./picks";
import { offeredPickers } from "./plays";
import type { CreditState, CreditStep } from "./state";

interface SlipParts {
  look?: BetLook;
  askOdds: typeof getMemRewardSeekBarVoListMap;
  toast: (message: string) => void;
}

/** The state of a credit screen's picks, and what it asks the server. */
export interface CreditSlip extends LiveState<CreditState> {
  look: BetLook;
  /** `slip.take((state) => pressOption(state, picker, option))` */
  take: (step: (state: CreditState) => CreditStep) => void;
  /** Shows a group of plays and loads its odds. */
  open: (group: PlaywayNode) => void;
  loadOdds: () => Promise<void>;
  /** Another lottery takes the place of the one before, whose picks go. Amounts stay. */
  turnTo: (lottery: LotteryParams) => void;
}

type Start = Pick<CreditState, "lotteryCode" | "lotteryTypeCode"> & Partial<CreditState>;

/** Nothing is picked, and no play is open. */
const untouched = {
  selectArr: [],
  playwayGroupCurr: undefined,
  pickConfig: undefined,
  tabIndex: 0,
  TMBSArr: "",
  odds: noOdds,
  seekLoading: 1,
} as const;

export function createCreditSlip(
  start: Start,
  { look = usualLook, askOdds, toast }: SlipParts,
): CreditSlip {
  // The start values come last, so they win over the defaults.
  const state = liveState<CreditState>({
    ...untouched,
    creditMode: 0,
    unitAmount: "",
    rpRateCurrent: 0,
    rpRateCurrentMax: 0,
    ...start,
  });
  const loader = oddsLoader(state, toast);

  async function loadOdds() {
    const { lotteryTypeCode, lotteryCode, playwayGroupCurr, pickConfig } = state.get();
    if (!playwayGroupCurr) return;
    if (!pickConfig) {
      // The server offers a group that this version doesn't know: there is nothing to ask for.
      loader.drop();
      state.set({ seekLoading: 2 });
      return;
    }
    const plays = playwayGroupCurr.subNodes?.map(({ playwayCode }) => playwayCode);
    // A group without a list of plays is asked for under its own type code.
    const codes = plays ?? [playwayGroupCurr.playwayTypeCode];
    const playwayCodeList = codes.map((code) => code ?? "");
    await loader.load(
      () => askOdds({ lotteryTypeCode, lotteryCode, playwayCodeList }),
      (answer) => {
        const odds = oddsTable(answer ?? {}, lotteryTypeCode);
        const rpRateCurrentMax = rebateLimit(odds, pickConfig);
        if (rpRateCurrentMax === undefined) return undefined;
        // The state is read again here, so picks made while the answer was under way are kept and
        // get the new odds too.
        return { odds, rpRateCurrentMax, selectArr: picksAt(state.get(), odds) };
      },
    );
  }

  return {
    ...state,
    look,
    take(step) {
      // A step may return a change, a message, both or neither: too many bets are picked and
      // warned of at once, while a refusal brings a message alone.
      const { change, message } = step(state.get());
      if (change) state.set(change);
      if (message) toast(message);
    },
    open(group) {
      const config = checkCreditPickConfig({
        lotteryTypeCode: state.get().lotteryTypeCode,
        playwayTypeCode: group.playwayTypeCode ?? "",
      })?.picker;
      // This must come before loadOdds, which reads the group from the state. Emptying the odds
      // keeps those of the former group from standing under the new one. The picks are left, so
      // they can span several groups.
      state.set({
        playwayGroupCurr: group,
        pickConfig: config && offeredPickers(config, group.subNodes ?? undefined),
        tabIndex: 0,
        odds: noOdds,
      });
      void loadOdds();
    },
    loadOdds,
    turnTo({ lotteryCode = "", lotteryTypeCode = "" }) {
      if (lotteryCode === state.get().lotteryCode) return;
      loader.drop();
      // The amount, mode and rebate are not among the untouched values and so survive.
      state.set({ ...untouched, lotteryCode, lotteryTypeCode });
    },
  };
}
