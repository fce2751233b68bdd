/** A row of an endless column: its place in the column, and which item stands there. */
export interface LoopRow {
  place: number;
  index: number;
}

/**
 * The rows that come into view while a column of repeated items moves from one place to another.
 * However long the list is, no others are drawn. Places go on without end on both sides.
 */
export function rowsBetween(from: number, to: number, items: number, inView: number): LoopRow[] {
  const first = Math.floor(Math.min(from, to));
  const last = Math.ceil(Math.max(from, to)) + inView;
  return Array.from({ length: last - first }, (_, row) => {
    const place = first + row;
    return { place, index: ((place % items) + items) % items };
  });
}
