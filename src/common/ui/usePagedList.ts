import { useInfiniteQuery } from "@tanstack/react-query";
import { useId } from "react";
import { type PagedListOptions, pagedListQuery, pagedListView } from "./pagedListQuery";
import { queryClient } from "./queryClient";
import { useScreenReturn } from "./useScreenReturn";

/**
 * A list that the server gives in pages:
 *
 *     const records = usePagedList({
 *       filter: { status },
 *       load: async (page, filter) => dataOf(await ApiRecords({ ...filter, pageNum: page })),
 *     });
 *     <FlatList data={records.items} onEndReached={records.loadMore}
 *       ListFooterComponent={<ListFooter statu={records.footer} onReload={records.retry} />} />
 *
 * Only the answers to the present filter count.
 */
export function usePagedList<Item, Filter = undefined>(
  options: Omit<PagedListOptions<Item, Filter>, "filter"> & {
    /** "focus": starts again whenever the member comes back to the screen. */
    reload?: "once" | "focus";
  } & (undefined extends Filter ? { filter?: Filter } : { filter: Filter }),
) {
  const filter = options.filter as Filter;
  const queryKey = [useId(), filter];
  const query = useInfiniteQuery(pagedListQuery(queryKey, { ...options, filter }), queryClient);
  const list = pagedListView(queryClient, queryKey, query, options.keyOf);
  useScreenReturn(() => {
    if (options.reload === "focus" && options.enabled !== false) list.reload();
  });
  return list;
}
