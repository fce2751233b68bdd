import { isSuccess } from "./reply";
import type { Answer } from "./types";

/** What went out without an answer in this run of the app, and when it first did. */
const lost = new Map<string, number>();

/**
 * Sends what a list tells of afterwards, such as a card that is bound. Where the answer is lost, and
 * before and after a further try, the list is asked: what stands there has been done. `key` names
 * what is sent; `isThere` learns when it first went out without an answer.
 */
export async function sendOrFind(
  key: string,
  send: () => Promise<Answer>,
  isThere: (since: number) => Promise<boolean>,
): Promise<Answer> {
  const found = async (): Promise<boolean> => {
    const since = lost.get(key);
    return since !== undefined && (await isThere(since).catch(() => false));
  };
  const done = (answer: Answer = { code: 12200 }): Answer => {
    lost.delete(key);
    return answer;
  };

  if (await found()) return done();
  const sentAt = Date.now();
  const answer = await send().catch(() => undefined);
  if (isSuccess(answer)) return done(answer);
  if (answer?.code == null && !lost.has(key)) lost.set(key, sentAt);
  return (await found()) ? done() : answer;
}
