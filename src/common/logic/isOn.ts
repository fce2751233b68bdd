/** Codes and kinds come as number or as text; 3 and "3" are the same one. */
export const same = (a: unknown, b: unknown): boolean =>
  a === b || (a != null && b != null && String(a).trim() === String(b).trim());

/** A switch of the operator's configuration: it comes as number, text or truth value. */
export const isOn = (value: unknown): boolean => value === true || same(value, 1);

/** A switch that stands on unless somebody turns it off: 0, false and the empty text do. */
export const isOff = (value: unknown): boolean => value === "" || value === false || same(value, 0);
