import {
  type InfiniteData,
  type InfiniteQueryObserverResult,
  infiniteQueryOptions,
  keepPreviousData,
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
import { changeShown, keptFresh } from "./queryClient";

export interface PagedListOptions<Item, Filter> {
  /** What is listed. A changed filter starts again at page 1. */
  filter: Filter;
  /** Gets one page, counted from 1. Rejects when the server refuses (`dataOf` does that). */
  load: (page: number, filter: Filter) => Promise<ListPage<Item> | null | undefined>;
  /** Which total tells the end: "totalPage" when not given. */
  end?: ListEnd;
  /** Names a record, so that one that comes twice is shown once. */
  keyOf?: (item: Item) => unknown;
  /**
   * Which records stand in the list. A page without any is no end: the next one loads at once, until
   * three in a row had none. Then the member is asked.
   */
  shows?: (item: Item) => boolean;
  /** False: nothing is loaded yet. */
  enabled?: boolean;
  /** After a change of the filter the old records stay in view until the new ones are there. */
  keepsShown?: boolean;
  /**
   * What other filters showed is kept. Going back to one asks again, behind what is shown, when so
   * many milliseconds have passed.
   */
  keepsFresh?: number;
}

type Pages<Item> = InfiniteData<ListPage<Item>, number>;

export const pagedListQuery = <Item, Filter>(
  queryKey: QueryKey,
  options: PagedListOptions<Item, Filter>,
) => {
  const { filter, load, end = "totalPage", enabled = true, keepsShown, keepsFresh } = options;
  return infiniteQueryOptions({
    ...keptFresh(keepsFresh),
    queryKey,
    initialPageParam: 1,
    queryFn: async ({ pageParam }): Promise<ListPage<Item>> =>
      (await load(pageParam, filter)) ?? {},
    getNextPageParam: (_last, pages, page) => nextPage(pages, page, end),
    enabled,
    placeholderData: keepsShown ? keepPreviousData : undefined,
  });
};

/** What a screen needs of its list, made from the state of the query. */
export function pagedListView<Item, Filter>(
  client: QueryClient,
  queryKey: QueryKey,
  query: InfiniteQueryObserverResult<Pages<Item>, unknown>,
  options: PagedListOptions<Item, Filter>,
) {
  const { data, isFetching, isError, hasNextPage } = query;
  const { load, filter, end = "totalPage", keyOf, shows = () => true } = options;
  const progress = { hasData: data !== undefined, isFetching, isError };

  const reload = async (): Promise<void> => {
    client.setQueryData<Pages<Item>>(
      queryKey,
      (held) => held && { pages: held.pages.slice(0, 1), pageParams: held.pageParams.slice(0, 1) },
    );
    await query.refetch();
  };

  /** Repeats what failed. */
  const retry = async (): Promise<void> => {
    if (isFetching) return;
    await (query.isFetchNextPageError
      ? query.fetchNextPage({ cancelRefetch: false })
      : query.refetch({ cancelRefetch: false }));
  };

  /**
   * Brings what is loaded up to date without a sign of it: all pages, or the first ones, and the
   * others load again at the end of the list. It never gets in the way of another load, and when it
   * fails, all stays as it is, and it gives false.
   */
  const refreshQuietly = async (most?: number): Promise<boolean> => {
    const before = client.getQueryState<Pages<Item>>(queryKey);
    if (!before?.data || before.fetchStatus !== "idle") return true;
    const pages: ListPage<Item>[] = [];
    for (const page of before.data.pageParams.slice(0, most)) {
      const answer = await load(page, filter).catch(() => "failed" as const);
      if (answer === "failed") return false;
      pages.push(answer ?? {});
      if (nextPage(pages, page, end) === undefined) break;
    }
    const now = client.getQueryState(queryKey);
    if (now?.fetchStatus === "idle" && now.dataUpdateCount === before.dataUpdateCount) {
      const pageParams = before.data.pageParams.slice(0, pages.length);
      client.setQueryData<Pages<Item>>(queryKey, { pages, pageParams });
    }
    return true;
  };

  const changeItems = (change: (item: Item) => Item | undefined): void => {
    changeShown<Pages<Item>>(client, queryKey, (held) => ({
      ...held,
      pages: held.pages.map((page) => ({
        ...page,
        list: page.list?.map(change).filter((item) => item !== undefined),
      })),
    }));
  };

  const pages = data?.pages ?? [];
  const lastShown = pages.findLastIndex((page) => page.list?.some(shows));
  const pagesInVain = pages.length - 1 - lastShown;
  const looksFurther = !isFetching && !isError && hasNextPage && pagesInVain > 0 && pagesInVain < 3;
  return {
    items: joinPages(pages, keyOf).filter(shows),
    /** The newest page brought nothing to show, and there are more. */
    looksFurther,
    /** The newest answer, for totals and sums that come with the list. */
    lastPage: pages.at(-1),
    pageState: pageState(progress),
    footer: looksFurther ? 1 : footerState({ ...progress, hasNextPage }),
    /**
     * For the end of the list. Does nothing during the first load, while the next page is under way,
     * after a failure and at the end. A list tells its end only once for each height, and one that
     * loads anew may be as high afterwards: so this waits for it, and goes on.
     */
    loadMore: async (): Promise<void> => {
      if (data === undefined || query.isFetchingNextPage) return;
      const reloaded = isFetching && (await query.refetch({ cancelRefetch: false }));
      const loaded = reloaded ? (reloaded as typeof query) : query;
      if (!loaded.isError && loaded.hasNextPage)
        await loaded.fetchNextPage({ cancelRefetch: false });
    },
    retry,
    /** Starts again at page 1; the first page stays in view until the new one is there. */
    reload,
    refreshQuietly,
    /** For a return: repeats a first load that has failed, or else refreshes quietly. */
    renew: () => (pageState(progress) === 3 ? retry() : refreshQuietly()),
    /** Changes a record in place, or takes it out when nothing is given back. */
    changeItems,
    /**
     * Takes out records that the server no longer lists. Those behind them have moved up there, so
     * the loaded pages load again: otherwise the next page would leave some out.
     */
    removeItems: async (isGone: (item: Item) => boolean): Promise<void> => {
      changeItems((item) => (isGone(item) ? undefined : item));
      await query.refetch();
    },
  };
}
