/** Thousands are told as "2k", and with all their digits where they aren't whole: "1.500k". */
export function chipLabel(amount: number): string {
  if (amount < 1000) return String(amount);
  const thousands = amount / 1000;
  return `${Number.isInteger(thousands) ? thousands : thousands.toFixed(3)}k`;
}
