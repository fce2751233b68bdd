/** What stands in an answer where something else belongs. */
export const damages = {
  null: null,
  text: "odd",
  number: -2.5,
  record: { odd: { odd: "odd" } },
  list: [null, "odd", { odd: 1 }],
};
export type Damage = keyof typeof damages;

/** Spreads texts evenly over 0 to 1, always in the same way. */
function spread(text: string): number {
  let hash = 2166136261;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  // The last step mixes the low bits, in which neighbouring texts hardly differ.
  return (Math.imul(hash ^ (hash >>> 15), 2246822507) >>> 8) / 2 ** 24;
}

/**
 * The data of an answer with a part of its values damaged, the same ones every time. `place` names
 * the answer: another name damages other values.
 */
export function damaged(data: unknown, kind: Damage, share: number, place: string): unknown {
  if (spread(`${kind} ${place}`) < share) return damages[kind];
  if (typeof data !== "object" || data === null) return data;
  const entries = Object.entries(data).map(
    ([key, value]) => [key, damaged(value, kind, share, `${place}/${key}`)] as const,
  );
  return Array.isArray(data) ? entries.map(([, value]) => value) : Object.fromEntries(entries);
}
