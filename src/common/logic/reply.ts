/** Whether a reply carries this code, be it number or text. No reply carries none. */
export const hasCode = (
  reply: { code?: unknown } | null | undefined,
  code: number | string,
): boolean => {
  const given = reply?.code;
  return given != null && given !== "" && Number(given) === Number(code);
};

/** What a reply brought. Throws the reply when it is no success, and when there is none. */
export function dataOf<Data>(
  reply: { code?: unknown; data?: Data | null } | null | undefined,
): Data | undefined {
  if (!hasCode(reply, 12200)) throw reply ?? new Error("No reply");
  return reply?.data ?? undefined;
}
