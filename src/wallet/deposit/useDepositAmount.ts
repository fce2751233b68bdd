import { useState } from "react";
import { RT } from "@/common/overlay/RT";
import { useTranslateText } from "@/store/config/read";
import { checkAmount, convert, type Exchange, hasRate, type Limits } from "./amount";

/**
 * The amount of a deposit while it is typed. When the accounts arrive, or another one is chosen, what
 * the field shows is converted anew; a rate that merely changes leaves a typed amount as it was told.
 */
export function useDepositAmount(exchange: Exchange, account: unknown = exchange.currency) {
  const word = useTranslateText().amount.name;
  const about = [account, exchange.currency, exchange.typedInCny, hasRate(exchange)].join();
  const [held, setHeld] = useState({ about, value: convert("", exchange) });
  let { value } = held;
  if (held.about !== about) {
    value = convert(value.typed, exchange);
    setHeld({ about, value });
  }
  return {
    value,
    exchange,
    set: (typed: string) => setHeld({ about, value: convert(typed, exchange) }),
    /** Whether the amount may go out; if not, the member is told why. */
    isValid: (limits: Limits): boolean => {
      const problem = checkAmount(value, exchange, limits, word);
      if (problem) RT.toast(problem);
      return !problem;
    },
  };
}

export type TypedAmount = ReturnType<typeof useDepositAmount>;
