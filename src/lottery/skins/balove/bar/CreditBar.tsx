import { RT } from "@/common/overlay/RT";
import { useLiveState } from "@/common/ui/useLiveState";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { getCreditQuickAmountList } from "@/lottery/bet/stake/quickAmounts";
import { LotteryCreditBetComfirm } from "@/lottery/credit/order/CentredConfirm";
import { type Missing, useCreditOrdering } from "@/lottery/credit/order/useCreditOrdering";
import { countBets } from "@/lottery/credit/slip/bets";
import type { CreditSlip } from "@/lottery/credit/slip/creditSlip";
import { cleared } from "@/lottery/credit/slip/useCreditSlip";
import { useConfig } from "@/store/config/read";
import { Foot } from "./Foot";

const texts: Record<Missing, string> = {
  bets: "请选择玩法",
  sale: "该彩种暂停销售",
  amount: "请输入金额",
};

/** What every bet costs, and the way to an order. */
export function CreditBar({ core, slip }: { core: BetCore; slip: CreditSlip }) {
  const ordering = useCreditOrdering(slip);
  const mode = useLiveState(slip, (state) => state.creditMode);
  const chips = getCreditQuickAmountList(useConfig("lotteryHall").creditQuickAmountOptions);
  return (
    <>
      <Foot
        bets={<Bets slip={slip} />}
        stake={mode === 0 ? { live: slip, chips } : undefined}
        order={() => ordering.start((missing) => RT.toast(texts[missing]))}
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

const Bets = ({ slip }: { slip: CreditSlip }) =>
  useLiveState(slip, ({ selectArr }) => countBets(selectArr));
