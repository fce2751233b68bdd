import { RT } from "@/common/overlay/RT";
import { closingTip, tellsClosing } from "@/shell/closingTip";
import { configValue, translateText } from "@/store/config/read";

/** Says that betting on a period has ended, where the operator wants that. */
export function showClosingTip(): void {
  const config = configValue("lottery_time_end_tips_config");
  if (tellsClosing(config)) RT.toast(closingTip(config, translateText()));
}
