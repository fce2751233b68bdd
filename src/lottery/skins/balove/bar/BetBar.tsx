/*
 * Fills the foot of the official bet screen and decides what its buttons do with the picker's
 * draft. An order is checked here and then goes on in the settings popup, while a chase turns the
 * draft into bet records and hands them to the chase panel. Popup, panel and foot stay mounted
 * side by side and share the one picker.
 */
import { useState } from "react";
import { Keyboard } from "react-native";
import { RT } from "@/common/overlay/RT";
import { useLiveState } from "@/common/ui/useLiveState";
import { betRecords, countBets } from "@/domain/betting/playSelection";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { amountAfterOrder } from "@/lottery/bet/stake/amountAfterOrder";
import { unitOptions } from "@/lottery/bet/stake/units";
import { addRandomBets } from "@/lottery/official/basket/openBasket";
import { ChasePanel } from "@/lottery/official/chase/ChasePanel";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import { clearPicks } from "@/lottery/official/picker/picks";
import { LotteryBetSetting } from "@/lottery/official/settings/LotteryBetSetting";
import { openSettings } from "@/lottery/official/settings/openSettings";
import { useTranslateText } from "@/store/config/read";
import type { BetRecord } from "@/store/lottery/types";
import { Foot, FootButton } from "./Foot";

const chips = [10, 50, 100, 200, 500, 1000, 5000];

interface BetBarProps {
  core: BetCore;
  picker: NumberPicker;
}

/** The stake, and the ways on: to an order, to a chase, to a random bet in the basket. */
export function BetBar({ core, picker }: BetBarProps) {
  // Undefined while no chase is under way. Closing the panel sets it back, and each press on the
  // chase button makes new records.
  const [chased, setChased] = useState<readonly BetRecord[]>();
  // Needs at least one bet and an amount above zero. An emptied field holds "", which Number turns
  // into 0, so the button is off.
  const canChase = useLiveState(
    picker,
    (state) => countBets(state.creditSelectArr) > 0 && Number(state.unitAmount) > 0,
  );
  const texts = useTranslateText();
  const mode = useLiveState(picker, (state) => state.mode);
  // Undefined when no option has the draft's mode; the foot then shows no unit.
  const unit = unitOptions(1, texts.amountUnit.name).find((option) => option.mode === mode)?.label;
  const order = () => {
    Keyboard.dismiss();
    const { creditSelectArr, unitAmount } = picker.get();
    // Picks are asked for before the amount, so a member who lacks both sees one toast.
    if (countBets(creditSelectArr) === 0) RT.toast("请选择玩法");
    else if (!Number(unitAmount)) RT.toast(`请输入${texts.amount.name}`);
    else openSettings(picker);
  };
  const chase = () => {
    Keyboard.dismiss();
    const bet = picker.get();
    // Multiple and rebate are in the popup of an order, out of sight here.
    const plain = { ...bet, betMultiple: 1, rpRateCurrent: bet.rpRateCurrentMax };
    const records = betRecords(bet.creditSelectArr, plain, core.lottery.lotteryTypeCode);
    // The mode comes from the same snapshot as the picks, so records and mode agree even if the
    // picker changes later.
    setChased(records.map((record) => ({ ...record, mode: bet.mode })));
  };
  const clearBooked = () => {
    // Picks go first, then the amount takes what is due after an order. The reset button differs:
    // it sets the amount to 0.
    picker.change(clearPicks);
    picker.set(amountAfterOrder());
  };
  return (
    <>
      <Foot
        left={
          <>
            <FootButton testID="open-chase" label="追号" disabled={!canChase} onPress={chase} />
            <FootButton testID="random-bet" label="机选" onPress={() => addRandomBets(picker, 1)} />
          </>
        }
        bets={<Bets picker={picker} />}
        stake={{ live: picker, chips, unit }}
        order={order}
        reset={() => picker.change((state) => ({ ...clearPicks(state), unitAmount: 0 }))}
      />
      <LotteryBetSetting draft={picker} />
      <ChasePanel
        core={core}
        records={chased}
        close={() => setChased(undefined)}
        onBooked={clearBooked}
      />
    </>
  );
}

/**
 * Reads the count in a component of its own, so the bar needn't follow it.
 */
const Bets = ({ picker }: Pick<BetBarProps, "picker">) =>
  useLiveState(picker, ({ creditSelectArr }) => countBets(creditSelectArr));
