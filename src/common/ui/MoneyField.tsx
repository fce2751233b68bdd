import type { ComponentProps } from "react";
import { cleanMoney } from "../logic/money";
import { TextInput } from "./Text";

/** A field for an amount of money. Its value is text throughout; see `common/logic/decimal`. */
export const MoneyField = ({
  decimals = 2,
  onChangeText,
  ...rest
}: ComponentProps<typeof TextInput> & {
  /** How many decimals may be typed; 0 for whole amounts. */
  decimals?: number;
}) => (
  <TextInput
    keyboardType={decimals === 0 ? "number-pad" : "decimal-pad"}
    {...rest}
    onChangeText={(typed) => onChangeText?.(cleanMoney(typed, decimals))}
  />
);
