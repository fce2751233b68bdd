/*
 * Turns a tap on a card into a draft of one bet and shows the popup for it. A parent calls openBet
 * through the ref; that builds the bet, stores its lottery and selection, and then opens the popup
 * for the card's period. The popup reports its own edits through updateMyState, so both sides
 * write to the same draft.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { RT } from "@/common/overlay/RT";
import { recordOf } from "@/domain/betting/order";
import { getCreditQuickAmountList } from "@/lottery/bet/core/quickAmounts";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { LotteryBetSetting } from "../settings/LotteryBetSetting";
import type { BetDraft, BetSettingHandle } from "../settings/types";
import { buildChanglongCreditBet, type LongDragon, type Side } from "./longDragon";

export interface ChanglongBetHandle {
  openBet: (card: LongDragon, side: Side) => void;
}

/** Holds the one bet of a tapped card, and the popup that places it. */
export function ChanglongBet({ ref }: { ref?: Ref<ChanglongBetHandle> }) {
  const settings = useRef<BetSettingHandle>(null);
  const hall = useConfig("lotteryHall");
  const usualAmount = useConfig("common_config").lotteryDefPurchaseAmount;
  const [lottery, setLottery] = useState({ lotteryCode: "", lotteryName: "" });
  // Looked up on render and not stored with the tap, so the type also arrives if the lottery list
  // is loaded after the card was opened.
  const lotteryTypeCode = useAppSelector(
    (state) => recordOf(state.Lottery.lotteryList, lottery.lotteryCode)?.lotteryTypeCode,
  );
  // The configured amount is taken on the first render alone; a later change of the config does
  // not overwrite what the draft holds.
  const [draft, setDraft] = useState<BetDraft>({
    creditSelectArr: [],
    selectArr: [],
    simplexValue: "",
    unitAmount: usualAmount ?? "",
    betMultiple: 1,
    mode: 1,
    rpRateCurrent: 0,
    rpRateCurrentMax: 0,
  });
  // Merges into the latest draft, so two changes in a row both survive and opening another card
  // keeps the amount and multiple.
  const updateMyState = (changes: Partial<BetDraft>) =>
    setDraft((before) => ({ ...before, ...changes }));

  useImperativeHandle(ref, () => ({
    openBet(card, side) {
      const bet = buildChanglongCreditBet(card, side);
      // Leaves before anything is stored, so the previous lottery and bet stay as they were.
      if (!bet) {
        RT.toast("暂无可投注项");
        return;
      }
      setLottery({ lotteryCode: card.lotteryCode, lotteryName: card.lotteryName });
      updateMyState({ creditSelectArr: [bet] });
      // An empty period number is passed on as undefined, not as "".
      settings.current?.switchPop({ periodsNumber: card.periodsNumber || undefined });
    },
  }));

  return (
    <LotteryBetSetting
      ref={settings}
      quick
      {...lottery}
      {...draft}
      lotteryTypeCode={lotteryTypeCode ?? ""}
      unitAmountList={getCreditQuickAmountList(hall.creditQuickAmountOptions)}
      updateMyState={updateMyState}
    />
  );
}
