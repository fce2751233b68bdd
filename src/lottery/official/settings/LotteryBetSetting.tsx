import { type Ref, useImperativeHandle, useState } from "react";
import { PopView } from "@/common/overlay/PopView";
import { useSubmission } from "@/domain/betting/useSubmission";
import { BetSettingPanel } from "./BetSettingPanel";
import type { BetSettingHandle, BetSettingProps } from "./types";

/**
 * The popup in which the member sets the stake and sends the picks of a bet screen, or puts them
 * into the basket. The screen keeps the amounts; the popup changes them through `updateMyState`.
 * A screen that turns to another lottery gives its pieces a new `key`, so that an order of the one
 * before clears nothing of the new one.
 */
export function LotteryBetSetting({
  ref,
  ...props
}: BetSettingProps & { ref?: Ref<BetSettingHandle> }) {
  const submission = useSubmission();
  // The order is for the period that the popup was opened with, whatever is on sale later.
  const [opened, setOpened] = useState<{ periodsNumber?: string }>();

  const close = () => {
    if (!submission.isBusy()) setOpened(undefined);
  };
  useImperativeHandle(ref, () => ({
    switchPop: (order = {}) => (opened ? close() : setOpened(order)),
    switchClose: close,
  }));

  return (
    <PopView visible={opened !== undefined} testID="bet-settings" onTouchOutside={close}>
      <BetSettingPanel
        {...props}
        submission={submission}
        periodsNumber={opened?.periodsNumber}
        close={() => setOpened(undefined)}
      />
    </PopView>
  );
}
