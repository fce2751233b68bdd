/** What a draw shows. Only mark-six lotteries have signs: one for each number. */
export interface Draw {
  numbers: readonly string[];
  signs: readonly string[];
}

/** Whether a bet wins, or by name each prize that it wins; a tie gives the stake back. */
export type Verdict = boolean | "tie" | readonly string[];

/** What a draw makes of the options of a credit play. */
export type Rule =
  /**
   * On the sum of the numbers at these places, or on its last digit. `tie` gives the stakes back; one
   * that is `neither` is not big and not small.
   */
  | {
      kind: "sum";
      places: readonly number[];
      bigFrom?: number;
      tie?: number;
      neither?: number;
      tail?: true;
    }
  /** On which of two places holds the higher number. */
  | { kind: "duel"; places: readonly [number, number] }
  /** On a number that is drawn at any of these places, or at none of them. */
  | { kind: "any"; places: readonly number[]; missing?: true }
  /** On the numbers at a few places: few enough that the odds come from trying all of them. */
  | {
      kind: "numbers";
      places: readonly number[];
      judge: (content: string, numbers: readonly string[]) => Verdict;
    }
  /** On the whole draw. */
  | { kind: "draw"; judge: (content: string, draw: Draw) => Verdict };

export type Rules = Readonly<Record<string, Rule>>;

export const upTo = (count: number, first = 0) =>
  Array.from({ length: count }, (_, i) => first + i);

export const sum = (places: readonly number[], bigFrom?: number, tie?: number) => ({
  kind: "sum" as const,
  places,
  bigFrom,
  tie,
});

export const any = (places: readonly number[]): Rule => ({ kind: "any", places });

/** A rule for each place: `places("D#Q", 5, …)` names them D1Q to D5Q. */
export const places = (code: string, count: number, bigFrom?: number, tie?: number): Rules =>
  Object.fromEntries(
    upTo(count).map((at) => [code.replace("#", String(at + 1)), sum([at], bigFrom, tie)]),
  );

/** The same with a name for each place. */
export const named = (codes: string, bigFrom?: number): Rules =>
  Object.fromEntries(codes.split(" ").map((code, at) => [code, sum([at], bigFrom)]));

export const inOrder = (numbers: readonly string[]): string => [...numbers].sort().join("");
