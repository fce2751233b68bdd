/*
 * Puts the credit basket into a pull-up panel, with `CreditSheet` doing the listing, editing and
 * sending. The rows belong to the caller and are changed through `setBasket`, while
 * `useCreditOrder` supplies the order that panel and sheet share.
 */
import { PullPanel } from "@/common/overlay/PullPanel";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { amountAfterOrder } from "@/lottery/bet/stake/amountAfterOrder";
import { useCreditOrder } from "@/lottery/credit/order/useCreditOrder";
import type { CreditRow } from "@/lottery/credit/slip/bets";
import type { CreditSlip } from "@/lottery/credit/slip/creditSlip";
import { CreditSheet } from "./CreditSheet";

interface CreditBasketProps {
  core: BetCore;
  slip: CreditSlip;
  visible: boolean;
  /** On sale when the basket was opened. */
  periodsNumber: string | undefined;
  basket: readonly CreditRow[];
  /**
   * Takes a function from the current rows to the next. Edits in the sheet ignore its argument and
   * put in their whole list.
   */
  setBasket: (change: (rows: readonly CreditRow[]) => readonly CreditRow[]) => void;
  close: () => void;
}

/** Bets of several picks, each at the rebate that it was added with, sent as one order. */
export function CreditBasket({
  core,
  slip,
  visible,
  periodsNumber,
  basket,
  setBasket,
  close,
}: CreditBasketProps) {
  const order = useCreditOrder(core.lottery, close);
  return (
    <PullPanel visible={visible} onTouchOutside={order.leave} onGone={order.gone}>
      <CreditSheet
        testID="basket-sheet"
        core={core}
        title="购彩篮"
        question="确定清空购彩篮？"
        showsBalance
        periodsNumber={periodsNumber}
        order={order}
        rows={basket}
        setRows={(rows) => setBasket(() => rows)}
        onBooked={(booked) => {
          // Filters the current rows by identity, so rows that were not part of the order stay in
          // the basket.
          setBasket((rows) => rows.filter((row) => !booked.includes(row)));
          slip.set(amountAfterOrder());
        }}
      />
    </PullPanel>
  );
}
