const told = new Set<string>();

/**
 * Names in the log what a server answers wrongly, once for each fault: an operator's engineer reads it
 * while the app is tried with their server. `extent` may differ from answer to answer. What was sent
 * or answered is never told, and a release tells nothing.
 */
export function noteWrongAnswer(path: string, reason: string, extent = ""): void {
  if (process.env.NODE_ENV !== "development") return;
  const fault = `${path.replace(/\?.*|(?<=\/)\d+$/g, "")}: ${reason}`;
  if (told.has(fault)) return;
  told.add(fault);
  console.warn(`Wrong answer. ${fault}${extent}`);
}
