const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

/**
 * `next`, with every part that says the same as in `held` taken from there. So what a refresh has
 * not changed stays the very same record, and nothing that shows it is drawn again.
 */
export function keepEqual<T>(held: unknown, next: T): T {
  if (!isRecord(held) || !isRecord(next) || Array.isArray(held) !== Array.isArray(next))
    return next;
  const entries = Object.entries(next).map(([key, value]) => [key, keepEqual(held[key], value)]);
  const isSame =
    entries.length === Object.keys(held).length &&
    entries.every(
      ([key, value]) => (key as string) in held && Object.is(value, held[key as string]),
    );
  if (isSame) return held as T;
  return (
    Array.isArray(next) ? entries.map(([, value]) => value) : Object.fromEntries(entries)
  ) as T;
}
