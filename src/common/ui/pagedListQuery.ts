import {
  type InfiniteData,
  type InfiniteQueryObserverResult,
  infiniteQueryOptions,
  type QueryClient,
  type QueryKey,
} from "@tanstack/react-query";
import {
  footerState,
  joinPages,
  type ListEnd,
  type ListPage,
  nextPage,
  pageState,
} from "./pagedList";

export interface PagedListOptions<Item, Filter> {
  /** What is listed. A changed filter starts again at page 1. */
  filter: Filter;
  /** Gets one page, counted from 1. Rejects when the server refuses (`dataOf` does that). */
  load: (page: number, filter: Filter) => Promise<ListPage<Item> | null | undefined>;
  /** Which total tells the end: "totalPage" when not given. */
  end?: ListEnd;
  /** Names a record, so that one that comes twice is shown once. */
  keyOf?: (item: Item) => unknown;
  /** False: nothing is loaded yet. */
  enabled?: boolean;
}

type Pages<Item> = InfiniteData<ListPage<Item>, number>;

export const pagedListQuery = <Item, Filter>(
  queryKey: QueryKey,
  { filter, load, end = "totalPage", enabled = true }: PagedListOptions<Item, Filter>,
) =>
  infiniteQueryOptions({
    queryKey,
    initialPageParam: 1,
    queryFn: async ({ pageParam }): Promise<ListPage<Item>> =>
      (await load(pageParam, filter)) ?? {},
    getNextPageParam: (_last, pages, page) => nextPage(pages, page, end),
    enabled,
  });

/** What a screen needs of its list, made from the state of the query. */
export function pagedListView<Item>(
  client: QueryClient,
  queryKey: QueryKey,
  query: InfiniteQueryObserverResult<Pages<Item>, unknown>,
  keyOf?: (item: Item) => unknown,
) {
  const { data, isFetching, isError, hasNextPage } = query;
  const progress = { hasData: data !== undefined, isFetching, isError };

  const reload = async (): Promise<void> => {
    client.setQueryData<Pages<Item>>(
      queryKey,
      (held) => held && { pages: held.pages.slice(0, 1), pageParams: held.pageParams.slice(0, 1) },
    );
    await query.refetch();
  };

  return {
    items: joinPages(data?.pages ?? [], keyOf),
    /** The newest answer, for totals and sums that come with the list. */
    lastPage: data?.pages.at(-1),
    pageState: pageState(progress),
    footer: footerState({ ...progress, hasNextPage }),
    /** For the end of the list. Does nothing while a page is under way, after a failure, at the end. */
    loadMore: async (): Promise<void> => {
      if (!isFetching && !isError && hasNextPage)
        await query.fetchNextPage({ cancelRefetch: false });
    },
    /** Repeats what failed. */
    retry: async (): Promise<void> => {
      if (isFetching) return;
      await (query.isFetchNextPageError
        ? query.fetchNextPage({ cancelRefetch: false })
        : query.refetch({ cancelRefetch: false }));
    },
    /** Starts again at page 1; the first page stays in view until the new one is there. */
    reload,
    /** Changes a record in place, or takes it out when nothing is given back. */
    changeItems: (change: (item: Item) => Item | undefined): void => {
      client.setQueryData<Pages<Item>>(
        queryKey,
        (held) =>
          held && {
            ...held,
            pages: held.pages.map((page) => ({
              ...page,
              list: page.list?.map(change).filter((item) => item !== undefined),
            })),
          },
      );
    },
  };
}
