/**
 * Holds the lessons on Gopay as plain data, looked up by the `type` of a route. A key outside the
 * table gives undefined, which the `Partial` type makes callers handle.
 */
interface Lesson {
  title: string;
  /** Under "/app/help/gopay/", each with its height in design units. */
  band: string;
  /**
   * Shown in the order of this list.
   */
  pictures: readonly (readonly [name: string, height: number])[];
  /** Shown whole inside their boxes. */
  isFitted?: boolean;
  /** Room at both sides. */
  inset?: number;
}

/**
 * Pairs every name with the same height: `each(402, "a.png", "b.png")` gives `[["a.png", 402],
 * ["b.png", 402]]`. Without `as const` the pairs would widen to arrays of mixed values and no
 * longer fit `pictures`.
 */
const each = (height: number, ...names: string[]) => names.map((name) => [name, height] as const);

/** By the route's `type`. */
export const gopayLessons: Readonly<Partial<Record<string, Lesson>>> = {
  recharge: {
    title: "充值教程",
    band: "course1.c23a7e4e.png",
    pictures: [
      ["1.10c83a2a.png", 402],
      ["2.52e4e22f.png", 410],
      ["3.501a8ca6.png", 432],
    ],
  },
  pickup: {
    title: "提币教程",
    band: "course2.4d39f6fd.png",
    pictures: each(402, "1x.df26ec5e.png", "2x.81f4db07.png", "3x.a159759a.png"),
  },
  buymoney: {
    title: "买币教程",
    band: "course3.90e7a291.png",
    pictures: each(440, "bda1ccc.png", "d2ec40a.png", "ba00703.png", "2830e4a.png", "79954f3.png"),
    isFitted: true,
  },
  sellmoney: {
    title: "卖币教程",
    band: "course4.5ef354cb.png",
    pictures: each(440, "d484676.png", "ae727d9.png", "4f923fd.png", "8d77d73.png", "47b821f.png"),
    isFitted: true,
    inset: 12,
  },
};
