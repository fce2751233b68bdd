/** A whole number from `min` to `max`, both included. */
export const random = (min: number, max: number): number =>
  Math.floor(Math.random() * (max - min + 1)) + min;

/** `len` independent whole numbers as texts; with `zero`, "7" is written "07". */
export const randomNum = (range: {
  min: number;
  max: number;
  len: number;
  zero?: boolean;
}): string[] =>
  Array.from({ length: range.len }, () =>
    String(random(range.min, range.max)).padStart(range.zero === true ? 2 : 1, "0"),
  );

/** A copy in random order, every order equally likely. */
export function shuffleArray<Item>(list: readonly Item[]): Item[] {
  const shuffled = [...list];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const other = random(0, last);
    [shuffled[last], shuffled[other]] = [shuffled[other] as Item, shuffled[last] as Item];
  }
  return shuffled;
}

export const randomArray = shuffleArray;

/** `count` random elements, in the order that they have in the list. */
export function getRandomArrayItems<Item>(list: readonly Item[], count: number): Item[] {
  const places = new Set(shuffleArray([...list.keys()]).slice(0, Math.max(0, count)));
  return list.filter((_, place) => places.has(place));
}
