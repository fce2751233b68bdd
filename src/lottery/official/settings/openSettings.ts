import { RT } from "@/common/overlay/RT";
import { saleNumber } from "@/domain/betting/useSubmission";
import type { LiveDraft } from "./types";

/** Opens the settings popup for an order on the period on sale. */
export function openSettings(draft: LiveDraft): void {
  const periodsNumber = saleNumber(draft.get().lotteryCode);
  if (periodsNumber === undefined) RT.toast("该彩种暂停销售");
  else draft.set({ ordering: { periodsNumber } });
}
