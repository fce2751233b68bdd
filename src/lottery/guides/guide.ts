import { ruleOf } from "@/domain/plays/credit/help/creditHelp";
import type { CreditHelp } from "@/domain/plays/credit/help/types";
import type { PlayTextTable } from "@/domain/plays/official/types";

/**
 * A rule guide is a list of sections. Their texts are plain, but for two signs: "\n" breaks the line,
 * and "{red 02 06}" paints the words after the colour (red, blue or yellow).
 */
export interface GuideSection {
  title?: string;
  entries: readonly GuideEntry[];
  /** Opens every example of the section. */
  lead?: string;
}

export interface GuideEntry {
  title: string;
  /** Codes of the plays that it explains. */
  codes: readonly string[];
  /** What is picked and when it wins, in one row or several. */
  rules: readonly string[];
  example?: string;
}

/** An entry with rules of its own. `codes` are joined by blanks; some rules have no play. */
export const entry = (
  title: string,
  codes: string,
  rules: string | readonly string[],
  example?: string,
): GuideEntry => ({
  title,
  codes: codes.split(" ").filter(Boolean),
  rules: typeof rules === "string" ? [rules] : rules,
  example,
});

/** Writes an entry with the rule of its first play, and that play's example where it gives none. */
export type PlayEntry = (title: string, codes: string, example?: string) => GuideEntry;

export const playEntry =
  (help: CreditHelp): PlayEntry =>
  (title, codes, example) => {
    const text = ruleOf(help, codes.split(" ")[0] ?? "");
    return entry(title, codes, text?.rule ?? [], example ?? text?.example);
  };

export const officialEntry = (texts: PlayTextTable): PlayEntry =>
  playEntry(
    Object.fromEntries(Object.entries(texts).map(([code, { help }]) => [code, { rule: help }])),
  );
