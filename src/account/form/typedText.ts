/** Keyboards add blanks behind suggested words, and thin ones between the letters of a syllable. */
export const withoutBlanks = (text: string): string => text.replace(/[\u0020\u2006]/g, "");
