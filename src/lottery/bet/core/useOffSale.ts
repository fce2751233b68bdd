import { useEffect, useEffectEvent } from "react";
import { askConfirm } from "@/common/overlay/Confirm";
import { useCloseScreen } from "@/shell/useCloseScreen";
import type { BetCore } from "./useBetCore";

/** Leaves the screen of a lottery that is no longer offered, and says so. */
export function useOffSale({ pageState, item, lottery }: BetCore): void {
  const close = useCloseScreen();
  const isOff = pageState === 2 && !item;
  const leave = useEffectEvent(() => {
    close();
    // Nobody has asked for a lottery without a name.
    if (!lottery.lotteryName) return;
    void askConfirm({
      title: "通知",
      text: `${lottery.lotteryName}暂停销售`,
      confirmText: "知道了",
    });
  });
  useEffect(() => {
    if (isOff) leave();
  }, [isOff]);
}
