type Edges = { left: number; top: number; right: number; bottom: number };

type Room = {
  window: { width: number; height: number };
  /** How far up and down the view may go. */
  top: number;
  bottom: number;
  /** Size of the view as it counts at the right and lower edge. */
  size: { width: number; height: number };
};

/** Where a dragged view glides when it is let go: the nearest edge; with a choice, a side. */
export const snap = (held: Edges, { window, top, bottom, size }: Room) => {
  const half = (held.right - held.left) / 2;
  const middle = { x: held.left + half, y: held.top + half };
  const toSide = Math.min(middle.x, window.width - middle.x);
  const toEnd = Math.min(middle.y, window.height - (held.bottom + half));
  if (toSide > toEnd) {
    return { x: held.left, y: middle.y > window.height / 2 ? bottom - size.height : top };
  }
  return { x: middle.x > window.width / 2 ? window.width - size.width : 0, y: held.top };
};
