/** Address of a lottery's icon; `base` may end in "/" or not. */
export const lotteryIconUrl = (
  base: string,
  { iconCode, lotteryCode }: { iconCode?: string | null; lotteryCode?: string },
): string => `${base.replace(/\/+$/, "")}/${iconCode || lotteryCode}.png`;
