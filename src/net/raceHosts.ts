/** What a test says about a candidate; one that rejects is skipped. */
export type Verdict<Result> = { take: Result } | { stop: unknown } | "skip";

/**
 * Tests all candidates at once. The first one taken wins, and the rest is no longer looked at;
 * `stop` ends the race with its reason. Resolves with nothing when every candidate was skipped.
 */
export const raceHosts = <Candidate, Result>(
  candidates: readonly Candidate[],
  test: (candidate: Candidate, index: number) => Promise<Verdict<Result>>,
): Promise<{ take: Result } | undefined> =>
  new Promise((resolve, reject) => {
    const decide = (verdict: Verdict<Result>) => {
      if (verdict === "skip") return;
      if ("take" in verdict) resolve(verdict);
      else reject(verdict.stop);
    };
    const tests = candidates.map(async (candidate, index) => {
      try {
        decide(await test(candidate, index));
      } catch {
        // Skipped: only the failure of all counts.
      }
    });
    Promise.all(tests).then(() => resolve(undefined));
  });

/** The first candidate that passes; rejects when none does. */
export const firstHost = async <Candidate>(
  candidates: readonly Candidate[],
  passes: (candidate: Candidate) => Promise<boolean>,
): Promise<Candidate> => {
  const won = await raceHosts<Candidate, Candidate>(candidates, async (candidate) =>
    (await passes(candidate)) ? { take: candidate } : "skip",
  );
  if (!won) throw new Error("No host answered");
  return won.take;
};
