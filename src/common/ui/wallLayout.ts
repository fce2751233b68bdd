export interface WallCell {
  left: number;
  top: number;
  height: number;
}

interface Wall {
  cells: WallCell[];
  height: number;
}

/**
 * Deals cells of one width into columns: each goes to the column that is the least full so far.
 * `weigh` tells how much a cell fills; by its height when not given.
 */
export function layWall<Item>(
  items: readonly Item[],
  {
    columns,
    width,
    heightOf,
    weigh = heightOf,
  }: {
    columns: number;
    /** Of one column. */
    width: number;
    heightOf: (item: Item) => number;
    weigh?: (item: Item) => number;
  },
): Wall {
  const filled = Array.from({ length: columns }, () => 0);
  const ends = [...filled];
  const cells = items.map((item) => {
    const column = filled.indexOf(Math.min(...filled));
    const top = ends[column] ?? 0;
    const height = heightOf(item);
    filled[column] = (filled[column] ?? 0) + weigh(item);
    ends[column] = top + height;
    return { left: column * width, top, height };
  });
  return { cells, height: Math.max(0, ...ends) };
}

/** Whether a cell stands in view, or so near that it soon may. */
export const isNear = ({ top, height }: WallCell, offset: number, view: number): boolean =>
  top + height > offset - view && top < offset + 2 * view;
