import { useEffect, useEffectEvent, useState } from "react";
import { RT } from "@/common/overlay/RT";
import { currentToast } from "@/common/overlay/stack";
import { closingTip, tellsClosing } from "@/shell/closingTip";
import { configValue, translateText } from "@/store/config/read";
import type { LatelyPeriods } from "@/store/lottery/types";
import { watchPeriods } from "./closedPeriods";

/** Calls `changed` once when betting on a period has ended. One that isn't `active` hears nothing. */
export function usePeriodChange(
  record: LatelyPeriods | undefined,
  active: boolean,
  changed: () => void,
): void {
  const [hasEnded] = useState(watchPeriods);
  const tell = useEffectEvent(() => {
    if (active) changed();
  });
  useEffect(() => {
    if (hasEnded(record)) tell();
  }, [record, hasEnded]);
}

/**
 * Says that betting on a period has ended, where the operator wants that. A screen that is not in
 * front, and so not `active`, keeps quiet.
 */
export function usePeriodClosed(record: LatelyPeriods | undefined, active: boolean): void {
  usePeriodChange(record, active, () => {
    const config = configValue("lottery_time_end_tips_config");
    // The header names the new period, too; how a bet has ended may stand nowhere else.
    if (record?.status === "next" && tellsClosing(config) && !currentToast()) {
      RT.toast(closingTip(config, translateText()));
    }
  });
}
