import { useEffect, useState } from "react";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { amountAfterOrder } from "@/lottery/bet/stake/amountAfterOrder";
import { getMemRewardSeekBarVoListMap } from "@/net/catalogue";
import type { BetScreenParams } from "@/shell/routes";
import { configValue, getCommonConfig } from "@/store/config/read";
import { type CreditSlip, createCreditSlip } from "./creditSlip";
import type { CreditPick, CreditState } from "./state";

/** No picks, and the amount that the operator starts with. */
export const cleared = (): Pick<CreditState, "selectArr" | "unitAmount"> => ({
  selectArr: [],
  unitAmount: getCommonConfig("lotteryDefPurchaseAmount") ?? "",
});

/** The picks of a lottery have been booked. By now the slip may hold those of another one. */
export function clearBooked(slip: CreditSlip, lotteryCode: string): void {
  if (slip.get().lotteryCode === lotteryCode) slip.set({ selectArr: [], ...amountAfterOrder() });
}

const usualMode = (): CreditState["creditMode"] =>
  same(configValue("lottery_config").xyPlaywayDefaultBetAmountMode, 1) ? 1 : 0;

/**
 * The credit slip of a bet screen. It opens the first play group of its lottery. `creditMode` is the
 * operator's choice when not given.
 */
export function useCreditSlip(
  { lottery, plays, look }: BetCore,
  asked: BetScreenParams = {},
  creditMode = usualMode(),
): CreditSlip {
  const [slip] = useState(() =>
    createCreditSlip(
      {
        lotteryCode: lottery.lotteryCode,
        lotteryTypeCode: lottery.lotteryTypeCode,
        creditMode,
        ...cleared(),
        selectArr: (asked.selectArr ?? []) as CreditPick[],
      },
      { look, askOdds: getMemRewardSeekBarVoListMap, toast: (message) => RT.toast(message) },
    ),
  );

  useEffect(() => slip.turnTo(lottery), [slip, lottery]);
  useEffect(() => {
    const [first] = plays;
    if (first) slip.open(first);
  }, [plays, slip]);

  return slip;
}
