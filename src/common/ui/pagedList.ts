/** One page as the server answers it. */
export interface ListPage<Item> {
  list?: readonly Item[] | null;
  totalPage?: number | string | null;
  totalCount?: number | string | null;
}

/** Which of the totals tells that the list is at its end. */
export type ListEnd = "totalPage" | "totalCount";

/** The number of the page after these, or nothing at the end. */
export function nextPage<Item>(
  pages: readonly ListPage<Item>[],
  page: number,
  end: ListEnd,
): number | undefined {
  const last = pages.at(-1);
  if (!last?.list?.length) return undefined;
  const reached =
    end === "totalPage" ? page : pages.reduce((sum, one) => sum + (one.list?.length ?? 0), 0);
  return reached < Number(last[end] ?? 0) ? page + 1 : undefined;
}

/**
 * All records of the pages. While a list is read, new records push older ones onto the next page:
 * `keyOf` drops those that come twice. One without a key may be any record, so it stays.
 */
export function joinPages<Item>(
  pages: readonly ListPage<Item>[],
  keyOf?: (item: Item) => unknown,
): Item[] {
  const items = pages.flatMap((page) => page.list ?? []);
  if (!keyOf) return items;
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const key = keyOf(item);
    if (key === undefined) return true;
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

/** 1 loading, 2 ready, 3 failed: what a page frame shows. */
export type PageState = 1 | 2 | 3;
/** 0 idle, 1 loading, 2 no more data, 3 failed: what a list's footer shows. */
export type FooterState = 0 | 1 | 2 | 3;

interface Progress {
  hasData: boolean;
  isFetching: boolean;
  isError: boolean;
}

export const pageState = ({ hasData, isFetching, isError }: Progress): PageState => {
  if (hasData) return 2;
  return isError && !isFetching ? 3 : 1;
};

export const footerState = (progress: Progress & { hasNextPage: boolean }): FooterState => {
  if (progress.isFetching || (!progress.hasData && !progress.isError)) return 1;
  if (progress.isError) return 3;
  return progress.hasNextPage ? 0 : 2;
};
