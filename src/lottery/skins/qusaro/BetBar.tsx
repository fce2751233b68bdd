/*
 * Draws the bar below the number picker and leads picks to a basket, an order or a chase. The
 * three ways share `go`, which checks the bet as it stands at the tap, builds its records and
 * hands them on, or shows a tip on the button pressed. Records kept in state open the confirm and
 * chase sheets, and the basket sheet can open a chase too. Once a bet is booked, the callbacks
 * clear the place its records came from, the picks or the basket.
 */
import { useRef, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { CountBadge } from "@/common/ui/CountBadge";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { basketRecords, setBasket, takeFromBasket, useBasket } from "@/domain/betting/basket";
import { betRecords, countBets } from "@/domain/betting/playSelection";
import { saleNumber } from "@/domain/betting/useSubmission";
import { periodOnSale } from "@/domain/periods/period";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { ChaseSheet } from "@/lottery/official/chase/ChaseSheet";
import { BetConfirm, type ConfirmedOrder } from "@/lottery/official/confirm/BetConfirm";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import { clearPicks } from "@/lottery/official/picker/picks";
import { emptyField } from "@/lottery/official/settings/options";
import { useBalance } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { configValue } from "@/store/config/read";
import type { BetRecord } from "@/store/lottery/types";
import { userBalanceCut } from "@/store/money";
import { BarButton, greyButton } from "./BarButton";
import { BasketSheet } from "./BasketSheet";
import { AmountLine, PickedTotals, RebateLine } from "./StakeLines";
import { useTip } from "./useTip";

interface BetBarProps {
  core: BetCore;
  picker: NumberPicker;
}

type Way = "add" | "order" | "chase";

/** The stake, and the ways on: into the basket, to an order, to a chase. */
export function BetBar({ core, picker }: BetBarProps) {
  const { look, record } = core;
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  const basket = useBasket();
  const balance = useBalance();
  const { tip, show } = useTip<Way | "basket">();
  const amountField = useRef<TextInputHandle>(null);
  // Undefined until `go` has built an order; closing the sheet sets it back. The period number is
  // kept with the records as it was at the tap.
  const [order, setOrder] = useState<ConfirmedOrder>();
  const [showsBasket, setShowsBasket] = useState(false);
  // `ofBasket` remembers where the records came from, because the one chase sheet serves both
  // picks and basket and must clear the right one after booking.
  const [chase, setChase] = useState<{ records: readonly BetRecord[]; ofBasket: boolean }>();
  const hasBets = useLiveState(
    picker,
    (state) => countBets(state.creditSelectArr) > 0 && !emptyField(state),
  );
  // Governs looks alone: the lit icons, the ground of the order button and the balance under its
  // label. The buttons stay open to taps when it is false, so that `go` can say what is lacking.
  const isReady = hasBets && record !== undefined && periodOnSale(record) !== undefined;

  // The amount is emptied only if the configuration asks for it; otherwise it stays for the next
  // bet.
  const clearAmount = () => {
    if (isOn(configValue("common_config").isClearLotteryPurchaseAmount)) {
      picker.set({ unitAmount: "" });
    }
  };
  const onPicksBooked = () => {
    picker.change(clearPicks);
    clearAmount();
  };
  // Takes just the booked records out of the basket and leaves the current picks alone.
  const onBasketBooked = (records: readonly BetRecord[]) => {
    takeFromBasket(records);
    clearAmount();
  };

  /** Goes on with the order lines of the picks, or says what they lack. */
  const go = (way: Way, on: (records: BetRecord[], periodsNumber: string) => void) => {
    // Read at the tap and not taken from the last render, so the checks and the records rest on
    // the same state.
    const bet = picker.get();
    const periodsNumber = saleNumber(lotteryCode);
    const empty = emptyField(bet);
    // The first lack found is the one told: the missing amount or multiple, then no bets, then no
    // period on sale. With neither amount nor picks, the tip speaks of the amount, and its field
    // gets the focus.
    if (empty === "unitAmount") {
      amountField.current?.focus();
      show(way, "请输入金额");
    } else if (empty) show(way, "请输入倍数");
    else if (countBets(bet.creditSelectArr) === 0) show(way, "至少选择一注");
    else if (periodsNumber === undefined) show(way, "暂停销售");
    else {
      Keyboard.dismiss();
      // `records` is built before `on` runs, so a callback may clear the picks without losing the
      // lines. Each line is copied with the picker's `mode` added.
      const records = betRecords(bet.creditSelectArr, bet, lotteryTypeCode);
      on(
        records.map((line) => ({ ...line, mode: bet.mode })),
        periodsNumber,
      );
    }
  };
  // One tip is shared by all the buttons and names the one it belongs to; the others get
  // undefined.
  const button = (name: Way | "basket") => ({
    colour: look.accent,
    tip: tip?.button === name ? tip.text : undefined,
  });
  const lit = (isOnNow: boolean) => (isOnNow ? look.accent : "#b4b9c8");

  return (
    <View style={styles.bar}>
      <PickedTotals picker={picker} />
      <RebateLine core={core} picker={picker} />
      <AmountLine picker={picker} amountField={amountField} />
      <View style={styles.buttons}>
        <BarButton
          testID="bet-records"
          colour={look.accent}
          onPress={() => NavigationUtil.goPage("LotteryOrderHistory")}
        >
          <Text style={styles.label}>近期</Text>
          <Text style={styles.label}>投注</Text>
        </BarButton>
        <BarButton
          {...button("basket")}
          testID="open-basket"
          onPress={() => {
            Keyboard.dismiss();
            // An empty basket doesn't open: a tip on the button says so instead.
            if (basket.length > 0) setShowsBasket(true);
            else show("basket", "购彩篮暂无内容");
          }}
        >
          <Sign name="cart" colour={lit(basket.length > 0)} label="购彩篮" />
          <CountBadge count={basket.length} style={styles.count} testID="basket-count" />
        </BarButton>
        <BarButton
          {...button("add")}
          testID="add-to-basket"
          onPress={() =>
            go("add", (records) => {
              picker.change(clearPicks);
              // Appends to the basket as `basketRecords()` gives it at the tap, not to the
              // rendered `basket`. With two lines there and three new ones, the old two come first
              // and the basket holds five. The amount is not cleared on this way.
              setBasket([...basketRecords(), ...records]);
            })
          }
        >
          <Sign name="add-circle" colour={lit(isReady)} label="添加选号" />
        </BarButton>
        <BarButton
          {...button("order")}
          testID="confirm-bets"
          ground={isReady ? look.button : greyButton}
          onPress={() =>
            go("order", (records, periodsNumber) => setOrder({ records, periodsNumber }))
          }
        >
          <Text style={styles.order}>立即投注</Text>
          {!isReady && <Text style={styles.balance}>余额:{userBalanceCut(balance)}</Text>}
        </BarButton>
        <BarButton
          {...button("chase")}
          testID="open-chase"
          onPress={() => go("chase", (records) => setChase({ records, ofBasket: false }))}
        >
          <Sign name="repeat" colour={lit(isReady)} label="追号" />
        </BarButton>
      </View>
      <BetConfirm
        core={core}
        order={order}
        close={() => setOrder(undefined)}
        onBooked={onPicksBooked}
      />
      <BasketSheet
        core={core}
        visible={showsBasket}
        close={() => setShowsBasket(false)}
        onBooked={onBasketBooked}
        openChase={(records) => setChase({ records, ofBasket: true })}
      />
      <ChaseSheet
        core={core}
        records={chase?.records}
        close={() => setChase(undefined)}
        onBooked={() => (chase?.ofBasket ? onBasketBooked(chase.records) : onPicksBooked())}
      />
    </View>
  );
}

/**
 * A fragment, so icon and label become direct children of the button and follow its layout.
 */
const Sign = ({ name, colour, label }: { name: string; colour: string; label: string }) => (
  <>
    <Icon name={name} size={Screen.width(42)} color={colour} />
    <Text style={styles.label}>{label}</Text>
  </>
);

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: "#e6e9f3", backgroundColor: "#fff" },
  buttons: { flexDirection: "row", height: Screen.width(108) },
  label: { color: "#666", fontSize: Screen.size(22) },
  count: { position: "absolute", top: Screen.width(8), right: Screen.width(16) },
  order: { color: "#fff", fontSize: Screen.size(32) },
  balance: { color: "#fff", fontSize: Screen.size(22) },
});
