/*
 * Shows the stake of a credit slip and takes its picks to the basket or to an order. The ordering
 * made from the slip does the checking, for both ways, and reports what is missing through a
 * callback that turns it into a tip over the pressed button. The slip holds the picks and the
 * amount, while the basket belongs to the parent and is changed through its setter. The
 * confirmation and the basket sheet stay mounted and are steered by the ordering and by
 * showsBasket.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { accMul } from "@/common/logic/decimal";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { saleNumber } from "@/domain/betting/useSubmission";
import { periodOnSale } from "@/domain/periods/period";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { AmountField } from "@/lottery/bet/stake/AmountField";
import {
  type Missing,
  missingOf,
  useCreditOrdering,
} from "@/lottery/credit/order/useCreditOrdering";
import { type CreditRow, countBets, rowsOf } from "@/lottery/credit/slip/bets";
import type { CreditSlip } from "@/lottery/credit/slip/creditSlip";
import { numberField } from "../field";
import type { SkinLook } from "../look";
import { CreditBasket } from "../sheets/CreditBasket";
import { CreditConfirm } from "../sheets/CreditConfirm";
import { QuickAmounts } from "./QuickAmounts";
import { ClearPicks, RebateLine, TotalsPill } from "./StakeLines";
import { useTip } from "./useTip";
import { type Way, WaysOn } from "./WaysOn";

interface CreditBarProps {
  core: BetCore;
  look: SkinLook;
  slip: CreditSlip;
  basket: readonly CreditRow[];
  /**
   * Takes a function of the rows before, never a finished list, so that several changes in a row
   * build on one another.
   */
  setBasket: (change: (rows: readonly CreditRow[]) => readonly CreditRow[]) => void;
}

/**
 * Being a Record over Missing, it must have a text for each reason, or the code does not compile.
 */
const texts: Record<Missing, string> = {
  bets: "至少选中1注",
  sale: "暂停销售",
  amount: "请输入金额",
};

/** What every bet costs, and the ways on: into the basket, and to an order. */
export function CreditBar({ core, look, slip, basket, setBasket }: CreditBarProps) {
  const tips = useTip<Way>();
  const ordering = useCreditOrdering(slip);
  const amountField = useRef<TextInputHandle>(null);
  const [showsBasket, setShowsBasket] = useState(false);
  /** On sale when the basket was opened; it stands there until the sheet is out of sight. */
  const [basketPeriod, setBasketPeriod] = useState<string>();
  // Undefined both before the record has come and when no period of it is on sale.
  const onSale = core.record && periodOnSale(core.record)?.periodsNumber;
  // Governs the colours and the totals. The presses are checked separately by the ordering.
  const isReady = useLiveState(slip, (state) => missingOf(state, onSale) === undefined);

  // Takes the button first and the reason later: tell("add") is a callback that already knows
  // where its bubble belongs. Only a missing amount moves the focus, as it alone is mended in a
  // field of this bar.
  const tell = (way: Way) => (missing: Missing) => {
    tips.show(way, texts[missing]);
    if (missing === "amount") amountField.current?.focus();
  };
  const add = () => {
    // Undefined ends the adding here, with slip and basket untouched.
    if (ordering.check(tell("add")) === undefined) return;
    // The rows must be taken before the slip is emptied below; the other way round there would be
    // nothing left to add.
    const rows = rowsOf(slip.get());
    setBasket((before) => [...before, ...rows]);
    // Only the picks are named in this change, not the amount.
    slip.set({ selectArr: [] });
  };

  return (
    <View style={styles.bar}>
      {isReady && <Totals slip={slip} />}
      <RebateLine core={core} betType="credit" live={slip} />
      <View style={styles.line}>
        <ClearPicks
          isEmpty={() => slip.get().selectArr.length === 0}
          clear={() => slip.set({ selectArr: [] })}
        />
        <QuickAmounts look={look} choose={(unitAmount) => slip.set({ unitAmount })} />
        <AmountField live={slip} ref={amountField} style={styles.field} />
        <Text style={styles.unit}>元</Text>
      </View>
      <WaysOn
        look={look}
        isReady={isReady}
        basketCount={basket.length}
        tips={tips}
        openBasket={() => {
          // Read anew at each opening, so a sheet opened later does not start with the period of
          // an earlier one.
          setBasketPeriod(saleNumber(core.lottery.lotteryCode));
          setShowsBasket(true);
        }}
        add={add}
        order={() => ordering.start(tell("order"))}
      />
      <CreditConfirm core={core} slip={slip} ordering={ordering} />
      <CreditBasket
        core={core}
        slip={slip}
        visible={showsBasket}
        periodsNumber={basketPeriod}
        basket={basket}
        setBasket={setBasket}
        close={() => setShowsBasket(false)}
      />
    </View>
  );
}

/**
 * Mounted only while nothing is missing, so the product is never taken of a blank amount. With 3
 * bets at 2 yuan each the pill says 3 and 6.
 */
function Totals({ slip }: { slip: CreditSlip }) {
  const bets = useLiveState(slip, ({ selectArr }) => countBets(selectArr));
  const unitAmount = useLiveState(slip, (state) => state.unitAmount);
  return <TotalsPill look={slip.look} bets={bets} amount={accMul(bets, unitAmount)} />;
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: "#e6e9f3", backgroundColor: "#fff" },
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(16),
    height: Screen.width(84),
    paddingHorizontal: Screen.width(20),
    borderBottomWidth: 1,
    borderBottomColor: "#f0f1f6",
  },
  field: numberField(150),
  unit: { color: "#333", fontSize: Screen.size(26) },
});
