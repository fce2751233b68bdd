import { liveState } from "@/common/logic/liveState";
import { RT } from "@/common/overlay/RT";
import { recordOf } from "@/domain/lotteries/recordOf";
import { store } from "@/store";
import { getCommonConfig } from "@/store/config/read";
import type { BetDraft, LiveDraft } from "../settings/types";
import { buildChanglongCreditBet, type LongDragon, type Side } from "./longDragon";

export interface QuickBet extends LiveDraft {
  /** Makes the bet behind a button of the card ready, and opens its settings. */
  open: (card: LongDragon, side: Side) => void;
}

/** The one bet that the long-dragon list has in the making. Its amounts stay from card to card. */
export function createQuickBet(): QuickBet {
  const draft = liveState<BetDraft>({
    lotteryCode: "",
    lotteryTypeCode: "",
    lotteryName: "",
    creditSelectArr: [],
    unitAmount: getCommonConfig("lotteryDefPurchaseAmount"),
    betMultiple: 1,
    mode: 1,
    rpRateCurrent: 0,
    rpRateCurrentMax: 0,
  });
  return {
    ...draft,
    clear: () => draft.set({ creditSelectArr: [] }),
    open(card, side) {
      const bet = buildChanglongCreditBet(card, side);
      if (!bet) {
        RT.toast("暂无可投注项");
        return;
      }
      const { lotteryCode, lotteryName, periodsNumber } = card;
      const item = recordOf(store.getState().Lottery.lotteryList, lotteryCode);
      draft.set({
        lotteryCode,
        lotteryName,
        lotteryTypeCode: item?.lotteryTypeCode ?? "",
        creditSelectArr: [bet],
        ordering: { periodsNumber: periodsNumber || undefined },
      });
    },
  };
}
