/*
 * Tests the paging rules as plain functions first, then `pagedListQuery` and `pagedListView` on a
 * real query observer, without a screen. `open` stands in for the server: requests stay pending
 * until the test answers or fails them, so a test decides what else happens while one is under
 * way. A test acts through `view()`, awaits an answer and looks at a new `view()`. Each `open` has
 * its own client, so tests share no cache.
 */
import { InfiniteQueryObserver, QueryClient } from "@tanstack/react-query";
import { describe, expect, it, vi } from "vitest";
import { joinPages, type ListPage, nextPage } from "./pagedList";
import { type PagedListOptions, pagedListQuery, pagedListView } from "./pagedListQuery";

interface Item {
  id: number;
}
const items = (...ids: number[]): Item[] => ids.map((id) => ({ id }));

describe("the end of a list", () => {
  // Each row gives the pages held, the number of the last one, the total to go by and the page
  // expected next. With "totalCount" the records are counted: 2 of 3 are read, so page 2 follows,
  // while 2 of 2 is the end. A total may come as text. A page without records ends the list even
  // when `totalPage` says 9.
  it.each<[string, ListPage<Item>[], number, "totalPage" | "totalCount", number | undefined]>([
    ["more pages", [{ list: items(1), totalPage: "2" }], 1, "totalPage", 2],
    ["the last page", [{ list: items(1), totalPage: 1 }], 1, "totalPage", undefined],
    ["more records", [{ list: items(1, 2), totalCount: 3 }], 1, "totalCount", 2],
    ["all records", [{ list: items(1, 2), totalCount: 2 }], 1, "totalCount", undefined],
    ["an empty page", [{ list: [], totalPage: 9 }], 1, "totalPage", undefined],
    ["no list", [{ list: null, totalPage: 9 }], 1, "totalPage", undefined],
    ["no answer", [{}], 1, "totalCount", undefined],
  ])("%s", (_, pages, page, end, next) => {
    expect(nextPage(pages, page, end)).toBe(next);
  });

  it("shows a record once that comes twice", () => {
    // Record 2 comes on the first and the third page; its first place counts. The page without a
    // list between them adds nothing.
    const pages = [{ list: items(1, 2) }, { list: null }, { list: items(2, 3) }];
    expect(joinPages(pages, (item) => item.id)).toEqual(items(1, 2, 3));
  });
});

