/*
 * Joins the bet bar to the confirmation card, once for official and once for credit play. A tap on
 * order checks what is missing and either complains or stores an `AskedBet`, which opens the card;
 * nothing is sent before that. Both bars share the state of the card through `useAsked`, and clear
 * the desk through `clearBooked` once the bet is booked. They differ in where picks, figures and
 * costs come from.
 */
import { useRef, useState } from "react";
import { Keyboard } from "react-native";
import { RT } from "@/common/overlay/RT";
import type { TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { betRecords, countBets, stakeOf } from "@/domain/betting/playSelection";
import { saleNumber } from "@/domain/betting/useSubmission";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { amountAfterOrder } from "@/lottery/bet/stake/amountAfterOrder";
import { UnitButtons } from "@/lottery/bet/stake/UnitButtons";
import { orderLines } from "@/lottery/credit/order/useCreditOrder";
import { type Missing, useCreditOrdering } from "@/lottery/credit/order/useCreditOrdering";
import { costOf, rowsOf } from "@/lottery/credit/slip/bets";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import type { SkinLook } from "../look";
import { type Desk, officialPicks } from "../plays/desk";
import { type AskedBet, BetCard } from "../sheets/BetCard";
import { BetBar } from "./BetBar";
import { creditFigures, officialFigures } from "./figures";
import { creditContents, officialContents } from "./texts";

interface QuickBarProps {
  core: BetCore;
  desk: Desk;
  look: SkinLook;
}

/**
 * Typed as a full record, so a new reason in `Missing` doesn't compile until it has a text here.
 */
const complaints: Record<Missing, string> = {
  bets: "请至少选择一注号码投注",
  amount: "请输入您要投注的金额",
  sale: "该彩种暂停销售",
};

/** The card of a bar, and the complaint about what an order lacks. */
function useAsked() {
  // Handed to the bar for its amount field, and used by `tell` to focus it.
  const field = useRef<TextInputHandle>(null);
  const [asked, setAsked] = useState<AskedBet>();
  return {
    field,
    asked,
    // The keyboard goes first, so that it doesn't cover the card.
    ask(bet: AskedBet) {
      Keyboard.dismiss();
      setAsked(bet);
    },
    close: () => setAsked(undefined),
    // Only a missing amount can be put right in the bar itself, so only then does the cursor move.
    // The field may not be rendered, hence the optional call.
    tell(missing: Missing) {
      RT.toast(complaints[missing]);
      if (missing === "amount") field.current?.focus();
    },
  };
}

/** Picks of the lottery that was bet on go; by now another one may have taken its place. */
const clearBooked = (desk: Desk, lotteryCode: string) => () => {
  // The code was fixed when the bar rendered, while the picker is read when the booking comes
  // back. If the two differ, the picks belong to another lottery and must stay.
  if (desk.picker.get().lotteryCode !== lotteryCode) return;
  desk.clear();
  // The desk holds a picker for official and a slip for credit play; both get the amount that
  // follows an order, whichever was bet with.
  desk.picker.set(amountAfterOrder());
  desk.slip.set(amountAfterOrder());
};

/** Official play that is bet at once. */
export function OfficialQuickBar({ core, desk, look }: QuickBarProps) {
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  const { picker } = desk;
  const { field, asked, ask, close, tell } = useAsked();

  // Only the first thing missing is told, in the order bets, sale, amount. The state and the
  // selections are read once, so records, cost and text on the card describe the same picks.
  const order = () => {
    const now = picker.get();
    const periodsNumber = saleNumber(lotteryCode);
    const selections = officialPicks(desk);
    const count = countBets(selections);
    if (count === 0) return tell("bets");
    if (periodsNumber === undefined) return tell("sale");
    // Number turns "" and "0" into 0 and unreadable text into NaN; all of these count as no
    // amount.
    if (!Number(now.unitAmount)) return tell("amount");
    ask({
      order: {
        kind: "periodFirst",
        lotteryCode,
        lotteryTypeCode,
        periodsNumber,
        records: betRecords(selections, now, lotteryTypeCode),
      },
      amount: stakeOf(count, now),
      contents: officialContents(selections, now.pickConfig),
    });
  };
  return (
    <>
      <BetBar
        lotteryTypeCode={lotteryTypeCode}
        look={look}
        figures={officialFigures(desk)}
        live={picker}
        field={field}
        units={<Units picker={picker} />}
        clear={desk.clear}
        order={order}
      />
      <BetCard
        lottery={core.lottery}
        record={core.record}
        asked={asked}
        close={close}
        onBooked={clearBooked(desk, lotteryCode)}
      />
    </>
  );
}

/**
 * Passed into the bar from outside because credit play has no choice of unit.
 */
const Units = ({ picker }: { picker: NumberPicker }) => (
  <UnitButtons
    mode={useLiveState(picker, (state) => state.mode)}
    choose={(mode) => picker.set({ mode })}
    colour="#dc3b40"
    size={56}
  />
);

/** Credit play: always in yuan. */
export function CreditQuickBar({ core, desk, look }: QuickBarProps) {
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  const { slip } = desk;
  const { field, asked, ask, close, tell } = useAsked();
  const ordering = useCreditOrdering(slip);

  // The check gets `tell` for its complaints; without a period number the order ends here and no
  // card opens.
  const order = () => {
    const periodsNumber = ordering.check(tell);
    if (periodsNumber === undefined) return;
    // The lines to send, the cost and the text on the card come from the same rows, so picks too
    // few for a bet are missing from all three.
    const rows = rowsOf(slip.get());
    ask({
      order: {
        kind: "periodFirst",
        lotteryCode,
        lotteryTypeCode,
        periodsNumber,
        records: orderLines(rows),
      },
      amount: costOf(rows),
      contents: creditContents(slip.get().selectArr, rows),
    });
  };
  return (
    <>
      <BetBar
        lotteryTypeCode={lotteryTypeCode}
        look={look}
        figures={creditFigures(slip)}
        live={slip}
        field={field}
        clear={desk.clear}
        order={order}
      />
      <BetCard
        lottery={core.lottery}
        record={core.record}
        asked={asked}
        close={close}
        onBooked={clearBooked(desk, lotteryCode)}
        testID="send-order"
      />
    </>
  );
}
