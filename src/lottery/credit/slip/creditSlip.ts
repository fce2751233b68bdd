import { type LiveState, liveState } from "@/common/logic/liveState";
import { checkCreditPickConfig } from "@/domain/plays/credit/tables";
import type { getMemRewardSeekBarVoListMap, PlaywayNode } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { noOdds, oddsTable, rebateLimit } from "./odds";
import { offeredPickers } from "./plays";
import type { CreditState, CreditStep } from "./state";

interface SlipParts {
  askOdds: typeof getMemRewardSeekBarVoListMap;
  toast: (message: string) => void;
}

/** The state of a credit screen's picks, and what it asks the server. */
export interface CreditSlip extends LiveState<CreditState> {
  /** `slip.take((state) => pressOption(state, picker, option))` */
  take: (step: (state: CreditState) => CreditStep) => void;
  /** Shows a group of plays and loads its odds. */
  open: (group: PlaywayNode) => void;
  loadOdds: () => Promise<void>;
}

type Start = Pick<CreditState, "lotteryCode" | "lotteryTypeCode"> & Partial<CreditState>;

export function createCreditSlip(start: Start, { askOdds, toast }: SlipParts): CreditSlip {
  const state = liveState<CreditState>({
    creditMode: 0,
    unitAmount: "",
    selectArr: [],
    tabIndex: 0,
    TMBSArr: "",
    odds: noOdds,
    seekLoading: 1,
    rpRateCurrent: 0,
    rpRateCurrentMax: 0,
    ...start,
  });
  let asked = 0;

  /** Only the answer to the newest question counts: an older one is about another group. */
  async function loadOdds() {
    const turn = ++asked;
    const { lotteryTypeCode, lotteryCode, playwayGroupCurr, pickConfig } = state.get();
    if (!playwayGroupCurr) return;
    // The server offers a group that this version doesn't know: there is nothing to ask for.
    state.set({ seekLoading: pickConfig ? 1 : 2 });
    if (!pickConfig) return;
    const plays = playwayGroupCurr.subNodes?.map(({ playwayCode }) => playwayCode);
    const codes = plays ?? [playwayGroupCurr.playwayTypeCode];
    let refused = false;
    try {
      const reply = await askOdds({
        lotteryTypeCode,
        lotteryCode,
        playwayCodeList: codes.map((code) => code ?? ""),
      });
      if (turn !== asked) return;
      refused = reply !== undefined && !isSuccess(reply);
      const odds = oddsTable(reply?.data ?? {}, lotteryTypeCode);
      const noRebate = rebateLimit(odds, pickConfig);
      if (noRebate === undefined) throw new Error("No odds");
      state.set({
        odds,
        rpRateCurrent: noRebate,
        rpRateCurrentMax: noRebate,
        seekLoading: 2,
      });
    } catch {
      if (turn !== asked) return;
      state.set({ seekLoading: 3 });
      // What the server refuses, it has explained already.
      if (!refused) toast("网络超时,请重试");
    }
  }

  return {
    ...state,
    take(step) {
      const { change, message } = step(state.get());
      if (change) state.set(change);
      if (message) toast(message);
    },
    open(group) {
      const config = checkCreditPickConfig({
        lotteryTypeCode: state.get().lotteryTypeCode,
        playwayTypeCode: group.playwayTypeCode ?? "",
      })?.picker;
      state.set({
        playwayGroupCurr: group,
        pickConfig: config && offeredPickers(config, group.subNodes ?? undefined),
        tabIndex: 0,
        odds: noOdds,
      });
      void loadOdds();
    },
    loadOdds,
  };
}
