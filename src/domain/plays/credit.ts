/** An entry of a credit play table. */
export interface CreditPlay {
  playwayTypeCode: string;
}

/** Credit play tables by lottery type. No type has one yet, so the look-up finds nothing. */
const creditTables: Record<string, () => readonly CreditPlay[]> = {};

/** A copy of the lottery type's credit entry with this group code. */
export function checkCreditPickConfig({
  lotteryTypeCode,
  playwayTypeCode,
}: {
  lotteryTypeCode: string;
  playwayTypeCode: string;
  playwayCode?: string;
}): CreditPlay | undefined {
  const entry = creditTables[lotteryTypeCode]?.().find(
    (node) => node.playwayTypeCode === playwayTypeCode,
  );
  if (!entry) console.log("未找到该玩法选号配置");
  return entry && { ...entry };
}
