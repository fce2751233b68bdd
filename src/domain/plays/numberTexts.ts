export const numbers = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** The texts "01", "02", … from `first` to `last`. */
export const twoDigits = (first: number, last: number): string[] =>
  numbers(first, last).map((n) => String(n).padStart(2, "0"));

/** The texts "0" to "9". */
export const digitTexts: readonly string[] = numbers(0, 9).map(String);
