/** Roughly, in parts of the font size: Chinese characters are as wide as they are high. */
const widthOf = (character: string) => {
  if (character > "\u2fff") return 1;
  if (/[A-Z]/.test(character)) return 0.72;
  return /\w/.test(character) ? 0.58 : 0.36;
};

/** Roughly, how wide a line is with letters of this size. */
export const lineWidth = (text: string, size: number): number =>
  [...text].reduce((sum, character) => sum + widthOf(character), 0) * size;

/** The font size, at most `size`, with which the text goes into one line of this width. */
export function fittingSize(text: string, size: number, width: number): number {
  const needed = lineWidth(text, 1);
  return width > 0 && needed * size > width ? width / needed : size;
}

/**
 * The same for titles side by side, which all have letters of one size. One title that is far too
 * long doesn't make all others tiny.
 */
export const sharedSize = (titles: readonly string[], size: number, width: number): number =>
  Math.max(size * 0.6, Math.min(...titles.map((title) => fittingSize(title, size, width))));
