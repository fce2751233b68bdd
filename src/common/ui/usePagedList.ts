import { useInfiniteQuery } from "@tanstack/react-query";
import { useEffect, useId } from "react";
import { type PagedListOptions, pagedListQuery, pagedListView } from "./pagedListQuery";
import { queryClient } from "./queryClient";

/**
 * A list that the server gives in pages:
 *
 *     const records = usePagedList({
 *       filter: { status },
 *       load: async (page, filter) => dataOf(await ApiRecords({ ...filter, pageNum: page })),
 *     });
 *     <PagedList list={records} renderItem={({ item }) => <Row record={item} />} />
 *
 * Only the answers to the present filter count.
 */
export function usePagedList<Item, Filter = undefined>(
  options: Omit<PagedListOptions<Item, Filter>, "filter"> &
    (undefined extends Filter ? { filter?: Filter } : { filter: Filter }),
) {
  const filter = options.filter as Filter;
  const queryKey = [useId(), filter];
  const query = useInfiniteQuery(pagedListQuery(queryKey, { ...options, filter }), queryClient);
  const list = pagedListView(queryClient, queryKey, query, { ...options, filter });
  useEffect(() => {
    if (list.looksFurther) list.loadMore();
  });
  return list;
}

/** What `usePagedList` gives, for whatever shows the list. */
export type PagedRecords<Item> = ReturnType<typeof pagedListView<Item, unknown>>;
