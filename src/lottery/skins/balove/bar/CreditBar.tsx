/*
 * Fills the foot of the credit bet screen and starts orders from the slip. The ordering hook
 * checks the slip and reports what is missing, which becomes a toast here. The period it keeps
 * goes to the confirmation popup, as does the way to close it.
 */
import { useRef } from "react";
import { RT } from "@/common/overlay/RT";
import type { TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { getCreditQuickAmountList } from "@/lottery/bet/stake/quickAmounts";
import { LotteryCreditBetComfirm } from "@/lottery/credit/order/LotteryCreditBetComfirm";
import { useCreditOrdering } from "@/lottery/credit/order/useCreditOrdering";
import { countBets } from "@/lottery/credit/slip/bets";
import type { CreditSlip } from "@/lottery/credit/slip/creditSlip";
import { cleared } from "@/lottery/credit/slip/useCreditSlip";
import { useConfig, useTranslateText } from "@/store/config/read";
import { Foot } from "./Foot";

/** What every bet costs, and the way to an order. */
export function CreditBar({ core, slip }: { core: BetCore; slip: CreditSlip }) {
  const ordering = useCreditOrdering(slip);
  const texts = useTranslateText();
  // Shared with the foot, which puts it on the amount field, so that a failed order can move the
  // cursor there.
  const field = useRef<TextInputHandle>(null);
  const chips = getCreditQuickAmountList(useConfig("lotteryHall").creditQuickAmountOptions);
  // The keys are the reasons that the ordering hook may report.
  const notices = {
    bets: "请选择玩法",
    sale: "该彩种暂停销售",
    amount: `请输入${texts.amount.name}`,
  };
  const order = () =>
    ordering.start((missing) => {
      RT.toast(notices[missing]);
      // Only a missing amount can be mended in the field; for the other reasons the keyboard stays
      // as it is.
      if (missing === "amount") field.current?.focus();
    });
  return (
    <>
      <Foot
        bets={<Bets slip={slip} />}
        stake={{ live: slip, chips, unit: texts.amountUnit.name, field }}
        order={order}
        reset={() => slip.set(cleared())}
      />
      <LotteryCreditBetComfirm
        lottery={core.lottery}
        slip={slip}
        periodsNumber={ordering.periodsNumber}
        close={ordering.close}
      />
    </>
  );
}

/**
 * Follows the slip by itself, so a new count needn't render the whole bar.
 */
const Bets = ({ slip }: { slip: CreditSlip }) =>
  useLiveState(slip, ({ selectArr }) => countBets(selectArr));
