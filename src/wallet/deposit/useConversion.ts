import { useEffect } from "react";
import { same } from "@/common/logic/isOn";
import { useReturn } from "@/common/ui/useReturn";
import type { PayType } from "@/domain/money/payTypes";
import type { DueVcAccount } from "@/net/catalogue";
import { dispatch, useAppSelector } from "@/store";
import { getServiceConfig } from "@/store/app/operations";
import { type Conversion, rechargeRate } from "./amount";

const askRates = () => {
  dispatch(getServiceConfig()).catch(() => undefined);
};

/** Asks for the operator's rates for every entry, and whenever the member comes back: they change often. */
export function useFreshRates(entry?: string): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: for every entry
  useEffect(askRates, [entry]);
  useReturn(askRates);
}

/** Members type the account's own currency unless the operator wants CNY. */
const typedInCny = (payType: PayType | undefined): boolean => {
  const base = payType?.isRmbAsRechargeBase;
  return base !== undefined && base !== "" && !same(base, 0);
};

/** How a deposit in this currency is converted, at the operator's rate of the moment. */
export const useConversion = (
  currency: string | undefined,
  payType: PayType | undefined,
): Conversion => {
  const parameters = useAppSelector((state) => state.App.serviceConfig);
  const code = currency || "CNY";
  return {
    currency: code,
    typedInCny: code === "CNY" || typedInCny(payType),
    rate: rechargeRate(code, parameters),
  };
};

export const coinConversion = (
  account: DueVcAccount | undefined,
  payType: PayType | undefined,
): Conversion => ({
  currency: account?.coinType ?? "",
  typedInCny: typedInCny(payType),
  rate: account?.exchangeRate ?? 0,
  isCoin: true,
});
