import type { ComponentProps } from "react";
import { checkNumber } from "@/common/logic/decimal";
import type { LiveState } from "@/common/logic/liveState";
import { TextInput } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { BetAmounts } from "@/domain/betting/playSelection";

interface AmountInputProps extends Omit<ComponentProps<typeof TextInput>, "value"> {
  amount: string | number;
  change: (amount: string) => void;
}

/**
 * An amount, typed: whole numbers, in the clothes that the caller gives. One that the operator starts
 * with may have decimals. They go as soon as it is changed: a 0 behind 1.5 doesn't make it 150.
 */
export const AmountInput = ({ amount, change, ...field }: AmountInputProps) => (
  <TextInput
    keyboardType="number-pad"
    {...field}
    value={String(amount)}
    onChangeText={(text) => change(checkNumber(text.replace(/\..*/, "")))}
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
