/**
 * Turns a settled request into one line: its msg, or "-" without one, then the last six characters
 * of its requestId in brackets.
 */
interface Failure {
  msg?: unknown;
  requestId?: unknown;
}

const isFailure = (value: unknown): value is Failure => typeof value === "object" && value !== null;

/** What a member can quote when a request brought nothing usable. */
export function failureLine(outcome: PromiseSettledResult<unknown>): string {
  const given = outcome.status === "fulfilled" ? outcome.value : outcome.reason;
  const { msg, requestId } = isFailure(given) ? given : { msg: given };
  const text = String(msg ?? "-");
  const tail = requestId ? `[${String(requestId).slice(-6)}]` : "";
  // A msg that already ends in the bracketed id doesn't get it twice. Without a requestId the tail
  // is "", which every text ends with, so the text stays as it is.
  return text.endsWith(tail) ? text : text + tail;
}
