import { useState } from "react";
import { PullPanel } from "@/common/overlay/PullPanel";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { type CreditOrder, useCreditOrder } from "@/lottery/credit/order/useCreditOrder";
import type { CreditOrdering } from "@/lottery/credit/order/useCreditOrdering";
import { type CreditRow, rowsOf } from "@/lottery/credit/slip/bets";
import type { CreditSlip } from "@/lottery/credit/slip/creditSlip";
import { dropPick } from "@/lottery/credit/slip/picks";
import { clearBooked } from "@/lottery/credit/slip/useCreditSlip";
import { CreditSheet } from "./CreditSheet";

interface CreditConfirmProps {
  core: BetCore;
  slip: CreditSlip;
  ordering: CreditOrdering;
}

/** The bets of the picks once more, each with an amount that can still be changed. */
export function CreditConfirm({ core, slip, ordering }: CreditConfirmProps) {
  const order = useCreditOrder(core.lottery, ordering.close);
  return (
    <PullPanel
      visible={ordering.periodsNumber !== undefined}
      onTouchOutside={order.leave}
      onGone={order.gone}
    >
      <Bets core={core} slip={slip} periodsNumber={ordering.periodsNumber} order={order} />
    </PullPanel>
  );
}

interface BetsProps extends Pick<CreditConfirmProps, "core" | "slip"> {
  periodsNumber: string | undefined;
  order: CreditOrder;
}

function Bets({ core, slip, order, ...opened }: BetsProps) {
  /** As the member saw them: odds and periods that arrive meanwhile change nothing. */
  const [periodsNumber] = useState(opened.periodsNumber);
  const [rows, setRows] = useState<readonly CreditRow[]>(() => rowsOf(slip.get()));
  const { lotteryCode } = core.lottery;
  return (
    <CreditSheet
      testID="credit-confirm"
      core={core}
      title="投注确认"
      question="确定清空所有注单吗？"
      periodsNumber={periodsNumber}
      order={order}
      rows={rows}
      setRows={setRows}
      // Several picks may have gone into a bet, and into others.
      mayRemove={({ minSelect }) => !minSelect}
      onRemove={(row) => slip.take((state) => dropPick(state, row))}
      onClear={() => slip.set({ selectArr: [] })}
      onBooked={() => clearBooked(slip, lotteryCode)}
    />
  );
}
