/** Numbers of a draw that exists. One text or none means that it is still awaited. */
export const isDrawn = (list: readonly string[]): boolean => list.length > 1;

export const sumOf = (list: readonly string[]): number =>
  list.reduce((sum, number) => sum + Number.parseInt(number, 10), 0);

export interface SumReading {
  sum: number;
  big: boolean;
  even: boolean;
  /** "大" or "小", "双" or "单". */
  size: string;
  parity: string;
}

/** Sum of a draw with its big-or-small and odd-or-even words; nothing while it is awaited. */
export function readSum(list: readonly string[], bigFrom: number): SumReading | undefined {
  if (!isDrawn(list)) return undefined;
  const sum = sumOf(list);
  const big = sum >= bigFrom;
  const even = sum % 2 === 0;
  return { sum, big, even, size: big ? "大" : "小", parity: even ? "双" : "单" };
}

export interface DigitReading {
  digit: string;
  rises: boolean;
  even: boolean;
}

export interface IndexReading {
  champion: DigitReading;
  runnerUp: DigitReading;
  /** "牛" when the champion digit is the greater one, "熊" when it is the smaller. */
  trend: "牛" | "和" | "熊";
}

/** The two digits of an index lottery. */
export function readIndex(list: readonly string[]): IndexReading | undefined {
  const [first, second] = list;
  if (first === undefined || second === undefined) return undefined;
  const read = (digit: string): DigitReading => ({
    digit,
    rises: Number(digit) > 4,
    even: Number(digit) % 2 === 0,
  });
  const lead = Number(first) - Number(second);
  return {
    champion: read(first),
    runnerUp: read(second),
    trend: lead > 0 ? "牛" : lead < 0 ? "熊" : "和",
  };
}
