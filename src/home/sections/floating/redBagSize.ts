/** The operator's size ends in a two-letter unit, such as "120px"; without a usable one, nothing. */
export function configuredSize(setting: unknown): number | undefined {
  const size = Number(String(setting ?? "").slice(0, -2));
  return size > 0 ? size : undefined;
}
