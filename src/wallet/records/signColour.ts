import { amountNumber } from "@/common/logic/money";
import type { Num } from "@/net/catalogue";

/** Of an amount with a sign: what came in is red, everything else green. */
export const signColour = (amount: Num | undefined): string =>
  amountNumber(amount) > 0 ? "#f62020" : "#2dab07";
