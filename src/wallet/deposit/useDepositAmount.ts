import { useState } from "react";
import { RT } from "@/common/overlay/RT";
import { useTranslateText } from "@/store/config/read";
import { type Conversion, checkAmount, convert, hasRate, type Limits } from "./amount";

interface Receiver {
  /** Tells one account from another. */
  id?: unknown;
  /** It takes these amounts, and no others. */
  only?: readonly string[];
}

/**
 * The amount of a deposit while it is typed. When the accounts arrive, or another one is chosen, what
 * the field shows is converted anew; a rate that merely changes leaves a typed amount as it was told.
 */
export function useDepositAmount(conversion: Conversion, { id, only }: Receiver = {}) {
  const word = useTranslateText().amount.name;
  const about = JSON.stringify([
    [id, only],
    [conversion.currency, conversion.typedInCny, hasRate(conversion)],
  ]);
  const converted = (typed: string) => ({ about, conversion, value: convert(typed, conversion) });
  const [latest, setHeld] = useState(() => converted(""));
  let held = latest;
  if (held.about !== about) {
    const { typed } = held.value;
    held = converted(!only || only.includes(typed) ? typed : "");
    setHeld(held);
  }
  const { value } = held;
  return {
    value,
    /** The one that the amounts were reckoned by, so that all figures agree. */
    conversion: value.typed === "" ? conversion : held.conversion,
    set: (typed: string) => setHeld(converted(typed)),
    /** Whether the amount may go out; if not, the member is told why. */
    isValid: (limits: Limits): boolean => {
      const problem = checkAmount(value, conversion, limits, word);
      if (problem) RT.toast(problem);
      return !problem;
    },
  };
}

export type TypedAmount = ReturnType<typeof useDepositAmount>;
