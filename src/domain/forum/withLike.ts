import { number } from "@/common/logic/shape";
import type { Num } from "@/net/catalogue";

interface Likeable {
  like?: boolean;
  likeCount?: Num;
}

/**
 * The record as it stands once the member likes it or no longer does. A count such as "1.2万" doesn't
 * tell one more from one less.
 */
export function withLike<Item extends Likeable>(item: Item, like: boolean): Item {
  if (Boolean(item.like) === like) return item;
  const count = number.fit(item.likeCount ?? 0);
  const likeCount = count === undefined ? item.likeCount : Math.max(0, count + (like ? 1 : -1));
  return { ...item, like, likeCount };
}
