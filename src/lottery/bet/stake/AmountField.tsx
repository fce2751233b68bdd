import type { ComponentProps } from "react";
import { checkNumber } from "@/common/logic/decimal";
import type { LiveState } from "@/common/logic/liveState";
import { MoneyField } from "@/common/ui/MoneyField";
import { useLiveState } from "@/common/ui/useLiveState";
import type { BetAmounts } from "@/domain/betting/playSelection";

interface AmountInputProps extends Omit<ComponentProps<typeof MoneyField>, "value"> {
  amount: string | number;
  change: (amount: string) => void;
}

/**
 * An amount, typed: whole numbers, in the clothes that the caller gives. One that the operator starts
 * with may have decimals, which go as soon as it is changed.
 */
export const AmountInput = ({ amount, change, ...field }: AmountInputProps) => (
  <MoneyField
    decimals={0}
    {...field}
    value={String(amount)}
    onChangeText={(text) => change(checkNumber(text))}
  />
);

interface AmountFieldProps extends Omit<AmountInputProps, "amount" | "change"> {
  live: LiveState<Pick<BetAmounts, "unitAmount">>;
}

/** What the member stakes on each bet. */
export function AmountField({ live, ...field }: AmountFieldProps) {
  const unitAmount = useLiveState(live, (state) => state.unitAmount);
  return (
    <AmountInput
      testID="unit-amount"
      {...field}
      amount={unitAmount}
      change={(typed) => live.set({ unitAmount: typed })}
    />
  );
}
