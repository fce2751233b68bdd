import { same } from "@/common/logic/isOn";
import type { BetAmounts } from "@/domain/betting/playSelection";

export interface UnitOption {
  label: string;
  mode: number;
}

/** The money units that the operator offers: 1 all, 2 without fen, 3 yuan alone. */
export function unitOptions(unitModel: unknown, yuan: string): UnitOption[] {
  const all = [
    { label: yuan, mode: 1 },
    { label: "角", mode: 10 },
    { label: "分", mode: 100 },
  ];
  if (same(unitModel, 3)) return all.slice(0, 1);
  return same(unitModel, 2) ? all.slice(0, 2) : all;
}

export const usualAmounts = [10, 50, 100, 200, 500, 1000, 5000, 10000, 50000];

/** The first field that must be filled before an order can be made. */
export const emptyField = ({
  unitAmount,
  betMultiple,
}: Pick<BetAmounts, "unitAmount" | "betMultiple">): "unitAmount" | "betMultiple" | undefined => {
  if (!Number(unitAmount)) return "unitAmount";
  return Number(betMultiple) ? undefined : "betMultiple";
};
