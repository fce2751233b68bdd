import { isOn, same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { closingTip } from "@/shell/configProps";
import { configValue, translateText } from "@/store/config/read";

/** Says that betting on a period has ended, where the operator wants that. */
export function showClosingTip(): void {
  const config = configValue("lottery_time_end_tips_config");
  if (isOn(config.isOpen) || same(config.isOpen, 9)) RT.toast(closingTip(config, translateText()));
}
