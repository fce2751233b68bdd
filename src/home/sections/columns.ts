/**
 * How many of `count` things stand in a line that has room for `most`. They need as few lines as
 * can be, and fill these evenly.
 */
export const evenColumns = (count: number, most: number): number =>
  Math.ceil(count / Math.ceil(count / Math.max(1, Math.floor(most))));

/** The width of one of them. A line that was filled to its last pixel could lose its last one. */
export const columnWidth = (columns: number) => `${99.9 / columns}%` as const;
