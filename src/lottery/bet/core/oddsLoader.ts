import { Subtr } from "@/common/logic/decimal";
import type { LiveState } from "@/common/logic/liveState";
import type { PageState } from "@/common/ui/pagedList";
import type { Rebate } from "@/domain/betting/odds";
import { dataOf, isSuccess } from "@/net/reply";
import type { Reply } from "@/net/types";

/** What a picker's state tells of its odds, beside the odds themselves. */
export interface OddsState extends Rebate {
  /** Of the odds. */
  seekLoading: PageState;
}

/**
 * Loads the odds of what a picker shows into its state; the rebate starts anew with them, and stays if
 * it is chosen while they are on their way. Only the answer to the newest question counts: an older
 * one is about another play.
 */
export function oddsLoader<State extends OddsState>(
  state: LiveState<State>,
  toast: (message: string) => void,
) {
  let asked = 0;
  const set = (changes: Partial<OddsState>) => state.set(changes as Partial<State>);

  return {
    /** `read` turns the answer into state, or into nothing when there are no odds in it. */
    async load<Data>(
      ask: () => Promise<Reply<Data> | undefined>,
      read: (
        data: Data | undefined,
      ) => (Partial<State> & Pick<OddsState, "rpRateCurrentMax">) | undefined,
    ): Promise<void> {
      const turn = ++asked;
      const before = state.get().rpRateCurrent;
      set({ seekLoading: 1 });
      let refused = false;
      try {
        const reply = await ask();
        if (turn !== asked) return;
        refused = reply !== undefined && !isSuccess(reply);
        const found = read(dataOf(reply));
        if (!found) throw new Error("No odds");
        const { rpRateCurrent, rpRateCurrentMax } = state.get();
        const chosen = rpRateCurrent === before ? 0 : Subtr(rpRateCurrentMax, rpRateCurrent);
        const left = Number(Subtr(found.rpRateCurrentMax, chosen));
        set({ ...found, rpRateCurrent: Math.max(0, left), seekLoading: 2 });
      } catch {
        if (turn !== asked) return;
        set({ seekLoading: 3 });
        // What the server refuses, it has explained already.
        if (!refused) toast("网络超时,请重试");
      }
    },
    /** What was asked for has left the screen. */
    drop() {
      asked += 1;
    },
  };
}
