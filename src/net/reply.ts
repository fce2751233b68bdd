import type { Reply, SuccessReply } from "./types";

/** Whether a reply carries this code, be it number or text. No reply carries none. */
export const hasCode = (
  reply: { code?: unknown } | null | undefined,
  code: number | string,
): boolean => {
  const given = reply?.code;
  if (given === undefined || given === null || given === "") return false;
  return Number(given) === Number(code);
};

/** The one test for success. An empty answer is none. */
export const isSuccess = <T>(reply: Reply<T> | null | undefined): reply is SuccessReply<T> =>
  hasCode(reply, 12200);
