import { Refusal } from "../call";

/** Money is kept in hundredths, as whole numbers, and told as text with two decimals. */
export const yuan = (cents: number): string => (cents / 100).toFixed(2);

/** An amount that a member sends, in hundredths. Only a plain positive decimal passes. */
export function centsOf(amount: unknown): number {
  const match = /^(\d{1,12})(?:\.(\d{1,2}))?$/.exec(String(amount ?? "").trim());
  const cents = match ? Number(match[1]) * 100 + Number((match[2] ?? "").padEnd(2, "0")) : 0;
  if (cents <= 0) throw new Refusal(40202, "请输入正确的金额");
  return cents;
}
