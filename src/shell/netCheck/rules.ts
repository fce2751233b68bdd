import type { LineAnswer } from "@/net/lineSelection";
import { hasCode } from "@/net/reply";

/** At most `num` notices per window of `timeDiff` milliseconds. */
export type NoticeLimit = { num?: number | string; timeDiff?: number | string };

/** Counts failures and says which of them may still show a notice. */
export const noticeCounter = () => {
  let count = 0;
  let windowEnd = 0;
  return (limit: NoticeLimit | undefined, now: number): boolean => {
    if (!limit) return true;
    if (now >= windowEnd || count === 0) {
      count = 0;
      windowEnd = now + (Number(limit.timeDiff) || 0);
    }
    if (!(Number(limit.num) > count)) return false;
    count += 1;
    return true;
  };
};

/** A line as the diagnosis lists it. Only a good one can be switched to. */
export type Line =
  | { state: "good"; domain: string; time: number }
  /** It answers, but serves nobody at this address. */
  | { state: "refused" }
  | { state: "dead" };

export const readLines = (answers: PromiseSettledResult<LineAnswer>[]): Line[] =>
  answers.map((answer) => {
    if (answer.status === "rejected") return { state: "dead" };
    const { domain, apiCost } = answer.value;
    if (hasCode(answer.value, 10008)) return { state: "refused" };
    return { state: "good", domain, time: Math.round(apiCost) };
  });
