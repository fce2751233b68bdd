import type { BetAmounts } from "@/domain/betting/playSelection";

export const usualAmounts = [10, 50, 100, 200, 500, 1000, 5000, 10000, 50000];

/** The first field that must be filled before an order can be made. */
export const emptyField = ({
  unitAmount,
  betMultiple,
}: Pick<BetAmounts, "unitAmount" | "betMultiple">): "unitAmount" | "betMultiple" | undefined => {
  if (!Number(unitAmount)) return "unitAmount";
  return Number(betMultiple) ? undefined : "betMultiple";
};
