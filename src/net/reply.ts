import { hasCode } from "@/common/logic/reply";
import type { Reply, SuccessReply } from "./types";

export { dataOf, hasCode } from "@/common/logic/reply";

/** The one test for success. An empty answer is none. */
export const isSuccess = <T>(reply: Reply<T> | null | undefined): reply is SuccessReply<T> =>
  hasCode(reply, 12200);
