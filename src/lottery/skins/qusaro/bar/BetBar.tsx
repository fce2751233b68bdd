/*
 * Shows the stake of the picks and leads them on to the basket, an order or a chase. Each of these
 * three goes through one function, which checks the picks, builds the records and hands them to
 * the chosen way. The sheets below stay mounted and open when their piece of state is filled.
 * Which clean-up follows a booking depends on where the records came from: the picks or the
 * basket.
 */
import { useRef, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import type { TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { basketRecords, setBasket, takeFromBasket, useBasket } from "@/domain/betting/basket";
import { betRecords, countBets } from "@/domain/betting/playSelection";
import { saleNumber } from "@/domain/betting/useSubmission";
import { periodOnSale } from "@/domain/periods/period";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { amountAfterOrder } from "@/lottery/bet/stake/amountAfterOrder";
import { ChasePanel } from "@/lottery/official/chase/ChasePanel";
import { BetConfirm, type ConfirmedOrder } from "@/lottery/official/confirm/BetConfirm";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import { clearPicks } from "@/lottery/official/picker/picks";
import { emptyField } from "@/lottery/official/settings/options";
import type { BetRecord } from "@/store/lottery/types";
import type { SkinLook } from "../look";
import { BasketSheet } from "../sheets/BasketSheet";
import { AmountLine, PickedTotals, RebateLine } from "./StakeLines";
import { useTip } from "./useTip";
import { type Way, WaysOn } from "./WaysOn";

interface BetBarProps {
  core: BetCore;
  look: SkinLook;
  picker: NumberPicker;
}

/** The stake, and the ways on: into the basket, to an order, to a chase. */
export function BetBar({ core, look, picker }: BetBarProps) {
  const { record } = core;
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  const basket = useBasket();
  const tips = useTip<Way>();
  const amountField = useRef<TextInputHandle>(null);
  const [order, setOrder] = useState<ConfirmedOrder>();
  // An object rather than the bare number, since the number may be undefined while the sheet is
  // open. Undefined here means closed; { periodsNumber: undefined } means open with no period on
  // sale.
  const [opened, setOpened] = useState<{ periodsNumber: string | undefined }>();
  // ofBasket remembers the source of the records, so that booking the chase empties the right
  // place.
  const [chase, setChase] = useState<{ records: readonly BetRecord[]; ofBasket: boolean }>();
  const hasBets = useLiveState(
    picker,
    (state) => countBets(state.creditSelectArr) > 0 && !emptyField(state),
  );
  // Serves the look of the buttons only. They can be pressed in either case, and go checks again
  // with the values of that moment.
  const isReady = hasBets && record !== undefined && periodOnSale(record) !== undefined;

  // For records built straight from the picks: the picks go, then the amount is set to what
  // amountAfterOrder gives.
  const onPicksBooked = () => {
    picker.change(clearPicks);
    picker.set(amountAfterOrder());
  };
  // Only the booked records are handed over for removal, and the picks on the board are left as
  // they are.
  const onBasketBooked = (records: readonly BetRecord[]) => {
    takeFromBasket(records);
    picker.set(amountAfterOrder());
  };

  /** Goes on with the order lines of the picks, or says what they lack. */
  const go = (way: Way, on: (records: BetRecord[], periodsNumber: string) => void) => {
    // The state and the period are read at the press, not at the last render, so the checks and
    // the records rest on the same values.
    const bet = picker.get();
    const periodsNumber = saleNumber(lotteryCode);
    const empty = emptyField(bet);
    // The order of the checks decides which single tip appears: amount, multiple, picks, sale.
    // With no amount and no picks, the tip asks for the amount, and its field gets the focus.
    if (empty === "unitAmount") {
      amountField.current?.focus();
      tips.show(way, "请输入金额");
    } else if (empty) tips.show(way, "请输入倍数");
    else if (countBets(bet.creditSelectArr) === 0) tips.show(way, "至少选择一注");
    else if (periodsNumber === undefined) tips.show(way, "暂停销售");
    else {
      Keyboard.dismiss();
      // The mode is added to every record, as the callers pass the records on without the picker's
      // state.
      const records = betRecords(bet.creditSelectArr, bet, lotteryTypeCode);
      on(
        records.map((line) => ({ ...line, mode: bet.mode })),
        periodsNumber,
      );
    }
  };

  return (
    <View style={styles.bar}>
      <PickedTotals picker={picker} />
      <RebateLine core={core} betType="official" live={picker} />
      <AmountLine picker={picker} amountField={amountField} />
      <WaysOn
        look={look}
        isReady={isReady}
        basketCount={basket.length}
        tips={tips}
        openBasket={() => setOpened({ periodsNumber: saleNumber(lotteryCode) })}
        add={() =>
          go("add", (records) => {
            // The records were built before this callback ran, so clearing the picks does not
            // empty them.
            picker.change(clearPicks);
            setBasket([...basketRecords(), ...records]);
          })
        }
        order={() => go("order", (records, periodsNumber) => setOrder({ records, periodsNumber }))}
        chase={() => go("chase", (records) => setChase({ records, ofBasket: false }))}
      />
      <BetConfirm
        core={core}
        order={order}
        close={() => setOrder(undefined)}
        onBooked={onPicksBooked}
      />
      <BasketSheet
        core={core}
        visible={opened !== undefined}
        periodsNumber={opened?.periodsNumber}
        close={() => setOpened(undefined)}
        onBooked={onBasketBooked}
        openChase={(records) => setChase({ records, ofBasket: true })}
      />
      <ChasePanel
        core={core}
        records={chase?.records}
        close={() => setChase(undefined)}
        onBooked={() => (chase?.ofBasket ? onBasketBooked(chase.records) : onPicksBooked())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: "#e6e9f3", backgroundColor: "#fff" },
});
