import { PopView } from "@/common/overlay/PopView";
import { useLiveState } from "@/common/ui/useLiveState";
import { usePopupSubmission } from "@/domain/betting/useSubmission";
import { BetSettingPanel } from "./BetSettingPanel";
import type { LiveDraft } from "./types";

export interface BetSettingProps {
  draft: LiveDraft;
  /** Amounts on offer; the usual ones without it. */
  unitAmountList?: readonly number[];
  /** A ready bet: no basket, and its period is never changed. */
  quick?: boolean;
}

/**
 * The popup in which the member sets the stake and sends the picks, or puts them into the basket. It
 * opens when the draft is `ordering`.
 */
export function LotteryBetSetting(props: BetSettingProps) {
  const { draft } = props;
  const isOpen = useLiveState(draft, ({ ordering }) => ordering !== undefined);
  const submission = usePopupSubmission(() => draft.set({ ordering: undefined }), {
    closesWhenRefused: true,
  });
  return (
    <PopView
      visible={isOpen}
      testID="bet-settings"
      onTouchOutside={submission.cancel}
      onGone={submission.gone}
    >
      <BetSettingPanel {...props} submission={submission} />
    </PopView>
  );
}
