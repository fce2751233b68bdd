import type { ComponentType } from "react";
import type { CreditPicker } from "@/domain/plays/credit/types";
import type { CreditSlip } from "../slip/creditSlip";
import type { CurrentOdds } from "./CreditOdds";
import type { OptionProps, PricedOption } from "./OptionCell";

export interface PickerHeadProps extends CurrentOdds {
  slip: CreditSlip;
  picker: CreditPicker;
  /** Without it a tab names the picker already. */
  hasTitle: boolean;
}

/** What skins dress anew. */
export interface CreditPieces {
  /** Above all pickers in view. */
  Top?: ComponentType<{ slip: CreditSlip }>;
  /** Above the options of a picker. */
  Head?: ComponentType<PickerHeadProps>;
  /** An option with its odds. */
  Option?: ComponentType<OptionProps>;
  /** An option that holds three numbers. */
  Numbers?: ComponentType<PricedOption>;
}
