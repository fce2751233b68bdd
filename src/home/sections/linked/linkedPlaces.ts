type Heights = readonly (number | undefined)[];

/** Where a section begins. One that hasn't been laid out yet takes no room. */
export const startOf = (heights: Heights, section: number): number =>
  heights.slice(0, section).reduce<number>((sum, height = 0) => sum + height, 0);

/** The section on whose ground a line lies; its lower edge still belongs to it. Past the end, the last. */
export function sectionAt(heights: Heights, count: number, line: number): number {
  for (let section = 0; section < count - 1; section += 1) {
    if (startOf(heights, section + 1) >= line) return section;
  }
  return Math.max(0, count - 1);
}
