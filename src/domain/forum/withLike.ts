import type { Num } from "@/net/catalogue";

interface Likeable {
  like?: boolean;
  likeCount?: Num;
}

/** The record as it stands once the member likes it or no longer does. */
export function withLike<Item extends Likeable>(item: Item, like: boolean): Item {
  if (Boolean(item.like) === like) return item;
  const likeCount = Math.max(0, Number(item.likeCount ?? 0) + (like ? 1 : -1));
  return { ...item, like, likeCount };
}
