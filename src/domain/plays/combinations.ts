/** C(n, k), exact: every intermediate value is a whole number. */
export function combinations(n: number, k: number): number {
  if (k < 0 || n < k) return 0;
  let result = 1;
  for (let i = 1; i <= k; i++) result = (result * (n - k + i)) / i;
  return result;
}

/** Every combination of k elements, in the order of the list. */
export function group<T>(list: readonly T[], k: number): T[][] {
  if (k < 1 || list.length < k) return [];
  if (k === 1) return list.map((element) => [element]);
  return list.flatMap((first, i) =>
    group(list.slice(i + 1), k - 1).map((rest) => [first, ...rest]),
  );
}
