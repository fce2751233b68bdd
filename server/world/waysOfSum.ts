/** How many ways there are to draw `count` of the numbers, by their sum. */
export function waysOfSum(
  pool: readonly number[],
  count: number,
  repeats: boolean,
): Map<number, number> {
  // By how many are drawn so far. Numbers that can't come again are taken in one after the other.
  const ways = Array.from({ length: count + 1 }, () => new Map<number, number>());
  ways[0]?.set(0, 1);
  const take = (drawn: number, value: number) => {
    const next = ways[drawn + 1];
    for (const [sum, times] of ways[drawn] ?? []) {
      next?.set(sum + value, (next.get(sum + value) ?? 0) + times);
    }
  };
  if (repeats) for (let i = 0; i < count; i++) for (const value of pool) take(i, value);
  else for (const value of pool) for (let i = count - 1; i >= 0; i--) take(i, value);
  return ways[count] as Map<number, number>;
}
