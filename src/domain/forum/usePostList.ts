import { useRef } from "react";
import { same } from "@/common/logic/isOn";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn, useScreenReturn } from "@/common/ui/useReturn";
import { ApiForumList, type ForumPost, type ForumQuery } from "@/net/catalogue";
import { ofThisLogin } from "@/net/login";
import { dataOf } from "@/net/reply";
import { openedPost } from "./openPost";

interface PostListOptions {
  ask?: typeof ApiForumList;
  query: Pick<ForumQuery, "type" | "areaId" | "memberId" | "lotteryCode">;
  /** How many posts the first page asks for; the server decides about those that follow. */
  pageSize?: number;
  /** The member whose own list it is: nothing loads while nobody is known. */
  owner?: { memberAccount?: string };
  /**
   * The whole of it is new when the member comes back: it stands on a page with others, or holds what
   * the member writes or follows.
   */
  isPart?: boolean;
  keepsFresh?: number;
  /** Tells the lists apart that one place shows in turn. */
  name?: string;
}

/** Posts of the forum in pages. The row of a post that was read is new when the member comes back. */
export function usePostList({
  ask = ApiForumList,
  query,
  pageSize = 20,
  owner,
  isPart = false,
  keepsFresh,
  name,
}: PostListOptions) {
  const size = useRef(pageSize);
  const list = usePagedList<ForumPost, object>({
    filter: { ...query, name, owner: owner?.memberAccount },
    load: async (page) => {
      const limit = isPart ? pageSize : size.current;
      const asked = () => ask({ ...query, limit, page });
      const answer = dataOf(await (owner ? ofThisLogin(asked) : asked()));
      size.current = Number(answer?.pageSize) || size.current;
      return answer;
    },
    end: "totalCount",
    keyOf: ({ postId }) => postId,
    enabled: !owner || Boolean(owner.memberAccount),
    keepsFresh,
  });

  const refreshOpened = async () => {
    const row = list.items.find(({ postId }) => same(postId, openedPost()));
    if (!row) return;
    const { type, postId, lotteryCode } = row;
    const fresh = dataOf(await ApiForumList({ type, postId, lotteryCode }))?.list?.[0];
    if (fresh) list.changeItems((item) => (same(item.postId, postId) ? fresh : item));
  };
  useScreenReturn(() => {
    if (!isPart) refreshOpened().catch(() => undefined);
  });
  useReturn(() => {
    if (isPart) list.renew();
  });
  return list;
}
