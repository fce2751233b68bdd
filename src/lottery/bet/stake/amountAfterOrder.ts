import { isOn } from "@/common/logic/isOn";
import { configValue } from "@/store/config/read";

/** What becomes of the amount after an order: it is typed anew, unless the operator says no. */
export function amountAfterOrder(): { unitAmount?: "" } {
  const clears = configValue("common_config").isClearLotteryPurchaseAmount;
  return clears === "" || isOn(clears) ? { unitAmount: "" } : {};
}
