export interface RuleText {
  /** What is picked, and when it wins. */
  rule: string;
  example?: string;
}

/**
 * Rule texts by play code. Plays that differ only in a number share one, whose key has "#" for it:
 * "LMD#Q" serves LMD1Q to LMD5Q.
 */
export type CreditHelp = Readonly<Record<string, RuleText | undefined>>;
