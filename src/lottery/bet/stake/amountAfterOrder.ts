import { isOn } from "@/common/logic/isOn";
import { configValue } from "@/store/config/read";

/** What becomes of the amount after an order: operators may want it typed anew. */
export const amountAfterOrder = (): { unitAmount?: "" } =>
  isOn(configValue("common_config").isClearLotteryPurchaseAmount) ? { unitAmount: "" } : {};
