import { type ComponentProps, useLayoutEffect, useState } from "react";
import { plainNumber } from "../logic/decimal";
import { cleanMoney, typedMoney } from "../logic/money";
import { TextInput } from "./Text";

/** A field for an amount of money, or a multiple. Its value is text throughout. */
export function MoneyField({
  decimals = 2,
  value,
  onChangeText,
  onBlur,
  ...rest
}: ComponentProps<typeof TextInput> & {
  /** How many decimals may be typed; 0 for whole amounts. */
  decimals?: number;
}) {
  // "050" and "50." stay as they are typed, until the field is left: the cursor would jump to the
  // end, and what is typed next land in the wrong place.
  const [typed, setTyped] = useState<{ text: string; isNew: boolean }>();
  const isShown = typed && (typed.isNew || plainNumber(typed.text) === plainNumber(value));
  if (typed && !isShown) setTyped(undefined);
  // In a popup the field is drawn once before it has the new value.
  useLayoutEffect(() => {
    if (typed?.isNew) setTyped({ ...typed, isNew: false });
  }, [typed]);
  return (
    <TextInput
      keyboardType={decimals === 0 ? "number-pad" : "decimal-pad"}
      {...rest}
      value={isShown ? typed.text : value}
      onChangeText={(text) => {
        setTyped({ text: typedMoney(text, decimals), isNew: true });
        onChangeText?.(cleanMoney(text, decimals));
      }}
      onBlur={(event) => {
        setTyped(undefined);
        onBlur?.(event);
      }}
    />
  );
}
