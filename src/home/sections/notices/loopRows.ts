/** A row of an endless column: its place in the column, and which item stands there. */
export interface LoopRow {
  place: number;
  index: number;
}

/**
 * The rows that are in view while a column of repeated items moves up to `step`: the one that
 * leaves, those that stay, and the one that comes. However long the list is, no others are drawn.
 */
export const rowsAround = (step: number, items: number, inView: number): LoopRow[] => {
  const first = Math.max(0, step - 1);
  return Array.from({ length: step - first + inView }, (_, row) => ({
    place: first + row,
    index: (first + row) % items,
  }));
};
