/**
 * Keyboards add blanks behind suggested words, and thin ones between the letters of a syllable. They
 * go before anything is checked or sent, not while somebody types: a keyboard that still composes
 * would write the whole syllable once more.
 */
export const withoutBlanks = (text: string): string => text.replace(/[\u0020\u2006]/g, "");

/** The same for a whole form. */
export const typedFields = <Fields extends object>(fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).map(([field, value]) => [
      field,
      typeof value === "string" ? withoutBlanks(value) : value,
    ]),
  ) as Fields;
