import type { Num } from "@/net/catalogue";

/** Of an amount with a sign: what came in is red, everything else green. */
export const signColour = (amount: Num | undefined): string =>
  Number(amount) > 0 ? "#f62020" : "#2dab07";
