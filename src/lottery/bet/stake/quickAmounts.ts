const usualQuickAmounts = [10, 20, 50, 100, 200, 500, 1000, 2000];

/** The amounts on offer for credit bets, as the operator sets them. */
export const getCreditQuickAmountList = (configured: unknown): number[] =>
  Array.isArray(configured) && configured.length > 0 ? configured.map(Number) : usualQuickAmounts;
