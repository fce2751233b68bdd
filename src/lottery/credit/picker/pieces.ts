import type { ComponentType } from "react";
import type { OptionProps, PricedOption } from "./OptionCell";

/** What skins dress anew. */
export interface CreditPieces {
  /** An option with its odds. */
  Option?: ComponentType<OptionProps>;
  /** An option that holds three numbers. */
  Numbers?: ComponentType<PricedOption>;
}
