/** Roughly, in parts of the font size: Chinese characters are as wide as they are high. */
const widthOf = (character: string) => {
  if (character > "\u2fff") return 1;
  return /\w/.test(character) ? 0.58 : 0.36;
};

/** The font size, at most `size`, with which the text goes into one line of this width. */
export function fittingSize(text: string, size: number, width: number): number {
  const needed = [...text].reduce((sum, character) => sum + widthOf(character), 0);
  return width > 0 && needed * size > width ? width / needed : size;
}
