import type { ComponentProps } from "react";
import { checkNumber } from "@/common/logic/decimal";
import type { LiveState } from "@/common/logic/liveState";
import { TextInput } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { BetAmounts } from "@/domain/betting/playSelection";

interface AmountFieldProps extends Omit<ComponentProps<typeof TextInput>, "value"> {
  live: LiveState<Pick<BetAmounts, "unitAmount">>;
}

/** What the member stakes on each bet, typed: whole numbers, in the clothes that the caller gives. */
export function AmountField({ live, ...field }: AmountFieldProps) {
  const unitAmount = useLiveState(live, (state) => state.unitAmount);
  return (
    <TextInput
      testID="unit-amount"
      keyboardType="number-pad"
      {...field}
      value={String(unitAmount)}
      onChangeText={(text) => live.set({ unitAmount: checkNumber(text) })}
    />
  );
}