describe("reading a list page by page", () => {
  /** The list as a screen holds it, with requests that are answered by hand. */
  function open(options: Partial<PagedListOptions<Item, string>> = {}) {
    // Without `retry: false` a failed request would be repeated before the error shows. With
    // `networkMode` "always" the requests don't depend on being online.
    const client = new QueryClient({
      defaultOptions: { queries: { retry: false, gcTime: 0, networkMode: "always" } },
    });
    const requests: {
      page: number;
      filter: string;
      answer: (page: ListPage<Item> | undefined) => Promise<void>;
      fail: () => Promise<void>;
    }[] = [];
    // A timer runs after the promise callbacks that are waiting, so the query has taken in the
    // answer before the test goes on.
    const settled = () => new Promise<void>((resolve) => setTimeout(resolve, 5));
    const load = (page: number, filter: string) =>
      new Promise<ListPage<Item> | undefined>((resolve, reject) => {
        requests.push({
          page,
          filter,
          answer: (given) => {
            resolve(given);
            return settled();
          },
          fail: () => {
            reject(new Error("offline"));
            return settled();
          },
        });
      });
    const query = (filter: string) =>
      pagedListQuery<Item, string>(["list", filter], { filter, load, ...options });
    let filter = "a";
    const observer = new InfiniteQueryObserver(client, query(filter));
    // The first request starts here: an observer without a subscriber loads nothing.
    observer.subscribe(() => undefined);
    return {
      requests,
      // Made anew at each call, as a render would. A view that a test holds on to keeps its old
      // state, like a handler from an earlier render.
      view: () =>
        pagedListView(client, ["list", filter], observer.getCurrentResult(), {
          filter,
          load,
          ...options,
        }),
      choose: (next: string) => {
        filter = next;
        observer.setOptions(query(next));
      },
      last: () => requests[requests.length - 1],
    };
  }

  it("asks one page at a time, to the end", async () => {
    const { requests, view, last } = open();
    expect(view()).toMatchObject({ pageState: 1, footer: 1, items: [] });
    await last()?.answer({ list: items(1), totalPage: 2 });
    expect(view()).toMatchObject({ pageState: 2, footer: 0, items: items(1) });

    const before = view();
    // The first call starts page 2. The second comes from the same old view, which knows of no
    // load, and joins the running one because of `cancelRefetch: false`. The third sees
    // `isFetchingNextPage` and returns. So there is one request for page 2.
    before.loadMore();
    before.loadMore();
    view().loadMore();
    expect(requests.map(({ page }) => page)).toEqual([1, 2]);
    expect(view().footer).toBe(1);
    await last()?.answer({ list: items(2), totalPage: 2 });
    expect(view()).toMatchObject({ footer: 2, items: items(1, 2) });
    view().loadMore();
    expect(requests).toHaveLength(2);
  });

  it("repeats the page that failed, and only when asked", async () => {
    const { requests, view, last } = open();
    await last()?.answer({ list: items(1), totalPage: 2 });
    view().loadMore();
    await last()?.fail();
    expect(view()).toMatchObject({ pageState: 2, footer: 3, items: items(1) });
    // After a failure `loadMore` does nothing, or a list resting at its end could ask again and
    // again. Only `retry` asks for page 2 once more.
    view().loadMore();
    expect(requests).toHaveLength(2);
    view().retry();
    expect(requests.map(({ page }) => page)).toEqual([1, 2, 2]);
    await last()?.answer({ list: items(2), totalPage: 2 });
    expect(view()).toMatchObject({ footer: 2, items: items(1, 2) });
  });

  it("offers a retry when the first page fails", async () => {
    const { view, last } = open();
    await last()?.fail();
    expect(view()).toMatchObject({ pageState: 3, footer: 3 });
    view().retry();
    expect(view()).toMatchObject({ pageState: 1, footer: 1 });
    // An answer of nothing is stored as an empty page: loaded, and at its end.
    await last()?.answer(undefined);
    expect(view()).toMatchObject({ pageState: 2, footer: 2, items: [] });
  });

  it("starts at page 1 for another filter, at once, and drops what the old one still brings", async () => {
    const { requests, view, last, choose } = open();
    await last()?.answer({ list: items(1), totalPage: 5 });
    view().loadMore();
    const late = last();
    choose("b");
    expect(requests.map(({ page, filter }) => [page, filter])).toEqual([
      [1, "a"],
      [2, "a"],
      [1, "b"],
    ]);
    expect(view().items).toEqual([]);
    await last()?.answer({ list: items(7), totalPage: 1 });
    // This answer belongs to the key with filter "a", while the observer now reads the one with
    // "b".
    await late?.answer({ list: items(2), totalPage: 5 });
    expect(view()).toMatchObject({ footer: 2, items: items(7) });
  });

  it("keeps what other filters showed, and asks again once that is old", async () => {
    const { requests, view, last, choose } = open({ keepsFresh: 1000 });
    const asked = () => requests.map(({ filter }) => filter).join("");
    await last()?.answer({ list: items(1), totalPage: 1 });
    choose("b");
    await last()?.answer({ list: items(2), totalPage: 1 });
    choose("a");
    expect([view().items, view().footer, asked()]).toEqual([items(1), 2, "ab"]);
    // Only `Date` is moved, so the timer in `settled` still runs. A second on, the answer for "b"
    // has reached its 1000 ms: it is shown at once and asked for again behind that, hence "abb"
    // and footer 1.
    vi.useFakeTimers({ now: Date.now() + 1000, toFake: ["Date"] });
    choose("b");
    expect([view().items, view().footer, asked()]).toEqual([items(2), 1, "abb"]);
    vi.useRealTimers();
    await last()?.answer({ list: items(3), totalPage: 1 });
    expect(view().items).toEqual(items(3));
  });

  it("starts again from page 1 and keeps it in view meanwhile", async () => {
    const { requests, view, last } = open();
    await last()?.answer({ list: items(1), totalPage: 2 });
    view().loadMore();
    await last()?.answer({ list: items(2), totalPage: 2 });
    // `reload` cuts the list to its first page before it asks. With both pages held, page 2 would
    // be asked for again too.
    view().reload();
    expect(view().items).toEqual(items(1));
    expect(last()?.page).toBe(1);
    await last()?.answer({ list: items(3), totalPage: 1 });
    expect(view().items).toEqual(items(3));
    expect(requests).toHaveLength(3);
  });

  it("goes on after it has started again, when its end is reached meanwhile", async () => {
    const { requests, view, last } = open();
    view().loadMore();
    await last()?.answer({ list: items(1), totalPage: 3 });
    expect(requests).toHaveLength(1);
    view().reload();
    // Both calls wait for the running reload, so there are still two requests. Once it has
    // answered, both ask for the next page and share one request for page 2.
    view().loadMore();
    view().loadMore();
    expect(requests).toHaveLength(2);
    await last()?.answer({ list: items(1), totalPage: 3 });
    await last()?.answer({ list: items(2), totalPage: 3 });
    expect(requests.map(({ page }) => page)).toEqual([1, 1, 2]);
    expect(view().items).toEqual(items(1, 2));

    view().reload();
    view().loadMore();
    // The waiting `loadMore` sees that the reload failed and asks for nothing more.
    await last()?.fail();
    expect(requests).toHaveLength(4);
    expect(view().footer).toBe(3);
  });

  it("changes and removes records in place", async () => {
    const { view, last } = open();
    await last()?.answer({ list: items(1, 2), totalPage: 1 });
    const change = vi.fn((item: Item) => (item.id === 1 ? undefined : { id: 5 }));
    view().changeItems(change);
    await new Promise((resolve) => setTimeout(resolve, 5));
    expect(view().items).toEqual(items(5));
  });

  it("keeps a change that an answer under way doesn't know of", async () => {
    const { view, last } = open();
    await last()?.answer({ list: items(1, 2), totalPage: 3 });
    const change = (item: Item) => (item.id === 1 ? { id: 5 } : item);
    view().loadMore();
    // The change is made at once, and again when page 2 is in, since that load began with the old
    // records. Making it twice does no harm: it looks for id 1, and finds 5 the second time.
    view().changeItems(change);
    await last()?.answer({ list: items(3), totalPage: 3 });
    expect(view().items).toEqual(items(5, 2, 3));

    view().reload();
    view().changeItems(change);
    await last()?.answer({ list: items(1, 4), totalPage: 3 });
    expect(view().items).toEqual(items(5, 4));
    // What is asked for afterwards is newer.
    view().reload();
    await last()?.answer({ list: items(1), totalPage: 1 });
    expect(view()).toMatchObject({ items: items(1), footer: 2 });
  });

  it("looks further while a page brings nothing to show", async () => {
    const { view, last } = open({ shows: ({ id }) => id > 2 });
    await last()?.answer({ list: items(1, 2), totalPage: 3 });
    // One page without a record to show, and more to come: `pagesInVain` is 1. Page 2 brings
    // record 3, which sets it back to 0.
    expect(view()).toMatchObject({ items: [], looksFurther: true });
    view().loadMore();
    await last()?.answer({ list: items(2, 3), totalPage: 3 });
    expect(view()).toMatchObject({ items: items(3), looksFurther: false, footer: 0 });
  });

  it("asks the member after three pages with nothing to show", async () => {
    const { view, last } = open({ shows: () => false });
    const looks = [];
    for (let page = 1; page <= 4; page += 1) {
      await last()?.answer({ list: items(page), totalPage: 9 });
      looks.push([view().looksFurther, view().footer]);
      view().loadMore();
    }
    // `pagesInVain` goes 1, 2, 3, 4, and `looksFurther` holds only below 3. From the third page on
    // the footer is idle, though `loadMore` still works when called.
    expect(looks).toEqual([
      [true, 1],
      [true, 1],
      [false, 0],
      [false, 0],
    ]);
  });

  it("leaves out nobody after a record has gone, also when that emptied the last page", async () => {
    const { requests, view, last } = open();
    await last()?.answer({ list: items(1, 2), totalPage: 3 });
    view().loadMore();
    await last()?.answer({ list: items(3), totalPage: 3 });
    // This leaves page 2 empty, which alone would read as the end of the list. The reload of both
    // pages finds record 4, which has moved up to page 2.
    view().removeItems(({ id }) => id === 3);
    expect(view()).toMatchObject({ items: items(1, 2), footer: 1 });
    await last()?.answer({ list: items(1, 2), totalPage: 3 });
    await last()?.answer({ list: items(4), totalPage: 3 });
    expect(view()).toMatchObject({ items: items(1, 2, 4), footer: 0 });
    expect(requests.map(({ page }) => page)).toEqual([1, 2, 1, 2]);
  });

  it("is brought up to date without a sign, and never against another load", async () => {
    const { view, last } = open();
    await last()?.answer({ list: items(1), totalPage: 2 });
    // Calls `load` directly, not through the query, so the footer stays idle and a failure leaves
    // no error behind.
    view().refreshQuietly();
    expect(view()).toMatchObject({ footer: 0, items: items(1) });
    await last()?.fail();
    expect(view()).toMatchObject({ footer: 0, items: items(1) });

    view().refreshQuietly();
    await last()?.answer({ list: items(5), totalPage: 2 });
    expect(view()).toMatchObject({ footer: 0, items: items(5) });

    view().refreshQuietly();
    const late = last();
    view().loadMore();
    // By now page 2 is loading through the query, so the quiet answer with record 9 is dropped.
    await late?.answer({ list: items(9), totalPage: 1 });
    await last()?.answer({ list: items(6), totalPage: 2 });
    expect(view()).toMatchObject({ footer: 2, items: items(5, 6) });
  });

  it("is brought up to date by its first page alone, and goes on behind that", async () => {
    const { requests, view, last } = open();
    for (const page of [1, 2, 3]) {
      await last()?.answer({ list: items(page), totalPage: 4 });
      if (page < 3) view().loadMore();
    }
    // Only page 1 is asked for, and it replaces all three held pages. The list then counts as one
    // page long, so `loadMore` goes on with page 2.
    view().refreshQuietly(1);
    await last()?.answer({ list: items(0), totalPage: 4 });
    expect(view()).toMatchObject({ footer: 0, items: items(0) });
    view().loadMore();
    await last()?.answer({ list: items(1), totalPage: 4 });
    expect(view().items).toEqual(items(0, 1));
    expect(requests.map(({ page }) => page)).toEqual([1, 2, 3, 1, 2]);
  });
});
