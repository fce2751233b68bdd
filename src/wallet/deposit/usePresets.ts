import type { PayType } from "@/domain/money/payTypes";
import { useConfig } from "@/store/config/read";

/** Amounts on offer for a way to deposit: its own, else the operator's usual ones. */
export function usePresets(payType: PayType | undefined): readonly string[] {
  const usual = useConfig("app_config").rechargeAmountList;
  return payType?.rechargeFixedAmountList ?? usual;
}
