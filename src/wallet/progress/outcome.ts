import { same } from "@/common/logic/isOn";
import {
  getRechargeStatusLabelByValue,
  getWithdrawalStatusLabelByValue,
} from "@/domain/money/labels";

export type OrderKind = "recharge" | "withdrawal";

const colours = { open: "#cfcfcf", done: "#3cab25", refused: "#db443c" };

const refusals: Record<OrderKind, readonly number[]> = { recharge: [4, 5], withdrawal: [4] };

/** How an order has ended. Until somebody decides it, its last step stays grey and says so. */
export function outcomeOf(type: OrderKind, status: unknown) {
  const label =
    type === "recharge" ? getRechargeStatusLabelByValue : getWithdrawalStatusLabelByValue;
  const isRefused = refusals[type].some((code) => same(code, status));
  const end = same(status, 3) ? "done" : isRefused ? "refused" : "open";
  return { text: label(status), colour: colours[end], isOpen: end === "open" };
}
